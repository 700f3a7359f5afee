/*
 * Renders an invoice and its application for reading only. Small helpers turn the raw fields into
 * text, and the two views lay the results out as rows in collapsible cards. IssuedInvoice puts
 * both views into tabs and passes on whatever is there: each view answers missing data with an
 * empty page of its own, so one tab can be filled while the other is not.
 */
import { ScrollView, StyleSheet } from 'react-native'
import { BillAttachmentGrid } from '@/attachment/BillAttachmentGrid'
import { CollapsibleCard } from '@/component/fold/CollapsibleCard'
import { EmptyView } from '@/component/page/EmptyView'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { GoodsShown } from '@/page/receipt/GoodsLines'
import { PartyShown } from '@/page/receipt/InvoiceParty'
import { Constants } from '@/service/Constants/Constants'
import type { Attachment } from '@/service/endpoints/fileApi'
import type { InvoiceApplication, InvoiceDetailData, ReceiptData } from '@/service/endpoints/invoiceApi'
import { isVat, leftOf } from '@/service/invoiceTemplates'
import { digitUppercase, toDecimal2, toThousands } from '@/service/money'
import type { InvoiceProduct } from '@/service/receiptItem'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

/**
 * Dates in both views go through here and show the day without the time.
 */
const day = (time?: number | '') => Tool.getDate(time, 'yyyy-MM-dd')

/**
 * The order of the pairs is the order on the screen. The names also serve as React keys, so no two
 * may be alike. A missing, empty or zero billDate gives way to createTime.
 */
const face = (invoice: ReceiptData): [name: string, value?: string][] => [
  ['发票类型', StatusTool.getInvoiceType(invoice.type)],
  ['发票代码', invoice.code],
  ['发票号码', invoice.number],
  ['开票日期', day(invoice.billDate || invoice.createTime)],
  ['校验码', invoice.checkCode],
  ['合计金额(元)', toThousands(invoice.amount)],
  ['合计税额(元)', toThousands(invoice.taxAmount)],
  ['价税合计大写', digitUppercase(invoice.total)],
  ['小写(元）', toThousands(invoice.total)],
  ['待核销金额(元）', toThousands(leftOf(invoice))],
  ['发票状态', StatusTool.getInvoiceState(invoice.invoiceStatus)],
  ['备注', invoice.remark],
]

/** Nothing stands for 0, as on the paper. */
const goodsText = (line: InvoiceProduct, field: Exclude<keyof InvoiceProduct, 'id' | 'deleted'>) => {
  const value = line[field]
  // The text '0' is truthy in JavaScript, so it needs its own test beside the one for the number 0
  // and missing values.
  if (!value || value === '0') return ''
  // The unit price and the line total get toThousands and the tax gets toDecimal2. Every other
  // field is returned as it stands, so a totalPrice of 1200 is formatted while a name is not
  // touched.
  if (field === 'price' || field === 'totalPrice') return toThousands(value)
  return field === 'taxPrice' ? toDecimal2(value) : value
}

/** An invoice with its pictures; VAT invoices name both parties and the goods. */
export function InvoiceDetailView({ invoiceData }: { invoiceData?: ReceiptData }) {
  // Has to come before the cards, since face reads the invoice's fields at once.
  if (!invoiceData) return <EmptyView text="暂无发票信息" style={styles.fill} />
  return (
    <ScrollView style={styles.fill}>
      <BillAttachmentGrid title="发票" expanded documents={invoiceData.documents} />
      <CollapsibleCard title="票面信息" isMark expanded>
        {face(invoiceData).map(([name, value]) => (
          <FormFieldRow key={name} name={name} value={value} />
        ))}
      </CollapsibleCard>
      {isVat(invoiceData.type) && (
        <>
          <PartyShown party="buyer" data={invoiceData} Panel={CollapsibleCard} />
          <GoodsShown
            items={invoiceData.items}
            Panel={CollapsibleCard}
            show={goodsText}
            names={{ totalPrice: '金额(元）' }}
          />
          <PartyShown party="seller" data={invoiceData} Panel={CollapsibleCard} />
        </>
      )}
    </ScrollView>
  )
}

/** Whether the buyer is named in full. */
export const namesCompany = ({ invoiceType, buyerType }: InvoiceApplication) =>
  invoiceType === Constants.Invoice_Type_DEDICATED || buyerType === Constants.Invoice_Classify_CORP

/**
 * A missing method is handed through, so its row names no kind. Any method that is set and is not
 * the electronic one reads as paper.
 */
const methodText = (method?: string) => method && (method === Constants.Invoice_Mode_ELE ? '电子' : '纸质')

interface ApplyDetailViewProps {
  applyData?: InvoiceApplication
  /**
   * These are the application's attachments and arrive beside it, not inside it; the invoice's own
   * pictures come from invoiceData.documents.
   */
  documents?: Attachment[]
}

/** The application for which an invoice was issued. */
export function ApplyDetailView({ applyData, documents }: ApplyDetailViewProps) {
  if (!applyData) return <EmptyView text="暂无申请信息" style={styles.fill} />
  // With `as const` each row is typed as a pair. Otherwise TypeScript would merge names and values
  // into one type, and a name could count as undefined where the key and the label need text.
  const rows = [
    ['发票类型', StatusTool.getInvoiceType(applyData.invoiceType)],
    ['是否含税', applyData.isTax ? '是' : '否'],
    ['申请金额(元）', toThousands(applyData.amount)],
    ['申请人', applyData.creator],
    ['申请日期', day(applyData.createTime)],
    ['开票方式', methodText(applyData.method)],
    ['发送邮箱', applyData.email],
    ['备注', applyData.remark],
  ] as const
  // The buyer card gets 4 rows when namesCompany holds and 1 otherwise. A dedicated invoice gets 4
  // whatever its buyerType is; an invoice of another type gets 4 only for a corporate buyer.
  return (
    <ScrollView style={styles.fill}>
      <CollapsibleCard title="申请信息" isMark expanded>
        {rows.map(([name, value]) => (
          <FormFieldRow key={name} name={name} value={value} />
        ))}
        <BillAttachmentGrid title="附件" expanded documents={documents} />
      </CollapsibleCard>
      <PartyShown party="buyer" data={applyData} rows={namesCompany(applyData) ? 4 : 1} Panel={CollapsibleCard} />
    </ScrollView>
  )
}

/** An issued invoice beside its application. */
export const IssuedInvoice = ({ data }: { data: InvoiceDetailData | null }) => (
  <SwipeTabs
    tabs={[
      ['发票详情', <InvoiceDetailView key="invoice" invoiceData={data?.invoice} />],
      ['申请详情', <ApplyDetailView key="application" applyData={data?.apply} documents={data?.documents} />],
    ]}
  />
)

const styles = StyleSheet.create({
  fill: { flex: 1 },
})
