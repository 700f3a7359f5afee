import { ask } from '@/screen/ask'
import { isUnseen } from '@/screen/unseen'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import type { HomeData } from '@/service/endpoints/homeApi'
import type { TradeTemplate } from '@/service/endpoints/tradeApi'
import { log } from '@/service/log'
import type { Thunk } from '@/store/createAppStore'

type HomeDataScreen = Pick<Screen<{ homeData: HomeData | null; lacksData: boolean; refreshing: boolean }>, 'setState'>

/** Loads what the home pages show of the company. A failure leaves what they show. */
export const getHomeData =
  (screen: HomeDataScreen): Thunk =>
  () => {
    if (!isUnseen()) screen.setState({ refreshing: true })
    return Api.getHomeData().then(
      ({ data }) => screen.setState({ refreshing: false, homeData: data ?? null, lacksData: false }),
      () => screen.setState({ refreshing: false, lacksData: true }),
    )
  }

/** A part of a page that offers the types of documents. */
export interface TradeTypesTaker {
  initData(types: TradeTemplate[]): void
}

type TradeTypesScreen = Pick<Screen<{ billIcons: TradeTemplate[] }>, 'setState'> &
  Partial<Record<'billClassifyMenu' | 'orderClassifyMenu' | 'homeWork', TradeTypesTaker | null>>

/**
 * Loads the types of documents that the user may create, for the page and its parts that offer them. Answers whether
 * they came.
 */
export const getTradeList =
  (screen: TradeTypesScreen): Thunk<Promise<boolean>> =>
  () =>
    Api.getTradeList()
      .then(({ data }) => {
        if (!data) return false
        const billIcons = data.map((type) => ({ ...type, key: Constants.Cost_Key }))
        screen.setState({ billIcons })
        for (const part of [screen.billClassifyMenu, screen.orderClassifyMenu, screen.homeWork])
          part?.initData(billIcons)
        return true
      })
      .catch((failure: unknown) => {
        log('获取单据类型失败: ', failure)
        return false
      })

/** Opens the travel platform's page for this user. */
export const openTravelPage =
  (kind: 'train' | 'flight' | 'hotel', title: string, screen: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.getTravelUrl(undefined, kind), {
      failed: Constants.No_net,
      fault: Constants.No_net,
      done(uri) {
        if (uri) screen.navigation.navigate('NavWebView', { title, url: { uri } })
      },
    })
