/*
 * Shows one application, loaded by the id of the row that the list passed in. A finished
 * application is shown as its issued invoice, any other as the data that was sent. The caller
 * supplies the bottom actions and the pop-ups, so the same page serves whoever may act on the
 * application. The loaded status decides what is shown, while the listed status serves only for
 * noticing that the list is out of date.
 */
import { useEffect } from 'react'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { BillAttachmentGrid } from '@/attachment/BillAttachmentGrid'
import { CollapsibleCard } from '@/component/fold/CollapsibleCard'
import { FoldSection } from '@/component/fold/FoldSection'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { GoodsShown } from '@/page/receipt/GoodsLines'
import { PartyShown } from '@/page/receipt/InvoiceParty'
import { unseen } from '@/screen/unseen'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import type { InvoiceApplication, InvoiceDetailData } from '@/service/endpoints/invoiceApi'
import { deviceEvents } from '@/service/events'
import { toDecimal2, toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { applicationsChanged } from './endWaiting'
import { IssuedInvoice, namesCompany } from './InvoiceDetailView'

interface ApplicationPageProps {
  /** The application as the list shows it. */
  listed: InvoiceApplication
  /** What can be done as long as the application waits. */
  actions: ReactNode
  /** Pop-ups. */
  children: ReactNode
}

/** An application for an invoice; once that is issued, beside it. */
export function ApplicationPage({ listed, actions, children }: ApplicationPageProps) {
  // Until the load has brought something, `data` is empty and only `covers` and the pop-ups fill
  // the page.
  const { data, load, covers } = useLoaded(() => Api.getInvoiceInfoApplyDetail(undefined, listed.id), {
    noData: { text: '暂无申请信息', reload: false },
  })
  // The effect hands React whatever `listen` returns as its clean-up, so that must stay a function
  // that ends the listening.
  useEffect(() => deviceEvents.listen('Notify_Refresh_Invoice_Apply', () => unseen(load)), [load])
  // Undefined until the application is loaded, so the effect below does not mistake a pending load
  // for a changed status.
  const status = data?.apply?.status
  useEffect(() => {
    // A colleague has ended it since the list was loaded.
    if (status && status !== listed.status) unseen(applicationsChanged)
  }, [status, listed])
  return (
    <Page white title="开票申请" bottom={status === Constants.Invoice_Record_WAITING && actions}>
      {status === Constants.Invoice_Record_DONE ? (
        <IssuedInvoice data={data} />
      ) : (
        data?.apply && <Submitted apply={data.apply} documents={data.documents} />
      )}
      {covers}
      {children}
    </Page>
  )
}

/**
 * The fields of a goods line that go through `toDecimal2`; a name or a quantity is shown as it
 * came.
 */
const amounts: readonly string[] = ['price', 'totalPrice', 'taxPrice']

/** The application as it was sent. */
function Submitted({ apply, documents }: { apply: InvoiceApplication } & Pick<InvoiceDetailData, 'documents'>) {
  // Only a general invoice can go to a person, so only then is the type of buyer worth a row.
  const isGeneral = apply.invoiceType === Constants.Invoice_Type_GENERAL
  // Pairs of label and value. For an invoice that is not general the entry for the buyer's type is
  // `false`, and the `row &&` in the map below drops it.
  const marked = [
    ['发票类型', StatusTool.getInvoiceType(apply.invoiceType)],
    ['是否含税', apply.isTax ? '是' : '否'],
    ['申请金额', toThousands(apply.amount)],
    isGeneral && (['购买方类型', apply.buyerType === Constants.Invoice_Classify_CORP ? '企业' : '个人'] as const),
    ['开票方式', apply.method === Constants.Invoice_Mode_ELE ? '电子' : '纸质'],
  ] as const
  // The buyer's block has four rows when the application names a company and one when a general
  // invoice goes to a person; any other application without a company gets no block. Paper shows a
  // postal address and a recipient, any other way of issue the mail address.
  return (
    <ScrollView style={styles.fill}>
      <CollapsibleCard title="票面信息" isMark expanded>
        {marked.map((row) => row && <FormFieldRow key={row[0]} name={row[0]} value={row[1]} isRequest />)}
        {apply.method === Constants.Invoice_Mode_PAPER ? (
          <>
            <FormFieldRow name="邮寄地址" value={apply.addr} />
            <FormFieldRow name="收件人及电话" value={apply.extra} />
          </>
        ) : (
          <FormFieldRow name="发送邮箱" value={apply.email} />
        )}
      </CollapsibleCard>
      {(isGeneral || namesCompany(apply)) && (
        <PartyShown party="buyer" data={apply} rows={namesCompany(apply) ? 4 : 1} Panel={FoldSection} isRequest />
      )}
      <GoodsShown
        items={apply.items}
        Panel={FoldSection}
        show={(line, field) => (amounts.includes(field) ? toDecimal2(line[field]) : line[field])}
        marked={['name', 'quantity', 'price']}
      />
      <FormFieldRow name="备注" value={apply.remark} />
      <BillAttachmentGrid title="附件" expanded documents={documents} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
})
