/*
 * Exercises the three kinds of form without drawing a page: in which order the checks speak, which
 * entry date is sent, and which of several roles is sent. The cases change a few fields of one
 * complete form, which is built from an applicant through acceptKind.start.
 */
import { acceptKind, addKind, bodyOf, checksOf, editKind } from './employeeForm'
import type { EmployeeFormState } from './employeeForm'
import type { EmployeeRoutes } from './routes'

const applicant = { userId: 7, name: '唐雨桐', phone: '13800000041', createTime: 1000, corpJoinId: 3 }
const complete: EmployeeFormState = {
  ...acceptKind.start(applicant),
  empNo: 'HE0001',
  org: '工程部',
  orgId: 5,
  jobId: 'ORDINARY',
  job: '普通级',
  roleId: 9,
  role: '会计',
}
/**
 * Gives the text of the first check that fails, or undefined if none does. Fields in the change
 * replace those of the complete form.
 */
const firstWrong = (change: Partial<EmployeeFormState>) =>
  checksOf({ ...complete, ...change }).find(([wrong]) => wrong)?.[1]

test.each([
  [{}, undefined],
  [{ phone: null, name: '' }, '登录账号/手机号未填写，请填写登录账号/手机号'],
  [{ phone: '138', roleId: null }, '职务未选择，请选择职务'],
  [{ registTime: null, jobId: null }, '入职时间未填写，请填写入职时间'],
  [{ phone: '1380000004' }, '登录账号/手机号格式填写错误，请重新填写'],
  [{ email: '', identityNo: '12' }, '身份证号格式填写错误，请重新填写'],
])('what is missing is told before what is wrong: %j', (change, text) => expect(firstWrong(change)).toBe(text))

// What is sent again after a lost answer has to be the same: the date must not move on with the clock.
test('a new employee enters when the form opens, an applicant at the moment of asking', () => {
  jest.useFakeTimers({ now: 5000 })
  const form = { ...complete, registTime: addKind.start(undefined).registTime }
  jest.advanceTimersByTime(60_000)
  // The clock stands at 65000 by now, yet 5000 is sent, because start took the date once and
  // bodyOf only copies it.
  expect(bodyOf(form, addKind, undefined)).toMatchObject({ registTime: 5000, email: null })
  expect(bodyOf(complete, acceptKind, applicant)).toMatchObject({ registTime: 1000, corpJoinId: 3, isApply: true })
})

test('of several roles the first is sent', () => {
  const card: EmployeeRoutes['EmployeeEdit'] = {
    id: 1,
    phone: '',
    name: '',
    registTime: 0,
    status: 'OK',
    gender: 'MALE',
    empNo: '1',
    org: '',
    orgId: 5,
    empStatus: 'WORKING',
    jobId: 'BOARD',
    roleId: [4, 2],
    role: ' 会计 出纳',
    email: null,
    identityNo: null,
    qq: null,
    wechat: null,
  }
  // The list [4, 2] becomes 4 in start. The job that is sent is the code from jobId, not the
  // level's text.
  expect(bodyOf(editKind.start(card), editKind, card)).toMatchObject({ id: 1, roleId: 4, job: 'BOARD' })
})
