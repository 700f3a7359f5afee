import { isSame } from '@/page/approval/standing'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { BusinessPayDetailData } from '@/service/endpoints/businessApi'
import type { Events } from '@/service/events'
import { add, sub } from '@/service/money'

/** What the user still has to give back of borrowed money that was paid out; nothing of other payments. */
export function outstanding({ dealing, process }: BusinessPayDetailData, userId?: Id): number {
  const { label, creatorId, dealStatus, verifiable, amount, verifiedAmount, verifyingAmount } = dealing
  const isPaid = ['ACCEPT', 'SUCCESS'].includes(process?.status ?? '') && dealStatus === Constants.DONE
  const isOwn = label === Constants.Label_Borrow && isSame(creatorId, userId)
  return isPaid && isOwn && verifiable ? Math.max(0, sub(amount, add(verifiedAmount, verifyingAmount))) : 0
}

/** The payment after a repayment was confirmed or closed. One of another payment may stand in the same place. */
export function withRepayment(
  detail: BusinessPayDetailData,
  { id, index = -1, status }: Events['Repayment_Status_Changed'],
): BusinessPayDetailData {
  const { dealing, repayments } = detail
  const decided = repayments?.[index]
  if (decided?.status !== Constants.Repayment_Dealing || decided.id !== (id ?? decided.id)) return detail
  const back = status === Constants.Repayment_Done ? decided.amount : 0
  return {
    ...detail,
    repayments: repayments?.map((each) => (each === decided ? { ...each, status } : each)),
    dealing: {
      ...dealing,
      verifyingAmount: sub(dealing.verifyingAmount, decided.amount),
      verifiedAmount: add(dealing.verifiedAmount, back),
    },
  }
}
