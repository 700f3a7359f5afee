import { savedChoices } from '@/service/StoreUtils'
import type { ApprovalPick } from './approvalChoice'

/** The choice as the device keeps it for the next invoice or claim. */
export const toRemember = ({ auditors: audit, progress, copy }: ApprovalPick) => ({ audit, progress, copy })

/** What the user's last document of a kind has left under this key. */
export async function rememberedApproval(key: string): Promise<ApprovalPick> {
  const { audit, progress, copy } = (await savedChoices<Partial<ReturnType<typeof toRemember>>>(key)) ?? {}
  return { progress: progress ?? null, auditors: audit ?? [], copy: copy ?? [] }
}
