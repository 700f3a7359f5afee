/*
 * Builds the request body for a new payment from the state of its form, the signed-in user and the
 * uploaded files. The label steers two choices: which project field goes to linksOf, and whether
 * detailFields adds anything.
 */
import { toAttachment } from '@/attachment/files'
import type { UploadItem } from '@/attachment/files'
import { approvalChoice } from '@/page/approval/form/approvalChoice'
import { Constants } from '@/service/Constants/Constants'
import { toDecimal2 } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import type { UserData } from '@/service/UserData'
import { paidTo } from '../form/payee'
import { linksOf } from '../form/relation'
import { detailFields } from './payDetails'
import type { PayForm } from './payForm'

/** The payment that a form asks for, as the service takes it. */
export function paymentBody(form: PayForm, user: Pick<UserData, 'id' | 'name'>, files: readonly UploadItem[]) {
  // The payee is the user for selectSelf, else the chosen contact, else a bare name with a null
  // id.
  const { label, cause, fromCompany, selectSelf, contactItem, name } = form
  const toOthers = label === Constants.Label_Receive
  // Of some payees only the name is known.
  const payee = selectSelf ? user : (contactItem ?? { id: null, name })
  // Order counts where keys coincide: a key written below a spread wins over it, and detailFields
  // comes last. For labels other than Label_Receive that last spread is of false, which adds no
  // keys.
  return {
    amount: toDecimal2(form.amount),
    audit: approvalChoice(form),
    dataSetId: fromCompany?.id,
    client: payee.name,
    clientId: payee.id,
    day: form.date,
    documents: files.map(({ response }) => toAttachment(response)),
    label,
    labelText: StatusTool.getBusinessPayLabel(label),
    ...linksOf(form, toOthers ? form.relatedProject : form.withProject),
    ...paidTo(form),
    saveContact: true,
    remark: form.remark,
    title: cause?.name,
    feeId: cause?.id,
    verifiable: form.isWriteOff,
    ...(toOthers && detailFields(form)),
  }
}
