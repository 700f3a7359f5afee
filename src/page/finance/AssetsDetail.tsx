import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { Api } from '@/service/Api'
import { StatementTab } from './StatementTab'

/** What the company has, and whom it belongs to. */
export const AssetsDetail = () => (
  <Page title="资产负债表">
    <SwipeTabs
      underlined
      tabs={[
        ['资产', <StatementTab load={() => Api.getAssetsDetail(undefined, 'ASSET')} noAmount="-" />],
        ['负债', <StatementTab load={() => Api.getAssetsDetail(undefined, 'LIABILITY')} />],
      ]}
    />
  </Page>
)
