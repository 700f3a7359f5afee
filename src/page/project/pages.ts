export { ProjectList } from './ProjectList'
export { ProjectDetail } from './ProjectDetail'
export { ProjectMember } from './ProjectMember'
