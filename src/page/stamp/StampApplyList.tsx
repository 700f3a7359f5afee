/*
 * Lists seal requests over a button that leads to a new one. With the read right 'stampManage' the
 * page has two tabs, the user's own requests and everybody's; without it the own list fills the
 * page and no tab bar is drawn.
 */
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { useScreen } from '@/screen/useScreen'
import { useUserAuthes } from '@/screen/useUser'
import { AuthTool } from '@/service/AuthTool'
import { AllStampApplyList, MineStampApplyList } from './StampList'

/** The user's seal requests; who manages the seals finds everybody's beside them. */
export function StampApplyList() {
  const [, screen] = useScreen({})
  // One element serves both branches, as the first tab or as the whole body.
  const mine = <MineStampApplyList key="mine" screen={screen} />
  return (
    <Page
      white
      title="请章"
      bottom={<WideButton title="请章申请" onPress={() => screen.navigation.navigate('NewStampApply')} />}
    >
      {AuthTool.getReadAuth(useUserAuthes(), 'stampManage') ? (
        <SwipeTabs
          labelSize={17}
          tabs={[
            ['我的申请', mine],
            ['全部申请', <AllStampApplyList key="all" screen={screen} />],
          ]}
        />
      ) : (
        mine
      )}
    </Page>
  )
}
