import type { Id, Paged } from '../ApiReply'
import { get, post, put, remove } from '../endpoint'
import type { FollowedProject } from './userApi'

export interface Project {
  id: Id
  name: string
  shortName: string
}

/** The project of a document: its id and short name. */
export interface ProjectLink {
  projId: Id
  proj: string
}

/** What a project form sends and the detail answers alike. Amounts are sent as they were typed. */
export interface ProjectFacts {
  name: string
  shortName: string
  /** Codes of `Tool.getProjectFeature` and `Tool.getProjectStatus`. */
  feature: string
  status: string
  principal: string
  principalId: Id
  code?: string
  registration?: string
  contract?: string
  license?: string
  label?: string
  labelId?: Id
  beginDate?: number | '' | null
  endDate?: number | '' | null
  /** In units of 10,000 yuan. */
  cost?: number | string | null
  /** In square metres. */
  area?: number | string | null
  /** In metres. */
  length?: number | string | null
  unit?: string
  unitId?: Id
  org?: string
  /** Missing for the user's own company. */
  orgId?: Id
  partya?: string
  province?: string
  city?: string
  district?: string
  location?: string
  remark?: string
}

export interface ProjectMemberEntry {
  emp: string
  empId: Id
}

export interface ProjectDetailData extends ProjectFacts {
  id: Id
  members?: (ProjectMemberEntry & { id: Id; org?: string })[] | null
}

export interface ProjectCategory {
  id: Id
  name: string
  children?: ProjectCategory[] | null
}

export interface ProjectChanges extends ProjectFacts {
  id: Id
  /** All members of the form, the stored ones too. */
  addMembers: ProjectMemberEntry[]
  deleteMemberIds: Id[]
}

/** Projects. */
export const projectApi = {
  getProjectList: get<Paged<FollowedProject>, { pageNum: number; pageSize: number }>('/v1/project/page'),
  projectDetail: get<ProjectDetailData | null>('/v1/project/'), // id
  followProject: post('/v1/project/'), // id + /follow
  unFollowProject: remove('/v1/project/'), // id + /follow
  getProjectOrgList: get<{ id: Id; name: string }[] | null>('/v1/project/org/list'),
  getProjectLabelList: get<ProjectCategory[] | null>('/v1/project/label/list'),
  getAddProject: post<null, ProjectFacts & { members: ProjectMemberEntry[] }>('/v1/project'),
  getEditProject: put<null, ProjectChanges>('/v1/project'),
}
