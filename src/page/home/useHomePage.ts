import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { getMineApprovalCount } from '@/page/approval/ApprovalActions'
import { useScreen } from '@/screen/useScreen'
import type { Binds, Screen } from '@/screen/useScreen'
import type { HomeData } from '@/service/endpoints/homeApi'
import type { NotifyMessage } from '@/service/endpoints/messageApi'
import type { TradeTemplate } from '@/service/endpoints/tradeApi'
import { deviceEvents } from '@/service/events'
import { Push } from '@/service/push'
import { getHomeData } from './HomeActions'
import { getHomeMessage } from './MessageActions'
import { usePageStay } from './usePageStay'

interface HomeState {
  /** `undefined` as long as nothing is known of the company. */
  homeData: HomeData | null | undefined
  /** The last answer with it got lost. */
  lacksData: boolean
  messageData: NotifyMessage[]
  /** The first messages and types of documents are on their way: the page keeps their places. */
  awaitsMessages: boolean
  awaitsTypes: boolean
  /** The last answer with the types of documents got lost. */
  lacksTypes: boolean
  /** Home data is on its way. */
  refreshing: boolean
  billIcons: TradeTemplate[]
}

const start: HomeState = {
  homeData: undefined,
  lacksData: false,
  refreshing: false,
  messageData: [],
  awaitsMessages: true,
  billIcons: [],
  awaitsTypes: true,
  lacksTypes: false,
}

type HomeScreen<Parts extends object> = Screen<HomeState> & Parts & Binds<Parts>

interface HomeWays<Parts extends object> {
  opened?(screen: HomeScreen<Parts>): void
  /**
   * Loads what belongs to the home data, each time it is loaded. Blocks that load by themselves leave out the first.
   */
  alongside?(screen: HomeScreen<Parts>, isFirst: boolean): void
  /** A change of the company's money brings new messages too. */
  moneyIsNews?: boolean
}

/** What all home pages do; they differ in their blocks and in these ways. `reload` is what pulling them down does. */
export function useHomePage<Parts extends object = object>({ opened, alongside, moneyIsNews }: HomeWays<Parts> = {}) {
  const loadMessages = async (page: HomeScreen<Parts>) => {
    await page.dispatch(getHomeMessage(page))
    page.setState({ awaitsMessages: false })
  }
  const loadData = (page: HomeScreen<Parts>, isFirst = false) => {
    void page.dispatch(getHomeData(page))
    alongside?.(page, isFirst)
  }
  const [state, screen] = useScreen<HomeState, Record<string, never>, Parts>(start, (page) => {
    Push.addPageListener(page)
    opened?.(page)
    void page.dispatch(getMineApprovalCount())
    void loadMessages(page)
    loadData(page, true)
    page.listen('Notify_Home_Data', () => {
      if (moneyIsNews) void loadMessages(page)
      loadData(page)
    })
    page.listen('notify.update', () => {
      void loadMessages(page)
      loadData(page)
    })
  })
  usePageStay('Home')
  useFocusEffect(useCallback(() => deviceEvents.emit('Notify_Hide_Approval_Selecter'), []))
  // Another home page may have lain over this one and answered notifications.
  useFocusEffect(useCallback(() => Push.addPageListener(screen), [screen]))

  const reload = () => {
    loadData(screen)
    void loadMessages(screen)
  }
  return [state, screen, reload] as const
}
