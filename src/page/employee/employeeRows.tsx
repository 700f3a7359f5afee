/*
 * Draws the fields of the employee form in three blocks: the person, the post and the contacts.
 * The blocks share one screen: they read its state and write each change back with setState, so
 * nothing is kept here. Choices in the post block open wheels, which are registered as parts of
 * the screen and reached through it. When the form is locked, choices and inputs turn into plain
 * rows, except for the phone number.
 */
import type { PopupHandle } from '@/component/popup/Popup'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { PastDateWheelPicker } from '@/component/wheel/PastDateWheelPicker'
import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import type { Binds, Screen } from '@/screen/useScreen'
import type { OrgNode } from '@/service/endpoints/commonApi'
import type { JobRole } from '@/service/endpoints/employeeApi'
import { Tool } from '@/service/Tool'
import { AccountStateChoiceRow, EmpStatusChoiceRow, GenderChoiceRow } from './choiceRows'
import { accountStates, empStatuses, genders, textOrLast } from './codes'
import { getJobRoleData } from './EmployeeActions'
import type { EmployeeFormState } from './employeeForm'
import { JobLevelWheelPicker, OrgWheelPicker, RoleWheelPicker } from './wheels'

interface RowsProps<Parts = unknown> {
  screen: Screen<EmployeeFormState> & Parts
  /** All but the phone number can only be read. */
  isLocked: boolean
}

/** With what the person signs in, and who it is. */
export function PersonRows({ screen, isLocked }: RowsProps) {
  // The account and gender rows answer with a boolean, which is turned into a code here, so the
  // state only ever takes 'OK' or 'DISABLED', 'MALE' or 'FEMALE' from them. When locked, an
  // unknown code shows the last text of its table.
  const { state, setState } = screen
  return (
    <>
      <TextRow screen={screen} name="登录账号/手机号" field="phone" placeHolder="请输入手机账号" isRequest />
      {isLocked ? (
        <FormRow name="账号状态" value={textOrLast(accountStates, state.status)} />
      ) : (
        <AccountStateChoiceRow
          title="账号状态"
          isOK={state.status}
          selectAccountState={(isOK) => setState({ status: isOK ? 'OK' : 'DISABLED' })}
        />
      )}
      <TextRow
        screen={screen}
        isLocked={isLocked}
        name="编号"
        field="empNo"
        placeHolder={`上次录入至${state.currentEmpNo ?? ''}`}
        isRequest
      />
      <TextRow screen={screen} isLocked={isLocked} name="姓名" field="name" isRequest />
      {isLocked ? (
        <FormRow name="性别" value={textOrLast(genders, state.gender)} />
      ) : (
        <GenderChoiceRow
          title="性别"
          gender={state.gender}
          selectGender={(isMale) => setState({ gender: isMale ? 'MALE' : 'FEMALE' })}
        />
      )}
    </>
  )
}

/** The wheels behind the rows of a post. */
export interface PostParts {
  /**
   * Despite its name this is the wheel of units: its choice sets org and orgId, not the account
   * state.
   */
  actionSheetAccountState: RecordWheelHandle<OrgNode>
  actionSheetJobRank: PopupHandle
  actionSheetJobRole: RecordWheelHandle<JobRole>
  dateMenu: PopupHandle
}

interface PostRowsProps extends RowsProps<PostParts & Binds<PostParts>> {
  chooseUnit: () => void
}

/** What the person does in the company, and since when. */
export function PostRows({ screen, isLocked, chooseUnit }: PostRowsProps) {
  const { state, setState, dispatch } = screen
  // Null and 0 both show as an empty date, and checksOf counts both as missing.
  const { registTime } = state
  // Gives a row its mark, its arrow and its press handler together. A locked form gets an empty
  // object, so the row has no handler and its wheel cannot be opened from there.
  const pick = (open: () => void) => (isLocked ? {} : { isRequest: true, isArrow: true, edit: open })
  return (
    <>
      <FormRow name="所属组织" value={state.org} {...pick(chooseUnit)} />
      <FormRow
        name="入职时间"
        value={registTime ? Tool.getDate(registTime, 'yyyy-MM-dd') : ''}
        {...pick(() => screen.dateMenu.show())}
      />
      {isLocked ? (
        <FormRow name="用户状态" value={textOrLast(empStatuses, state.empStatus)} />
      ) : (
        <EmpStatusChoiceRow
          title="用户状态"
          empStatus={state.empStatus}
          selectWorkOrNot={(empStatus) => setState({ empStatus })}
        />
      )}
      <FormRow name="职级" value={state.job} {...pick(() => screen.actionSheetJobRank.show())} />
      <FormRow name="职务" value={state.role} {...pick(() => dispatch(getJobRoleData(screen)))} />

      <OrgWheelPicker
        ref={screen.part('actionSheetAccountState')}
        selectOrganization={({ id, name }) => setState({ orgId: id, org: name })}
      />
      <PastDateWheelPicker ref={screen.part('dateMenu')} selectDate={(registTime) => setState({ registTime })} />
      <JobLevelWheelPicker
        ref={screen.part('actionSheetJobRank')}
        selectJobRank={({ name, type }) => setState({ job: name, jobId: type })}
      />
      <RoleWheelPicker
        ref={screen.part('actionSheetJobRole')}
        selectJobRole={({ id, name }) => setState({ roleId: id, role: name })}
      />
    </>
  )
}

/**
 * Passes all its props on, so isLocked reaches each of these rows. None is marked as required:
 * checksOf tests their form only when they hold a text.
 */
export const ContactRows = (form: RowsProps) => (
  <>
    <TextRow {...form} name="常用邮箱" field="email" />
    <TextRow {...form} name="身份证号" field="identityNo" />
    <TextRow {...form} name="联系QQ" field="qq" />
    <TextRow {...form} name="微信号" field="wechat" />
  </>
)

/**
 * Partial makes isLocked optional. The phone row leaves it out and so stays an input in a locked
 * form.
 */
interface TextRowProps extends Partial<RowsProps> {
  screen: Screen<EmployeeFormState>
  name: string
  field: 'phone' | 'empNo' | 'name' | 'email' | 'identityNo' | 'qq' | 'wechat'
  placeHolder?: string
  isRequest?: boolean
}

function TextRow({ screen, isLocked, name, field, placeHolder = '请输入', isRequest }: TextRowProps) {
  const value = screen.state[field]
  if (isLocked) return <FormRow name={name} value={value} />
  // Null counts as an empty text in the comparison. A field that is null and reports '' is left
  // null, and is sent so; one that held '138' and is cleared does become ''. Without the
  // comparison, merely visiting an input would turn null into ''.
  const change = (text: string) => {
    // Leaving an input tells its text too.
    if (text !== (screen.state[field] ?? '')) screen.setState({ [field]: text })
  }
  return (
    <TextInputRow
      name={name}
      placeHolder={placeHolder}
      isRequest={isRequest}
      words={field === 'name'}
      maxNum={30}
      defaultValue={value}
      onChangeText={change}
    />
  )
}
