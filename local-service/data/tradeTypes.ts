import { collection } from '../collections'

/** A type of document that a company has configured for its own purposes. */
export interface TradeType {
  id: number
  name: string
  /** Storage key of a public picture. */
  icon: string
  /** Money goes out, comes in, or is moved between the company's own accounts. */
  type: 'PAY' | 'GAIN' | 'BOTH'
}

const types: Record<string, [name: string, picture: string, type?: TradeType['type']][]> = {
  hengyu: [
    ['备用金借支', 'wallet'],
    ['项目付款', 'building'],
    ['费用报销', 'receipt'],
    ['差旅报销', 'luggage'],
    ['材料采购', 'package'],
    ['劳务结算', 'helmet'],
    ['投标保证金', 'shield'],
    ['工程收款', 'coins', 'GAIN'],
    ['资金调拨', 'transfer', 'BOTH'],
    ['日常报销', 'receipt'],
    ['小额付款', 'wallet'],
    ['零星支出', 'coins'],
    ['会签付款', 'shield'],
  ],
  qimu: [
    ['备用金借支', 'wallet'],
    ['费用报销', 'receipt'],
    ['主材采购', 'package'],
    ['工费结算', 'helmet'],
    ['客户收款', 'coins', 'GAIN'],
  ],
}

export const tradeTypes = collection<TradeType>('tradeType', ({ code }) =>
  (types[code] ?? []).map(([name, picture, type = 'PAY']) => ({ name, icon: `type-${picture}.png`, type })),
)
