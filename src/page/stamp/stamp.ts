import type { ApprovalPick } from '@/page/approval/form/approvalChoice'
import { approvalChoice, noApproval } from '@/page/approval/form/approvalChoice'
import type { ProjectLink } from '@/service/endpoints/projectApi'
import type { StampDetail } from '@/service/endpoints/stampApi'
import { Tool } from '@/service/Tool'

/** All that the form of a seal request holds. */
export interface StampFormState extends ApprovalPick {
  seals: string[]
  needTime: number | null
  usage: string
  /** The office or firm for which it is done. */
  association: string
  withProject: boolean
  project: ProjectLink | null
  remark: string
}

export const newStamp = (): StampFormState => ({
  seals: [],
  needTime: Date.now(),
  usage: '',
  association: '',
  withProject: true,
  project: null,
  ...noApproval,
  remark: '',
})

/** The form of a request that came back. Its approval is chosen anew. */
export function savedStamp({ stamp }: StampDetail): StampFormState {
  const { stampTypeList = [], useTime, usage = '', association, proj, projId, remark } = stamp ?? {}
  const project = proj && projId ? { proj, projId } : null
  return {
    ...newStamp(),
    seals: stampTypeList,
    needTime: useTime || null,
    usage,
    association: association ?? '',
    withProject: !!project,
    project,
    remark: remark ?? '',
  }
}

/** What a form still lacks, in the order in which the user meets it. */
export const stampChecks = (form: StampFormState, noSeal: string) =>
  [
    [!form.seals.length, noSeal],
    [!form.needTime, '请选择需用时间'],
    [Tool.isEmptyString(form.usage), '请输入盖章用途'],
    [!form.progress, '请选择审批流程'],
  ] as const

/**
 * The request that a form asks for, without its files. `noProject` stands for a project that was asked for and is
 * missing.
 */
export function stampBody(form: StampFormState, noProject: '' | null) {
  const { seals, usage, needTime, association, withProject, project, remark } = form
  const missing = withProject ? noProject : ''
  const linked = withProject ? project : null
  return {
    stampType: seals,
    usage,
    useTime: needTime,
    association,
    proj: linked?.proj ?? missing,
    projId: linked?.projId ?? missing,
    contr: '',
    contrId: '',
    audit: approvalChoice(form),
    remark,
  }
}
