/**
 * Maps route names to functions that import a page when called, not when this map loads; some
 * names share a module, which exports for both.
 */
export const screens = {
  MainTab: () => import('./MainTab'),
  BossTab: () => import('./MainTab'),
  EmployeeTab: () => import('./RoleTabs'),
  FinanceTab: () => import('./RoleTabs'),
  HomePage: () => import('./HomePage'),
  BossHomePage: () => import('./BossHomePage'),
  EmployeeHome: () => import('./EmployeeHome'),
  BossApprovalPage: () => import('./BossApprovalPage'),
  FinanceApprovalPage: () => import('./BossApprovalPage'),
  WorkAllApp: () => import('./apps/WorkAllApp'),
  WorkDragPage: () => import('./apps/WorkDragPage'),
}
