import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { LongDateWheelPicker } from '@/component/wheel/LongDateWheelPicker'
import { RecordWheel } from '@/component/wheel/RecordWheel'
import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import { RegionPicker } from '@/component/wheel/RegionPicker'
import { confirmLeave, useOnce, passes } from '@/screen/forms'
import { openPages, openRoute } from '@/screen/navigation'
import type { Navigation } from '@/screen/navigation'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import type { ProjectDetailData } from '@/service/endpoints/projectApi'
import { Tool } from '@/service/Tool'
import { getAddProject, getEditProject, getProjectLabelList, getProjectOrgList } from './ProjectActions'
import { ProjectClassifyWheel } from './ProjectClassifyWheel'
import type { ProjectClassifyWheelHandle } from './ProjectClassifyWheel'
import { projectFormOf } from './projectForm'
import type { ProjectFormState } from './projectForm'

const features = ['BUILD', 'EXTENDS', 'CONTINUE', 'REBUILD', 'MODIFY', 'RELOCATION', 'OTHE']
const states = [
  'PREPARATION',
  'SURVEY_DESIGN',
  'UNSURVEYED',
  'NOT_IN_SERVICE',
  'BUILDING',
  'CHECK_AND_ACCEPT',
  'COMPLETED',
  'TERMINATION',
  'LOCK_OUT',
]

interface Parts {
  featureWheel: RecordWheelHandle<string>
  statusWheel: RecordWheelHandle<string>
  companyWheel: RecordWheelHandle<{ id?: number; name: string }>
  projectClassifyPop: ProjectClassifyWheelHandle
  begindateMenu: PopupHandle
  endDateMenu: PopupHandle
  locationPopView: PopupHandle
  submitSucMenu: TextPopupHandle
}
interface Params {
  detailData?: ProjectDetailData
  refreshProjectList?: () => void
}

type TextField =
  'name' | 'shortName' | 'code' | 'registration' | 'contract' | 'license' | 'partya' | 'location' | 'remark'
type AmountField = 'cost' | 'area' | 'length'

