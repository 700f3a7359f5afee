import type { ProjectMemberEntry } from '@/service/endpoints/projectApi'

/** The parameters of this area's pages. */
export interface ProjectRoutes {
  /** The callback runs when the user leaves: what they follow may have changed. */
  ProjectList: { refreshFollowData?: () => void } | undefined
  ProjectDetail: { projectId: number; refreshProjectList?: () => void }
  ProjectMember: { memberList: (ProjectMemberEntry & { org?: string })[] }
}

declare module '@/service/routes' {
  interface RouteParams extends ProjectRoutes {}
}
