/*
 * Shows the four approval lists, the mark with the waiting count and, when it applies, the button
 * for deciding several at once. On arrival it picks the list to show: the user's own applications
 * after a filing or when nothing waits, otherwise those waiting for a decision. `useArrival` tells
 * a return from a page above, which leaves the list alone, from an arrival from another tab. The
 * move comes after a short delay and is dropped if the user touches the lists first.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector, useStore } from 'react-redux'
import { Page } from '@/component/page/Page'
import type { SwipeTabsHandle } from '@/component/page/SwipeTabs'
import { usePageStay } from '@/page/home/usePageStay'
import { useScreen } from '@/screen/useScreen'
import type { RootState } from '@/store/createAppStore'
import { getMineApprovalCount } from '../ApprovalActions'
import type { ApprovalRoutes } from '../routes'
import type { ApprovalTabHandle } from './ApprovalTab'
import { ApprovalTabs } from './ApprovalTabs'
import { BatchApprovalButton } from './BatchApprovalButton'
import type { MineApprovalTabHandle } from './MineApprovalTab'
import { useArrival } from './useArrival'
import { WaitingMark } from './WaitingMark'

interface Parts {
  tabs: SwipeTabsHandle
  mineApply: ApprovalTabHandle
  mineApproval: MineApprovalTabHandle
}

/**
 * Places in the `tabs` array of `ApprovalTabs`; a new order there must be followed here.
 */
const ownApplications = 0
const waitingForMe = 1
const start = {
  /** The list in sight. */
  initialPage: waitingForMe,
  /** Something waits that can be decided together. */
  isBatch: false,
}
const countOf = ({ mineApprovalReducer }: RootState) => mineApprovalReducer.mineApprovalCount

/** The approval tab: what the user has filed, has to decide, was told of and has decided. */
export function EmployeeApprovalPage() {
  const count = useSelector(countOf)
  const { getState } = useStore<RootState>()
  const [{ initialPage, isBatch }, screen] = useScreen<typeof start, ApprovalRoutes['EmployeeApprovalPage'], Parts>(
    start,
    (page) => {
      void page.dispatch(getMineApprovalCount())
      // The button depends on this event alone: its value becomes `isBatch`, which starts as
      // false.
      page.listen('Notify_Refresh_Batch_Approval', (isBatch) => page.setState({ isBatch }))
    },
  )
  usePageStay('Approval')
  // A ref, since a touch changes nothing that is drawn.
  const isTouched = useRef(false)
  useArrival((isReturn) => {
    // A fresh filing is handled even on a return from a page above, which otherwise ends here. The
    // old search goes, as it could hide the new application, and the parameter is set back so that
    // the next arrival is not taken for another filing.
    const filed = screen.params?.mineApply
    if (filed) {
      screen.mineApply.resetSearch()
      screen.navigation.setParams({ mineApply: false })
    } else if (isReturn) return
    // The count is read from the store at this moment, not from the last drawing. With 3 waiting
    // and nothing filed the target is 1; with 0 waiting, or after a filing, it is 0.
    const target = !filed && countOf(getState()) > 0 ? waitingForMe : ownApplications
    isTouched.current = false
    screen.later(200, () => {
      // Who has touched a list, or opened a page from it, has chosen already.
      if (!isTouched.current && screen.navigation.isFocused()) screen.tabs.goTo(target)
    })
  })
  // Runs in the capture phase, before the lists see the touch. False declines the responder role,
  // so taps and swipes still reach them.
  const touch = () => {
    isTouched.current = true
    return false
  }

  // The button acts on the second list only, so it goes when another list is in sight.
  const choosesMany = initialPage === waitingForMe && isBatch
  return (
    <Page
      title="审批"
      back={false}
      right={choosesMany && <BatchApprovalButton rightFunc={() => screen.mineApproval.batchApproval()} />}
    >
      <View style={styles.lists} onStartShouldSetResponderCapture={touch}>
        <ApprovalTabs
          ref={screen.part('tabs')}
          first={start.initialPage}
          changed={(index) => screen.setState({ initialPage: index })}
          mineApply={screen.part('mineApply')}
          mineApproval={screen.part('mineApproval')}
        />
      </View>
      <WaitingMark count={count} />
    </Page>
  )
}

const styles = StyleSheet.create({ lists: { flex: 1 } })
