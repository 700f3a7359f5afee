import { Constants } from '@/service/Constants/Constants'
import type { ApprovalProcess } from '@/service/endpoints/approvalApi'

type Run = ApprovalProcess | null | undefined
type Id = number | string | undefined

/** Ids reach us as numbers and as texts. Two that are missing are not the same person. */
const isSame = (one: Id, other: Id) => one !== undefined && one !== null && String(one) === String(other)

const endings: string[] = [Constants.REJECT, Constants.WITHDRAW, Constants.TERMINATE]

/** What a person may do with a run as it stands now. An ended run offers nothing, also when it never reached some nodes. */
export function standing(run: Run, userId: Id) {
  const next = run?.futureAudits?.[0]
  const isOpen = !!run && !!next && !endings.includes(run.status)
  const mayDecide = isOpen && isSame(next.auditorId, userId)
  return {
    isOpen,
    /** May agree, reject and end it. */
    mayDecide,
    /** May withdraw it and urge the approver. Who has to approve next decides instead. */
    mayWithdraw: isOpen && !mayDecide && isSame(run.starterId, userId),
  }
}

/** Whether the person may change the document and file it again: its creator, once it came back. */
export const mayEdit = (run: Run, creatorId: Id, userId: Id) =>
  (run?.status === Constants.REJECT || run?.status === Constants.WITHDRAW) && isSame(creatorId, userId)
