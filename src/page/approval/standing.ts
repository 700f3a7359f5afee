import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalProcess } from '@/service/endpoints/approvalApi'

type Run = ApprovalProcess | null | undefined

/** Ids reach us as numbers and as texts. Two that are missing are not the same person. */
export const isSame = (one?: Id, other?: Id) => one !== undefined && one !== null && String(one) === String(other)

const endings: string[] = [Constants.REJECT, Constants.WITHDRAW, Constants.TERMINATE]

/**
 * What a person may do with a run as it stands now. An ended run offers nothing, also when it never reached some nodes.
 */
export function standing(run: Run, userId?: Id) {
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

/** The document came back: it can be changed and filed again. */
export const isReturned = (run: Run) => run?.status === Constants.REJECT || run?.status === Constants.WITHDRAW

/** On most pages only its creator may do that. */
export const mayEdit = (run: Run, creatorId?: Id, userId?: Id) => isReturned(run) && isSame(creatorId, userId)
