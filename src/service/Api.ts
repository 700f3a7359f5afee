import { createApi } from './createApi'
import { addressApi } from './endpoints/addressApi'
import { approvalApi } from './endpoints/approvalApi'
import { assetApi } from './endpoints/assetApi'
import { borrowApi } from './endpoints/borrowApi'
import { businessApi } from './endpoints/businessApi'
import { cashFlowApi } from './endpoints/cashFlowApi'
import { chargeUpApi } from './endpoints/chargeUpApi'
import { commonApi } from './endpoints/commonApi'
import { commonAuditApi } from './endpoints/commonAuditApi'
import { companyReportApi } from './endpoints/companyReportApi'
import { contactsApi } from './endpoints/contactsApi'
import { contactSearchApi } from './endpoints/contactSearchApi'
import { contractApi } from './endpoints/contractApi'
import { corpApi } from './endpoints/corpApi'
import { corpListApi } from './endpoints/corpListApi'
import { datasetApi } from './endpoints/datasetApi'
import { employeeApi } from './endpoints/employeeApi'
import { feeDiaryApi } from './endpoints/feeDiaryApi'
import { fileApi } from './endpoints/fileApi'
import { homeApi } from './endpoints/homeApi'
import { invoiceApi } from './endpoints/invoiceApi'
import { ledgerApi } from './endpoints/ledgerApi'
import { loanApi } from './endpoints/loanApi'
import { messageApi } from './endpoints/messageApi'
import { myAccountApi } from './endpoints/myAccountApi'
import { noticeApi } from './endpoints/noticeApi'
import { orderApi } from './endpoints/orderApi'
import { personalReportApi } from './endpoints/personalReportApi'
import { printTaskApi } from './endpoints/printTaskApi'
import { projectApi } from './endpoints/projectApi'
import { pubApi } from './endpoints/pubApi'
import { receiptApi } from './endpoints/receiptApi'
import { receiveApi } from './endpoints/receiveApi'
import { reimburseApi } from './endpoints/reimburseApi'
import { repaymentApi } from './endpoints/repaymentApi'
import { reportDetailApi } from './endpoints/reportDetailApi'
import { reportPageApi } from './endpoints/reportPageApi'
import { shopApi } from './endpoints/shopApi'
import { sourceReportApi } from './endpoints/sourceReportApi'
import { stampApi } from './endpoints/stampApi'
import { tradeApi } from './endpoints/tradeApi'
import { userApi } from './endpoints/userApi'
import { writeOffApi } from './endpoints/writeOffApi'

/**
 * Every call of the remote service: `Api.<operation>(parameters, suffix)`, the suffix being what stands behind the
 * operation's path, for example a record's id.
 */
export const Api = createApi({
  ...userApi,
  ...employeeApi,
  ...corpListApi,
  ...noticeApi,
  ...approvalApi,
  ...businessApi,
  ...commonApi,
  ...homeApi,
  ...shopApi,
  ...orderApi,
  ...fileApi,
  ...messageApi,
  ...contractApi,
  ...commonAuditApi,
  ...projectApi,
  ...receiptApi,
  ...stampApi,
  ...borrowApi,
  ...receiveApi,
  ...contactSearchApi,
  ...contactsApi,
  ...datasetApi,
  ...companyReportApi,
  ...personalReportApi,
  ...sourceReportApi,
  ...reportDetailApi,
  ...reportPageApi,
  ...myAccountApi,
  ...writeOffApi,
  ...ledgerApi,
  ...assetApi,
  ...tradeApi,
  ...chargeUpApi,
  ...reimburseApi,
  ...feeDiaryApi,
  ...cashFlowApi,
  ...addressApi,
  ...loanApi,
  ...pubApi,
  ...corpApi,
  ...printTaskApi,
  ...repaymentApi,
  ...invoiceApi,
})
