/*
 * Draws the fields of a new claim: cause, payer, payee, date, amounts, payment details and
 * project. The rows work on the claim's own screen, reading its state and writing changes back.
 * What the invoices offer sets the limit for the money.
 */
import { FormRow } from '@/component/row/FormRow'
import { PlainAmountInputRow } from '@/component/row/PlainAmountInputRow'
import { DayRow } from '@/component/wheel/DayRow'
import { CauseRow } from '@/page/payment/form/CauseRow'
import { DatasetRow } from '@/page/payment/form/DatasetRow'
import { PayeeBlock } from '@/page/payment/form/PayeeBlock'
import { ProjectRows } from '@/page/payment/form/ProjectRows'
import { PaidDetailsRow } from '@/page/payment/pay/PaidDetailsRow'
import { Constants } from '@/service/Constants/Constants'
import { toDecimal2 } from '@/service/money'
import { offerOf } from './claim'
import type { ClaimEntry } from './claim'
import type { ClaimHandle } from './ClaimActions'

interface ClaimCardRowsProps {
  screen: ClaimHandle
  /** The claims that are filed with it. */
  others: () => readonly ClaimEntry[]
}

/** What a new claim says of its money. */
export function ClaimCardRows({ screen, others }: ClaimCardRowsProps) {
  const { receipts, amount, date } = screen.state
  // Worked out from the receipts at each drawing, so it follows them when they change. It is
  // shown, caps the claimed amount and is the most that the payment details row is given; the
  // three have to agree.
  const offer = offerOf(receipts)
  return (
    <>
      <CauseRow screen={screen} />
      <DatasetRow screen={screen} name="付款单位" />
      <PayeeBlock screen={screen} title="收款方" />
      <DayRow name="报销日期" day={date} choose={(date) => screen.setState({ date })} />
      <FormRow name="发票可用金额(元)" value={toDecimal2(offer)} />
      <PlainAmountInputRow
        name="报销金额（元）"
        isRequest
        maxAmount={offer}
        defaultValue={amount}
        onChangeText={(amount) => screen.setState({ amount })}
      />
      <PaidDetailsRow screen={screen} type={Constants.Progress_EXPENSE} most={offer} forgets others={others} />
      <ProjectRows screen={screen} required asSwitch />
    </>
  )
}
