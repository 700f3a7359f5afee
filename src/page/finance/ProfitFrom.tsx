import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { Api } from '@/service/Api'
import { StatementTab } from './StatementTab'

const nothing = { text: '暂无数据', icon: 'no_data' } as const

/** What the company earned and spent, of this period and of this year. */
export const ProfitFrom = () => (
  <Page title="利润表">
    <SwipeTabs
      underlined
      tabs={[
        ['本期', <StatementTab load={() => Api.getCurrentProfitDetail()} empty={nothing} />],
        ['本年', <StatementTab load={() => Api.getYearProfitDetail()} empty={nothing} />],
      ]}
    />
  </Page>
)
