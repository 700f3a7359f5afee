/*
 * Builds a payment request under a contract in a single form. The plain inputs write their own
 * fields, while the rows for contract, bank and approval get the whole screen and work on its
 * state. Save reads that state, stops on missing input, maps the fields to the names of the
 * request and dispatches createContractPay.
 */
import { NavSaveButton } from '@/component/page/NavSaveButton'
import { Page } from '@/component/page/Page'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { noApproval } from '@/page/approval/form/approvalChoice'
import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import { ApprovalRow } from '@/page/approval/form/ApprovalRow'
import { noBankPlace } from '@/page/payment/account/bankPlace'
import type { BankPlacePick } from '@/page/payment/account/bankPlace'
import { BankPlaceRows } from '@/page/payment/account/BankPlaceRows'
import { ContractConditionRows } from '@/page/payment/form/ContractConditionRows'
import { createContractPay } from '@/page/payment/pay/ContractPayActions'
import { useOnce, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { Contract, ContractPlan } from '@/service/endpoints/contractApi'
import { toDecimal2 } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { ContractRoutes } from './routes'

/**
 * Bank and approval fields are inherited from the types of their pickers, so the same screen can
 * be handed to BankPlaceRows and ApprovalRow.
 */
interface PayForm extends ApprovalPick, BankPlacePick {
  contract: Contract | null
  /**
   * The plan that is paid under. Its id is sent as planId, next to the id of its contract.
   */
  condition: ContractPlan | null
  /**
   * Kept as the text that was typed. It is turned into a number for checking alone.
   */
  payAmount: string
  receiverName: string
  receiverCardNo: string
  payAbstract: string
}

/**
 * The blank values of the two pickers are spread in, so each field of PayForm is defined from the
 * first render.
 */
const emptyForm: PayForm = {
  contract: null,
  condition: null,
  payAmount: '',
  receiverName: '',
  receiverCardNo: '',
  payAbstract: '',
  ...noBankPlace,
  ...noApproval,
}

/** Asks the company to pay an amount under one condition of a contract. */
export function NewContractPay() {
  const [, screen] = useScreen<PayForm, ContractRoutes['NewContractPay']>(emptyForm)
  const { dispatch, setState } = screen

  const _onSaveBusinessPay = useOnce(() => {
    // The picked objects are taken out by name and the remaining fields gathered in form, from
    // which the next line takes those the request needs.
    const { contract, condition, bank, subBank, ...form } = screen.state
    const { payAmount, receiverName, receiverCardNo, payAbstract, progress, auditors, copy } = form
    // Each pair holds a condition that means trouble and the message for it, in the order of the
    // rows on the page. The amount test is negated on purpose of its effect: an amount of 0 fails
    // 0 >= 0.01, and text that is no number gives NaN, which fails too, so both are refused. An
    // amount of 0.01 passes.
    const complete = passes([
      [!contract, '请选择所属合同'],
      [!condition, '请选择对应条件'],
      [Tool.isEmptyString(payAmount), '请输入付款金额'],
      [!(Number(toDecimal2(payAmount)) >= 0.01), '付款金额不能为0'],
      [Tool.isEmptyString(receiverName), '请输入收款方全称'],
      [Tool.isEmptyString(receiverCardNo), '请输入收款方账号'],
      [!subBank, '请选择开户银行'],
      [Tool.isEmptyString(payAbstract), '请输入付款摘要'],
      [!progress, '请选择审批流程'],
    ])
    // The compiler cannot conclude from complete that the picked values are present, so they are
    // tested again to narrow their types. The condition must also have an id, since a plan's id
    // can be null.
    if (!complete || !contract || !condition?.id || !bank || !subBank) return
    // The form speaks of a receiver and the request of a payee, so the fields are renamed here.
    // The amount goes out as typed: "12.5" is sent as "12.5", not in the rounded form that the
    // check used.
    const payment = {
      contractId: contract.id,
      planId: condition.id,
      amount: payAmount,
      payeeName: receiverName,
      accountNo: receiverCardNo,
      bank,
      branch: subBank,
      summary: payAbstract,
      progress,
      auditors,
      copy,
    }
    return dispatch(createContractPay(payment, screen))
  })
  return (
    <Page title="合同付款单" scrolls right={<NavSaveButton rightFunc={_onSaveBusinessPay} />}>
      <ContractConditionRows screen={screen} contractType="PAY" />
      <AmountInputRow
        name="付款金额"
        isRequest
        placeHolder="请输入付款金额"
        onChangeText={(payAmount) => setState({ payAmount })}
      />
      <TextInputRow
        name="收款方全称"
        isRequest
        words
        placeHolder="请输入全称"
        onChangeText={(receiverName) => setState({ receiverName })}
      />
      <TextInputRow
        name="收款方账号"
        isRequest
        placeHolder="请输入收款方账号"
        keyboardType="phone-pad"
        onChangeText={(receiverCardNo) => setState({ receiverCardNo })}
      />
      <BankPlaceRows screen={screen} isRequest />
      <TextInputRow
        name="付款摘要"
        isRequest
        words
        placeHolder="请输入付款摘要"
        onChangeText={(payAbstract) => setState({ payAbstract })}
      />
      <ApprovalRow screen={screen} type={Constants.Progress_Contract_Pay} />
    </Page>
  )
}
