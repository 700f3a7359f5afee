/*
 * Turns an entry into label and value rows about its counterparty. Money coming in gives just the
 * payer; money going out gives rows that depend on the trade type, and none for an unknown type.
 */
import { Constants } from '@/service/Constants/Constants'
import type { TradeInstanceItem } from '@/service/endpoints/tradeApi'
import { StatusTool } from '@/service/StatusTool'

type Row = readonly [name: string, value: string | undefined]

/** Who gets the money and how, or from whom it comes. */
export function counterpartyRows(isPaid: boolean, item: TradeInstanceItem): Row[] {
  const { tradeType, client, account, province = '', city = '', bank, branch } = item
  if (!isPaid) return [['付款方', client]]
  const payee: Row = ['收款方', client]
  const common: Row[] = [['交易渠道', StatusTool.getTradeType(tradeType)], payee]
  switch (tradeType) {
    case Constants.BANK: {
      // Either part may be missing and then counts as empty text.
      const place = province + city
      return [...common, ['银行卡号', account], ['开户行所在地', place], ['开户行', bank], ['开户支行', branch]]
    }
    case Constants.ALIPAY:
      return [...common, ['支付宝账号', account]]
    case Constants.CASH:
      return common
    case Constants.FIXED:
      // Shows no channel, unlike the other types.
      return [payee]
    default:
      return []
  }
}
