/*
 * Lists the company's employees page by page and leads on to their details, to adding one, to the
 * applicants and to the invitation code. The rows and the count of applicants come from the store,
 * while the roles sit in the screen's state, because they only serve to turn role ids into text.
 * Loading the first page also refreshes the count, and so does an update notice that arrives while
 * the screen is open.
 */
import { useSelector } from 'react-redux'
import { ButtonPair } from '@/component/base/ButtonPair'
import { WideButton } from '@/component/base/WideButton'
import { RefreshListView } from '@/component/list/RefreshListView'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { ask } from '@/screen/ask'
import { useOnce } from '@/screen/forms'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { useUserAuthes } from '@/screen/useUser'
import { Api } from '@/service/Api'
import { AuthTool } from '@/service/AuthTool'
import type { Employee, JobRole } from '@/service/endpoints/employeeApi'
import type { RootState } from '@/store/createAppStore'
import { roleText } from './codes'
import { getEmpApplyNum, getEmployeeList, loadJobRoles, setEmployeeListFooter } from './EmployeeActions'
import { EmployeeRow } from './EmployeeRow'
import { InvitationPopup } from './InvitationPopup'
import type { InvitationHandle } from './InvitationPopup'
import { cardOf } from './routes'

/** The people of the company, those who have left it included. */
export function EmployeeList() {
  const [{ roles }, screen] = useScreen<{ roles: JobRole[] }, undefined, { invitation: InvitationHandle }>(
    { roles: [] },
    (screen) => {
      screen.dispatch(loadJobRoles(screen))
      // Whoever scans the invitation applies while this page is open.
      screen.listen('notify.update', () => screen.dispatch(getEmpApplyNum()))
    },
  )
  const { navigation } = screen
  const { list } = useSliceList('employeeListReducer', {
    // Only page 1 asks for the count, so scrolling through pages 2 and 3 sends no extra requests.
    // The count is not awaited: the list neither waits for it nor fails with it.
    load: (page, held) => (dispatch) => {
      if (page === 1) dispatch(getEmpApplyNum())
      return dispatch(getEmployeeList(page, held))
    },
    footer: setEmployeeListFooter,
    reloadOn: ['Notify_Refresh_EmployeeList'],
  })
  const waiting = useSelector(({ employeeListReducer }: RootState) => employeeListReducer.empApplyNum)
  const mayWrite = AuthTool.getWriteAuth(useUserAuthes(), 'employee')
  // Both outcomes end in the same pop-up: a message from the request is shown as kind 0, a text to
  // encode as kind 1. A successful answer without a text opens nothing.
  const invite = useOnce(() =>
    ask(() => Api.inviteEmployeeJoin(), {
      hud: false,
      toast: (text) => screen.invitation.show(0, text),
      done(text) {
        // Opens the code 100 ms after the answer, whereas a message is shown at once.
        if (text) screen.later(100, () => screen.invitation.show(1, text))
      },
    }),
  )
  // The id goes along as empId, which the detail page uses to load the record. The role's text
  // goes along too, since that page must read the roles again and shows this text until then.
  const open = (employee: Employee, role: string) =>
    navigation.push('EmployeeDetail', { ...cardOf(employee), empId: employee.id, role })

  const add = <NavBarButton rightFunc={() => navigation.navigate('EmployeeAdd')}>新增</NavBarButton>
  const invitation = ['邀请加入', invite] as const
  // The second button needs both the right to write and somebody waiting: with 3 applicants it
  // reads 待加入(3), with 0 the invitation takes the full width. The invitation itself is there in
  // both cases.
  const bottom =
    mayWrite && waiting > 0 ? (
      <ButtonPair other={[`待加入(${waiting})`, () => navigation.navigate('EmployeeToBeAdded')]} main={invitation} />
    ) : (
      <WideButton title={invitation[0]} onPress={invite} />
    )
  return (
    <Page title="员工管理" right={mayWrite && add} bottom={bottom}>
      <RefreshListView
        {...list}
        renderItem={(employee) => {
          // Worked out once for each drawn row and handed on when it is pressed, so the detail
          // page starts with the same text as the row. Rows drawn before the roles arrive are
          // drawn again when the state gets them.
          const role = roleText(employee, roles)
          return <EmployeeRow employee={employee} role={role} onPress={() => open(employee, role)} />
        }}
      />
      <InvitationPopup ref={screen.part('invitation')} />
    </Page>
  )
}
