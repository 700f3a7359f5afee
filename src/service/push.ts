import type { Id } from './ApiReply'
import type { AuditedDetail } from './endpoints/approvalApi'
import { deviceEvents } from './events'

interface ApprovalPage<Detail extends AuditedDetail> {
  readonly state: { readonly approvalDetail: Detail }
  setState(patch: { approvalDetail: Detail }): void
}

/** Push notifications to this device. The app puts their half here when it starts; until then nothing happens. */
export const Push = {
  /** Binds the device to the user: the service then pushes to it. */
  setPushAlias: (_userId: Id): void => {},
  deletePushAlias: (): void => {},
  /** The number on the app's icon; iOS only. */
  setBadge: (_count: number): void => {},
  /** From now on this page answers notifications: what they are about opens from it. */
  addPageListener: (_page: object): void => {},
  /** From now on this page takes the news about the approval that it shows. The answer ends it. */
  addApprovalProcessChangeListener: <Detail extends AuditedDetail>(page: ApprovalPage<Detail>) =>
    deviceEvents.listen('Notify_Approval_Process', (fresh) => {
      const shown = page.state.approvalDetail?.process
      // Of the same run, so of the same kind of document.
      if (shown && shown.id === fresh.process?.id) page.setState({ approvalDetail: fresh as Detail })
    }),
}
