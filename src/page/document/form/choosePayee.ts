/*
 * Names the counterparty of an entry and lets the user choose one. The configuration decides the
 * path: a prescribed list is offered directly, an incoming payment goes straight to the contacts,
 * and an outgoing one asks for the way of paying first and then for the contact. Each path ends in
 * one setState that starts from noAccount.
 */
import type { TradeConfig } from '@/service/endpoints/tradeApi'
import type { BillEntry } from './billEntry'
import type { EntryScreen } from './billForm'
import { asksFor } from './tradeForm'
import type { Choose } from './useChoice'

const noAccount: Partial<BillEntry> = {
  tradeType: null,
  account: '',
  bank: '',
  bankNo: '',
  branch: '',
  province: '',
  city: '',
  hasFixedClient: false,
}

/** What the row of the counterparty shows. */
export function payeeText({ client, tradeType, account }: BillEntry, config: TradeConfig) {
  // A prescribed counterparty has no account to show. Otherwise empty parts drop out: client A
  // with account 123 and no way of paying reads A-123.
  if (!client || asksFor(config, 'fixedClient')) return client
  return [client, tradeType?.text, account].filter(Boolean).join('-')
}

/** Asks whom an entry pays, or who pays it: one of those that the type prescribes, or a contact with an account. */
export function choosePayee(entry: EntryScreen, config: TradeConfig, choose: Choose) {
  const { state, setState, navigation } = entry
  const isPaying = config.type === 'PAY'
  if (asksFor(config, 'fixedClient')) {
    return choose(config.fixedClients, {
      title: isPaying ? '收款信息' : '不定向付款方',
      text: ({ name }) => name,
      isHeld: ({ id }) => id === state.clientId,
      take: ({ id, name }) => setState({ ...noAccount, hasFixedClient: true, client: name, clientId: id }),
    })
  }
  if (!isPaying) {
    return navigation.push('SelectPayee', {
      selectContact: ({ client, clientId }) => setState({ ...noAccount, client, clientId }),
    })
  }
  choose(config.tradeTypes, {
    title: '收款信息',
    text: ({ text }) => text,
    isHeld: ({ name }) => name === state.tradeType?.key,
    take: ({ name: key, text }) =>
      navigation.push('SelectPayee', {
        tradeType: key,
        // The payee may lack bank fields, so noAccount goes first and wipes those of the previous
        // payee; tradeType goes last because noAccount sets it to null.
        selectContact: (payee) => setState({ ...noAccount, ...payee, tradeType: { key, text } }),
      }),
  })
}
