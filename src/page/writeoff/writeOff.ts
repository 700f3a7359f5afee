import { changeOf, toAttachment } from '@/attachment/files'
import type { UploadItem } from '@/attachment/files'
import { approvalChoice, noApproval } from '@/page/approval/form/approvalChoice'
import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { WriteOffDocument, WriteOffOrderLine } from '@/service/endpoints/writeOffApi'
import { add, sub, toDecimal2 } from '@/service/money'
import type { Amount } from '@/service/money'
import { availableOf, dayOf, isTicket } from '@/service/receiptItem'
import type { Receipt } from '@/service/receiptItem'

/** An order as the forms hold it: from the picker, or the line of a write-off that came back. */
export interface ChosenOrder extends Omit<WriteOffOrderLine, 'id' | 'verifiedAmount'> {
  id: Id
  /** What is written off now, as it was typed. */
  inputVerifiedAmount?: Amount
}

/** What every write-off form holds, for the whole page or for one of its invoices. */
export interface WriteOffPick extends ApprovalPick {
  receipt: Receipt
  orderList: ChosenOrder[]
  remark: string
}

export const newPick = (receipt: Receipt): WriteOffPick => ({
  receipt,
  orderList: [],
  ...noApproval,
  remark: '',
})

/** The line of a stored write-off has an id of its own. */
export const orderIdOf = ({ orderId, id }: Pick<ChosenOrder, 'id' | 'orderId'>) => orderId ?? id

/** What the orders have left together, and what is written off of them now. */
export const sumsOf = (orders: readonly ChosenOrder[]) => ({
  noWriteOffAmount: orders.reduce((sum, { waitVerifiedAmount }) => add(sum, waitVerifiedAmount), 0),
  hasWriteOffAmount: orders.reduce((sum, { inputVerifiedAmount }) => add(sum, inputVerifiedAmount), 0),
})

/** What the invoice has left once these orders are covered. */
export const remainOf = ({ receipt, orderList }: Pick<WriteOffPick, 'receipt' | 'orderList'>) =>
  sub(availableOf(receipt), sumsOf(orderList).hasWriteOffAmount)

export const lacksAmount = (orders: readonly ChosenOrder[]) =>
  orders.some(({ inputVerifiedAmount }) => !(add(inputVerifiedAmount, 0) > 0))

/** Tickets, and invoices that say nothing about it, belong to money that goes out. */
export const propertyOf = ({ type, property }: Pick<Receipt, 'type' | 'property'>) =>
  isTicket(type) || !property ? Constants.Invoice_Property_IN : property

const actions: Record<string, string> = {
  [Constants.Invoice_Property_IN]: Constants.Order_Action_EXPENSE,
  [Constants.Invoice_Property_OUT]: Constants.Order_Action_INCOME,
}

/** Orders of the other side go when the invoice changes sides. */
export const ordersOfItsSide = ({ receipt, orderList }: Pick<WriteOffPick, 'receipt' | 'orderList'>) =>
  orderList.filter(({ action }) => action === actions[propertyOf(receipt)])

const lineOf = (order: ChosenOrder): WriteOffOrderLine => {
  const { action, amount, objectId, title, type, inputVerifiedAmount: verifiedAmount, waitVerifiedAmount } = order
  return { orderId: orderIdOf(order), action, amount, objectId, title, type, verifiedAmount, waitVerifiedAmount }
}

/** A changed write-off names its lines too. One that was just picked has only the order's id. */
const changedLineOf = (order: ChosenOrder): WriteOffOrderLine => ({
  ...lineOf(order),
  id: order.id,
  verificationId: order.verificationId,
})

const common = (form: WriteOffPick) => ({ audit: approvalChoice(form), remark: form.remark })
const sent = ({ response }: UploadItem) => toAttachment(response)

/** What the forms for one invoice say about it. */
function invoiceBody(receipt: Receipt) {
  const { id, type, number, code, remark = '', proj = '', projId = '' } = receipt
  return {
    id,
    type,
    number,
    code,
    property: propertyOf(receipt),
    remark,
    proj,
    projId,
    total: toDecimal2(receipt.total),
    amount: receipt.amount || 0,
    taxAmount: receipt.taxAmount || 0,
    items: receipt.items ?? [],
    buyer: receipt.buyer || '',
    buyerTin: receipt.buyerTin || '',
    seller: receipt.seller || '',
    sellerTin: receipt.sellerTin || '',
  }
}

/** A new write-off of the forms for one invoice. */
export const newBody = (form: WriteOffPick, files: readonly UploadItem[]): WriteOffDocument => ({
  ...common(form),
  orders: form.orderList.map(lineOf),
  receipt: { ...invoiceBody(form.receipt), billingDate: dayOf(form.receipt), documents: files.map(sent) },
})

/** One of several new ones: the invoice goes as it is held, without goods lines. */
export const batchBody = (form: WriteOffPick, files: readonly UploadItem[]): WriteOffDocument => ({
  ...common(form),
  orders: form.orderList.map(lineOf),
  receipt: {
    ...form.receipt,
    property: propertyOf(form.receipt),
    items: [],
    archived: false,
    documents: files.map(sent),
  },
})

/** One that came back; of its files only the changes. */
export function changedBody(id: Id, form: WriteOffPick, changes: readonly UploadItem[]): WriteOffDocument {
  const { receipt } = form
  const { checkCode, person = '', shiftNo = '', seatRank = '', fromAddr = '', toAddr = '' } = receipt
  return {
    id,
    ...common(form),
    orders: form.orderList.map(changedLineOf),
    receipt: {
      ...invoiceBody(receipt),
      checkCode,
      person,
      shiftNo,
      seatRank,
      fromAddr,
      toAddr,
      archived: false,
      [isTicket(receipt.type) ? 'useDate' : 'billingDate']: dayOf(receipt),
      documents: changes.map((item) => ({ ...changeOf(item.response), ...sent(item) })),
    },
  }
}
