/*
 * Checks where a login leads for combinations of the reply's status, its companies and the way the
 * user logged in. Each row of the table gives one reply and the step expected for each of the
 * three ways. `allWays` fills in rows where the way makes no difference.
 */
import type { UserData } from '@/service/UserData'
import { nextLoginStep } from './nextLoginStep'
import type { LoginStep, LoginWay } from './nextLoginStep'

const typed = '13800000001'
/**
 * The first id, 11, returns as `corpId` in `enter`: a sole company is entered without a choice.
 */
const [one, other] = [{ id: 11 }, { id: 12 }]
const finish: LoginStep = { to: 'FinishLoginInfo', params: { phone: typed, userId: 7, name: '' } }
const choose: LoginStep = { to: 'ChooseCompany', params: { phone: typed, companyList: [one, other] } }
const enter: LoginStep = { to: 'company', phone: typed, corpId: 11 }

type Steps = Record<LoginWay, LoginStep>
const allWays = (step: LoginStep): Steps => ({ phone: step, account: step, weChat: step })

// Missing companies, `null`, and an empty list must lead to the same step. A reply without a
// status counts as a complete login.
test.each<[status: UserData['status'], corporations: UserData['corporations'], Steps]>([
  ['NONE', [one], { phone: enter, account: enter, weChat: { to: 'LoginWithPhone' } }],
  ['CAPTCHA', [one], { phone: enter, account: { to: 'MessageAuthed' }, weChat: enter }],
  ['PERFECT', [], { phone: finish, account: { to: 'LoginWithPhone' }, weChat: finish }],
  ['NO_CORP', [one], allWays({ to: 'CompareLogined' })],
  ['OK', null, allWays({ to: 'CompareLogined' })],
  ['OK', [], allWays({ to: 'CompareLogined' })],
  ['OK', [one], allWays(enter)],
  ['OK', [one, other], allWays(choose)],
  [undefined, [one], allWays(enter)],
])('after a login with status %s and companies %j', (status, corporations, steps) => {
  const reply: UserData = { id: 7, userId: 7, status, corporations }
  for (const way of ['phone', 'account', 'weChat'] as const) {
    expect(nextLoginStep(way, reply, typed)).toEqual(steps[way])
  }
})
