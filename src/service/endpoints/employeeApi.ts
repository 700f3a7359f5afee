import type { Id, Paged } from '../ApiReply'
import { get, post, put } from '../endpoint'

export type Gender = 'MALE' | 'FEMALE'
export type AccountState = 'OK' | 'DISABLED'
export type EmpStatus = 'WORKING' | 'DISSMISSION' | 'RETIRE'
export type JobLevel = 'BOARD' | 'DIRECTOR' | 'MANAGER' | 'SUPERVISOR' | 'ORDINARY'

/** What the company keeps about somebody, read and sent alike. */
interface EmployeeFacts {
  /** The login account too. */
  phone: string
  status: AccountState
  empNo: string
  name: string
  gender: Gender
  org: string
  orgId: Id
  /** When the person entered the company. */
  registTime: number
  empStatus: EmpStatus
  job: JobLevel
  email: string | null
  identityNo: string | null
  qq: string | null
  wechat: string | null
}

/** Somebody who is or was employed, as the company itself sees it. Colleagues see a `RosterEntry`. */
export interface Employee extends EmployeeFacts {
  id: Id
  jobText?: string
  roleIds?: Id[] | null
  /** The company's administrator, whose login alone can be changed. */
  corpAdmin?: boolean
  /** Storage key of the picture. */
  avatar?: string
}

/** What a form sends. */
export interface EmployeeBody extends EmployeeFacts {
  id?: Id
  /** The application that is accepted, and the account of the applicant. */
  corpJoinId?: Id
  userId?: Id
  roleId: Id
  isApply: boolean
}

/** What somebody does in the company ("职务"). */
export interface JobRole {
  id: Id
  name: string
}

/** Somebody who asks to join. */
export interface Applicant {
  id: Id
  userId: Id
  name: string
  phone: string
  remark?: string | null
  createTime: number
}

interface Paging {
  pageNum: number
  pageSize: number
}

/** The company's people, and those who want to become employees. */
export const employeeApi = {
  getEmployeeList: get<Paged<Employee> | null, Paging>('/v1/employee/page'),
  getEmployeeJobRole: get<JobRole[] | null>('/v1/employee/role'),
  getCurrentEmpNo: get<string | null>('/v1/employee/last/no'),
  addNewEmployee: post<null, EmployeeBody>('/v1/employee'),
  editEmployee: put<null, EmployeeBody>('/v1/employee'),
  inviteEmployeeJoin: get<string | null>('/v1/employee/join'),
  getEmployeeDetail: get<Employee | null>('/v1/employee/'), // id
  removeEmployee: put<null>('/v1/employee/'), // id + /remove?flag= + true or false
  getEmployeeAppliedList: get<Paged<Applicant> | null, Paging>('/v1/employee/apply/page'),
  getEmpApplyNum: get<number | null>('/v1/employee/num'),
  denyEmpApply: put<null, { id: Id; reason: string }>('/v1/employee/apply/deny', 'query'),
}
