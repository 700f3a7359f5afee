/*
 * Configures the shared FilterMenu for invoices and for applications. The option groups are built
 * once when the module loads, with their labels taken from StatusTool; the ref and the result
 * callback pass straight through from the caller.
 */
import type { ComponentProps } from 'react'
import { FilterMenu } from '@/component/filter/FilterMenu'
import { Constants } from '@/service/Constants/Constants'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'

/**
 * Binds the generic menu to its group keys, so a misspelt key fails in type checking.
 */
type Props<Key extends string> = ComponentProps<typeof FilterMenu<Key>>
type MenuProps<Key extends string> = Pick<Props<Key>, 'ref' | 'searchResult'>

const all = { name: '全部', value: '' }

/**
 * The options appear in this order, after the one for everything.
 */
const invoiceStates = [
  Constants.Invoice_State_NORMAL,
  Constants.Invoice_State_OUT,
  Constants.Invoice_State_RED,
  Constants.Invoice_State_INVALID,
  Constants.Invoice_State_ABNORMAL,
]
/**
 * The isUsed values are text, and 'false' is truthy, so a receiver has to compare the string.
 */
const invoiceGroups: Props<'status' | 'isUsed'>['groups'] = [
  {
    title: '状态',
    key: 'status',
    options: [all, ...invoiceStates.map((value) => ({ name: StatusTool.getInvoiceState(value), value }))],
  },
  {
    title: '核销',
    key: 'isUsed',
    options: [all, { name: '待核销', value: 'false' }, { name: '已核销', value: 'true' }],
  },
]

/** Narrows the company's invoices. */
export const CorpInvoiceFilterMenu = (props: MenuProps<'status' | 'isUsed'>) => (
  <FilterMenu {...props} groups={invoiceGroups} height={420} />
)

const applicationStates = [
  Constants.Invoice_Record_WAITING,
  Constants.Invoice_Record_DONE,
  Constants.Invoice_Record_WITHDRAW,
  Constants.Invoice_Record_REJECT,
]
const applicationGroups: Props<'status'>['groups'] = [
  {
    title: '状态',
    key: 'status',
    options: [all, ...applicationStates.map((value) => ({ name: StatusTool.getInvoiceRecordTyoe(value), value }))],
  },
]

/** Narrows the applications for invoices. */
export const InvoiceApplyMenu = (props: MenuProps<'status'>) => (
  <FilterMenu {...props} groups={applicationGroups} height={Tool.pxToDp(870)} />
)
