/*
 * Pairs each condition that blocks a form with the message for it, without showing anything
 * itself. A pair whose first item is truthy is a gap, so the order of the pairs carries meaning.
 */
import { Constants } from '@/service/Constants/Constants'
import type { PayForm } from './payForm'
import { captionsOf } from './payLabels'

/** What a form still lacks, in the order in which the user meets it. */
export function payChecks(form: PayForm, paysNames: boolean) {
  const { payee, day } = captionsOf(form.label, '业务对象', '业务时间')
  const { selectSelf, contactItem, name, payType, project } = form
  // A name typed without a contact counts only where `paysNames` allows it.
  const isKnown = selectSelf || !!contactItem || (paysNames && !!name)
  const toOthers = form.label === Constants.Label_Receive
  const needsProject = toOthers ? form.relatedProject : form.withProject
  // The amount test is negated so that NaN from unreadable text fails as well.
  return [
    [!form.cause, '请选择事由'],
    [!form.fromCompany, '请选择出借单位'],
    [!(Number(form.amount) > 0), '金额必须大于0'],
    [!isKnown, `请选择${payee}姓名`],
    [payType === Constants.ALIPAY && !form.alipayAccount, '请选择支付宝账号'],
    [payType === Constants.BANK && !form.bankAccount, '请选择银行卡'],
    [!form.date, `请选择${day}`],
    [!form.progress, '请选择审批流程'],
    [needsProject && !project, '请选择所属项目'],
    [toOthers && form.relatedContract && !form.contract, '请选择合同'],
  ] as const
}
