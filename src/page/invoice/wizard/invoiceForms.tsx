/*
 * Puts together the fields that each kind of invoice shows, out of one set of field props that is
 * spread into every field. Two groups, the numbers and the block of property, date and total, are
 * shared by the kinds that need them. The `readonly` flag in the same props switches some kinds
 * between entry and display, so both views come from one definition.
 */
import { DayField, PropertyField, SeatField, TextField, TotalField } from './invoiceFields'
import type { InvoiceFields } from './invoiceFields'

export const Numbers = (form: InvoiceFields) => (
  <>
    <TextField {...form} name="发票号码" field="number" />
    <TextField {...form} name="发票代码" field="code" />
  </>
)

/**
 * Dates the invoice by `billingDate`; forms for a ride or a journey date by `useDate` and so build
 * their own ending.
 */
export const Issued = (form: InvoiceFields) => (
  <>
    <PropertyField {...form} />
    <DayField {...form} name="开票日期" day={form.receipt.billingDate} />
    <TotalField {...form} name="价税合计" />
  </>
)

/** A VAT invoice. Its check code is asked for, but no longer shown once the invoice is stored. */
const VatForm = ({ form, needsCheckCode }: { form: InvoiceFields; needsCheckCode: boolean }) => (
  <>
    <Numbers {...form} />
    {form.readonly ? (
      <TextField {...form} name="购买方税号" field="buyerTin" optional />
    ) : (
      <>
        <TextField {...form} name="购方税号" field="buyerTin" placeHolder="请输入购方税号" />
        <TextField
          {...form}
          name="校验码"
          field="checkCode"
          placeHolder="请输入20位校验码"
          optional={!needsCheckCode}
        />
      </>
    )}
    <Issued {...form} />
  </>
)
/**
 * The check code is still offered on entry for this kind, but may stay empty.
 */
export const DedicatedInvoiceForm = (form: InvoiceFields) => <VatForm form={form} needsCheckCode={false} />
export const GeneralInvoiceForm = (form: InvoiceFields) => <VatForm form={form} needsCheckCode />
export const RollInvoiceForm = GeneralInvoiceForm

/**
 * Three kinds share this component through the aliases below, so a change here reaches all of
 * them.
 */
export const QuotaInvoiceForm = (form: InvoiceFields) => (
  <>
    <Numbers {...form} />
    <Issued {...form} />
  </>
)
export const PrintedInvoiceForm = QuotaInvoiceForm
export const OtherInvoiceForm = QuotaInvoiceForm

/**
 * The property appears for reading alone, so it cannot be entered here.
 */
export const TaxiInvoiceForm = (form: InvoiceFields) => (
  <>
    <Numbers {...form} />
    {form.readonly && <PropertyField {...form} />}
    <DayField {...form} name="乘坐日期" day={form.receipt.useDate} />
    <TotalField {...form} name={form.readonly ? '价税合计' : '金额'} />
  </>
)

/** A ticket for a seat, with the most letters that the traveller's name may have. */
const JourneyForm = ({ form, shift, longest }: { form: InvoiceFields; shift: string; longest?: number }) => (
  <>
    <TextField {...form} name={shift} field="shiftNo" />
    <SeatField {...form} />
    <DayField {...form} name="出行日期" day={form.receipt.useDate || form.receipt.billingDate} />
    <TextField {...form} name="出行人" field="person" maxNum={longest} />
    <TotalField {...form} name="金额" />
  </>
)
/**
 * No limit is given, so `maxNum` is undefined for the traveller's name.
 */
export const TrainInvoiceForm = (form: InvoiceFields) => <JourneyForm form={form} shift="车次" />
export const AirInvoiceForm = (form: InvoiceFields) => <JourneyForm form={form} shift="航班号" longest={21} />
