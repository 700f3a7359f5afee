import { about } from './areas/about'
import { accounting } from './areas/accounting'
import { accounts } from './areas/accounts'
import { approvals } from './areas/approvals'
import { chargeUpBills } from './areas/bills'
import { cashFlow } from './areas/cashFlow'
import { expenseClaims } from './areas/claims'
import { company } from './areas/company'
import { companyInvoices } from './areas/companyInvoices'
import { contractMoney } from './areas/contractMoney'
import { contractPages } from './areas/contracts'
import { staffRecords } from './areas/employees'
import { files } from './areas/files'
import { following } from './areas/following'
import { collecting } from './areas/gains'
import { home } from './areas/home'
import { invoiceFolder } from './areas/invoices'
import { ledgers } from './areas/ledgers'
import { lending } from './areas/loans'
import { login } from './areas/login'
import { lookups } from './areas/lookups'
import { messageCentre } from './areas/messages'
import { notebook } from './areas/notebook'
import { office } from './areas/office'
import { receivablesAndPayables } from './areas/openAmounts'
import { orderCentre } from './areas/orders'
import { businessPayments } from './areas/payments'
import { personalTodo } from './areas/printing'
import { profile } from './areas/profile'
import { projectPages } from './areas/projects'
import { purchasing } from './areas/purchases'
import { bookedInvoices } from './areas/receipts'
import { recognition } from './areas/recognition'
import { repaying } from './areas/repayments'
import { incomeAndExpense } from './areas/reports'
import { sealRequests } from './areas/seals'
import { sheets } from './areas/sheets'
import { shop } from './areas/shop'
import { statements } from './areas/statements'
import { tradeForms } from './areas/tradeForms'
import { weChat } from './areas/weChat'
import { writingOff } from './areas/writeOffs'
import type { Area } from './routes'

/** Every business area of the service; a new one is added here. */
export const areas: Area[] = [
  login,
  company,
  home,
  messageCentre,
  profile,
  personalTodo,
  files,
  lookups,
  approvals,
  sheets,
  tradeForms,
  businessPayments,
  repaying,
  collecting,
  contractMoney,
  orderCentre,
  recognition,
  invoiceFolder,
  companyInvoices,
  weChat,
  incomeAndExpense,
  ledgers,
  accounting,
  statements,
  receivablesAndPayables,
  cashFlow,
  following,
  contractPages,
  projectPages,
  accounts,
  notebook,
  about,
  expenseClaims,
  chargeUpBills,
  office,
  purchasing,
  bookedInvoices,
  sealRequests,
  shop,
  lending,
  writingOff,
  staffRecords,
]
