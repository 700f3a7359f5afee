import type { ApprovalChoice, Person, ProcessSetting } from '@/service/endpoints/approvalApi'

/** What a form keeps of the approval that the user chose. */
export interface ApprovalPick {
  progress: ProcessSetting | null
  /** One for each node of the template, in their order. */
  auditors: Person[]
  copy: Person[]
}

export const noApproval: ApprovalPick = { progress: null, auditors: [], copy: [] }

/** The choice as the service takes it with a document. */
export const approvalChoice = ({ progress, auditors, copy }: ApprovalPick): ApprovalChoice => ({
  auditors: auditors.map(({ id, name }, index) => ({ auditor: name, auditorId: id, idx: index + 1 })),
  refers: copy.map(({ id, name }) => ({ cc: name, ccId: id })),
  settingId: progress?.id ?? '',
})
