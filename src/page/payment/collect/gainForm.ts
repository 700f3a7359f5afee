import { toAttachment } from '@/attachment/files'
import type { UploadItem } from '@/attachment/files'
import type { Id } from '@/service/ApiReply'
import type { FeeLabel } from '@/service/endpoints/businessApi'
import type { AccountingSet } from '@/service/endpoints/datasetApi'
import { Tool } from '@/service/Tool'
import { linksOf, noRelation } from '../form/relation'
import type { RelationPick } from '../form/relation'
import type { PaymentRoutes } from '../routes'

/** All that the form of a business receipt holds. */
export interface GainForm extends RelationPick {
  /** The fee label. */
  cause: FeeLabel | null
  /** The accounting set that gets the money. */
  fromCompany: AccountingSet | null
  payAmount: string
  /** To be written off against invoices later. */
  isWriteOff: boolean
  receiverName: string
  /** Who was picked for the name. It stays when the name is edited. */
  contactItem: { id: Id } | null
  saveToContact: boolean
  remark: string
}

/** What the next receipt will most likely repeat, as it is kept on the device. */
export interface GainFormCache {
  cause: FeeLabel | null
  client: string
}

export const newGainForm = (params: PaymentRoutes['NewBusinessGain']): GainForm => ({
  ...noRelation,
  cause: null,
  fromCompany: null,
  payAmount: '',
  isWriteOff: true,
  receiverName: '',
  contactItem: null,
  saveToContact: true,
  remark: '',
  ...(params?.contract && { contract: params.contract, relatedContract: true, noRelated: false }),
})

/** Whether the receipt can be sent. A contract may do without a condition. */
export function isComplete({ cause, fromCompany, receiverName, payAmount, ...relation }: GainForm) {
  const { relatedProject, project, relatedContract, contract } = relation
  const isRelated = (!relatedProject || !!project) && (!relatedContract || !!contract)
  return !!cause && !!fromCompany && !Tool.isEmptyString(receiverName) && Number(payAmount) > 0 && isRelated
}

/** The receipt as the service takes it. */
export const gainBody = (form: GainForm, files: readonly UploadItem[]) => ({
  amount: form.payAmount,
  client: form.receiverName,
  clientId: form.contactItem?.id ?? null,
  dataSetId: form.fromCompany?.id,
  documents: files.map(({ response }) => toAttachment(response)),
  ...linksOf(form, form.relatedProject),
  remark: form.remark,
  title: form.cause?.name,
  feeId: form.cause?.id,
  verifiable: form.isWriteOff,
})
