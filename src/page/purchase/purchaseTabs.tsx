/*
 * Builds the tabs of a purchase payment as pairs of a title and a finished element, so that the
 * pages showing one share the same contents. One detail object feeds them: the items go to the
 * cards, while the facts and the payment each pick their fields from `purchase`, `process` and
 * `dataSet`. Nothing here loads or changes data.
 */
import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { InfoColumn } from '@/attachment/InfoColumn'
import { AccountRows } from '@/component/row/AccountRows'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import type { PurchaseDetailData } from '@/service/endpoints/businessApi'
import { sub, toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import { PurchaseItemCards } from './PurchaseItemCards'

/** A purchase payment on every page that shows one; `summaryLast` puts the summary at the end of the payment. */
export const purchaseTabs = (detail: PurchaseDetailData, { summaryLast = false } = {}) =>
  [
    ['物资条目', <PurchaseItemCards key="items" items={detail.items} />],
    ['基本信息', <Facts key="facts" detail={detail} />],
    ['付款信息', <Payment key="payment" detail={detail} summaryLast={summaryLast} />],
  ] as const satisfies readonly (readonly [string, ReactNode])[]

/**
 * Project and number belong to the approval process, the other rows to the purchase itself. Either
 * may be absent, which the optional chaining allows for. Dates and remark fall back to a dash with
 * `||`, so an empty text becomes a dash too.
 */
const Facts = ({ detail: { purchase, process, documents } }: { detail: PurchaseDetailData }) => (
  <InfoColumn documents={documents}>
    <FormRow name="所属项目" value={process?.proj} />
    <FormRow name="审批编号" value={process?.id} />
    <FormRow name="申请状态" value={StatusTool.getApprovalStatusValue(purchase?.status)} />
    <FormRow name="需用时间" value={Tool.getDate(purchase?.useDate, 'yyyy-MM-dd') || '-'} />
    <FormRow name="提报时间" value={Tool.getDate(purchase?.createTime, 'yyyy-MM-dd hh:mm:ss') || '-'} />
    <FormRow name="申请人" value={purchase?.creator} />
    <WrapFormRow name="备注" value={purchase?.remark || '-'} />
  </InfoColumn>
)

function Payment({ detail, summaryLast }: { detail: PurchaseDetailData; summaryLast: boolean }) {
  const { purchase, dataSet } = detail
  // Without a purchase the fields are undefined, and the page still renders its rows.
  const { client, tradeType, amount, verifiable, verifiedAmount } = purchase ?? {}
  // Built once and placed at one of two spots below. The two conditions on `summaryLast` exclude
  // each other, so the summary appears exactly once.
  const summary = <WrapFormRow name="付款摘要" value={purchase?.title || '-'} />
  // The open amount is what was paid less what invoices have covered: 1000 with 300 verified
  // leaves 700. Its row appears only for a payment that has to be written off.
  return (
    <ScrollView>
      <FormRow name="收款方" value={client} />
      <FormRow name="交易方式" value={StatusTool.getTradeType(tradeType)} />
      <AccountRows
        tradeType={tradeType}
        account={purchase?.clientAccount}
        bank={purchase?.clientBank}
        branch={purchase?.clientBranch}
      />
      <FormRow name="付款单位" value={dataSet} />
      <FormRow name="付款金额" value={toThousands(amount)} />
      {!summaryLast && summary}
      <FormRow name="是否需要核销" value={verifiable ? '是' : '否 '} />
      {verifiable && <FormRow name="待核销金额（元）" value={toThousands(sub(amount, verifiedAmount))} />}
      {summaryLast && summary}
    </ScrollView>
  )
}
