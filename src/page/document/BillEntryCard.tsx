/*
 * Draws one entry of a document as a folding card, with its amounts, what it is attached to, the
 * other side and any repayments. It keeps no state: taps go to the EntryWork that the page made,
 * which opens the further pages and also decides whether a repayment is offered. The flag isPaid
 * turns the wording round, so that the company is named as payer or as receiver and the side card
 * shows the opposite party.
 */
import { StyleSheet, View } from 'react-native'
import { WideButton } from '@/component/base/WideButton'
import { CollapsibleCard } from '@/component/fold/CollapsibleCard'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { channelRows } from '@/page/order/channelRows'
import type { Row } from '@/page/order/channelRows'
import { SideCard, subtitle } from '@/page/order/SideCard'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { TradeInstanceItem } from '@/service/endpoints/tradeApi'
import { toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { BillRepaymentRow } from './BillRepaymentRow'
import { restOf } from './entry'
import type { EntryWork } from './useEntryWork'

interface BillEntryCardProps {
  title: string
  item: TradeInstanceItem
  /** The company pays; otherwise it gets the money. */
  isPaid: boolean
  work: EntryWork
}

/** One entry of a document: what the money is for, how much it is, and who is on the other side. */
export function BillEntryCard({ title, item, isPaid, work }: BillEntryCardProps) {
  // An undefined invoiceCount is taken as 0, and the row then stays empty but can still be tapped.
  // An amount of 0 is shown as an empty text too, unlike the amount left, which is formatted even
  // when it is 0.
  const { amount, attachType, detailType, invoiceCount = 0, repayments } = item
  // Both a missing type and the constant for none mean that there is nothing to open. The arrow
  // and the tap handler hang on this one value, so the row never shows an arrow that does nothing.
  const hasDetail = !!detailType && detailType !== Constants.Billing_Detail_Type_NONE
  return (
    <CollapsibleCard title={title} isMark expanded>
      <FormFieldRow name="费用类型" value={item.fee} />
      <FormFieldRow name={isPaid ? '付款单位' : '收款单位'} value={item.dataSet} />
      <FormFieldRow name="申请金额（元）" value={amount ? toThousands(amount) : ''} valueColor={Color.themeColor} />
      <FormFieldRow name="待核销金额（元）" value={toThousands(restOf(item))} />
      {attachType === 'PROJECT' && <FormFieldRow name="关联项目" value={item.project} />}
      {attachType === 'CONTRACT' && (
        <>
          <FormFieldRow name="关联合同" value={item.contract} />
          <FormFieldRow name="合同条件" value={item.contractPlan} />
        </>
      )}
      <FormFieldRow
        name="明细"
        value={StatusTool.getBillingType(detailType)}
        isArrow={hasDetail}
        onClick={hasDetail ? () => work.openDetail(item) : undefined}
      />
      <FormFieldRow
        name="发票"
        value={invoiceCount > 0 ? `${invoiceCount}张发票` : ''}
        isArrow
        onClick={() => work.openInvoices(item)}
      />
      <SideCard title={isPaid ? '收款信息' : '付款信息'} rows={counterparty(isPaid, item)} />
      {!!repayments?.length && (
        <CollapsibleCard title="还款记录" titleStyle={subtitle} expanded>
          {repayments.map((repayment, index) => (
            <BillRepaymentRow
              key={repayment.id}
              itemData={repayment}
              orderDetail={({ id }) => work.openRepayment(id, index)}
            />
          ))}
        </CollapsibleCard>
      )}
      {work.mayRepay(item) && (
        <View style={styles.repay}>
          <WideButton title="去还款" onPress={() => work.repay(item)} />
        </View>
      )}
    </CollapsibleCard>
  )
}

/**
 * Builds the rows of the side card. Money coming in needs the payer alone; for money going out
 * channelRows is asked first and gets the payee row to work with.
 */
function counterparty(isPaid: boolean, item: TradeInstanceItem): readonly Row[] {
  if (!isPaid) return [['付款方', item.client]]
  const payee: Row = ['收款方', item.client]
  // Whoever decides on the money has to see who gets it, whatever its way.
  const known = item.tradeType === Constants.FIXED || item.client ? [payee] : []
  // The fallback counts for null or undefined alone, so an empty list from channelRows would stay
  // empty. In the fallback a FIXED entry without a client still gets its payee row, while another
  // trade type without a client gets no rows.
  return channelRows(payee, item) ?? known
}

const styles = StyleSheet.create({
  repay: { flexDirection: 'row' },
})
