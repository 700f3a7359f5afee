/*
 * Translates between a stored project, the state of its form and the requests that save it.
 * projectFormOf leads into the form; projectFacts, membersOf and removedMembers lead out of it.
 * ProjectFormScreen ties that state to the pop-ups, so that the wheels and the actions can work on
 * one screen object.
 */
import type { PopupHandle } from '@/component/popup/Popup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import type { Binds, Screen } from '@/screen/useScreen'
import type { Id } from '@/service/ApiReply'
import type { Person } from '@/service/endpoints/approvalApi'
import type { ProjectDetailData, ProjectFacts } from '@/service/endpoints/projectApi'
import type { ProjectClassifyWheelHandle } from './ProjectClassifyWheel'

/**
 * A choice known by its name, with an id only where there is one.
 */
interface Named {
  id?: Id
  name: string
}

/** What a project form holds. */
export interface ProjectFormState {
  name: string
  shortName: string
  /** Codes, empty before a choice. */
  feature: string
  status: string
  /**
   * A list because the page for choosing people exchanges lists; projectFacts sends just its first
   * entry.
   */
  principal: Person[]
  code: string
  registration: string
  contract: string
  license: string
  category: Named | null
  /**
   * Empty text stands for no date, and a stored 0 is read as none too.
   */
  beginDate: number | ''
  endDate: number | ''
  /** As they were typed, or as the record has them. */
  cost: string | number
  area: string | number
  length: string | number
  /**
   * A list for the same reason as the principal, and likewise only the first entry is sent.
   */
  unit: { id: Id; name: string }[]
  /** The user's own company has no id. */
  company: Named | null
  partya: string
  province: string
  city: string
  district: string
  location: string
  remark: string
  members: Person[]
}

/** The pop-ups that the rows and actions open. */
export interface ProjectFormParts {
  featureWheel: RecordWheelHandle<string>
  statusWheel: RecordWheelHandle<string>
  companyWheel: RecordWheelHandle<{ id?: Id; name: string }>
  projectClassifyPop: ProjectClassifyWheelHandle
  begindateMenu: PopupHandle
  endDateMenu: PopupHandle
  locationPopView: PopupHandle
  /**
   * Shown by the actions after a successful request, while the other parts are mounted by
   * ProjectFormWheels.
   */
  submitSucMenu: TextPopupHandle
}

export interface ProjectFormParams {
  /** The stored project; a new one has none. */
  detailData?: ProjectDetailData
  refreshProjectList?: () => void
}

/**
 * The pop-ups are direct members of the screen, which is what lets an action accept it as a plain
 * object with, say, a companyWheel.
 */
export type ProjectFormScreen = Screen<ProjectFormState, ProjectFormParams | undefined> &
  ProjectFormParts &
  Binds<ProjectFormParts>

/**
 * The id decides whether there is a choice: a name without an id gives an empty list, and an id
 * without a name gives an entry with an empty name. For “A” and 7 the result is one entry with
 * both.
 */
const listOf = (name?: string, id?: Id) => (id ? [{ id, name: name ?? '' }] : [])

/** What a stored project lacks starts as no choice. */
export const projectFormOf = (project?: ProjectDetailData): ProjectFormState => ({
  name: project?.name ?? '',
  shortName: project?.shortName ?? '',
  feature: project?.feature ?? '',
  status: project?.status ?? '',
  principal: listOf(project?.principal, project?.principalId),
  code: project?.code ?? '',
  registration: project?.registration ?? '',
  contract: project?.contract ?? '',
  license: project?.license ?? '',
  category: listOf(project?.label, project?.labelId)[0] ?? null,
  beginDate: project?.beginDate || '',
  endDate: project?.endDate || '',
  cost: project?.cost || '',
  area: project?.area || '',
  length: project?.length || '',
  unit: listOf(project?.unit, project?.unitId),
  company: project?.org ? { id: project.orgId, name: project.org } : null,
  partya: project?.partya ?? '',
  province: project?.province ?? '',
  city: project?.city ?? '',
  district: project?.district ?? '',
  location: project?.location ?? '',
  remark: project?.remark ?? '',
  members: project?.members?.map(({ emp: name, empId: id }) => ({ id, name })) ?? [],
})

/** The form as both requests carry it, without the members. */
export function projectFacts(form: ProjectFormState): ProjectFacts {
  // These fields are taken out because the requests want names and ids side by side instead of
  // objects and lists. The members are dropped since adding and editing send them under different
  // keys. The principal must have been chosen before this is called: its first entry is read
  // without a fallback, while a missing category or unit becomes empty text.
  const { principal, category, unit, company, members: _, ...facts } = form
  return {
    ...facts,
    principal: principal[0]!.name,
    principalId: principal[0]!.id,
    label: category?.name ?? '',
    labelId: category?.id ?? '',
    unit: unit[0]?.name ?? '',
    unitId: unit[0]?.id ?? '',
    org: company?.name ?? '',
    ...(company?.id && { orgId: company.id }),
  }
}

/**
 * Reverses the renaming of projectFormOf: a person's id on the form is the empId. The stored
 * member record has an id of its own, and that is what removedMembers returns: a record with id 31
 * and empId 7 yields 31 once person 7 is off the form.
 */
export const membersOf = ({ members }: ProjectFormState) => members.map(({ id: empId, name: emp }) => ({ emp, empId }))

/** The stored members who are no longer on the list. */
export const removedMembers = ({ members }: ProjectFormState, stored: ProjectDetailData['members']) =>
  (stored ?? []).filter(({ empId }) => !members.some(({ id }) => id === empId)).map(({ id }) => id)
