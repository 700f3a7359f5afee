import { collection } from '../collections'
import { pick } from '../demo'
import type { Filing } from './filings'
import { withoutRun } from './filings'

interface PurchaseItem {
  /** Name and specification of the material. */
  specification: string
  brand: string
  supplier: string
  unit: string
  quantity: number
  price: number
  totalPrice: number
  remark: string
}

/** A payment for materials. */
export interface Purchase extends Omit<Filing, 'payeeAccount' | 'payeeBank' | 'payeeBranch'> {
  clientAccount: string
  clientBank: string
  clientBranch: string
  /** When the materials are needed. */
  useDate: number
  /** The part of the building that they are for. */
  part: string
  items: PurchaseItem[]
  /** Has to be written off against invoices. */
  verifiable: boolean
  verifiedAmount?: number
}

/** Two things of which the second makes up the amount. */
function itemsFor({ title, client, amount }: Pick<Filing, 'title' | 'client' | 'amount'>): PurchaseItem[] {
  const first = Math.floor(amount / 20) * 10
  const rest = Math.round((amount - first) * 100) / 100
  return [
    {
      ...{ specification: title, brand: '宏泰', supplier: client, unit: '箱', quantity: 10 },
      ...{ price: first / 10, totalPrice: first, remark: '送至现场东门仓库，卸货前请先联系材料员清点数量' },
    },
    {
      ...{ specification: '运输及装卸', brand: '', supplier: '', unit: '次', quantity: 1 },
      ...{ price: rest, totalPrice: rest, remark: '' },
    },
  ]
}

export function purchaseOf({ payeeAccount, payeeBank, payeeBranch, ...filing }: Filing): Purchase {
  return {
    ...{ ...filing, clientAccount: payeeAccount, clientBank: payeeBank, clientBranch: payeeBranch },
    ...{ useDate: filing.createTime + 7 * 86_400_000, part: pick(['主体结构', '', '屋面'], filing.id) },
    ...{ items: itemsFor(filing), verifiable: filing.id % 2 === 0 },
  }
}

export const purchases = collection<Purchase>('purchase', (company) => [
  purchaseOf(withoutRun(company, '手推车与铁锹', 2)),
])
