import { ask, reading } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ExpenseDetailData } from '@/service/endpoints/reimburseApi'
import type { Thunk } from '@/store/createAppStore'

type Opener = Pick<Screen, 'navigation'>

const opening =
  (id: number, open: (approvalDetail: ExpenseDetailData) => void): Thunk =>
  () =>
    ask(() => Api.getExpenseDetail(undefined, `${id}/audit/v2`), { ...reading, done: open })

/** The claim itself. */
export const getExpenseDetail = (id: number, { navigation }: Opener) =>
  opening(id, (approvalDetail) => navigation.push('ExpenseDetail', { progressId: id, approvalDetail }))

/** The claim as it is to be approved. */
export const getExpenseApprovalDetail = (id: number, type: string, { navigation }: Opener) =>
  opening(id, (approvalDetail) => navigation.push('ExpenseApprovalDetail', { type, approvalDetail }))
