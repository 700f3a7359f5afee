import type { Id } from '@/service/ApiReply'
import type { Applicant, Employee } from '@/service/endpoints/employeeApi'

/** An employee as its card and form take it: `job` is the level's text there, `jobId` its code. */
export interface EmployeeCard extends Omit<Employee, 'job' | 'jobText' | 'roleIds' | 'avatar'> {
  jobId: Employee['job']
  job?: string
  roleId?: Id[] | null
}

export const cardOf = ({ job, jobText, roleIds, avatar: _, ...facts }: Employee): EmployeeCard => ({
  ...facts,
  jobId: job,
  job: jobText,
  roleId: roleIds,
})

interface OrgPick {
  org: string
  orgId: Id
}

export interface EmployeeRoutes {
  EmployeeList: undefined
  EmployeeDetail: EmployeeCard & { empId: Id; role: string }
  EmployeeAdd: undefined
  EmployeeEdit: EmployeeCard & { role: string }
  EmployeeToBeAdded: undefined
  EmployeeEditNewEmp: Pick<Applicant, 'userId' | 'name' | 'phone' | 'createTime'> & {
    corpJoinId: Id
    /** The number that was given last. */
    currentEmpNo?: string
  }
  SelectOrganization: { organizationData?: Partial<OrgPick>; getOrganizationData: (picked: OrgPick) => void }
}

declare module '@/service/routes' {
  interface RouteParams extends EmployeeRoutes {}
}
