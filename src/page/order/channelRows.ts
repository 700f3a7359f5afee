import { Constants } from '@/service/Constants/Constants'
import { StatusTool } from '@/service/StatusTool'

export type Row = readonly [name: string, value: string | null | undefined]

interface Account {
  tradeType?: string
  account?: string
  province?: string
  city?: string
  bank?: string
  branch?: string
}

/** How money reaches the other side, or comes from it; nothing for a channel that has no rows of its own. */
export function channelRows(side: Row, { tradeType, account, province = '', city = '', bank, branch }: Account) {
  const common: Row[] = [['交易渠道', StatusTool.getTradeType(tradeType)], side]
  const rows: Record<string, Row[]> = {
    [Constants.BANK]: [
      ...common,
      ['银行卡号', account],
      ['开户行所在地', province + city],
      ['开户行', bank],
      ['开户支行', branch],
    ],
    [Constants.ALIPAY]: [...common, ['支付宝账号', account]],
    [Constants.CASH]: common,
  }
  return rows[tradeType ?? ''] as Row[] | undefined
}
