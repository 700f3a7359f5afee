import type { Paged } from '../ApiReply'
import { get, post, put, remove } from '../endpoint'
import type { FollowedProject } from './userApi'

export interface Project {
  id: number
  name: string
  shortName: string
}

/** The project of a document: its id and short name. */
export interface ProjectLink {
  projId: number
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
  principalId: number
  code?: string
  registration?: string
  contract?: string
  license?: string
  label?: string
  labelId?: number | ''
  beginDate?: number | '' | null
  endDate?: number | '' | null
  /** In units of 10,000 yuan. */
  cost?: number | string | null
  /** In square metres. */
  area?: number | string | null
  /** In metres. */
  length?: number | string | null
  unit?: string
  unitId?: number | ''
  org?: string
  /** Missing for the user's own company. */
  orgId?: number
  partya?: string
  province?: string
  city?: string
  district?: string
  location?: string
  remark?: string
}

export interface ProjectMemberEntry {
  emp: string
  empId: number
}

export interface ProjectDetailData extends ProjectFacts {
  id: number
  members?: (ProjectMemberEntry & { id: number; org?: string })[] | null
}

export interface ProjectCategory {
  id: number
  name: string
  children?: ProjectCategory[] | null
}

export interface ProjectChanges extends ProjectFacts {
  id: number
  /** All members of the form, the stored ones too. */
  addMembers: ProjectMemberEntry[]
  deleteMemberIds: number[]
}

/** Projects. */
export const projectApi = {
  getProjectList: get<Paged<FollowedProject>, { pageNum: number; pageSize: number }>('/v1/project/page'),
  projectDetail: get<ProjectDetailData | null>('/v1/project/'), // id
  followProject: post('/v1/project/'), // id + /follow
  unFollowProject: remove('/v1/project/'), // id + /follow
  getProjectOrgList: get<{ id: number; name: string }[] | null>('/v1/project/org/list'),
  getProjectLabelList: get<ProjectCategory[] | null>('/v1/project/label/list'),
  getAddProject: post<null, ProjectFacts & { members: ProjectMemberEntry[] }>('/v1/project'),
  getEditProject: put<null, ProjectChanges>('/v1/project'),
}
