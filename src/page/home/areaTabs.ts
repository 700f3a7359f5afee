import { lazyPage } from '@/component/page/lazyPage'

/** The tabs whose pages belong to other areas. */
export const areaTabs = {
  Approval: lazyPage(() => import('@/page/approval/pages').then(({ EmployeeApprovalPage }) => EmployeeApprovalPage)),
  Contacts: lazyPage(() => import('@/page/contact/pages').then(({ ContactsTab }) => ContactsTab)),
  Mine: lazyPage(() => import('@/page/mine/pages').then(({ MinePage }) => MinePage)),
}
