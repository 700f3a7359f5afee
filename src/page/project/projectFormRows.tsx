/*
 * Draws the rows of the project form in three groups: what is required, the facts, and the site.
 * The groups hold no state of their own: they show what is in `screen.state`, and what is typed or
 * picked on another page goes back through `screen.setState`. Text and number rows are bound to
 * one state field by its key. Choice rows show a text and, on a tap, open a wheel, a menu or a
 * select page, or dispatch a request. The wheels and menus are reached through the screen and are
 * not rendered by these rows.
 */
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { useUser } from '@/screen/useUser'
import { Tool } from '@/service/Tool'
import { getProjectLabelList, getProjectOrgList } from './ProjectActions'
import type { ProjectFormScreen } from './projectForm'

interface RowsProps {
  screen: ProjectFormScreen
}

/**
 * `field` is both the key that is read and the key that is written, so it may only name state that
 * holds plain text.
 */
interface TextRowProps extends RowsProps {
  field: 'name' | 'shortName' | 'code' | 'registration' | 'contract' | 'license' | 'partya' | 'location' | 'remark'
  name: string
  maxNum?: number
  placeHolder?: string
  isRequest?: boolean
  wraps?: boolean
}

/**
 * These fields get `words` as true in TextRow; code, registration, contract and license get false.
 */
const words: readonly TextRowProps['field'][] = ['name', 'shortName', 'partya', 'location', 'remark']

/**
 * With `field="code"` the row starts from `screen.state.code` and writes `{ code: text }`. The
 * other props are spread first, so they can't replace the ones set below them. The default
 * placeholder also holds when a caller passes undefined.
 */
const TextRow = ({ screen, field, placeHolder = '请输入', ...row }: TextRowProps) => (
  <TextInputRow
    {...row}
    words={words.includes(field)}
    placeHolder={placeHolder}
    defaultValue={screen.state[field]}
    onChangeText={(text) => screen.setState({ [field]: text })}
  />
)

/**
 * The three amounts are kept apart from the text fields because they take a decimal keyboard.
 */
interface NumberRowProps extends RowsProps {
  field: 'cost' | 'area' | 'length'
  name: string
  placeHolder?: string
}

/**
 * The text goes into the state as it was typed: nothing here turns it into a number.
 */
const NumberRow = ({ screen, field, name, placeHolder = '请输入' }: NumberRowProps) => (
  <AmountInputRow
    name={name}
    placeHolder={placeHolder}
    keyboardType="decimal-pad"
    defaultValue={screen.state[field]}
    onChangeText={(text) => screen.setState({ [field]: text })}
  />
)

const features = ['BUILD', 'EXTENDS', 'CONTINUE', 'REBUILD', 'MODIFY', 'RELOCATION', 'OTHE']
/**
 * Handed to the status wheel in this order. The text in the row comes from
 * `Tool.getProjectStatus`, so a state added here has to be known there too.
 */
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

/** What every project has. */
export function RequiredRows({ screen }: RowsProps) {
  const { feature, status, principal } = screen.state
  // `screen.state.principal` is read at the tap and not taken from the render, so the select page
  // starts from the latest choice.
  const choosePrincipal = () =>
    screen.navigation.navigate('ProjectSelectPerson', {
      selectType: 'Boss',
      hasSelectedCopy: screen.state.principal,
      // The page hands back a list, which replaces the old one whole. The row shows the name of
      // its first person only, and nothing if the list is empty.
      selectPerson: (principal) => screen.setState({ principal }),
    })
  return (
    <>
      <TextRow screen={screen} field="name" name="项目名称" maxNum={30} isRequest />
      <TextRow screen={screen} field="shortName" name="项目简称" maxNum={30} isRequest />
      <FormRow
        name="项目性质"
        isRequest
        isArrow
        value={Tool.getProjectFeature(feature)}
        edit={() => screen.featureWheel.show(features)}
      />
      <FormRow
        name="项目状态"
        isRequest
        isArrow
        value={Tool.getProjectStatus(status)}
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
    </>
  )
}

/**
 * An unset day is '' in the state and becomes null here, before it is formatted. A time of 0 is
 * falsy as well and counts as unset.
 */
