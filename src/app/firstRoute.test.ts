/*
 * Checks the start page for pairs of a stored guide flag and a stored login, among them logins
 * that stopped halfway.
 */
import type { UserData } from '@/service/UserData'
import { firstRoute } from './firstRoute'

const corp = { id: 1, name: '华建' }
/**
 * The fields of a row win over the defaults, even when undefined: `{ status: undefined }` removes
 * the 'OK' and yields a login without a status, which counts as signed in while no companies are
 * listed.
 */
const user = (login: Partial<UserData>) => ({ id: 7, status: 'OK', ...login }) as UserData

test.each([
  ['the very first start', null, undefined, 'WelcomeGuide'],
  ['a login, but the guide was never finished', null, user({ corp }), 'WelcomeGuide'],
  ['nobody signed in', '1', undefined, 'LoginIndex'],
  ['signed in to a company', '1', user({ corp, corporations: [corp] }), 'MainTab'],
  ['signed in by a company code', '1', user({ status: undefined }), 'MainTab'],
  ['a login that waits for its code', '1', user({ status: 'CAPTCHA' }), 'LoginIndex'],
  ['an account without a name', '1', user({ status: 'PERFECT' }), 'LoginIndex'],
  ['a WeChat identity without an account', '1', user({ status: 'NONE' }), 'LoginIndex'],
  ['a user without a company', '1', user({ status: 'NO_CORP' }), 'LoginIndex'],
  ['companies to choose from, none entered', '1', user({ corporations: [corp, { id: 2 }] }), 'LoginIndex'],
])('%s', (_case, guideFlag, stored, route) => {
  expect(firstRoute(guideFlag, stored)).toBe(route)
})
