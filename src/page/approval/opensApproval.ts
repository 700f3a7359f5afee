/*
 * Builds thunk makers for opening approval documents. A kind of document supplies how it is read
 * and which page shows it; the returned function takes the id, type, title and navigation of one
 * document.
 */
import { ask, readErrors } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import type { ApiReply, Id } from '@/service/ApiReply'
import type { AuditedDetail } from '@/service/endpoints/approvalApi'
import type { Thunk } from '@/store/createAppStore'
import type { ApprovalDetailParams } from './routes'

type Navigation = Pick<Screen['navigation'], 'push'>

/** Reads a document with its approval, then opens the page on which it is approved. */
export const opensApproval =
  <Detail extends AuditedDetail>(
    read: (id: Id) => Promise<ApiReply<Detail>>,
    open: (navigation: Navigation, params: ApprovalDetailParams<Detail>) => void,
  ) =>
  (id: Id, type: string, navTitle: string, { navigation }: { navigation: Navigation }): Thunk =>
  () =>
    ask(() => read(id), {
      ...readErrors,
      // The page is pushed only once the document is there, so it receives it complete in its
      // parameters.
      done: (approvalDetail) => open(navigation, { type, navTitle, approvalDetail }),
    })
