/**
 * Maps page names to import functions, so a page's module loads only when called for.
 */
export const screens = {
  EmployeeApprovalPage: () => import('./EmployeeApprovalPage'),
  ApprovalList: () => import('./ApprovalList'),
  BusinessApprovalDetail: () => import('./BusinessApprovalDetail'),
  ApprovalSinglePage: () => import('./ApprovalSinglePage'),
}
