import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import { ask, noErrors } from '@/screen/ask'
import type { Asking } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import { submitOnce, whether } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { OrgNode } from '@/service/endpoints/commonApi'
import type { Applicant, Employee, JobRole } from '@/service/endpoints/employeeApi'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'

const noList = { icon: 'no_net', reload: true } as const

export const getEmployeeList =
  (page: number, held: Employee[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      noList,
      into: slicePage('GetEmployeeList'),
      ask: (paging) => Api.getEmployeeList(paging),
    })

export const setEmployeeListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetEmployeeListFooter,
  showFoot,
})

/** Those who wait to join. */
export const getEmployeeAppliedList =
  (page: number, held: Applicant[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      noList,
      into: slicePage('GetEmployeeAppliedList'),
      ask: (paging) => Api.getEmployeeAppliedList(paging),
    })

export const setEmployeeAppliedListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetEmployeeAppliedListFooter,
  showFoot,
})

/** Counts who waits to join the company. A failure leaves the old count. */
export const getEmpApplyNum = (): Thunk => (dispatch) =>
  Api.getEmpApplyNum().then(
    ({ data }) => {
      const empApplyNum = Number(data ?? -1)
      if (empApplyNum < 0) return
      dispatch({ type: 'EmpApplyNum', empApplyNum })
      deviceEvents.emit('empApplyNumRequest', empApplyNum)
    },
    () => {},
  )

export const employeeErrors = { toast: Tool.showErrorToast, failed: '操作失败', fault: '网络错误' } as const

/** Opens the company's units to choose from. */
export const getOrganizationData =
  (screen: { actionSheetAccountState: RecordWheelHandle<OrgNode> }): Thunk =>
  () =>
    ask(() => Api.getOrganization(), {
      ...employeeErrors,
      done(nodes) {
        if (nodes?.length) screen.actionSheetAccountState.show(nodes)
      },
    })

/** Opens the company's roles to choose from. */
export const getJobRoleData =
  (screen: { actionSheetJobRole: RecordWheelHandle<JobRole> }): Thunk =>
  () =>
    ask(() => Api.getEmployeeJobRole(), {
      ...employeeErrors,
      done(roles) {
        if (roles?.length) screen.actionSheetJobRole.show(roles)
      },
    })

/** Reads what the roles are called. */
export const loadJobRoles =
  (
    screen: Pick<Screen<{ roles: JobRole[] }>, 'setState'>,
    errors: Pick<Asking<unknown>, 'toast' | 'failed' | 'fault'> = noErrors,
  ): Thunk =>
  () =>
    ask(() => Api.getEmployeeJobRole(), {
      hud: false,
      ...errors,
      done(roles) {
        if (roles?.length) screen.setState({ roles })
      },
    })

/** Reads the number that an employee was given last. */
export const loadCurrentEmpNo =
  (
    screen: Pick<Screen<{ currentEmpNo?: string }>, 'setState'>,
    errors: Pick<Asking<unknown>, 'toast' | 'failed' | 'fault'> = noErrors,
  ): Thunk =>
  () =>
    ask(() => Api.getCurrentEmpNo(), {
      hud: false,
      ...errors,
      done(currentEmpNo) {
        if (currentEmpNo) screen.setState({ currentEmpNo })
      },
    })

/** Tells all lists of people that somebody has come, left or changed. */
export function employeesChanged(record: object) {
  deviceEvents.emit('Notify_Refresh_EmployeeList', record)
  deviceEvents.emit('Notify_Refresh_ContactsList')
}

/** How a pop-up ends that sends something: a failure closes it too, and says why. */
const afterClosing = (close: () => void) =>
  ({
    hud: false,
    failed: Constants.Net_Err,
    toast(text: string | undefined) {
      close()
      Tool.showToast(text)
    },
  }) as const

export const denyApplicant =
  (id: Id, reason: string, close: () => void): Thunk =>
  async () => {
    await ask(() => Api.denyEmpApply({ id, reason }), {
      ...afterClosing(close),
      done() {
        close()
        setTimeout(() => Tool.showToast('已拒绝'), 800)
      },
    })
    // Also after a lost answer: the list then shows whether the refusal has arrived.
    deviceEvents.emit('employeeAppliedListChanged', { reason, id })
  }

/** Removes somebody from the company, who may be marked as having left it. */
export const removeEmployee =
  (id: Id, hasLeft: boolean, close: () => void, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () => {
    const isRemoved = async () => {
      const { data } = await Api.getEmployeeDetail(undefined, id)
      return data?.status === 'DISABLED' && (!hasLeft || data.empStatus === 'DISSMISSION')
    }
    const refresh = () => employeesChanged({ flag: hasLeft, id })
    const place = { name: '员工管理', records: [id], watch: whether(isRemoved), refresh }
    const change = `${id}/remove?flag=${hasLeft}`
    return ask(() => submitOnce(navigation, place, Api.removeEmployee, undefined, change), {
      ...afterClosing(close),
      done() {
        close()
        refresh()
        Tool.showToast('移除成功')
        navigation.goBackAfter(500)
      },
    })
  }
