/*
 * Signs people in by captcha, password, WeChat or company login name, and also completes new
 * accounts and resets passwords. The first three ways end in signIn and the company one in enter;
 * both move the account to the calling device before they build the answer. A company login with a
 * second factor takes several calls, which share the awaited map: withCompanyCode stores the
 * entry, the captcha route sends a code to its phone, and withCompanyCodeAndCaptcha uses it up.
 */
import type { Call } from '../caller'
import { checkCode, sendCode } from '../codes'
import { companies } from '../companies'
import { tell } from '../live'
import { kept } from '../memory'
import type { Account } from '../people'
import { accountOf, accounts, addAccount, memberships } from '../people'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, reads } from '../routes'
import { moveTo, refreshSession } from '../sessions'
import { companyData, loginData } from '../userData'

interface Credentials {
  /** The id of the device. */
  deviceInfo?: string
  phone: string
  password: string
  captcha: string
  status: string
  openid: string
  unionid: string
}

const validPassword = (password: unknown) => /^[A-Za-z0-9]{6,30}$/.test(String(password ?? ''))

/**
 * An unknown phone, an account that has no password yet and a wrong password all get the same
 * refusal, so the answer does not tell which it was.
 */
function accountWith(phone: string, password: string): Account {
  const account = accountOf(phone)
  if (!account || !account.password || account.password !== password) return refuse('账号或密码错误')
  return account
}

/** The account leaves the device that it was used on before, and the app there hears it. */
function moveHere(device: string | undefined, account: Account) {
  // Without a device id nothing is moved or told, but the login itself goes on.
  if (!device) return
  moveTo(device, account)
  const people = memberships(account).map(({ person }) => person.id)
  tell(people, 'user.login', device)
}

function signIn(call: Call<Credentials>, account: Account) {
  moveHere(call.body.deviceInfo, account)
  return loginData(call, account)
}

function withCode(call: Call<Credentials>) {
  const { phone, captcha, openid, unionid } = call.body
  checkCode(phone, captcha)
  // The code is checked first, so an account is only added for a phone whose code was right. An
  // openid sent along is stored on it, which is what lets withWeChat find the account next time.
  const account = accountOf(phone) ?? addAccount(phone)
  if (openid) Object.assign(account, { openid, unionid })
  return signIn(call, account)
}

/**
 * Nothing is remembered between the two steps, so the second call must send phone and password
 * again. With a second factor, the first call sends a code and answers CAPTCHA; the second comes
 * with status CAPTCHA and the captcha, and signs in. Status CAPTCHA without a captcha just sends
 * another code.
 */
function withPassword(call: Call<Credentials>) {
  const { phone, password, captcha, status } = call.body
  const account = accountWith(phone, password)
  if (!account.secondFactor && status !== 'CAPTCHA') return signIn(call, account)
  if (status === 'CAPTCHA' && captcha) {
    checkCode(phone, captcha)
    return signIn(call, account)
  }
  sendCode(phone)
  return { userId: account.id, phone, status: 'CAPTCHA' }
}

function withWeChat(call: Call<Credentials>) {
  const { openid } = call.body
  // Without this test a missing openid would equal that of the first account that has none.
  if (!openid) return refuse('微信授权失败')
  const account = [...accounts.values()].find((each) => each.openid === openid)
  return account ? signIn(call, account) : { status: 'NONE' }
}

function finish(call: Call<{ name: string; password: string; rePassword: string }>) {
  const { account } = call
  const { name, password, rePassword } = call.body
  // The name marks a completed account, so this step works once for each account.
  if (account.name) return refuse('该账号无需完善信息')
  if (!name?.trim()) return refuse('请输入姓名')
  if (!validPassword(password)) return refuse('密码为6-30位字母或数字')
  if (password !== rePassword) return refuse('两次输入的密码不一致')
  Object.assign(account, { name: name.trim(), password })
  return loginData(call, account)
}

function resetPassword({ body: { phone, password, captcha } }: Call<Credentials>) {
  // The form of the password is tested before the code, so a malformed one is refused without the
  // code being looked at.
  if (!validPassword(password)) return refuse('密码为6-30位字母或数字')
  checkCode(phone, captcha)
  registered(phone).password = password
}

const registered = (phone: unknown) => accountOf(phone) ?? refuse('该手机号未注册')

/** By login name: company-code logins whose password was right and whose code is still awaited. */
const awaited = kept<string, { account: Account; device?: string }>()

interface CompanyLogin {
  deviceInfo?: string
  loginName: string
  password: string
  captcha: string
}

/**
 * A login name is phone@code: the part before the @ finds the account, the part after it one of
 * that account's companies.
 */
function companyOf(loginName: string, account: Account) {
  const code = loginName.split('@')[1]
  return memberships(account).find(({ company }) => company.code === code)?.company ?? refuse('账号或密码错误')
}

function enter(call: Call, loginName: string, account: Account, device?: string) {
  moveHere(device, account)
  return { ...companyData(call, account, companyOf(loginName, account).id), apiPrefix: `${call.origin}/mapi` }
}

function withCompanyCode(call: Call<CompanyLogin>) {
  const { loginName = '', password, deviceInfo: device } = call.body
  const account = accountWith(loginName.split('@')[0] ?? '', password)
  // Called for its refusal alone: a wrong company must fail before the device is moved or a code
  // awaited.
  companyOf(loginName, account)
  if (!account.secondFactor) return enter(call, loginName, account, device)
  // Nothing is returned and no code is sent here; the client has to ask the captcha route for one.
  // Logging in again under the same name replaces the entry.
  awaited.set(loginName, { account, device })
}

const waiting = (loginName: string) => awaited.get(loginName) ?? refuse('请重新登录')

function withCompanyCodeAndCaptcha(call: Call<CompanyLogin>) {
  const { loginName, captcha } = call.body
  const { account, device } = waiting(loginName)
  checkCode(account.phone, captcha)
  // Removed only once the code was right, so a mistyped code can be tried again without repeating
  // the password.
  awaited.delete(loginName)
  return enter(call, loginName, account, device)
}

export const login: Area = {
  name: 'login',
  routes: [
    reads('/v1/pub/captcha', ({ query }) => sendCode(query.phone)),
    answers('POST', '/v1/pub/login/captcha/', withCode),
    answers('POST', '/v1/pub/login/password', withPassword),
    answers('POST', '/v1/pub/login/wechat', withWeChat),
    answers('PUT', '/v1/pub/perfect', finish),
    reads('/v1/pub/token/:token', ({ params }) => refreshSession(params.token ?? '', (id) => accounts.get(id))),

    reads('/v1/pub/reset/captcha/v2', ({ query }) => sendCode(registered(query.phone).phone)),
    reads('/v1/pub/reset/captcha/verify/v2', ({ query }) =>
      checkCode(query.phone ?? '', query.captcha, { keep: true }),
    ),
    answers('POST', '/v1/pub/reset/pwd/v2', resetPassword),

    reads('/gateway/m/corp', (call) =>
      [...companies.values()]
        .filter(({ fullName }) => call.query.name && fullName.includes(call.query.name))
        .map(({ fullName, code, logo }) => ({ corp: fullName, code, logo: logo && `${call.origin}/files/${logo}` })),
    ),
    answers('POST', '/gateway/m/login', withCompanyCode),
    reads('/gateway/m/login/captcha', ({ query }) => sendCode(waiting(query.loginName ?? '').account.phone)),
    answers('POST', '/gateway/m/login/verify', withCompanyCodeAndCaptcha),
  ],
}
