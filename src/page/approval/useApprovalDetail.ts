import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import type { Id } from '@/service/ApiReply'
import type { AuditedDetail } from '@/service/endpoints/approvalApi'
import type { ApprovalDetailParams } from './routes'
import { mayEdit } from './standing'

/** The document that an approval page was opened with. Changes of its approval replace it. */
export const useApprovalDetail = <Detail extends AuditedDetail>() =>
  useScreen(({ approvalDetail }: ApprovalDetailParams<Detail>) => ({ approvalDetail }))

/** Whether the user filed a document that came back. */
export const useMayEdit = ({ process }: AuditedDetail, creatorId: Id | undefined) =>
  mayEdit(process, creatorId, useUser().id)
