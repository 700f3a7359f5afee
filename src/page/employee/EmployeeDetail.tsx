/*
 * Shows one employee's record as rows of names and values, with buttons to edit or remove for
 * users who may write. The route's parameters fill the rows at first, then the record read from
 * the server replaces them. The same read runs again on the event that tells of changed employees,
 * which a successful removal also sends. The roles are read separately, so the text of the role
 * can arrive later than the rest.
 */
import { ButtonPair } from '@/component/base/ButtonPair'
import { Page } from '@/component/page/Page'
import type { PopupHandle } from '@/component/popup/Popup'
import { FormRow } from '@/component/row/FormRow'
import { ask, noErrors } from '@/screen/ask'
import { useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { useUserAuthes } from '@/screen/useUser'
import { Api } from '@/service/Api'
import { AuthTool } from '@/service/AuthTool'
import type { JobRole } from '@/service/endpoints/employeeApi'
import { Tool } from '@/service/Tool'
import { accountStates, empStatuses, genders, jobLevels, roleText, textOf } from './codes'
import { employeeErrors, loadJobRoles, removeEmployee } from './EmployeeActions'
import { RemovalPopup } from './RemovalPopup'
import { cardOf } from './routes'
import type { EmployeeCard, EmployeeRoutes } from './routes'

type Params = EmployeeRoutes['EmployeeDetail']
interface State {
  employee: EmployeeCard
  roles: JobRole[]
}

/**
 * Takes empId and role out of the parameters, so that the state holds only the card. Both are
 * still read from the parameters: empId for loading, role as a fallback.
 */
const start = ({ empId: _, role: __, ...employee }: Params): State => ({ employee, roles: [] })

/** What the company keeps about one of its people. The list's own values show until the record is there. */
export function EmployeeDetail() {
  const [{ employee, roles }, screen] = useScreen<State, Params, { removal: PopupHandle }>(start, (screen) => {
    const load = () =>
      void ask(() => Api.getEmployeeDetail(undefined, screen.params.empId), {
        ...noErrors,
        hud: false,
        needsData: true,
        // Replaces the whole card and does not merge, so a value that the list had and cardOf does
        // not yield is gone afterwards. Without a record the list's values stay.
        done(record) {
          if (record) screen.setState({ employee: cardOf(record) })
        },
      })
    load()
    screen.dispatch(loadJobRoles(screen, employeeErrors))
    screen.listen('Notify_Refresh_EmployeeList', load)
  })
  const { navigation } = screen
  // The pop-up is closed by the action, through the callback, after success and after failure
  // alike. The id comes from the state at the time of the press.
  const remove = useOnce((hasLeft: boolean) =>
    screen.dispatch(removeEmployee(screen.state.employee.id, hasLeft, () => screen.removal.hide(), screen)),
  )
  // As long as the roles give no text, the text that the previous page worked out stands in, so
  // the row need not be blank while they load.
  const role = roleText({ roleIds: employee.roleId }, roles) || screen.params.role
  const { registTime } = employee
  // The name of a row is also its React key, so no two rows may have the same name. A missing or
  // zero registTime gives an empty text instead of a formatted date.
  const rows = [
    ['登录账号/手机号', employee.phone],
    ['账号状态', textOf(accountStates, employee.status)],
    ['编号', employee.empNo],
    ['姓名', employee.name],
    ['性别', textOf(genders, employee.gender)],
    ['所属组织', employee.org],
    ['入职时间', registTime ? Tool.getDate(registTime, 'yyyy-MM-dd') : ''],
    ['用户状态', textOf(empStatuses, employee.empStatus)],
    ['职级', textOf(jobLevels, employee.jobId)],
    ['职务', role],
    ['常用邮箱', employee.email],
    ['身份证号', employee.identityNo],
    ['联系QQ', employee.qq],
    ['微信号', employee.wechat],
  ] as const
  // The hook runs in the argument, before the && decides, so it is called on each render, whatever
  // the right. The edit page gets the card as shown now, with the role's text added.
  const bottom = AuthTool.getWriteAuth(useUserAuthes(), 'employee') && (
    <ButtonPair
      other={['移除员工', () => screen.removal.show()]}
      main={['编辑员工信息', () => navigation.push('EmployeeEdit', { ...employee, role })]}
    />
  )
  return (
    <Page title={employee.name} scrolls bottom={bottom}>
      {rows.map(([name, value]) => (
        <FormRow key={name} name={name} value={value} />
      ))}
      <RemovalPopup ref={screen.part('removal')} close={() => screen.removal.hide()} remove={remove} />
    </Page>
  )
}
