import { codeText } from '../codeText'
import { Constants } from '../Constants/Constants'
import { invoiceTexts } from '../status/invoice'

export const texts = {
  /** The card number in groups of four. */
  formatBankNo: (text: string | null | undefined) => (text ?? '').replace(/\d{4}(?=\d)/g, '$& '),
  /** A phone number as people paste it, without blanks, dashes and the country's code. */
  barePhone: (text: string) => text.replace(/[\s-]/g, '').replace(/^(?:\+|00)86|^86(?=1\d{10}$)/, ''),
  /** A mobile number of which only the beginning and the end show; other texts stay as they are. */
  maskedPhone: (text: string) => text.replace(/^(1\d\d)\d{6}(\d\d)$/, '$1*****$2'),
  /** The value, or the empty text for nothing, 0 and false. */
  getStringValue: <Value>(value: Value | null | undefined): Value | '' => value || '',

  getProjectStatus: codeText({
    [Constants.Project_Status_PREPARATION]: '工程筹备',
    [Constants.Project_Status_SURVEY_DESIGN]: '勘察设计',
    [Constants.Project_Status_UNSURVEYED]: '待勘察',
    [Constants.Project_Status_NOT_IN_SERVICE]: '未开工',
    [Constants.Project_Status_BUILDING]: '在建',
    [Constants.Project_Status_CHECK_AND_ACCEPT]: '验收',
    [Constants.Project_Status_COMPLETED]: '竣工',
    [Constants.Project_Status_TERMINATION]: '终止',
    [Constants.Project_Status_LOCK_OUT]: '已停工',
  }),
  getProjectFeature: codeText({
    [Constants.Project_Feature_BUILD]: '新建',
    [Constants.Project_Feature_EXTENDS]: '扩建',
    [Constants.Project_Feature_CONTINUE]: '复建',
    [Constants.Project_Feature_REBUILD]: '拆建',
    [Constants.Project_Feature_MODIFY]: '改建',
    [Constants.Project_Feature_RELOCATION]: '迁建',
    [Constants.Project_Feature_OTHER]: '其他',
  }),
  getInvoiceProperty: invoiceTexts.getInvoiceProperty,
  /** The three kinds of the invoicing forms; `StatusTool.getInvoiceType` names every kind of invoice. */
  getInvoiceType: codeText({
    [Constants.Invoice_Type_DEDICATED]: '增值税专用发票',
    [Constants.Invoice_Type_GENERAL]: '增值税普通发票',
    [Constants.Invoice_Type_OTHER]: '其他发票',
  }),
  getJobRankStyle: codeText({
    [Constants.BOARD]: '董事级',
    [Constants.DIRECTOR]: '总监级',
    [Constants.MANAGER]: '经理级',
    [Constants.SUPERVISOR]: '主管级',
    [Constants.ORDINARY]: '普通级',
  }),
}
