/*
 * Lists the fields of an invoice as form rows, for use by several pages. The caller passes in what
 * differs between pages: date, approval number, project and the way sums are written. Everything
 * else is read from the receipt in detail. A missing receipt is allowed; the rows then stand
 * without values.
 */
import { FoldPanel } from '@/component/fold/FoldPanel'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import type { Screen } from '@/screen/useScreen'
import type { ReceiptDetail } from '@/service/endpoints/receiptApi'
import { toDecimal2 } from '@/service/money'
import type { Amount } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

interface InvoiceRowsProps {
  detail: ReceiptDetail
  screen: Pick<Screen, 'navigation'>
  /**
   * Passed in and not read from the receipt here, so the page decides which day counts as the date
   * of the invoice.
   */
  date?: number | null
  /** The number of its approval; without one there is no such row. */
  number?: number | string
  project?: string
  /**
   * Applies to the three sums of the invoice, and it must cope with a missing amount, since the
   * receipt may be absent. The goods lines do not use it; they go through toDecimal2.
   */
  money: (amount: Amount) => string
}

/** An invoice on account on every page that shows one. */
export function InvoiceRows({ detail: { receipt }, screen, date, number, project, money }: InvoiceRowsProps) {
  // With no items, the fold panel is left out altogether.
  const items = receipt?.items ?? []
  // The approval number is compared with undefined, so an empty text or 0 still gets its row.
  // Pressing a goods line opens its own page with the whole line as productData.
  return (
    <>
      <FormRow name="发票号码" value={receipt?.number} />
      <FormRow name="发票代码" value={receipt?.code} />
      <FormRow name="发票类型" value={StatusTool.getInvoiceType(receipt?.type)} />
      <FormRow name="发票性质" value={StatusTool.getInvoiceProperty(receipt?.property)} />
      <FormRow name="开票日期" value={Tool.getDate(date, 'yyyy-MM-dd')} />
      {number !== undefined && <FormRow name="审批编号" value={number} />}
      <WrapFormRow name="购买方名称" value={receipt?.buyer} marginTop={5} />
      <FormRow name="纳税人识别号" value={receipt?.buyerTin} />
      <FormRow name="所属项目" value={project} />
      {items.length > 0 && (
        <FoldPanel title="商品或服务">
          {items.map((line, index) => (
            <FormRow
              key={index}
              name={line.name}
              value={toDecimal2(line.totalPrice)}
              isArrow
              edit={() => screen.navigation.push('InvoiceProductDetail', { productData: line })}
            />
          ))}
        </FoldPanel>
      )}
      <FormRow name="总金额（元）" value={money(receipt?.amount)} />
      <FormRow name="总税额（元）" value={money(receipt?.taxAmount)} />
      <FormRow name="价税合计（元）" value={money(receipt?.total)} />
      <WrapFormRow name="销售方名称" value={receipt?.seller} marginTop={5} />
      <FormRow name="纳税人识别号" value={receipt?.sellerTin} />
      <FormRow name="录入人" value={receipt?.creator} />
      <FormRow name="录入时间" value={Tool.getDate(receipt?.createTime, 'yyyy-MM-dd')} />
      <WrapFormRow name="备注" value={receipt?.remark} />
    </>
  )
}
