import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { PayMapper, TradeOrder } from '@/service/endpoints/orderApi'
import type { CashAccount } from '@/service/endpoints/userApi'

/** A row for a single entry, or, without an entry, for all of its group. */
type PayRow = Omit<PayMapper, 'itemId'> & { itemId?: Id }
export type PayGroups = readonly (readonly PayRow[])[]

const noAccount = { account: '', accountId: '' } as const

/** The channels in the order in which they stand, each with the row for all its entries. */
const channels: [channel: string, all: string][] = [
  [Constants.BANK, '银行卡全部对应'],
  [Constants.ALIPAY, '支付宝全部对应'],
  [Constants.CASH, '现金全部对应'],
  [Constants.FIXED, '不定向全部对应'],
]

interface Settled {
  status?: string
}
/** It still waits for its money. */
export const isPayable = ({ status }: Settled) => status === Constants.Order_DEALING || status === Constants.Order_FAIL
/** Its money is there, or on its way. */
export const isPaid = ({ status }: Settled) => status === Constants.Order_SUCCESS || status === Constants.Order_PAYING
export const isClosed = ({ status }: Settled) => status === Constants.Order_CLOSED

/** The entries that can still be paid, by channel. */
export function payGroups({ items }: TradeOrder): PayGroups {
  const rows = (items ?? []).flatMap((item, index) =>
    isPayable(item)
      ? [{ channel: item.tradeType, row: { ...noAccount, itemId: item.id, itemTitle: `条目${index + 1}对应账户` } }]
      : [],
  )
  const known = channels.map(([channel]) => channel)
  const of = (fits: (channel?: string) => boolean) => rows.filter(({ channel }) => fits(channel)).map(({ row }) => row)
  const groups: PayGroups = [
    ...channels.map(([channel, itemTitle]) => [{ ...noAccount, itemTitle }, ...of((own) => own === channel)]),
    of((own) => !known.includes(own ?? '')),
  ]
  return groups.filter((group) => group.some(({ itemId }) => itemId !== undefined))
}

/** Gives an account to the tapped row, and to its whole group when the row stands for that. */
export function chooseAccount(groups: PayGroups, tapped: PayRow, { id: accountId, name: account }: CashAccount) {
  return groups.map((group) =>
    group.map((row) => {
      const isMeant = row === tapped || (tapped.itemId === undefined && group.includes(tapped))
      return isMeant ? { ...row, account, accountId } : row
    }),
  )
}

export const payMappers = (groups: PayGroups) =>
  groups.flat().filter((row): row is PayMapper => row.itemId !== undefined)
