import type { Id } from '@/service/ApiReply'
import type { Person } from '@/service/endpoints/approvalApi'
import type { ProjectDetailData, ProjectMemberEntry } from '@/service/endpoints/projectApi'

interface Unit {
  id: Id
  name: string
}
interface NamedUnit {
  org: string
  orgId: Id
}

export interface ProjectRoutes {
  /** The callback runs when the user leaves: what they follow may have changed. */
  ProjectList: { refreshFollowData?: () => void } | undefined
  ProjectDetail: { projectId: Id; refreshProjectList?: () => void }
  NewProject: { refreshProjectList?: () => void } | undefined
  EditProject: { detailData: ProjectDetailData; refreshProjectList?: () => void }
  /** Who is in charge ("Boss"), or the members. With `disable` they are only shown. */
  ProjectSelectPerson: {
    selectType?: 'Boss' | 'Member'
    hasSelectedCopy?: Person[]
    disable?: boolean
    selectPerson?: (people: Person[]) => void
  }
  ProjectSelectOrg: { hasSelectData?: Unit[]; selectOrganization: (units: Unit[]) => void }
  OrganizationGroup: { organizationData: NamedUnit[]; selectOrganization: (units: NamedUnit[]) => void }
  ProjectMember: { memberList: (ProjectMemberEntry & { org?: string })[] }
}

declare module '@/service/routes' {
  interface RouteParams extends ProjectRoutes {}
}
