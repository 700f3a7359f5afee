/*
 * Gives the parameters of the home routes and merges them into the shared `RouteParams`, so that
 * navigation to them is type-checked.
 */
import type { AppLists } from './apps/arrangement'

export interface HomeRoutes {
  MainTab: undefined
  BossTab: undefined
  EmployeeTab: undefined
  FinanceTab: undefined
  HomePage: undefined
  BossHomePage: undefined
  EmployeeHome: undefined
  BossApprovalPage: undefined
  FinanceApprovalPage: undefined
  WorkAllApp: Partial<AppLists>
  WorkDragPage: Partial<AppLists>
}

declare module '@/service/routes' {
  interface RouteParams extends HomeRoutes {}
}
