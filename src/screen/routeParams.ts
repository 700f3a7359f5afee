import type { AttachmentRoutes } from '@/attachment/routes'
import type { ContactRoutes } from '@/page/contact/routes'
import type { ContractRoutes } from '@/page/contract/routes'
import type { DocumentRoutes } from '@/page/document/routes'
import type { HomeRoutes } from '@/page/home/routes'
import type { ApprovalRoutes } from '@/page/approval/routes'
import type { LoginRoutes } from '@/page/login/routes'
import type { MineRoutes } from '@/page/mine/routes'
import type { NotebookRoutes } from '@/page/notebook/routes'
import type { PaymentRoutes } from '@/page/payment/routes'
import type { PickerRoutes } from '@/page/pickers/routes'
import type { ReportRoutes } from '@/page/report/routes'
import type { ShopRoutes } from '@/page/shop/routes'

/**
 * The parameters of every route, joined from the areas. Each area describes its own in
 * `src/page/<area>/routes.ts` and is named here once.
 */
export interface RouteParams
  extends
    ApprovalRoutes,
    AttachmentRoutes,
    ContactRoutes,
    ContractRoutes,
    DocumentRoutes,
    LoginRoutes,
    HomeRoutes,
    MineRoutes,
    NotebookRoutes,
    PaymentRoutes,
    PickerRoutes,
    ReportRoutes,
    ShopRoutes {}
