/*
 * Lists a contract payment in rows: amounts, the people involved, the payee's account and, where
 * the caller allows it, a link to the contract. It holds no state and loads nothing.
 */
import { ScrollView } from 'react-native'
import { AccountRows } from '@/component/row/AccountRows'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import type { ContractBalanceDetail } from '@/service/endpoints/contractApi'
import { moneyOrNothing, sub, toDecimal2 } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

interface ContractPayInfoTabProps {
  /**
   * `balance` and `process` may both be missing from it; the rows are written to bear that.
   */
  detail: ContractBalanceDetail
  /** Left out where the page below is the contract. */
  openContract?: (id: Id) => void
}

/** What a contract is to pay, and to whom. */
export function ContractPayInfoTab({ detail, openContract }: ContractPayInfoTabProps) {
  const { balance, process, dataSet } = detail
  // The empty object keeps the destructuring from throwing when there is no balance; the amounts
  // are then undefined.
  const { amount, verifiedAmount, tradeType } = balance ?? {}
  // What is still open is the amount less the verified part: 500 with 200 verified leaves 300. The
  // approval number appears only with a process. The contract link needs `balance` besides the
  // callback, because the contract's id comes from it.
  return (
    <ScrollView>
      <FormRow name="提报时间" value={Tool.getDate(balance?.createTime, 'yyyy-MM-dd hh:mm:ss')} />
      {process && <FormRow name="审批编号" value={process.objectId} />}
      <FormRow name="付款金额（元）" value={moneyOrNothing(amount)} />
      <FormRow name="待核销金额（元）" value={toDecimal2(sub(amount, verifiedAmount))} />
      <FormRow name="提报人" value={balance?.creator} />
      <FormRow name="收款人" value={balance?.client} />
      <FormRow name="付款单位" value={dataSet} />
      <FormRow name="付款方式" value={StatusTool.getTradeType(tradeType)} />
      <AccountRows
        tradeType={tradeType}
        account={balance?.payeeAccount}
        bank={balance?.payeeBank}
        branch={balance?.payeeBranch}
      />
      <WrapFormRow name="付款摘要" value={balance?.title} />
      {openContract && balance && (
        <FormRow
          name="查看合同"
          nameColor={Color.themeColor}
          isArrow
          edit={() => openContract(balance.contrId)}
          marginTop={5}
        />
      )}
    </ScrollView>
  )
}
