/*
 * Runs the two thunks that prefill a payment form through a real store, with only the network call
 * stubbed, so that the code between the thunk and `HttpClient.sendRequest` takes part. Each case
 * swaps in one reply, dispatches, and compares the exact calls that reached a fake screen. Each
 * outcome, refusals included, must pass without a toast.
 */
import { noPlan } from '@/component/wheel/contractPlans'
import { HttpClient } from '@/service/HttpClient'
import { Tool } from '@/service/Tool'
import { createAppStore } from '@/store/createAppStore'
import { getDefaultContractPlan, getDefaultFeeLabel } from './PayDefaultsActions'

const { dispatch } = createAppStore()
const sent = jest.spyOn(HttpClient, 'sendRequest')
const toast = jest.spyOn(Tool, 'showToast')
const answer = (data: unknown) => Promise.resolve({ code: 200, data })
const refusal = () => Promise.reject({ code: 500, msg: '无权限' })

const label = { id: 3, name: '差旅费' }
const plan = { id: 7, title: '预付款', amount: 1000 }
/**
 * The screen gets the condition with a `name` made of title and amount: '预付款' and 1000 become
 * '预付款：1000'.
 */
const named = { ...plan, name: '预付款：1000' }
const laterGroup = [
  { parentName: 'A', data: [] },
  { parentName: 'B', data: [label] },
]

test.each([
  ['the first label', () => answer([{ parentName: 'A', data: [label] }]), [[{ cause: label }]]],
  ['no label of a later group', () => answer(laterGroup), []],
  ['nothing after a refusal', refusal, []],
])('a new form gets %s', async (_, reply, written) => {
  sent.mockImplementation(reply as typeof HttpClient.sendRequest)
  const setState = jest.fn()
  await dispatch(getDefaultFeeLabel({ setState }))
  expect(setState.mock.calls).toEqual(written)
  expect(toast).not.toHaveBeenCalled()
})

test.each([
  ['its first condition', () => answer([plan, { ...plan, id: 8 }]), named],
  ['the choice of none when it has none', () => answer([]), noPlan],
  ['none after a refusal', refusal, null],
])('a chosen contract brings %s', async (_, reply, contractPlan) => {
  sent.mockImplementation(reply as typeof HttpClient.sendRequest)
  const screen = { setState: jest.fn(), relationCondition: jest.fn(), _getContractPlanUserInfo: jest.fn() }
  await dispatch(getDefaultContractPlan(5, screen))
  expect(sent).toHaveBeenLastCalledWith('/v1/contract/5/plan', 'GET', undefined, undefined)
  expect(screen.setState.mock.calls).toEqual([[{ contractPlan }]])
  // Both follow-ups depend on a real condition. With 7 the screen hears `[5, 7]`, contract first;
  // with `noPlan` or null the thunk returns right after `setState`.
  expect(screen.relationCondition.mock.calls).toEqual(contractPlan?.id ? [[contractPlan]] : [])
  expect(screen._getContractPlanUserInfo.mock.calls).toEqual(contractPlan?.id ? [[5, 7]] : [])
  expect(toast).not.toHaveBeenCalled()
})
