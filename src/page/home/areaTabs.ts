import { lazyPage } from '@/component/lazyPage'

/** The tabs whose pages belong to other areas; `null` as long as there is none. */
export const areaTabs = {
  Approval: lazyPage(() =>
    import('@/page/approval/EmployeeApprovalPage').then(({ EmployeeApprovalPage }) => EmployeeApprovalPage),
  ),
  Contacts: null,
  Mine: lazyPage(() => import('@/page/mine/MinePage').then(({ MinePage }) => MinePage)),
}