/** The form of a new project and of a stored one. */
function ProjectForm({ title }: { title: string }) {
  const [state, screen] = useScreen<ProjectFormState, Params | undefined, Parts>((params) =>
    projectFormOf(params?.detailData),
  )
  const { navigation, dispatch, setState } = screen
  const stored = screen.params?.detailData
  const ownCompany = useUser().corp?.fullName

  const save = useOnce(() => {
    const { name, shortName, feature, status, principal } = screen.state
    const complete = passes([
      [!name, '请输入项目名称'],
      [!shortName, '请输入项目简称'],
      [!feature, '请选择项目性质'],
      [!status, '请选择项目状态'],
      [!principal.length, '请选择项目负责人'],
    ])
    if (complete) return dispatch(stored ? getEditProject(stored, screen) : getAddProject(screen))
  })
  const text = (field: TextField, name: string, maxNum?: number, placeHolder = '请输入', isRequest = false) => (
    <TextInputRow
      name={name}
      maxNum={maxNum}
      placeHolder={placeHolder}
      isRequest={isRequest}
      defaultValue={state[field]}
      onChangeText={(text) => setState({ [field]: text })}
    />
  )
  const amount = (field: AmountField, name: string, placeHolder = '请输入') => (
    <AmountInputRow
      name={name}
      placeHolder={placeHolder}
      keyboardType="decimal-pad"
      defaultValue={state[field]}
      onChangeText={(text) => setState({ [field]: text })}
    />
  )
  const choosePrincipal = () =>
    navigation.navigate('ProjectSelectPerson', {
      selectType: 'Boss',
      hasSelectedCopy: screen.state.principal,
      selectPerson: (principal) => setState({ principal }),
    })
  const chooseMembers = () =>
    navigation.navigate('ProjectSelectPerson', {
      selectType: 'Member',
      hasSelectedCopy: screen.state.members,
      selectPerson: (members) => setState({ members }),
    })
  const chooseUnit = () =>
    navigation.navigate('ProjectSelectOrg', {
      hasSelectData: screen.state.unit,
      selectOrganization: (unit) => setState({ unit }),
    })
  const chooseCompany = () => dispatch(getProjectOrgList(ownCompany, screen))
  const { principal, category, unit, company, province, city, district, members } = state
  const day = (time: number | '') => Tool.getDate(time || null, 'yyyy-MM-dd')
  return (
    <Page
      title={title}
      scrolls
      back={() => confirmLeave(navigation.goBack)}
      bottom={<WideButton title="确认提交" onPress={save} />}
    >
      {text('name', '项目名称', 30, undefined, true)}
      {text('shortName', '项目简称', 30, undefined, true)}
      <FormRow
        name="项目性质"
        isRequest
        isArrow
        value={Tool.getProjectFeature(state.feature)}
        edit={() => screen.featureWheel.show(features)}
      />
      <FormRow
        name="项目状态"
        isRequest
        isArrow
        value={Tool.getProjectStatus(state.status)}
        edit={() => screen.statusWheel.show(states)}
      />
      <FormRow
        name="项目负责人"
        isRequest
        isArrow
        value={principal[0]?.name}
        placeHolder="请选择"
        edit={choosePrincipal}
        isBottomView
      />

      {text('code', '项目编号', 30)}
      {text('registration', '备案号', 30)}
      {text('contract', '施工合同编号', 30)}
      {text('license', '施工许可证号', 30)}
      <FormRow
        name="项目类型"
        isArrow
        value={category?.name}
        placeHolder="请选择"
        edit={() => dispatch(getProjectLabelList(screen))}
        marginTop={8}
      />
      <FormRow
        name="开工日期"
        isArrow
        value={day(state.beginDate)}
        placeHolder="请选择"
        edit={() => screen.begindateMenu.show()}
      />
      <FormRow
        name="竣工日期"
        isArrow
        value={day(state.endDate)}
        placeHolder="请选择"
        edit={() => screen.endDateMenu.show()}
      />
      {amount('cost', '项目造价(万元)')}
      {amount('area', '项目面积(m²)', stored ? undefined : '适合房建类项目填写')}
      {amount('length', '项目长度(m)', stored ? undefined : '适合路桥类项目填写')}
      <FormRow
        name="施工单位"
        isArrow
        value={unit[0]?.name}
        placeHolder="请选择施工部门或施工组"
        edit={chooseUnit}
        marginTop={8}
      />
      <FormRow
        name="所属公司"
        isArrow
        value={company?.name ?? (stored && ownCompany)}
        placeHolder="请选择项目所属公司"
        edit={chooseCompany}
      />
      {text('partya', '甲方名称', undefined, '请输入发包方全称')}
      <FormRow
        name="项目位置"
        isArrow
        value={province + city + district}
        placeHolder="请选择项目所在省市区"
        edit={() => screen.locationPopView.show()}
      />
      {text('location', '详细地址', stored ? undefined : 50)}
      {text('remark', '备注', 255, '请输入备注信息')}
      <FormRow name="项目成员" isArrow value={members.length ? '查看' : ''} placeHolder="请选择" edit={chooseMembers} />

      <RecordWheel
        ref={screen.part('featureWheel')}
        text={(code) => Tool.getProjectFeature(code)}
        choose={(feature) => setState({ feature })}
      />
      <RecordWheel
        ref={screen.part('statusWheel')}
        text={(code) => Tool.getProjectStatus(code)}
        choose={(status) => setState({ status })}
      />
      <RecordWheel
        ref={screen.part('companyWheel')}
        text={({ name }) => name}
        choose={(company) => setState({ company })}
      />
      <ProjectClassifyWheel
        ref={screen.part('projectClassifyPop')}
        selectClassify={(first, second) => setState({ category: second ?? first })}
      />
      <LongDateWheelPicker ref={screen.part('begindateMenu')} selectDate={(beginDate) => setState({ beginDate })} />
      <LongDateWheelPicker ref={screen.part('endDateMenu')} selectDate={(endDate) => setState({ endDate })} />
      <RegionPicker
        ref={screen.part('locationPopView')}
        selectLocation={(province, city, district) => setState({ province, city, district })}
      />
      <SubmitSuccessPopup
        ref={screen.part('submitSucMenu')}
        backWithSuc={() => (stored ? backToList(navigation) : navigation.goBack())}
      />
    </Page>
  )
}

/** The form and the detail that it has made old go, also where the list is not open yet. */
function backToList(navigation: Navigation) {
  if (openPages().some(({ name }) => name === 'ProjectList')) return navigation.navigate('ProjectList')
  navigation.pop(2)
  openRoute('ProjectList')
}

export const NewProject = () => <ProjectForm title="新增项目" />
export const EditProject = () => <ProjectForm title="编辑项目" />
