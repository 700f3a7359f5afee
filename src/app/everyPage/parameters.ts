/*
 * Builds, for the page tests, the parameters that pages are opened with. A row is a function that
 * runs when its page's turn comes, so it can ask the service through Api as the signed-in user and
 * take ids and details out of the replies. Small helpers read one reply, take a first row, or
 * follow an id from a list to its detail, and the rows combine them. Nothing is kept here between
 * rows: a helper called twice asks twice. Where a page needs a record and the reply has none, the
 * helpers mostly throw, so the test names the missing data.
 */
import { cardOf } from '@/page/employee/routes'
import { Api } from '@/service/Api'
import type { ApiReply, Id, Paged } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { AuditedDetail } from '@/service/endpoints/approvalApi'
import type { RouteName, RouteParams } from '@/service/routes'

/**
 * The test awaits the result, so a row may give its parameters at once or as a promise.
 */
type Maker<Name extends RouteName> = () => RouteParams[Name] | Promise<RouteParams[Name]>
/** The pages that nobody can open without saying what they are to show. */
type Needing = {
  /**
   * Two tests drop a name: its parameters may be undefined, or an empty object would do because
   * all their fields are optional. The names left map to themselves, and the lookup at the end
   * turns the table into a union, from which `never` vanishes. So a page taking `{ id: Id }` stays
   * in, and one taking `{ id?: Id }` falls out.
   */
  [Name in RouteName]: undefined extends RouteParams[Name] ? never : object extends RouteParams[Name] ? never : Name
}[RouteName]

/**
 * Helpers that look for a first row need no more than this one page. It is also a limit: statement
 * searches these 20 bills and no further.
 */
const paging = { pageNum: 1, pageSize: 20 }
/**
 * Serves wherever a page wants a callback. No other page has opened it here, so whatever it hands
 * back is dropped.
 */
const answer = () => {}

/**
 * Only null and undefined count as missing. An empty list, 0 or '' comes through, so a caller that
 * needs a row has to go on to first.
 */
const read = async <Data>(asked: Promise<ApiReply<Data>>) => {
  const { data } = await asked
  if (data === null || data === undefined) throw new Error('The demo data holds no such record')
  return data
}
/**
 * A missing list and an empty one both throw, which keeps a page from being opened on an undefined
 * row. After the length test the index 0 exists.
 */
const first = <Row>(rows: Row[] | undefined) => {
  if (!rows?.length) throw new Error('The demo data holds no such row')
  return rows[0]!
}
/**
 * For paged replies, whose rows lie one step deeper, in `list`. It throws when there is no data,
 * no list or no row in it.
 */
const firstOf = async <Row>(asked: Promise<ApiReply<Paged<Row> | null>>) => first((await read(asked)).list)

/** A document that the user has filed, with its approval. */
async function filed<Detail extends AuditedDetail>(type: string, detail: (id: Id) => Promise<ApiReply<Detail>>) {
  // Two ids are in play: run.id is that of the approval and becomes progressId, while run.objectId
  // names the document and is what the detail is asked by. Swapping them would fetch another
  // record or none. The result's `type` is Approval_Mine_Apply whatever kind was asked for.
  const run = await firstOf(Api.mineApply({ ...paging, type }))
  return {
    type: Constants.Approval_Mine_Apply,
    navTitle: '审批详情',
    progressId: run.id,
    approvalDetail: await read(detail(run.objectId)),
  }
}
/**
 * Stops at the document's id without asking for its detail, for pages that take nothing but the
 * id.
 */
const filedId = async (type: string) => (await firstOf(Api.mineApply({ ...paging, type }))).objectId

/**
 * The second argument holds the id with a tail that depends on the kind: for id 7 this one is
 * `7/audit/v2`, while a purchase takes `7/audit`.
 */
const payment = () => filed(Constants.Progress_Business_Pay, (id) => Api.businessApproval(undefined, `${id}/audit/v2`))
const purchase = () =>
  filed(Constants.Progress_Purchase_Pay, (id) => Api.purchaseApprovalDetail(undefined, `${id}/audit`))
