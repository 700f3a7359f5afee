/*
 * Builds the page on which a project is entered or changed, and sends it. One component serves
 * both cases: `detailData` in the route params makes it an edit, and its absence a new project.
 * The three groups of rows and the wheels share one screen, whose state is read again when the
 * user submits. After success the popup leads back, by a way that depends on the case.
 */
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import { confirmLeave, passes, useOnce } from '@/screen/forms'
import { openPages, openRoute } from '@/screen/navigation'
import type { Navigation } from '@/screen/navigation'
import { useScreen } from '@/screen/useScreen'
import { getAddProject, getEditProject } from './ProjectActions'
import { projectFormOf } from './projectForm'
import type { ProjectFormParams, ProjectFormParts, ProjectFormState } from './projectForm'
import { FactRows, RequiredRows, SiteRows } from './projectFormRows'
import { ProjectFormWheels } from './ProjectFormWheels'

/** The form of a new project and of a stored one. */
function ProjectForm({ title }: { title: string }) {
  // The params may be undefined for a new project, so `projectFormOf` has to cope with undefined.
  const [, screen] = useScreen<ProjectFormState, ProjectFormParams | undefined, ProjectFormParts>((params) =>
    projectFormOf(params?.detailData),
  )
  const { navigation, dispatch } = screen
  const stored = screen.params?.detailData

  // Each pair holds a condition that means "missing" and the message for it, in the order of the
  // rows. The state is read at the press, so the latest input is checked.
  const save = useOnce(() => {
    const { name, shortName, feature, status, principal } = screen.state
    const complete = passes([
      [!name, '请输入项目名称'],
      [!shortName, '请输入项目简称'],
      [!feature, '请选择项目性质'],
      [!status, '请选择项目状态'],
      [!principal.length, '请选择项目负责人'],
    ])
    // A refused form dispatches nothing. Otherwise the result of the dispatch is returned, so that
    // `useOnce` can see it.
    if (complete) return dispatch(stored ? getEditProject(stored, screen) : getAddProject(screen))
  })
  return (
    <Page
      title={title}
      scrolls
      back={() => confirmLeave(navigation.goBack)}
      bottom={<WideButton title="确认提交" onPress={save} />}
    >
      <RequiredRows screen={screen} />
      <FactRows screen={screen} />
      <SiteRows screen={screen} />

      <ProjectFormWheels screen={screen} />
      <SubmitSuccessPopup
        ref={screen.part('submitSucMenu')}
        backWithSuc={() => (stored ? backToList(navigation) : navigation.goBack())}
      />
    </Page>
  )
}

/** The form and the detail that it has made old go, also where the list is not open yet. */
function backToList(navigation: Navigation) {
  // An open list is returned to and not opened a second time.
  if (openPages().some(({ name }) => name === 'ProjectList')) return navigation.navigate('ProjectList')
  // With home, detail and form open, this takes off the form and the detail and leaves home, on
  // which the list then opens. The count of 2 relies on the form standing directly on the detail.
  navigation.pop(2)
  openRoute('ProjectList')
}

export const NewProject = () => <ProjectForm title="新增项目" />
export const EditProject = () => <ProjectForm title="编辑项目" />
