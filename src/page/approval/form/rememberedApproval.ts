import { savedChoices } from '@/service/StoreUtils'
import type { ApprovalPick } from './approvalChoice'

/** The choice as the device keeps it for the next invoice or claim. */
export const toRemember = ({ auditors: audit, progress, copy }: ApprovalPick) => ({ audit, progress, copy })

/** Some forms call the approvers by another name. */
type Remembered = Partial<ReturnType<typeof toRemember> & Pick<ApprovalPick, 'auditors'>>

/** What the user's last document of a kind has left under this key. */
export async function rememberedApproval(key: string): Promise<ApprovalPick> {
  const { audit, auditors = [], progress, copy } = (await savedChoices<Remembered>(key)) ?? {}
  return { progress: progress ?? null, auditors: audit ?? auditors, copy: copy ?? [] }
}
