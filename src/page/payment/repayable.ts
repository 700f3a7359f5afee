import { isSame } from '@/page/approval/standing'
import { ComputeUtils } from '@/service/ComputeUtils'
import { Constants } from '@/service/Constants/Constants'
import type { BusinessPayDetailData } from '@/service/endpoints/businessApi'

const { add, sub } = ComputeUtils

/** What the user still has to give back of borrowed money that was paid out; nothing of other payments. */
export function outstanding({ dealing, process }: BusinessPayDetailData, userId?: number): number {
  const { label, creatorId, dealStatus, verifiable, amount, verifiedAmount, verifyingAmount } = dealing
  const isPaid = ['ACCEPT', 'SUCCESS'].includes(process?.status ?? '') && dealStatus === Constants.DONE
  const isOwn = label === Constants.Label_Borrow && isSame(creatorId, userId)
  return isPaid && isOwn && verifiable ? Math.max(0, sub(amount, add(verifiedAmount, verifyingAmount))) : 0
}

/** The payment after one of its repayments was confirmed or closed. */
export function withRepayment(detail: BusinessPayDetailData, index = -1, status: string): BusinessPayDetailData {
  const repayments = detail.repayments?.map((each, place) => (place === index ? { ...each, status } : each))
  return { ...detail, repayments }
}
