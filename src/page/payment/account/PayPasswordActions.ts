import { codeSent } from '@/page/login/asking'
import { getUserInfo } from '@/page/login/UserActions'
import { ask } from '@/screen/ask'
import { submitOnce, whether } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import type { CashAccount } from '@/service/endpoints/userApi'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'

interface AccountsPopup {
  show(accounts: CashAccount[]): void
}

interface PaymentScreen {
  state: { companyData?: CashAccount[] }
  /** Where the page pays with the new password. */
  paymentPasswordPopView?: AccountsPopup | null
  passwordPopView?: { show(): void } | null
}

// The service reads pay passwords and their codes in the query. No log line shows a query.

/** Sets the user's first pay password, then asks for it. */
export const setPayPassword =
  (tradePassword: string, screen: PaymentScreen): Thunk =>
  (dispatch) => {
    const isSet = async () => (await Api.getUserInfo()).data?.tradePassEmpty === false
    const place = { name: '修改支付密码', watch: whether(isSet), refresh: () => void dispatch(getUserInfo()) }
    // Each press counts as a form of its own: nobody is told that this password was set when it was an earlier one, and
    // what was typed stays nowhere.
    const send = () => Api.setPayPassword(undefined, `?tradePassword=${encodeURIComponent(tradePassword)}`)
    return ask(() => submitOnce({}, place, send), {
      failed: Constants.Net_Err,
      done() {
        Tool.showToast('设置成功')
        void dispatch(getUserInfo())
        screen.paymentPasswordPopView?.show(screen.state.companyData ?? [])
        screen.passwordPopView?.show()
      },
    })
  }

export const getPayPasswordSmsCode =
  (phone: string, screen: { _startCountDown(): void }): Thunk =>
  () =>
    ask(() => Api.getPayPasswordSmsCode({ phone }), {
      failed: Constants.Net_Err,
      done() {
        Tool.showToast(codeSent)
        screen._startCountDown()
      },
    })

export const resetPayPassword =
  (captcha: string, tradePassword: string, screen: Pick<Screen, 'navigation'>): Thunk =>
  () => {
    const values = `?captcha=${encodeURIComponent(captcha)}&tradePassword=${encodeURIComponent(tradePassword)}`
    return ask(() => Api.resetPayPassword(undefined, values), {
      failed: Constants.Net_Err,
      done() {
        Tool.showToast('重置成功')
        screen.navigation.goBack()
      },
    })
  }

interface OrderScreen extends Pick<Screen<{ companyData: CashAccount[] }>, 'setState'> {
  /** Collecting through another channel, with its fee. */
  poundageAlter?: AccountsPopup | null
  /** Choosing the account to pay from. */
  paymentAlter?: AccountsPopup | null
}

/**
 * Loads the company's accounts and opens the pop-up that collects on them, or pays from them. `waits` shows that it
 * does.
 */
export const getPayAccountList =
  (direction: string, screen: OrderScreen, waits = false): Thunk =>
  () =>
    ask(() => Api.getPayAccountList(), {
      ...(!waits && { hud: false }),
      failed: Constants.Net_Err,
      done(accounts) {
        if (!accounts?.length) return Tool.showToast('请先添加付款账户')
        screen.setState({ companyData: accounts })
        const popup = direction === Constants.Order_INCOME ? screen.poundageAlter : screen.paymentAlter
        popup?.show(accounts)
      },
    })

/** An account as a filter offers it; the entry for all accounts has no id. */
interface AccountChoice extends Partial<CashAccount> {
  name: string
  check: boolean
}

export const getCashAccountList =
  (screen: Pick<Screen<{ accountList: AccountChoice[] }>, 'setState'>): Thunk =>
  () =>
    ask(() => Api.getCashAccountList(), {
      hud: false,
      done(accounts) {
        if (!accounts?.length) return
        const each = accounts.map((account) => ({ ...account, check: false }))
        screen.setState({ accountList: [{ name: '全部账户', check: true }, ...each] })
      },
    })
