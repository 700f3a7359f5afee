/*
 * Builds the thunks behind the project list and the project form. The lookups pass their rows to
 * the screen they are given, through its state, a wheel or another page. The two submitting thunks
 * turn the form state into a request with the helpers of projectForm, and both end in saved when
 * the request succeeds.
 */
import { follows } from '@/page/contract/follows'
import { getFollowData } from '@/page/mine/PersonalActions'
import { ask, askRows, noErrors } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import type { Navigation } from '@/screen/navigation'
import { newest, submitOnce } from '@/screen/submitOnce'
import { ActionTypes } from '@/service/ActionTypes'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { Project, ProjectCategory, ProjectDetailData, ProjectLink } from '@/service/endpoints/projectApi'
import type { FollowedProject } from '@/service/endpoints/userApi'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import { membersOf, projectFacts, removedMembers } from './projectForm'
import type { ProjectFormScreen } from './projectForm'

export const getProjectList =
  (page: number, held: FollowedProject[]): Thunk =>
  () =>
    loadPage({ page, held, into: slicePage('GetProjectList'), ask: (paging) => Api.getProjectList(paging) })

export const setProjectListFooter = (showFoot: FootState) => ({ type: ActionTypes.SetProjectListFooter, showFoot })

/**
 * The pair differs only in the request and in the flag, true for following and false for giving it
 * up.
 */
export const followProject = follows('projectReducer', Api.followProject, true)
export const unFollowProject = follows('projectReducer', Api.unFollowProject, false)

/** Fills in the first project of a new form. Without one it is filled in by hand. */
export const getDefaultProject =
  (screen: { setState(patch: { project: ProjectLink }): void }): Thunk =>
  () =>
    ask(() => Api.searchProject(), {
      ...noErrors,
      hud: false,
      done(projects) {
        // An empty or null answer leaves the form's project untouched. The form gets the short
        // name, not the full one.
        const first = projects?.[0]
        if (first) screen.setState({ project: { projId: first.id, proj: first.shortName } })
      },
    })

/**
 * The little that getAllProject needs of a form, so that any screen with these two members can be
 * passed.
 */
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
          // The arrow keeps the call on the screen object and looks the method up when a project
          // is picked, not when the list opens.
          selectProject: (project) => screen._selectProject(project),
        }),
    )

interface Company {
  id?: Id
  name: string
}

/** Offers the companies that a project can belong to, the user's own first. */
export const getProjectOrgList =
  (own: string | undefined, screen: { companyWheel: { show(companies: Company[]): void } }): Thunk =>
  () =>
    askRows(
      () => Api.getProjectOrgList(),
      '没有项目所属公司',
      (companies) => screen.companyWheel.show([...(own ? [{ name: own }] : []), ...companies]),
    )

export const getProjectLabelList =
  (screen: { projectClassifyPop: { show(categories: ProjectCategory[]): void } }): Thunk =>
  () =>
    askRows(
      () => Api.getProjectLabelList(),
      '没有项目类型',
      (categories) => screen.projectClassifyPop.show(categories),
    )

type SentForm = Pick<ProjectFormScreen, 'state' | 'params' | 'submitSucMenu'>

/**
 * The message shows at once and the list is refreshed half a second later. An opener that passed
 * no callback gets no refresh.
 */
function saved({ submitSucMenu, params }: SentForm, text: string) {
  submitSucMenu.show(text)
  setTimeout(() => params?.refreshProjectList?.(), 500)
}

export const getAddProject =
  (screen: SentForm): Thunk =>
  () => {
    // Built once, before the submission starts, so that the object sent and the one compared with
    // the listed rows are the same even if the form changes meanwhile. projectFacts leaves the
    // members out, hence they are added here.
    const project = { ...projectFacts(screen.state), members: membersOf(screen.state) }
    // The list is the whole company's: what a colleague has added meanwhile is not this one.
    const place = {
      name: '项目列表',
      watch: newest(Api.getProjectList, (row) => isLike(row, project, 'name')),
      refresh: () => screen.params?.refreshProjectList?.(),
    }
    return ask(() => submitOnce(screen, place, Api.getAddProject, project), {
      done: () => saved(screen, '提交成功'),
    })
  }

export const getEditProject =
  ({ id, members }: ProjectDetailData, screen: SentForm): Thunk =>
  (dispatch) => {
    // The state is read a single time, so the facts and both member lists describe the same
    // moment.
    const { state } = screen
    // addMembers carries everyone on the form, those already stored included. With empIds 1 and 2
    // stored and 2 and 3 on the form, 2 and 3 are sent as addMembers, and deleteMemberIds holds
    // the record id of the member whose empId is 1.
    const changes = { addMembers: membersOf(state), deleteMemberIds: removedMembers(state, members) }
    return ask(() => Api.getEditProject({ ...projectFacts(state), ...changes, id }), {
      done() {
        saved(screen, '编辑成功')
        // Runs only after a successful edit, and nothing waits for its outcome.
        void dispatch(getFollowData())
      },
    })
  }