const seal = () => filed(Constants.Progress_STAMP, (id) => Api.stampApprovalDetail(undefined, `${id}/audit`))
const invoice = () => filed(Constants.Progress_Receipt, (id) => Api.invoiceApprovalDetail(undefined, `${id}/audit`))
const claim = () => filed(Constants.Progress_EXPENSE, (id) => Api.getExpenseDetail(undefined, `${id}/audit/v2`))
const writeOff = () => filed(Constants.Progress_VERIFY, (id) => Api.getWriteDetail(undefined, `${id}/audit`))
const chargeUp = () => filed(Constants.Progress_BILLING, (id) => Api.getBillingDetail(undefined, `${id}/audit`))
/**
 * No slash stands before the version in this tail: id 7 gives `7/auditv3`.
 */
const contractPayment = () =>
  filed(Constants.Progress_Contract_Pay, (id) => Api.getContractPayApprovalDetail(undefined, `${id}/auditv3`))
/**
 * Goes by the run's own id, not by objectId as filed does. No type is given either, so the first
 * application of whatever kind will do.
 */
const run = async () => read(Api.approvalDetail(undefined, (await firstOf(Api.mineApply(paging))).id))

/**
 * One list holds the requests of both labels used below, 'drawmoney' and 'borrow'; the label
 * decides whose first row is taken.
 */
const requestId = async (label: string) => (await firstOf(Api.businessPayList({ ...paging, label }))).id
/**
 * Starts from the list of requests and not from an application, so the row's id is already the one
 * that the detail is asked by. The label goes on to the page beside the detail.
 */
const request = async (label: string) => ({
  label,
  detailData: await read(Api.businessApproval(undefined, `${await requestId(label)}/audit/v2`)),
})

/**
 * Each caller asks the list again. Two helpers used in one row speak of the same contract as long
 * as the list's first row stays the same between the calls.
 */
const contractId = async () => (await firstOf(Api.getContractListWithLabel(paging))).id
/**
 * Shaped like the result of filed but without a progressId: it begins at the contract list, where
 * no approval run is at hand.
 */
const contract = async () => ({
  type: Constants.Approval_Other,
  navTitle: '合同详情',
  showPlanBalanceDetail: true,
  showEdit: true,
  approvalDetail: await read(Api.getContractApprovalDetail(undefined, `${await contractId()}/audit`)),
})
/**
 * The conditions are the data itself, with no `list` between, so read and first are enough. A
 * contract without conditions throws.
 */
const condition = async () => first(await read(Api.getContractPlan(undefined, `${await contractId()}/plan`)))

const projectId = async () => (await firstOf(Api.getProjectList(paging))).id
const project = async () => read(Api.projectDetail(undefined, await projectId()))

/** In the user's own folder. */
const receipts = async () => (await read(Api.getMineReceiptSearch({ ...paging, param: '' }))).list!
/**
 * Three rows share this. They take the list's record as it is, so no detail is asked for.
 */
const application = async () => ({ receiptData: await firstOf(Api.getInvoiceRecordList(paging)) })
/** That went through an approval. */
const approvedInvoice = () => firstOf(Api.getHasInvoiceList({ ...paging, property: '' }))

/**
 * Contacts come in groups: the inner first takes a group, the outer one a contact from its `data`.
 * If the first group is empty this throws, even when a later group has contacts.
 */
const contactItem = async () => first(first(await read(Api.GetContactsList())).data)
const account = async (accountType: 'ALIPAY' | 'BANK') =>
  first(await read(Api.getMineAccountList({ type: accountType })))
/**
 * Unlike account, this doesn't throw when nothing fits: for a contact without an account of this
 * type `find` gives undefined, and that is passed on as `item`.
 */
const contactAccount = async (accountType: 'ALIPAY' | 'BANK') => {
  const owner = await contactItem()
  const accounts = await read(Api.getContactAccountInfo(undefined, owner.id))
  return { contactItem: owner, item: accounts.find((each) => each.accountType === accountType) }
}
/**
 * Holds the callbacks for both kinds of account, so one object fits the Alipay pages and the bank
 * pages. The rows for editing add the account as `item`.
 */
const typedAccount = { name: '杭州顺达建材有限公司', aliPayAccount: answer, bankAccount: answer }

/**
 * `which` is spread last and so wins over the defaults: bill({ templateId: 5 }) asks with 5,
 * bill({}) leaves them as they stand.
 */
const bill = (which: { templateId?: Id; status?: string }) =>
  firstOf(Api.getMineBillPage({ ...paging, verified: '', templateId: '', keyword: '', ...which }))
