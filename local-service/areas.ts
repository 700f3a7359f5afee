import { about } from './areas/about'
import { accounting } from './areas/accounting'
import { accounts } from './areas/accounts'
import { approvals } from './areas/approvals'
import { chargeUpBills } from './areas/bills'
import { cashFlow } from './areas/cashFlow'
import { company } from './areas/company'
import { companyInvoices } from './areas/companyInvoices'
import { contractPages } from './areas/contracts'
import { files } from './areas/files'
import { following } from './areas/following'
import { contractMoney } from './areas/contractMoney'
import { collecting } from './areas/gains'
import { home } from './areas/home'
import { invoiceFolder } from './areas/invoices'
import { ledgers } from './areas/ledgers'
import { lending } from './areas/loans'
import { login } from './areas/login'
import { lookups } from './areas/lookups'
import { messageCentre } from './areas/messages'
import { notebook } from './areas/notebook'
import { orderCentre } from './areas/orders'
import { businessPayments } from './areas/payments'
import { projectPages } from './areas/projects'
import { personalTodo } from './areas/printing'
import { receivablesAndPayables } from './areas/openAmounts'
import { profile } from './areas/profile'
import { recognition } from './areas/recognition'
import { repaying } from './areas/repayments'
import { incomeAndExpense } from './areas/reports'
import { sheets } from './areas/sheets'
import { statements } from './areas/statements'
import { tradeForms } from './areas/tradeForms'
import { weChat } from './areas/weChat'
import { staffRecords } from './areas/employees'
import { expenseClaims } from './areas/claims'
import { office } from './areas/office'
import { purchasing } from './areas/purchases'
import { bookedInvoices } from './areas/receipts'
import { sealRequests } from './areas/seals'
import { shop } from './areas/shop'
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
