/*
 * Turns a claim as its form holds it into the body that the service takes, once for a new claim
 * and once for one that came back. Both build on claimFields and differ in amount, invoices and
 * files: a new claim lists all its documents, a returned one only what was added or deleted, along
 * with the ids of removed invoices.
 */
import { toAttachment } from '@/attachment/files'
import type { UploadedFiles } from '@/attachment/useUploadList'
import { approvalChoice } from '@/page/approval/form/approvalChoice'
import { paidTo } from '@/page/payment/form/payee'
import { projectFields } from '@/page/payment/form/relation'
import { detailFields } from '@/page/payment/pay/payDetails'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { toDecimal2 } from '@/service/money'
import { isTicket } from '@/service/receiptItem'
import type { Receipt, ReceiptItem } from '@/service/receiptItem'
import type { UserData } from '@/service/UserData'
import type { ClaimEntry } from './claim'

type Payer = Pick<UserData, 'id' | 'name'>

function claimFields(claim: ClaimEntry, user: Payer) {
  // A contact may still be missing, which leaves client and clientId undefined; claimChecks
  // reports that beforehand. The project is passed on only while withProject is set, since the
  // form can hold one that was given up.
  const payee = claim.selectSelf ? user : claim.contactItem
  return {
    audit: approvalChoice(claim),
    client: payee?.name,
    clientId: payee?.id,
    dataSetId: claim.fromCompany?.id,
    feeId: claim.cause?.id,
    day: claim.date,
    remark: claim.remark,
    ...paidTo(claim),
    ...projectFields(claim.withProject ? claim.project : null),
    ...detailFields(claim),
  }
}

/**
 * Used for new claims only; a returned claim sends its invoices as they are. The changed fields
 * follow the spread, or the invoice's own values would win. The result is a copy, so the claim in
 * the form keeps its invoices unchanged if filing fails.
 */
const claimedReceipt = (receipt: Receipt): Receipt => ({
  ...receipt,
  ...(isTicket(receipt.type) && { property: Constants.Invoice_Property_IN }),
  archived: false,
})

/** A new claim as the service takes it. Documents that its invoice has already are not sent once more. */
export const newClaimBody = (claim: ClaimEntry, user: Payer, files: Pick<UploadedFiles, 'getFiles'>) => ({
  ...claimFields(claim, user),
  amount: claim.amount,
  receipts: claim.receipts.map(claimedReceipt),
  documents: [
    ...files
      .getFiles()
      .filter(({ noDeleted }) => !noDeleted)
      .map(({ response }) => response),
    ...claim.pictures,
  ].map(toAttachment),
})

type Changes = Pick<UploadedFiles, 'getAddFile' | 'getDeleteFile'>

/** A claim that came back as the service takes it again: of its files only the changes. */
export const changedClaimBody = (
  id: Id | undefined,
  claim: ClaimEntry,
  { user, files, removed }: { user: Payer; files: Changes; removed: readonly ReceiptItem[] },
) => ({
  id,
  ...claimFields(claim, user),
  amount: toDecimal2(claim.amount),
  title: claim.cause?.name,
  receipts: claim.receipts,
  delReceiptIds: removed.map(({ receipt }) => receipt.id ?? ''),
  addDocuments: files.getAddFile().map(({ response }) => toAttachment(response)),
  deleteDocumentIds: files.getDeleteFile().map(({ response }) => response.id ?? ''),
})