/**
 * The type 'BOTH' marks a transfer: `true` finds the first entry of that type, `false` the first
 * of another type. The `!` is for the compiler only; if no entry fits, `item` is undefined.
 */
const documentType = async (isTransfer: boolean) => ({
  item: (await read(Api.getTradeList())).find(({ type }) => (type === 'BOTH') === isTransfer)!,
})
/**
 * Needs only the id, so a row from the list of bills can be handed in as it is.
 */
const document = async (row: { id: Id }) => ({
  billData: await read(Api.getTradeInstanceDetail(undefined, row.id)),
})

/**
 * Month 0 is January, so this runs from the start of last year, local time, until now. Even in the
 * first days of a January it covers a whole year; starting with the current year would leave next
 * to nothing to report. Both ends are fixed when the module loads, so the rows ask for one and the
 * same span.
 */
const days = { startTime: new Date(new Date().getFullYear() - 1, 0).getTime(), endTime: Date.now() }
/**
 * Goes into the queries for reports only. The pages get their `action` from `report`, where it is
 * 'PAY'.
 */
const spent = { action: Constants.Action_Expense }
/**
 * `as const` keeps 'PAY' and 'Report_Type_Project' as literal types. Widened to string they would
 * no longer fit parameters that allow certain words only.
 */
const report = { type: 'Report_Type_Project', source: null, action: 'PAY', ...days } as const
const ledgerRow = async () => ({
  item: await firstOf(Api.getProjectLederSettleList({ ...paging, type: 'PAY' })),
  type: 'PAY' as const,
})

/**
 * The same days go to the query and, by way of `report`, to the page, so the row and the page
 * speak of one span.
 */
const reported = async () => ({
  ...report,
  reportItemData: await firstOf(Api.getCompanyProjectReportList({ ...paging, ...days, ...spent })),
})
const order = () => firstOf(Api.getOrderCenterList({ ...paging, templateId: '', keyword: '' }))
const product = () => firstOf(Api.getProductList({ ...paging, ascPrice: true, categoryId: '' }))
/** The first statement of that kind among the user's bills. */
async function statement<Kind extends 'parttimeStatement' | 'projectStatement' | 'materialStatement'>(kind: Kind) {
  // The statements are looked for in each bill's detail, one request after another, ending at the
  // first hit: if the third bill has the kind, three details are asked for and the rest are left
  // alone.
  for (const { id } of (await read(Api.getBillingList(paging))).list!) {
    const { chargeUpDetail } = await read(Api.getBillingDetail(undefined, `${id}/audit`))
    if (chargeUpDetail?.[kind]) return chargeUpDetail[kind]
  }
  // Reached when none of the bills on the first page has this kind. One further down the list
  // isn't seen.
  throw new Error(`No demo bill has a ${kind}`)
}
/**
 * Shared by FeeDetailedList and FeedDetail, so the single entry comes from the same query as the
 * list.
 */
const notes = { ...paging, unused: false }
/**
 * The total is written out and not computed: 12 × 3980 = 47760. Whoever changes the quantity or
 * the price has to change it too.
 */
const bought = {
  specification: '螺纹钢 HRB400',
  quantity: 12,
  unit: '吨',
  price: 3980,
  totalPrice: 47760,
  day: Date.now(),
}

/**
 * Three rows hand out this very object, arrays included, and not a copy. Something pushed into it
 * would be there for the next page as well.
 */
const uploads = { hasUpLoadFiles: [], getHasUploadFiles: answer }
/**
 * Editing keeps the files added and deleted in lists of their own, apart from those already
 * uploaded; all three start empty.
 */
const edited = { hasUpLoadFiles: [], addFile: [], deleteFile: [], getHasUploadFiles: answer }

/**
 * What each page takes, from the demo data that the signed-in user sees. A new page that can't open without parameters
 * does not compile until it has a row.
 */
