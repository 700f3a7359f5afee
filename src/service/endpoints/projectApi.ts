import { get, post, put, remove } from '../endpoint'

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

/** Projects. */
export const projectApi = {
  getProjectList: get('/v1/project/page'),
  projectDetail: get('/v1/project/'), // id
  followProject: post('/v1/project/'), // id + /follow
  unFollowProject: remove('/v1/project/'), // id + /follow
  getProjectOrgList: get('/v1/project/org/list'),
  getProjectLabelList: get('/v1/project/label/list'),
  getAddProject: post('/v1/project'),
  getEditProject: put('/v1/project'),
}
