/*
 * Loads the provinces, banks and branches that card forms choose from, and opens WeChat's invoice
 * card bag. Provinces and banks go to a menu that the caller passes in, while branches go to a
 * search page that returns its pick through a callback. The card bag takes two requests in a fixed
 * order: the first brings a token, the second trades it for the ticket with which the bag is
 * opened.
 */
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { WeixinCardBag } from '@/platform/vendorKits'
import { ask, askRows } from '@/screen/ask'
import type { Navigation } from '@/screen/navigation'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { Bank, City, Province, SubBank } from '@/service/endpoints/commonApi'
import type { RouteName } from '@/service/routes'
import { session } from '@/service/session'
import { askWeChat } from '@/service/weChat'
import type { Thunk } from '@/store/createAppStore'

export const getProvinceCity =
  (screen: { areaMenu: { show(provinces: Province[]): void } }): Thunk =>
  () =>
    askRows(
      () => Api.getProvinceCity(),
      '暂无区域数据',
      (provinces) => screen.areaMenu.show(provinces),
    )

export const getBankList =
  (screen: { bankMenu: BottomListMenuHandle<Bank> }): Thunk =>
  () =>
    askRows(
      () => Api.getBankList(),
      '暂无银行数据',
      (banks) => screen.bankMenu.show(banks, 'bank'),
    )

interface BankForm {
  name?: string
  account?: string
  bankProvince?: Pick<Province, 'id' | 'province'> | null
  bankCity?: City | null
  bank?: Bank | null
  subBank?: SubBank | null
}

/**
 * Names just the parts that are used here, so any form with these fields can pass itself, whatever
 * else its state holds.
 */
interface BankScreen {
  readonly state: Readonly<BankForm>
  setState(patch: { subBank: SubBank }): void
  navigation: Pick<Navigation, 'navigate'>
  /** Finds out whether the form can be sent, now that it has a branch. */
  enableSubmit?(
    name: BankForm['name'],
    account: BankForm['account'],
    province: BankForm['bankProvince'],
    city: BankForm['bankCity'],
    bank: BankForm['bank'],
    subBank: SubBank,
  ): void
}

/** Opens the branches of a bank in a city. Without any, the name can still be typed there. */
export const getSubBankList =
  (bankId: Id, cityId: Id, screen: BankScreen): Thunk =>
  () =>
    ask(() => Api.getSubBankList(undefined, `${bankId}/branch/${cityId}`), {
      done: (subBankList) =>
        screen.navigation.navigate('SearchSubBank', {
          subBankList,
          // Runs when a branch is picked, so the other fields are read at that moment and not when
          // the page was opened. The branch itself is passed as an argument, so enableSubmit gets
          // the new one even if the state does not show it yet.
          selectSubBank(subBank) {
            screen.setState({ subBank })
            const { name, account, bankProvince, bankCity, bank } = screen.state
            screen.enableSubmit?.(name, account, bankProvince, bankCity, bank, subBank)
          },
        }),
    })

/** Opens WeChat's invoice card bag. What is chosen there comes back with the route name and the flag. */
export const getWXAccesstoken =
  (text: string, routeName: RouteName, isContinueAdd: boolean): Thunk =>
  (dispatch) =>
    ask(() => askWeChat('token', 'access_token', { grant_type: 'client_credential' }), {
      done(token) {
        // The session keeps the token for later use; the request for the ticket gets it as an
        // argument and does not read it from there.
        session.wx_access_token = token
        return dispatch(getWXTicket(token, text, routeName, isContinueAdd))
      },
    })

export const getWXTicket =
  (token: string, text: string, routeName: RouteName, isContinueAdd: boolean): Thunk =>
  () =>
    ask(() => askWeChat('ticket/getticket', 'ticket', { access_token: token, type: 'wx_card' }), {
      // The text, route name and flag pass through both steps unchanged and are used first here.
      done: (ticket) => WeixinCardBag.openWXInvoicePage(ticket, text, routeName, isContinueAdd),
    })
