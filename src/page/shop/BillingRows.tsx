/*
 * Lays out invoicing details as read-only rows, with the two fields that may run long, title and
 * address, in wrapping rows.
 */
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import type { BillingInfo } from '@/service/endpoints/shopApi'

interface BillingRowsProps {
  /**
   * Everything is optional, so callers can pass details that are only partly known. The type is
   * left out because it comes separately, already in words.
   */
  billing: Partial<Omit<BillingInfo, 'id' | 'isDefault' | 'type'>>
  /** The kind of invoice in words. */
  type?: string
  /**
   * Replaces the label of the phone row; without it the default 联系电话 is used.
   */
  phoneName?: string
}

/** For whom and of which kind an invoice is. */
export const BillingRows = ({ billing, type, phoneName = '联系电话' }: BillingRowsProps) => (
  <>
    {type !== undefined && <FormRow name="发票类型" value={type} />}
    <WrapFormRow name="发票抬头" value={billing.title} />
    <FormRow name="发票税号" value={billing.taxNo} />
    <FormRow name="开户行" value={billing.bank} />
    <FormRow name="银行账号" value={billing.accountNo} />
    <FormRow name={phoneName} value={billing.phone} />
    <WrapFormRow name="所在地址" value={billing.address} />
  </>
)
