import { ask, reading } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Thunk } from '@/store/createAppStore'

/** Reads a seal request, then opens its page. */
export const getStampDetail =
  (id: number, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.stampApprovalDetail(undefined, `${id}/audit`), {
      ...reading,
      done: (approvalDetail) => navigation.push('StampApplyDetail', { progressId: id, approvalDetail }),
    })
