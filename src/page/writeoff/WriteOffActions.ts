import { ask, reading } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Thunk } from '@/store/createAppStore'

/** Reads a write-off, then opens it as it is to be approved. */
export const getWriteOffApprovalDetail =
  (id: number, type: string, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.getWriteDetail(undefined, `${id}/audit`), {
      ...reading,
      done: (approvalDetail) => navigation.push('WriteOffApprovalDetail', { progressId: id, type, approvalDetail }),
    })
