/*
 * Loads one project by its id and shows it in rows that cannot be edited in place. ProjectDetail
 * does the loading and decides on the edit button, while ProjectRows turns the loaded record into
 * text. The same record is passed on to EditProject together with refreshProjectList, so an edit
 * made there can still refresh the list from which this page was opened.
 */
import { ScrollView } from 'react-native'
import { NavEditButton } from '@/component/page/NavEditButton'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import type { Screen } from '@/screen/useScreen'
import { useUser, useUserAuthes } from '@/screen/useUser'
import { Api } from '@/service/Api'
import { AuthTool } from '@/service/AuthTool'
import type { ProjectDetailData } from '@/service/endpoints/projectApi'
import { moneyOrNothing } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { ProjectRoutes } from './routes'

/** A project with all that is known of it. */
export function ProjectDetail() {
  const [, { params, navigation }] = useScreen<object, ProjectRoutes['ProjectDetail']>({})
  const { projectId, refreshProjectList } = params
  const { data, covers } = useLoaded(() => Api.projectDetail(undefined, projectId))
  // The right alone does not bring up the edit button: the data must have arrived too, because
  // EditProject receives it as detailData.
  const mayWrite = AuthTool.getWriteAuth(useUserAuthes(), 'project')
  return (
    <Page
      title="项目详情"
      right={
        mayWrite &&
        data && (
          <NavEditButton rightFunc={() => navigation.push('EditProject', { detailData: data, refreshProjectList })} />
        )
      }
    >
      {data && (
        <ScrollView>
          <ProjectRows project={data} navigation={navigation} />
        </ScrollView>
      )}
      {covers}
    </Page>
  )
}

/**
 * Only the remark and the members open a further page, and each gets its arrow and its handler
 * under the same condition, so a row without content cannot be pressed. The members are summed up
 * by the first name and the count: three people led by A read “A等3人”, and an empty or missing list
 * reads “暂无成员”.
 */
function ProjectRows({ project, navigation }: { project: ProjectDetailData } & Pick<Screen, 'navigation'>) {
  // The company row falls back to the full name of the user's own company when the project names
  // none.
  const { corp } = useUser()
  // The three parts of the place are joined as strings, so an undefined one has to become empty
  // text. With only a city given, the row shows just the city.
  const { province = '', city = '', district = '', remark, members } = project
  // The row is cut to one line; this page receives the whole remark.
  const showRemark = () => navigation.push('ContractRemark', { title: '备注', remark })
  // The page for choosing people serves as a viewer here: with disable it offers neither presses
  // nor a confirm button, so no selectPerson is passed. It recognizes people by id, which is why
  // empId is renamed.
  const showMembers = () =>
    navigation.push('ProjectSelectPerson', {
      selectType: 'Member',
      hasSelectedCopy: members?.map(({ emp: name, empId: id }) => ({ name, id })),
      disable: true,
    })
  // Turns 0, empty text and undefined alike into null, so that getDate receives either a real time
  // or null.
  const day = (time?: number | '' | null) => Tool.getDate(time || null, 'yyyy-MM-dd')
  return (
    <>
      <FormRow name="项目名称" value={project.name} />
      <FormRow name="项目简称" value={project.shortName} />
      <FormRow name="项目性质" value={Tool.getProjectFeature(project.feature)} />
      <FormRow name="项目状态" value={Tool.getProjectStatus(project.status)} />
      <FormRow name="项目负责人" value={project.principal} />
      <FormRow name="项目编号" value={project.code} marginTop={5} />
      <FormRow name="备案号" value={project.registration} />
      <FormRow name="施工合同编号" value={project.contract} />
      <FormRow name="施工许可证号" value={project.license} />
      <FormRow name="项目类型" value={project.label} marginTop={5} />
      <FormRow name="开工日期" value={day(project.beginDate)} />
      <FormRow name="竣工日期" value={day(project.endDate)} />
      <FormRow name="项目造价（万元）" value={moneyOrNothing(project.cost)} />
      <FormRow name="项目面积（m²）" value={moneyOrNothing(project.area)} />
      <FormRow name="项目长度（m）" value={moneyOrNothing(project.length)} />
      <FormRow name="施工单位" value={project.unit} marginTop={5} />
      <FormRow name="所属公司" value={project.org || corp?.fullName} />
      <FormRow name="甲方名称" value={project.partya} />
      <FormRow name="项目位置" value={province + city + district} />
      <FormRow name="详细地址" value={project.location} />
      <FormRow
        name="项目备注"
        value={remark}
        numberOfLines={1}
        isArrow={!!remark}
        edit={remark ? showRemark : undefined}
      />
      <FormRow
        name="项目成员"
        value={members?.length ? `${members[0]!.emp}等${members.length}人` : '暂无成员'}
        isArrow={!!members?.length}
        edit={members?.length ? showMembers : undefined}
      />
    </>
  )
}
