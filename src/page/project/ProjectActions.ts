import { ask, askRows, silently } from '@/screen/ask'
import { follows } from '@/page/contract/follows'
import { loadPage, slicePage } from '@/screen/loadPage'
import type { Navigation } from '@/screen/navigation'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { Project, ProjectLink } from '@/service/endpoints/projectApi'
import type { FollowedProject } from '@/service/endpoints/userApi'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'

export const getProjectList =
  (page: number, held: FollowedProject[]): Thunk =>
  () =>
    loadPage({ page, held, into: slicePage('GetProjectList'), ask: (paging) => Api.getProjectList(paging) })

export const setProjectListFooter = (showFoot: FootState) => ({ type: ActionTypes.SetProjectListFooter, showFoot })

export const followProject = follows('projectReducer', Api.followProject, true)
export const unFollowProject = follows('projectReducer', Api.unFollowProject, false)

/** Fills in the first project of a new form. Without one it is filled in by hand. */
export const getDefaultProject =
  (screen: { setState(patch: { project: ProjectLink }): void }): Thunk =>
  () =>
    ask(() => Api.searchProject(), {
      ...silently,
      hud: false,
      done(projects) {
        const first = projects?.[0]
        if (first) screen.setState({ project: { projId: first.id, proj: first.shortName } })
      },
    })

interface ProjectScreen {
  navigation: Pick<Navigation, 'navigate'>
  _selectProject(project: Project): void
}

/** Opens the projects for a form to choose from. */
export const getAllProject =
  (screen: ProjectScreen): Thunk =>
  () =>
    askRows(
      () => Api.searchProject(),
      '没有查询到相关项目',
      (listData) =>
        screen.navigation.navigate('ProjectSearchView', {
          listData,
          selectProject: (project) => screen._selectProject(project),
        }),
    )
