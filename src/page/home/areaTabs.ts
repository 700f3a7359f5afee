import { lazyPage } from '@/component/lazyPage'

/** The tabs whose pages belong to other areas; `null` as long as there is none. */
export const areaTabs = {
  Approval: null,
  Contacts: null,
  Mine: lazyPage(() => import('@/page/mine/MinePage').then(({ MinePage }) => MinePage)),
}
