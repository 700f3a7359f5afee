/*
 * Chooses the rows by `tradeType`: a single account for Alipay, three rows for a bank.
 */
import { Constants } from '@/service/Constants/Constants'
import { FormRow } from './FormRow'

interface AccountRowsProps {
  tradeType?: string
  account?: string | null
  bank?: string | null
  branch?: string | null
}

/** To which account money goes, as far as its channel has one. */
export function AccountRows({ tradeType, account, bank, branch }: AccountRowsProps) {
  if (tradeType === Constants.ALIPAY) return <FormRow name="支付宝账号" value={account} />
  // A missing `tradeType` ends here too, so without a channel no empty rows appear.
  if (tradeType !== Constants.BANK) return null
  return (
    <>
      <FormRow name="开户行" value={bank} />
      <FormRow name="开户支行" value={branch} />
      <FormRow name="卡号" value={account} />
    </>
  )
}
