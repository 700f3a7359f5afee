/*
 * Picks the rows for an invoice's face by its type and hands them the same fields. Air and train
 * use the wizard's forms, taxi has its own rows, and other types fall back to PaperRows.
 */
import { DayField, TextField, TotalField } from '@/page/invoice/wizard/invoiceFields'
import type { InvoiceFields } from '@/page/invoice/wizard/invoiceFields'
import { AirInvoiceForm, Issued, Numbers, TrainInvoiceForm } from '@/page/invoice/wizard/invoiceForms'
import { Constants } from '@/service/Constants/Constants'

/**
 * These types are asked for a check code, and only while the form can be changed.
 */
const vatTypes: string[] = [
  Constants.Invoice_Type_GENERAL,
  Constants.Invoice_Type_DEDICATED,
  Constants.Invoice_Type_ROLL,
]

/**
 * The day shown is useDate, or billingDate where that is empty.
 */
const TaxiRows = (form: InvoiceFields) => (
  <>
    <Numbers {...form} />
    <DayField {...form} name="乘坐日期" day={form.receipt.useDate || form.receipt.billingDate} />
    <TotalField {...form} name="金额" />
  </>
)

const PaperRows = (form: InvoiceFields) => (
  <>
    <Numbers {...form} />
    {!form.readonly && vatTypes.includes(form.receipt.type) && (
      <TextField {...form} name="校验码" field="checkCode" placeHolder="请输入20位校验码" optional />
    )}
    <Issued {...form} />
  </>
)

const rows: Record<string, typeof PaperRows | undefined> = {
  [Constants.Invoice_Type_AIR]: AirInvoiceForm,
  [Constants.Invoice_Type_TRAIN]: TrainInvoiceForm,
  [Constants.Invoice_Type_TAXI]: TaxiRows,
}

/** The face of an invoice that was filed with its write-off. */
export function InvoiceFaceRows(form: InvoiceFields) {
  // The lookup gives undefined for a type without an entry, hence the fallback.
  const Rows = rows[form.receipt.type] ?? PaperRows
  return <Rows {...form} />
}
