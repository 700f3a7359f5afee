/*
 * Shows the projects held in projectReducer as cards and leads from there to the ledger, the
 * detail page and the form for a new project. The list's reload travels to the last two as
 * refreshProjectList, so that a change made there can bring this list up to date. Following is
 * switched from the card by dispatching the thunk that fits its present state.
 */
import { WideButton } from '@/component/base/WideButton'
import { ProjectCard } from '@/component/list/ProjectCard'
import { RefreshListView } from '@/component/list/RefreshListView'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { ListMovedTip } from '@/component/popup/ListMovedTip'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { useUserAuthes } from '@/screen/useUser'
import { AuthTool } from '@/service/AuthTool'
import { Constants } from '@/service/Constants/Constants'
import { followProject, getProjectList, setProjectListFooter, unFollowProject } from './ProjectActions'
import type { ProjectRoutes } from './routes'

/** The company's projects. */
export function ProjectList() {
  const [, { params, dispatch, navigation }] = useScreen<object, ProjectRoutes['ProjectList']>({})
  // Governs both the button for a new project and the tip that points at it, so that the tip never
  // explains a button the user does not have.
  const mayWrite = AuthTool.getWriteAuth(useUserAuthes(), 'project')
  // The list properties are spread onto RefreshListView as they are; reload is kept apart for the
  // pages opened from here.
  const { list, reload } = useSliceList('projectReducer', { load: getProjectList, footer: setProjectListFooter })
  // The opener is told on every leaving, whether or not a project was followed or dropped here.
  // The parameters may be missing altogether, and then the page just closes.
  const leave = () => {
    params?.refreshFollowData?.()
    navigation.goBack()
  }
  const add = () => navigation.navigate('NewProject', { refreshProjectList: reload })
  return (
    <Page
      title="项目列表"
      white
      back={leave}
      right={
        <NavBarButton white rightFunc={() => navigation.navigate('ProjectLedgerPage')}>
          台账
        </NavBarButton>
      }
      bottom={mayWrite && <WideButton title="+新增项目" onPress={add} />}
    >
      <RefreshListView
        {...list}
        renderItem={(project, index) => (
          <ProjectCard
            // The list goes by places, and the card remembers whether it is unfolded.
            key={project.id}
            item={project}
            index={index}
            projectDetail={({ id: projectId }) =>
              navigation.push('ProjectDetail', { projectId, refreshProjectList: reload })
            }
            changeFocus={({ id, followed }) => dispatch((followed ? unFollowProject : followProject)(id))}
          />
        )}
      />
      <ListMovedTip
        listKey={Constants.Key_Project_List_Change}
        button="台账"
        note="项目台账移到这里了哦"
        bottom={mayWrite ? { button: '+新增项目', note: '新增项目移到这里了哦' } : undefined}
      />
    </Page>
  )
}
