export const screens = {
  ApprovalSinglePage: () => import('./ApprovalSinglePage'),
}
