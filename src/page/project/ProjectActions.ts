import { ask, askRows, silently } from '@/screen/ask'
import type { Navigation } from '@/screen/navigation'
import { Api } from '@/service/Api'
import type { Project, ProjectLink } from '@/service/endpoints/projectApi'
import type { Thunk } from '@/store/createAppStore'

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