export const parameters: { [Name in Needing]: Maker<Name> } & { [Name in RouteName]?: Maker<Name> } = {
  // Pickers
  NavWebView: () => ({ title: '网页', url: `${Constants.GateWayUrl}/none` }),
  SelectProgress: () => ({ type: Constants.Progress_Business_Pay, selectCircuit: answer }),
  SelectCopyPerson: () => ({ selectCopy: answer }),
  SearchContact: () => ({ selectContact: answer }),
  SearchProject: () => ({ selectProject: answer, clean: 1 }),
  // This page is given its list ready-made, where SearchProject gets none. An empty list passes
  // read, so the row fails only when there is no data at all.
  ProjectSearchView: async () => ({ listData: await read(Api.searchProject()), selectProject: answer }),
  SearchContract: () => ({ contractType: '', selectContract: answer, clean: 1 }),
  ContractSearchView: async () => ({
    listData: await read(Api.searchContract({ name: '', type: '' })),
    selectContract: answer,
  }),
  // Branches are asked for by bank and city together: bank 3 and city 12 give `3/branch/12`. The
  // city is the first one of the first province, so an empty province there throws, while a pair
  // without branches merely gives an empty list.
  SearchSubBank: async () => {
    const bank = first(await read(Api.getBankList()))
    const city = first(first(await read(Api.getProvinceCity())).cities)
    return {
      subBankList: await read(Api.getSubBankList(undefined, `${bank.id}/branch/${city.id}`)),
      selectSubBank: answer,
    }
  },

  // Files
  NewUploadFile: () => uploads,
  EditPayUploadFile: () => uploads,
  NewContractUploadFile: () => uploads,
  EditUploadFile: () => edited,
  EidtContractUploadFile: () => edited,
  UploadFile: () => ({ hasUpLoadFiles: [], base64Files: [], getHasUploadFiles: answer }),
  DocumentFileList: async () => ({ documents: (await payment()).approvalDetail.documents ?? [] }),
  // A payment without documents still opens DocumentFileList, on an empty list. This page needs
  // one file, so there first throws.
  DocumentFileViewer: async () => ({ fileData: first((await payment()).approvalDetail.documents ?? []) }),
  OfficeWebView: () => ({ fileUrl: `${Constants.GateWayUrl}/none.docx`, fileName: '施工合同.docx' }),

  // Login
  MessageAuthed: () => ({ type: Constants.SMS_LOGIN_PHONE, phone: '13800000001' }),
  FinishLoginInfo: () => ({ phone: '13800000007', name: '' }),
  ResetPassword: () => ({ phone: '13800000001', captcha: '123456' }),
  // Looked up when the row runs, not when the module loads. Without userData the list is empty.
  ChooseCompany: () => ({ phone: '13800000004', companyList: Constants.userData?.corporations ?? [] }),
  // loginName joins the phone and the company code with an @, so these values have to be changed
  // together.
  MessageAuth: () => ({
    phone: '13800000001',
    loginData: { device: 'ANDROID', deviceInfo: '', loginName: '13800000001@001', password: '' },
    companyCode: '001',
  }),
  AgreenRule: () => ({ type: 'service' }),

  // Approvals
  BusinessApprovalDetail: payment,
  StampApprovalDetail: seal,
  PurchaseApprovalDetail: purchase,
  InvoiceApprovalDetail: invoice,
  ContractApprovalDetail: contract,
  // The result of filed has no showContract, so it is added to a copy here.
  ContractPayApprovalDetail: async () => ({ ...(await contractPayment()), showContract: true }),
  ExpenseApprovalDetail: claim,
  WriteOffApprovalDetail: writeOff,
  // This page and the next take the same run under different names: approvalDetail beside a type
  // here, approvalData alone there.
  ApprovalDetail: async () => ({ type: Constants.Approval_Mine_Apply, approvalDetail: await run() }),
  ApprovalSinglePage: async () => ({ approvalData: await run() }),
  ContractBudgetDetail: async () => ({ contractBudgetId: await filedId(Constants.Progress_Contract_Plan) }),
  PurchaseBudgetDetail: async () => ({ purchaseBudgetId: await filedId(Constants.Progress_Purchase_Plan) }),
  InvoiceBudgetDetail: async () => ({ invoiceBudgetId: await filedId(Constants.Progress_Receipt) }),
  CommonAuditDetail: async () => ({ commonAuditId: await filedId(Constants.Progress_COMMON) }),

  // Payments
  BusinessPayList: () => ({ label: 'drawmoney' }),
  NewBusinessPay: () => ({ label: 'drawmoney' }),
  EditBusinessPay: () => request('drawmoney'),
  BusinessPayDetail: async () => ({ businessPayId: await requestId('drawmoney') }),
  NewBorrow: () => ({ label: 'borrow' }),
  EditBorrow: () => request('borrow'),
  BorrowDetail: async () => ({ businessPayId: await requestId('borrow') }),
  // The two receive pages are opened on a 'drawmoney' request, the same one that EditBusinessPay
  // and BusinessPayDetail get.
  EditReceive: () => request('drawmoney'),
  ReceiveDetail: async () => ({ businessPayId: await requestId('drawmoney') }),
  // Takes the detail out of the borrow request and leaves its label behind. The amount is fixed
  // here and not worked out from that request.
  NewRepayment: async () => ({ detailData: (await request('borrow')).detailData, noVerifiedAmount: 3530 }),
  // Written out by hand, with no request to the service: the id needn't belong to a stored
  // repayment.
  RepaymentDetail: () => ({
    detailData: { repayment: { id: 1, amount: 200, status: 'DEALING', createTime: Date.now() } },
  }),
  BusinessGainDetail: async () => ({ businessGainId: (await firstOf(Api.businessGainList(paging))).id }),
  // The id comes from the list of gains, so filed, which starts from the user's applications, is
  // of no use here. The detail itself is asked for as for a contract payment.
  ContractGainDetail: async () => ({
    approvalDetail: await read(
      Api.getContractPayApprovalDetail(undefined, `${(await firstOf(Api.contractGainList(paging))).id}/auditv3`),
    ),
    showContract: true,
  }),
  NewBank: () => ({ getBankData: answer }),
  // The page takes a list of accounts; a single one gives it a row to draw.
  SelectAlipayAccount: async () => ({ accountArray: [await account('ALIPAY')], getAlipayAccount: answer }),
  SelectBankAccount: async () => ({ accountArray: [await account('BANK')], getBankAccount: answer }),

  // Documents
  // With an order, as soon as it is agreed to.
  BillDetailPage: () => bill({ status: Constants.SUCCESS }),
  NewBill: () => documentType(false),
  NewTransferBill: () => documentType(true),
  EditBill: async () => document(await bill({})),
  // Three requests that depend on each other: the transfer type gives the template's id, the first
  // bill of that template gives the bill's id, and that gives the detail. A user without such a
  // bill makes firstOf throw.
  EditTransferBill: async () => document(await bill({ templateId: (await documentType(true)).item.id })),
  // The statement has no fields at all, here and in the next row, so the page is drawn without a
  // single value from it. SporadicDetail and the two after it get filled ones.
  SubcontractorDetail: () => ({ navTitle: '专业分包', parttimeStatement: {} }),
  QuotalaborDetail: () => ({ navTitle: '劳务分包', projectStatement: {} }),
  PurchaseDailyList: () => ({ isEdit: true, productList: [bought] }),
  ProductDetail: () => ({ item: bought }),
  AddProductDetail: () => ({ addProductDetail: answer }),
  SelectFeeDetail: () => ({ selectDetail: answer }),
  SelectShopOrder: () => ({ selectDetail: answer }),
  SelectTravelOrder: () => ({ selectDetail: answer }),
  SelectPayee: () => ({ selectContact: answer }),
  // `auditors` is a list of groups, here with one: the whole first group of the roster, each
  // person cut down to id, name and org. Only the group goes through first, so a group without
  // people would pass.
  ApprovalNode: async () => ({
    auditors: [first(await read(Api.GetRosterList())).data.map(({ id, name, org }) => ({ id, name, org }))],
    selectCircuit: answer,
  }),
  SelectInvoiceDetail: async () => ({ receiptList: await receipts(), setInvoices: answer }),
  CompletPayInfo: () => ({
    dataList: [
      {
        name: '杭州盛达五金机电有限公司',
        extra: '杭州市拱墅区石祥路59号 0571-88091234',
        account: '中国建设银行杭州城北支行 33001616735053012345',
      },
    ],
    setPayeeInfo: answer,
  }),

  // Notebook
  FeedList: () => ({ selectDetail: answer }),
  ShopOrderList: () => ({ selectDetail: answer }),
  TravelOrderList: () => ({ selectDetail: answer }),
  // Hands over the whole first page of entries; the next row takes one out of the same query.
  FeeDetailedList: async () => ({ detailIdList: (await read(Api.getMineFeedList(notes))).list! }),
  FeedDetail: async () => ({ item: await firstOf(Api.getMineFeedList(notes)) }),
  TravelOrderDetail: async () => ({ orderDetail: await firstOf(Api.getTravelOrderList(paging)) }),
  TravelOrderDetailWeb: () => ({ url: `${Constants.GateWayUrl}/none` }),

  // Claims, charge-up bills, write-offs
  EditExpense: async () => ({ detailData: (await claim()).approvalDetail }),
  ExpenseDetail: claim,
  ExpenseDetailInvoiceList: async () => ({ invoiceList: [await approvedInvoice()] }),
  EditBilling: async () => ({ detailData: (await chargeUp()).approvalDetail }),
  // Passes the detail on under another name and drops the rest of what chargeUp gives.
  // BillingApprovalDetail gets that result whole.
  BillingDetail: async () => ({ billingDetail: (await chargeUp()).approvalDetail, isHideBtn: false }),
  BillingApprovalDetail: chargeUp,
  AddSporadicDetail: () => ({ project: null, getBillingDetail: answer }),
  AddProfessionDetail: () => ({ project: null, navTitle: '专业分包', getBillingDetail: answer }),
  AddProfessionMaterialDetail: () => ({ project: null, getBillingDetail: answer }),
  AddSporadicMaterialDetail: () => ({ project: null, getBillingDetail: answer }),
  SporadicDetail: async () => ({ parttimeStatement: await statement('parttimeStatement'), navTitle: '零星用工' }),
  // Each kind is searched for on its own, so the three statements may come from three different
  // bills.
  ProfessionDetail: async () => ({ projectStatement: await statement('projectStatement'), navTitle: '专业分包' }),
  MaterialDetail: async () => ({ materialStatement: await statement('materialStatement'), navTitle: '材料' }),
  WriteOffDetail: writeOff,
  EidtWriteOff: async () => ({ detailData: (await writeOff()).approvalDetail }),
  NewWriteOffWithReceipt: async () => ({ invoiceData: await approvedInvoice() }),
  NoWriteOffOrderList: () => ({ receiptProperty: 'IN', hasSelectOrder: [], selectOrder: answer }),

  // Invoices
  InvoiceDetail: invoice,
  InvoiceProductList: async () => ({ productList: (await approvedInvoice()).items ?? [] }),
  // An invoice without items opens the list in the row above, but throws here, where one item is
  // needed.
  InvoiceProductDetail: async () => ({ productData: first((await approvedInvoice()).items ?? []) }),
  SelectAuthObject: async () => ({ recepit: await approvedInvoice() }),
  EditMiltipleInvoice: async () => ({ detailData: (await invoice()).approvalDetail }),
  AddInvoiceProduct: () => ({ getProduct: answer }),
  ProductInfoWithReceipt: async () => ({ item: first((await approvedInvoice()).items ?? []) }),
  NewMineReceipt: () => ({ isContinueAdd: false }),
  EditMineReceipt: async () => ({ receiptData: first(await receipts()), refreshItem: answer }),
  // An empty folder would give an empty list here and in the next two rows, while EditMineReceipt
  // and InvoiceDetailPage would throw.
  ReceiptAddList: async () => ({ receiptList: await receipts() }),
  ReceiptCheckList: async () => ({ receiptList: await receipts() }),
  InvoiceTempList: async () => ({ receiptList: await receipts() }),
  // The capital in `Type` matters: a key `type` would be a different parameter.
  InvoiceDetailPage: async () => ({ id: first(await receipts()).id, Type: 'IN' }),
  NewInvoiceApply: async () => ({ faceInfo: await firstOf(Api.getInvoiceInfoList({ ...paging, invoiceType: '' })) }),
  EditInvoiceApply: application,
  InvoiceApplyDetail: application,
  InvoiceApplyManagerDetail: application,

  // Contracts and projects
  ContractDetail: contract,
  EditContract: async () => ({ detailData: (await contract()).approvalDetail, refreshContractDetail: answer }),
  ContractRemark: () => ({ title: '备注', remark: '请在月底前付清，发票已随货送达。' }),
  ContractLabel: () => ({ type: 'PAY' }),
  ContractOrganization: () => ({ organizationData: [{ org: '工程部', orgId: 1, target: 'ORG' }] }),
  ContractFile: async () => ({ documents: (await contract()).approvalDetail.documents ?? [] }),
  ContractBudgetList: async () => ({ plans: [await condition()], isEdit: true }),
  CreateContractBudget: () => ({ getContractBudget: answer }),
  BudgetDetail: async () => ({ budgetDetail: await condition() }),
  EditBudget: async () => ({ budgetDetail: await condition(), getContractBudget: answer }),
  // Both helpers look up the first contract by themselves. The condition belongs to the contract
  // beside it only while that list keeps its first row.
  ContractPlanDetail: async () => ({ ...(await contract()), planItem: await condition() }),
  ContractRestricts: () => ({ selectOrganization: answer, isNew: true }),
  RestrictsDetail: () => ({ organizationData: [{ org: '工程部', orgId: 1, target: 'ORG' }], personData: [] }),
  ChangeLogDetail: async () => ({ contractId: await contractId() }),
  // A contract without a settlement, or with one that lacks the list, gives an empty list and no
  // error.
  SettleProgressDetail: async () => ({
    settleProgressList: (await contract()).approvalDetail.settle?.settleProgressList ?? [],
  }),
  // The id is that of a row in the payment list. ContractPayApprovalDetail starts from an
  // application instead.
  ContractPayDetail: async () => ({ contractPayId: (await firstOf(Api.contractPayList(paging))).id }),
  NewContractPay: () => ({ refreshList: answer }),
  ProjectDetail: async () => ({ projectId: await projectId() }),
  EditProject: async () => ({ detailData: await project() }),
  ProjectMember: async () => ({ memberList: (await project()).members ?? [] }),
  ProjectSelectPerson: () => ({ selectType: 'Member', selectPerson: answer }),
  ProjectSelectOrg: () => ({ selectOrganization: answer }),
  OrganizationGroup: () => ({ organizationData: [], selectOrganization: answer }),

  // Seals and purchases
  StampApplyDetail: seal,
  EditStampApply: async () => ({ detailData: (await seal()).approvalDetail }),
  SelectStampType: () => ({ selectedTypes: ['公章'], selectType: answer }),
  PurchasePayDetail: purchase,
  EditPurchasePay: async () => ({ detailData: (await purchase()).approvalDetail, refreshDetail: answer }),
  AddProduct: () => ({ isEdit: false, addProduct: answer }),
  ProductItemDetail: async () => ({ productItemData: first((await purchase()).approvalDetail.items ?? []) }),

  // Orders
  FinanceOrderDetail: async () => ({
    orderId: (await firstOf(Api.getCompanyAllOrderList({ ...paging, isCreateTime: true }))).id,
  }),
  OrderCenterDetail: async () => ({ id: (await order()).id }),
  OrderPayEntryList: async () => ({ orderData: await order(), isFVRPay: false }),
  SearchResultList: () => ({ routeName: 'CompanyOrderList' }),

  // Reports, ledgers, finance
  RankingList: () => ({ ...report, reportType: Constants.Report_Company_Type }),
  CompanyReportDetail: reported,
  // Differs from `reported` only in the endpoint that is asked.
  PersonalReportDetail: async () => ({
    ...report,
    reportItemData: await firstOf(Api.getPersonalProjectReportList({ ...paging, ...days, ...spent })),
  }),
  ReceiveAndPayable: () => ({ index: 0 }),
  ReceiveAndPayableDetailList: async () => ({
    item: await firstOf(Api.getTarapRankList({ ...paging, action: 'PAY' })),
    action: 'PAY',
  }),
  ProjectLedgerDetail: ledgerRow,
  ProjectLedgerRankList: ledgerRow,
  // Goes one level down: the id of a ledger row becomes projId in the second query. The `item`
  // handed to the page is a row of that second reply, while `id` is still the one from the ledger,
  // so the two belong to different levels.
  ProjectLedgerRankDetailList: async () => {
    const { item, type } = await ledgerRow()
    const asked = { ...paging, projId: item.id, type }
    return { id: item.id, type, item: await firstOf(Api.getProjectLederDetailPageList(asked)) }
  },
  AccountTrendDetail: () => ({ title: '基本户', sum: 1000, accountId: 1 }),
  // The `!` only satisfies the type, where the id is optional; nothing tests it when the row runs.
  CashFlowDailyDetail: async () => ({ id: (await firstOf(Api.getCashFlowDailyPage(paging))).id! }),
  CashFlowWeeklyDetail: async () => ({ id: (await firstOf(Api.getCashFlowWeeklyPage(paging))).id! }),

  // People
  EmployeeDetail: async () => {
    // The card is spread first, so empId and role as written here win over fields of the same name
    // in it.
    const employee = await firstOf(Api.getEmployeeList(paging))
    return { ...cardOf(employee), empId: employee.id, role: '员工' }
  },
  EmployeeEdit: async () => ({ ...cardOf(await firstOf(Api.getEmployeeList(paging))), role: '员工' }),
  EmployeeEditNewEmp: async () => {
    // The id leaves the applicant and comes back under another name: `{ id: 9, name }` becomes `{
    // name, corpJoinId: 9 }`. No field `id` from the list reaches the page.
    const { id, ...applicant } = await firstOf(Api.getEmployeeAppliedList(paging))
    return { ...applicant, corpJoinId: id }
  },
  SelectOrganization: () => ({ getOrganizationData: answer }),
  // The roster is grouped like the contacts: first the group, then a person in it.
  RosterDetail: async () => ({ data: first(first(await read(Api.GetRosterList())).data) }),
  ContactsDetail: async () => ({ id: (await contactItem()).id }),
  ContactsDetails: async () => ({ id: (await contactItem()).id, isPerson: false }),
  // The list serves only to find an id; what is edited is the detail read by it.
  ContactsEdit: async () => ({ data: await read(Api.GetContactsDetail(undefined, (await contactItem()).id)) }),

  // Accounts
  MineAplipayAccountList: () => ({ getAlipayAccount: answer }),
  MineBankAccountList: () => ({ getBankAccount: answer }),
  EditAlipayAccount: async () => ({ item: await account('ALIPAY') }),
  EditBankAccount: async () => ({ item: await account('BANK') }),
  AddAliPayAccount: () => typedAccount,
  AddBankAccount: () => typedAccount,
  // Not the page of EditAlipayAccount above: this one takes the name and the callbacks as well as
  // the account.
  EditAliPayAccounts: async () => ({ ...typedAccount, item: await account('ALIPAY') }),
  EditBankAccounts: async () => ({ ...typedAccount, item: await account('BANK') }),
  ContactAlipayList: async () => ({ contactItem: await contactItem(), getAlipayAccount: answer }),
  ContactBankList: async () => ({ contactItem: await contactItem(), getBankAccount: answer }),
  NewContactAlipay: async () => ({ contactItem: await contactItem() }),
  NewContractBank: async () => ({ contactItem: await contactItem() }),
  EditContactAlipay: () => contactAccount('ALIPAY'),
  EditContactBank: () => contactAccount('BANK'),

  // Shop
  BusinessProductDetail: async () => ({ productData: await product() }),
  ProductList: async () => ({ classify: first(await read(Api.getClassfyData({ level: 2 }))) }),
  // Takes a path only, where NavWebView gets a whole address.
  BusinessTravelWeb: () => ({ urlApi: '/v1/mall/trip/flight', pageTitle: '机票预订' }),
  BusinessBillEdit: async () => ({ billInfo: await firstOf(Api.getProductBillList(paging)) }),
  // The total is a fixed number, not the sum of the cart's products, so the two needn't agree.
  CheckOrderPage: async () => ({ productArray: await read(Api.getShopCartList()), totalPrice: 128 }),
  ShopOrderDetail: async () => ({
    orderDetail: await read(Api.shopOrderDetail(undefined, (await firstOf(Api.getShopOrderList(paging))).id)),
  }),
  NewAddress: () => ({ updateAddressList: answer }),
  EditAddress: async () => ({ item: await firstOf(Api.getAddressList(paging)), updateAddressList: answer }),

  // Loans, messages, the user
  VarloDetail: async () => ({ id: (await firstOf(Api.getVarloPage(paging))).id }),
  CreditList: async () => ({ listData: await read(Api.getLoanCreditList()) }),
  MessageDetail: async () => ({ item: await firstOf(Api.getMessageList({ ...paging, categoryDid: '' })) }),
  NoticeDetail: async () => ({ item: await firstOf(Api.getNoticeList()) }),
  EditInfo: () => ({ type: Constants.EditEmail, value: 'a@b.cn' }),
}