const dayText = (time: number | '') => Tool.getDate(time || null, 'yyyy-MM-dd')

/** Its numbers, its days and its size. */
export function FactRows({ screen }: RowsProps) {
  const { category, beginDate, endDate } = screen.state
  // Without `detailData` the project is new; `params` itself may be undefined then. Only a new
  // project gets the hints on area and length. A stored one passes undefined, and NumberRow falls
  // back to its default placeholder.
  const isNew = !screen.params?.detailData
  return (
    <>
      <TextRow screen={screen} field="code" name="项目编号" maxNum={30} />
      <TextRow screen={screen} field="registration" name="备案号" maxNum={30} />
      <TextRow screen={screen} field="contract" name="施工合同编号" maxNum={30} />
      <TextRow screen={screen} field="license" name="施工许可证号" maxNum={30} />
      <FormRow
        name="项目类型"
        isArrow
        value={category?.name}
        placeHolder="请选择"
        edit={() => screen.dispatch(getProjectLabelList(screen))}
        marginTop={8}
      />
      <FormRow
        name="开工日期"
        isArrow
        value={dayText(beginDate)}
        placeHolder="请选择"
        edit={() => screen.begindateMenu.show()}
      />
      <FormRow
        name="竣工日期"
        isArrow
        value={dayText(endDate)}
        placeHolder="请选择"
        edit={() => screen.endDateMenu.show()}
      />
      <NumberRow screen={screen} field="cost" name="项目造价(万元)" />
      <NumberRow
        screen={screen}
        field="area"
        name="项目面积(m²)"
        placeHolder={isNew ? '适合房建类项目填写' : undefined}
      />
      <NumberRow
        screen={screen}
        field="length"
        name="项目长度(m)"
        placeHolder={isNew ? '适合路桥类项目填写' : undefined}
      />
    </>
  )
}

/** Who builds it, for whom and where. */
export function SiteRows({ screen }: RowsProps) {
  // `setState` is taken off the screen and called on its own, so it has to work without `this`.
  const { navigation, setState } = screen
  // Province, city and district are joined without a separator: "浙江省", "杭州市" and "西湖区" show as
  // "浙江省杭州市西湖区". Unset ones must be '' for this, since undefined would be joined as a word.
  const { unit, company, province, city, district, members } = screen.state
  // The address is held to 50 characters for a new project only; a stored one passes no limit.
  const isNew = !screen.params?.detailData
  // Stands in for a stored project that has no company, while a new one shows the placeholder.
  // This is for display only: `state.company` stays unset until something is chosen. The same name
  // goes along with the request for the list of companies.
  const ownCompany = useUser().corp?.fullName
  const chooseUnit = () =>
    navigation.navigate('ProjectSelectOrg', {
      hasSelectData: screen.state.unit,
      // The chosen units replace the old list; the row shows the name of the first.
      selectOrganization: (unit) => setState({ unit }),
    })
  const chooseMembers = () =>
    navigation.navigate('ProjectSelectPerson', {
      selectType: 'Member',
      hasSelectedCopy: screen.state.members,
      // The members also replace the old list whole. Their row says "查看" as soon as there is one,
      // and shows no names.
      selectPerson: (members) => setState({ members }),
    })
  return (
    <>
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
        value={company?.name ?? (isNew ? undefined : ownCompany)}
        placeHolder="请选择项目所属公司"
        edit={() => screen.dispatch(getProjectOrgList(ownCompany, screen))}
      />
      <TextRow screen={screen} field="partya" name="甲方名称" placeHolder="请输入发包方全称" />
      <FormRow
        name="项目位置"
        isArrow
        value={province + city + district}
        placeHolder="请选择项目所在省市区"
        edit={() => screen.locationPopView.show()}
      />
      <TextRow screen={screen} field="location" name="详细地址" maxNum={isNew ? 50 : undefined} />
      <TextRow screen={screen} field="remark" name="备注" maxNum={255} placeHolder="请输入备注信息" wraps />
      <FormRow name="项目成员" isArrow value={members.length ? '查看' : ''} placeHolder="请选择" edit={chooseMembers} />
    </>
  )
}
