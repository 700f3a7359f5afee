/*
 * Drives three company actions through a real store, with the service calls replaced and the
 * navigation reduced to two spies. All tests share that store and navigation, and nothing here
 * clears them. The last one therefore counts on nobody having entered a company before it.
 */
import { Api } from '@/service/Api'
import { session } from '@/service/session'
import type { Corporation, UserData } from '@/service/UserData'
import { createAppStore } from '@/store/createAppStore'
import { getJoinedCompanyList, loginWithCompany, searchCompany } from './CompanyActions'

const store = createAppStore()
const navigation = { navigate: jest.fn(), reset: jest.fn() }
const screen = { navigation } as unknown as Parameters<typeof loginWithCompany>[2]
const reply = <Data>(data: Data) => ({ code: 200, data })

test('an older search never replaces a newer one, and one without a result replaces nothing', async () => {
  // Collects one resolver for each search, in the order of the calls, so they can be answered in
  // another order.
  const answers: ((found: Corporation[]) => void)[] = []
  jest
    .spyOn(Api, 'searchCompany')
    .mockImplementation(() => new Promise((answer) => answers.push((found) => answer(reply(found)))))
  const setState = jest.fn()
  const searches = ['华', '华建', '华建工'].map((name) => store.dispatch(searchCompany(name, { setState })))
  // The second search is shown first. The first then comes too late, as 1 is less than 2, and the
  // third is dropped for its empty list, which leaves a single `setState`.
  answers[1]?.([{ id: 2 }])
  await searches[1]
  answers[0]?.([{ id: 1 }])
  answers[2]?.([])
  await Promise.all(searches)
  expect(setState.mock.calls).toEqual([[{ companyList: [{ id: 2 }] }]])
})

test('the choice of companies opens also when there is none', async () => {
  jest.spyOn(Api, 'getJoinedCompany').mockResolvedValue(reply(null))
  await store.dispatch(getJoinedCompanyList('13800000001', screen))
  expect(navigation.navigate).toHaveBeenCalledWith('ChooseCompany', { phone: '13800000001', companyList: [] })
})

test('only an answer with a user leads into the company, with its tokens', async () => {
  // Entering a company also starts a request for the profile. Its rejection is caught in
  // `getUserInfo` and doesn't disturb the login.
  jest.spyOn(Api, 'getUserInfo').mockRejectedValue(new Error())
  const answer = jest.spyOn(Api, 'loginWithCompany').mockResolvedValueOnce(reply(null))
  await store.dispatch(loginWithCompany('13800000001', 7, screen))
  expect([navigation.reset.mock.calls, store.getState().userReducer.userData]).toEqual([[], null])

  const user = { id: 3, corp: { id: 7 }, token: { accessToken: 'a2', refreshToken: 'r2' } } as UserData
  answer.mockResolvedValueOnce(reply(user))
  await store.dispatch(loginWithCompany('13800000001', 7, screen))
  expect(navigation.reset).toHaveBeenCalledWith('MainTab')
  expect([session.accessToken, store.getState().userReducer.userData]).toEqual(['a2', user])
})
