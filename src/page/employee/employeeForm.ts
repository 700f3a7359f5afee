import { newest, submitOnce } from '@/screen/submitOnce'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { AccountState, EmployeeBody, EmpStatus, Gender, JobLevel } from '@/service/endpoints/employeeApi'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Dispatch } from '@/store/createAppStore'
import { employeesChanged, getEmpApplyNum } from './EmployeeActions'
import type { EmployeeRoutes } from './routes'

export interface Unit {
  id: Id
  name: string
}

/** What the form holds. Texts that nobody has touched are null, and are sent so. */
export interface EmployeeFormState {
  phone: string | null
  status: AccountState
  empNo: string | null
  name: string | null
  gender: Gender
  org: string | null
  orgId: Id | null
  /** The units as the page on which they are chosen takes and gives them. */
  units?: Unit[]
  registTime: number | null
  empStatus: EmpStatus
  jobId: JobLevel | null
  job: string | null
  roleId: Id | null
  role: string | null
  email: string | null
  identityNo: string | null
  qq: string | null
  wechat: string | null
  /** The number that was given last. */
  currentEmpNo?: string
}

const empty: EmployeeFormState = {
  phone: null,
  status: 'OK',
  empNo: null,
  name: null,
  gender: 'MALE',
  org: null,
  orgId: null,
  registTime: null,
  empStatus: 'WORKING',
  jobId: null,
  job: null,
  roleId: null,
  role: null,
  email: null,
  identityNo: null,
  qq: null,
  wechat: null,
}

/** Where the forms of a new employee, of a stored one and of an applicant differ. */
export interface FormKind<Params> {
  title: string
  /** Says that it went well. */
  saved: string
  start(params: Params): EmployeeFormState
  /** Asks which number was given last; else it was handed over. */
  asksLastNo?: boolean
  /** Any unit can be chosen; else one of the top level. */
  anyUnit?: boolean
  /** The form may belong to the administrator, whose phone alone can be changed. */
  isLocked?(params: Params): boolean
  /** What stands before the facts in the request. */
  ids(params: Params): Pick<EmployeeBody, 'id' | 'corpJoinId' | 'userId'>
  isApply: boolean
  send(body: EmployeeBody, form: object): ReturnType<typeof Api.addNewEmployee>
  /** Tells the other pages, so many milliseconds after the answer. */
  tells: { after: number; run(record: EmployeeBody, dispatch: Dispatch): void }
}

/** A second employee for one person would be hard to get rid of. */
const addOnce = (body: EmployeeBody, form: object) => {
  const place = {
    name: '员工管理',
    watch: newest(Api.getEmployeeList, (row) => isLike(row, body, 'phone', 'name')),
    refresh() {
      employeesChanged(body)
      deviceEvents.emit('employeeAppliedListChanged', body)
    },
  }
  return submitOnce(form, place, Api.addNewEmployee, body)
}

export const addKind: FormKind<EmployeeRoutes['EmployeeAdd']> = {
  title: '新增员工',
  saved: '新增员工成功',
  isApply: false,
  asksLastNo: true,
  anyUnit: true,
  start: () => ({ ...empty, registTime: Date.now() }),
  ids: () => ({}),
  send: addOnce,
  tells: { after: 500, run: employeesChanged },
}

export const editKind: FormKind<EmployeeRoutes['EmployeeEdit']> = {
  title: '编辑员工信息',
  saved: '修改员工信息成功',
  isApply: false,
  asksLastNo: true,
  start: ({ id: _, corpAdmin: __, roleId, job = null, ...facts }) => ({ ...facts, job, roleId: roleId?.[0] ?? null }),
  isLocked: ({ corpAdmin }) => corpAdmin === true,
  ids: ({ id }) => ({ id }),
  send: (body) => Api.editEmployee(body),
  tells: { after: 500, run: employeesChanged },
}

export const acceptKind: FormKind<EmployeeRoutes['EmployeeEditNewEmp']> = {
  title: '编辑新增员工信息',
  saved: '员工信息保存成功',
  isApply: true,
  start: ({ name, phone, createTime, currentEmpNo }) => ({
    ...empty,
    name,
    phone,
    currentEmpNo,
    registTime: createTime,
  }),
  ids: ({ corpJoinId, userId }) => ({ corpJoinId, userId }),
  send: addOnce,
  tells: {
    after: 300,
    run(record, dispatch) {
      employeesChanged(record)
      deviceEvents.emit('employeeAppliedListChanged', record)
      dispatch(getEmpApplyNum())
    },
  },
}

/** What has to be right before the form is sent, in this order: all that is missing comes before all that is wrong. */
export function checksOf(form: EmployeeFormState) {
  const { phone, empNo, name, org, orgId, registTime, jobId, roleId, email, identityNo, qq, wechat } = form
  const wrong = (text: string | null, isRight: (text: string) => boolean) => !!text && !isRight(text)
  return [
    [!phone, '登录账号/手机号未填写，请填写登录账号/手机号'],
    [!empNo, '编号未填写，请填写编号'],
    [!name, '姓名未填写，请填写姓名'],
    [!org || !orgId, '所属组织未选择，请选择所属组织'],
    [!registTime, '入职时间未填写，请填写入职时间'],
    [!jobId, '职级未选择，请选择职级'],
    [!roleId, '职务未选择，请选择职务'],
    [wrong(phone, Tool.isPhoneNumber), '登录账号/手机号格式填写错误，请重新填写'],
    [wrong(email, Tool.isEmail), '邮箱格式填写错误，请重新填写'],
    [wrong(identityNo, Tool.isIdentityNumber), '身份证号格式填写错误，请重新填写'],
    [wrong(qq, Tool.isQQCode), 'qq号码格式填写错误，请重新填写'],
    [wrong(wechat, Tool.isWeChatCode), '微信号格式填写错误，请重新填写'],
  ] as const
}

/** The record of a form that has passed its checks. */
export function bodyOf<Params>(form: EmployeeFormState, kind: FormKind<Params>, params: Params) {
  const { phone, status, empNo, name, gender, org, orgId, registTime, empStatus, jobId, roleId } = form
  const { email, identityNo, qq, wechat } = form
  return {
    ...kind.ids(params),
    phone,
    status,
    empNo,
    name,
    gender,
    org,
    orgId,
    registTime,
    empStatus,
    job: jobId,
    roleId,
    email,
    identityNo,
    qq,
    wechat,
    isApply: kind.isApply,
  } as EmployeeBody
}
