import { opensApproval } from '@/page/approval/opensApproval'
import { ask, readErrors } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { StampDetail } from '@/service/endpoints/stampApi'
import type { Thunk } from '@/store/createAppStore'

export const readStamp = (id: Id) => Api.stampApprovalDetail(undefined, `${id}/audit`)

/** Reads a seal request, then opens its page. */
export const getStampDetail =
  (id: Id, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => readStamp(id), {
      ...readErrors,
      done: (approvalDetail) => navigation.push('StampApplyDetail', { progressId: id, approvalDetail }),
    })

/** The request as it is to be approved. */
export const getStampApproval = opensApproval(readStamp, (navigation, params) =>
  navigation.push('StampApprovalDetail', params),
)

/** Reads the request anew that a page shows. */
export const refreshStampDetail =
  (id: Id, screen: Pick<Screen<{ approvalDetail: StampDetail }>, 'setState'>): Thunk =>
  () =>
    ask(() => readStamp(id), { ...readErrors, done: (approvalDetail) => screen.setState({ approvalDetail }) })
