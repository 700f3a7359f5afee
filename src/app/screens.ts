/*
 * Maps route names to functions that fetch the page component with a dynamic import, area by area.
 * The helper pages turns one import and a list of names into loaders, and the spreads merge these
 * into one table. Building the table imports no area: that happens when a loader is called, and
 * other loaders of the same area then share the loaded module. pageLoader looks a name up in the
 * table, while routeNames also lists the planned pages, which have no loader.
 */
import type { ComponentType } from 'react'
import { plannedPages } from '@/service/routes'
import type { PlannedPage, RouteName, RouteParams } from '@/service/routes'

/**
 * Resolves to the component itself, not to a module with a default export as React.lazy expects,
 * so whoever uses a loader with it has to wrap the result.
 */
type Loader = () => Promise<ComponentType>
/**
 * Each route with params that is not planned. Since the table is a Record over this type, leaving
 * out the loader of such a route does not compile, and neither does listing a page that is still
 * planned. A page that gets built therefore has to leave the planned ones and enter the table
 * together.
 */
type BuiltPage = Exclude<keyof RouteParams, PlannedPage>

/**
 * How the code of each area's pages is fetched: together, when the first of them opens. The bundler puts whatever two
 * of these parts share into the code that is loaded before the first screen, so one part for each page would make the
 * start slower with every page.
 */
const screens: Record<BuiltPage, Loader> = {
  ...pages(
    () => import('@/page/pickers/pages'),
    'SearchContact',
    'SelectProgress',
    'SelectCopyPerson',
    'SearchProject',
    'SearchContract',
    'SearchSubBank',
    'ContractSearchView',
    'ProjectSearchView',
    'NavWebView',
  ),
  ...pages(
    () => import('@/attachment/pages'),
    'OfficeWebView',
    'UploadFile',
    'EditPayUploadFile',
    'EidtContractUploadFile',
    'NewContractUploadFile',
    'DocumentFileViewer',
    'DocumentFileList',
    'NewUploadFile',
    'EditUploadFile',
    'AndroidOfficeFileDetail',
  ),
  ...pages(
    () => import('@/page/login/pages'),
    'Welcome',
    'WelcomeGuide',
    'Login',
    'MessageAuth',
    'SelectCompany',
    'LoginProblem',
    'CompareLogined',
    'LoginIndex',
    'LoginWithPhone',
    'MessageAuthed',
    'FinishLoginInfo',
    'LoginWithAccount',
    'ResetPassword',
    'ApplyJoinHistory',
    'NewCompany',
    'ChooseCompany',
    'SearchCompany',
    'AgreenRule',
  ),
  ...pages(
    () => import('@/page/home/pages'),
    'HomePage',
    'MainTab',
    'BossApprovalPage',
    'BossTab',
    'BossHomePage',
    'EmployeeTab',
    'EmployeeHome',
    'WorkAllApp',
    'WorkDragPage',
    'FinanceTab',
    'FinanceApprovalPage',
  ),
  ...pages(
    () => import('@/page/approval/pages'),
    'EmployeeApprovalPage',
    'ApprovalList',
    'BusinessApprovalDetail',
    'ApprovalSinglePage',
    'StampApprovalDetail',
    'PurchaseApprovalDetail',
    'InvoiceApprovalDetail',
    'ContractApprovalDetail',
    'ContractPayApprovalDetail',
    'WriteOffApprovalDetail',
    'ApprovalDetail',
    'ContractBudgetDetail',
    'PurchaseBudgetDetail',
    'InvoiceBudgetDetail',
    'CommonAuditDetail',
    'ExpenseApprovalDetail',
  ),
  ...pages(
    () => import('@/page/payment/pages'),
    'BusinessPayList',
    'BusinessPayDetail',
    'EditBusinessPay',
    'NewBusinessPay',
    'NewBank',
    'SelectAlipayAccount',
    'SelectBankAccount',
  ),
  ...pages(
    () => import('@/page/document/pages'),
    'BillDetailPage',
    'NewBill',
    'EditBill',
    'NewTransferBill',
    'EditTransferBill',
    'MineBillList',
    'CompanyBillList',
    'SelectPayee',
    'ApprovalNode',
    'SelectFeeDetail',
    'SelectShopOrder',
    'SelectTravelOrder',
    'FeeDetailedList',
    'PurchaseDailyList',
    'AddProductDetail',
    'ProductDetail',
    'SubcontractorDetail',
    'QuotalaborDetail',
  ),
  ...pages(
    () => import('@/page/chargeup/pages'),
    'BillingList',
    'NewBilling',
    'EditBilling',
    'AddSporadicDetail',
    'AddProfessionDetail',
    'AddProfessionMaterialDetail',
    'AddSporadicMaterialDetail',
    'SporadicDetail',
    'ProfessionDetail',
    'MaterialDetail',
    'BillingDetail',
    'BillingApprovalDetail',
  ),
  ...pages(() => import('@/page/order/pages'), 'SearchResultList'),
  ...pages(
    () => import('@/page/contact/pages'),
    'NewAlipayAccount',
    'EditAlipayAccount',
    'NewBankAccount',
    'EditBankAccount',
    'MineAplipayAccountList',
    'MineBankAccountList',
    'ContactsPage',
    'ContactBankList',
    'NewContractBank',
    'EditContactBank',
    'ContactAlipayList',
    'NewContactAlipay',
    'EditContactAlipay',
  ),
  ...pages(() => import('@/page/shop/pages'), 'ShopOrderDetail'),
  ...pages(() => import('@/page/notebook/pages'), 'FeedList', 'ShopOrderList'),
  ...pages(() => import('@/page/mine/pages'), 'MinePage', 'SettingPage'),
  ...pages(() => import('@/page/samples/pages'), 'TestComponent'),
}

/** The pages of one area. A name that is missing here, among the area's exports or in its `routes.ts` does not compile. */
function pages<Name extends BuiltPage>(load: () => Promise<Record<NoInfer<Name>, ComponentType>>, ...names: Name[]) {
  // For 'FeedList' and 'ShopOrderList' this gives an object with those two keys, where the first
  // loader awaits the area and picks area.FeedList. NoInfer makes the compiler take the names from
  // the list alone and then check the import against them. The cast is needed because
  // Object.fromEntries forgets which keys it was given.
  return Object.fromEntries(names.map((name) => [name, () => load().then((area) => area[name])])) as Record<
    Name,
    Loader
  >
}

/**
 * Object.keys returns plain strings, hence the cast. A name from this list may be a planned one,
 * for which pageLoader gives undefined, so callers can't count on a loader.
 */
export const routeNames = [...Object.keys(screens), ...plannedPages] as RouteName[]

/** Fetches a page by its route; nothing when it is not built yet. */
export const pageLoader = (name: RouteName) => (screens as Partial<Record<RouteName, Loader>>)[name]
