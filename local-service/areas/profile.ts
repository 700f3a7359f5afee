/*
 * Serves the signed-in person's own settings: details, picture, passwords and quiet hours. Two
 * records are involved: the account, which exists without a company, and the employee within the
 * entered company. The login password and quiet hours belong to the account, while the other
 * details and the payment password go with the employee.
 */
import type { Call } from '../caller'
import { checkCode } from '../codes'
import { cashAccounts } from '../data/cashAccounts'
import { isPublic } from '../files'
import { kept } from '../memory'
import { hasPayPassword, setPayPassword } from '../payPasswords'
import type { Employee } from '../people'
import { employees, jobTexts, postOf } from '../people'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, lists, reads } from '../routes'

interface NoDisturb {
  switchOn: boolean
  startTime: string
  endTime: string
}

/**
 * Keyed by account id, so one setting holds in whichever company the person enters.
 */
const noDisturb = kept<number, NoDisturb>()

function info(call: Call) {
  const { entered, account } = call
  // Outside a company there is no employee to read, so the answer is built from the account alone
  // and ends before `call.user` is touched.
  if (!entered) return { name: account.name, phone: account.phone, avatar: '', tradePassEmpty: true }
  const { name, phone, avatar, gender, empStatus, org, job, identityNo, email, qq, wechat, signUri } = call.user
  return {
    name,
    phone,
    avatar,
    gender,
    empStatus,
    org,
    identityNo,
    email,
    qq,
    wechat,
    signUri,
    role: postOf(entered, call.user),
    jobText: jobTexts[job],
    tradePassEmpty: !hasPayPassword(call.user),
  }
}

/** The company's own form of the person takes nothing else, either. */
const shapes: { [Field in keyof Employee]?: readonly [RegExp, complaint: string] } = {
  identityNo: [/^\d{17}[\dXx]$/, '身份证号格式不正确'],
  email: [/^[^\s@]+@[^\s@]+\.[^\s@]+$/, '邮箱格式不正确'],
}

/** Changes one detail of the signed-in person; the value stands in the query. */
const detail = (path: string, field: 'identityNo' | 'email' | 'qq' | 'wechat', key = 'value') =>
  answers('PUT', path, ({ user, query }) => {
    // A missing parameter becomes an empty text, which skips the pattern below and so clears the
    // field.
    const value = String(query[key] ?? '')
    // Fields without a shape, `qq` and `wechat`, get the empty list; `shape` is then undefined and
    // the value is taken as it is.
    const [shape, complaint] = shapes[field] ?? []
    if (value && shape && !shape.test(value)) refuse(complaint!)
    const changed: Partial<Employee> = { [field]: value }
    Object.assign(user, changed)
  })

export const profile: Area = {
  name: 'profile',
  routes: [
    reads('/v1/personal/info/v2', info),
    detail('/v1/personal/identity', 'identityNo', 'identity'),
    detail('/v1/personal/email', 'email'),
    detail('/v1/personal/qq', 'qq'),
    detail('/v1/personal/wechat', 'wechat'),
    answers('PUT', '/v1/personal/avatar', ({ company, user, query }) => {
      // The picture has to be a public file already, so this comes before the value is stored.
      if (!isPublic(query.value)) refuse('图片不存在')
      user.avatar = String(query.value)
      // The row was altered in place, so the collection has to be told.
      employees.changed(company, user)
    }),
    answers('PUT', '/v1/personal/password', ({ account, body }: Call<{ originPwd: string; newPwd: string }>) => {
      if (body.originPwd !== account.password) return refuse('原密码错误')
      // A missing password is tested as an empty text and fails on length. 'abc12' is too short
      // with five characters, 'abc123' passes.
      if (!/^[A-Za-z0-9]{6,30}$/.test(body.newPwd ?? '')) return refuse('密码为6-30位字母或数字')
      account.password = body.newPwd
    }),

    reads(
      '/v1/personal/setting/nodisturb',
      ({ account }) => noDisturb.get(account.id) ?? { switchOn: false, startTime: '00:00', endTime: '06:00' },
    ),
    answers('POST', '/v1/personal/setting/nodisturb', ({ account, body }: Call<NoDisturb>) => {
      // Picks the three fields, so nothing else from the body is kept.
      const { switchOn, startTime, endTime } = body
      noDisturb.set(account.id, { switchOn, startTime, endTime })
    }),

    answers('POST', '/v1/employee/tradepassword', ({ user, query }) =>
      hasPayPassword(user) ? refuse('已设置过支付密码') : setPayPassword(user, query.tradePassword),
    ),
    answers('PUT', '/v1/employee/tradepassword', ({ user, query }) => {
      // Replacing a payment password needs the code for the person's phone first; a wrong code
      // must stop the call before the new password is set. The POST route above is for the first
      // one only.
      checkCode(user.phone, query.captcha)
      setPayPassword(user, query.tradePassword)
    }),
    // Everybody narrows their own orders by account: the balances are another matter.
    lists('/v1/cashaccount/v2', cashAccounts, { show: ({ id, name }) => ({ id, name }) }),
    answers('POST', '/v1/trace/visit', () => null),
  ],
}
