import { ask, noErrors } from '@/screen/ask'
import { overtake } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { DefaultAccountPair } from '@/service/endpoints/myAccountApi'
import type { Thunk } from '@/store/createAppStore'
import { accountChanged, awaitsDefaults, holdAccount, isSamePayee, toDefaults } from '../form/payee'
import type { PayeePick } from '../form/payee'

export type PayeeForm = Pick<Screen<PayeePick>, 'state' | 'setState'>

/** Fills in the default accounts of the payee who is chosen now. Without them the user picks an account by hand. */
export const fillDefaults =
  (form: PayeeForm, call: () => Promise<ApiReply<DefaultAccountPair | null>>): Thunk =>
  () => {
    const asked = form.state
    const isNewest = overtake(form, 'accounts')
    return ask(call, {
      ...noErrors,
      hud: false,
      done(pair) {
        if (isNewest() && awaitsDefaults(asked, form.state)) form.setState(toDefaults(pair ?? {}))
      },
    })
  }

/**
 * An account that the form remembers may have been corrected or deleted since. Where there is none, the default one
 * takes its place.
 */
export const followMineAccounts =
  (form: PayeeForm): Thunk =>
  async () => {
    const isNewest = overtake(form, 'accounts')
    const asked = form.state
    const follow = (type: 'ALIPAY' | 'BANK', held: 'alipayAccount' | 'bankAccount') =>
      ask(() => Api.getMineAccountList({ type }), {
        ...noErrors,
        hud: false,
        done(accounts) {
          const isChosen = !isSamePayee(asked, form.state) || asked[held] !== form.state[held]
          if (!accounts || !isNewest() || isChosen) return
          const id = String(asked[`${held}Id`])
          const kept = accounts.find((account) => String(account.id) === id)
          form.setState(holdAccount(type, kept ?? accounts.find(({ isDefault }) => isDefault)))
        },
      })
    await Promise.all([follow(Constants.ALIPAY, 'alipayAccount'), follow(Constants.BANK, 'bankAccount')])
  }

const accountsOf = async ({ selectSelf, contactItem }: PayeePick) => {
  if (!selectSelf) {
    const { data, ...reply } = await Api.GetContactsDetail(undefined, contactItem?.id)
    return { ...reply, data: data && [...(data.aliAccount ?? []), ...(data.bankAccount ?? [])] }
  }
  const [alipay, cards] = await Promise.all([
    Api.getMineAccountList({ type: Constants.ALIPAY }),
    Api.getMineAccountList({ type: Constants.BANK }),
  ])
  return { ...cards, data: alipay.data && cards.data && [...alipay.data, ...cards.data] }
}

/** The same where only the number is remembered: what its payee no longer has must not be paid to. */
export const dropGoneAccounts =
  (form: PayeeForm): Thunk =>
  () => {
    const { alipayAccount, bankAccount } = form.state
    if (!alipayAccount && !bankAccount) return
    return ask(() => accountsOf(form.state), {
      ...noErrors,
      hud: false,
      done(accounts) {
        const held = [
          [Constants.ALIPAY, alipayAccount],
          [Constants.BANK, bankAccount],
        ] as const
        for (const [type, was] of held) {
          const isGone = was && accounts?.every(({ accountNo }) => accountNo !== was)
          if (isGone) form.setState(accountChanged(type, form.state, { delete: true, id: 0, was }))
        }
      },
    })
  }
