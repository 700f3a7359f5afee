/*
 * Checks that a failed request for a contract's conditions isn't taken for "it has none". A small
 * stateful form feeds the rows, while the real store and thunk run and only the HTTP call is
 * replaced.
 */
import { act, fireEvent, render, screen as shown } from '@testing-library/react-native'
import { useState } from 'react'
import { noPlan } from '@/component/wheel/contractPlans'
import { getContractPlan } from '@/page/chargeup/BillingActions'
import { HttpClient } from '@/service/HttpClient'
import { createAppStore } from '@/store/createAppStore'
import { ContractChoiceRows } from './ContractChoiceRows'
import type { RelationPick } from './relation'

jest.mock('@/service/log')

const { dispatch } = createAppStore()
const contract = { id: 5, shortName: '食堂改造' }

/** A form whose first try to load the conditions has failed. */
function Form() {
  // A contract with a null plan means that its conditions are not known yet.
  const [state, setState] = useState<Pick<RelationPick, 'contract' | 'contractPlan'>>({ contract, contractPlan: null })
  const screen = {
    state,
    // Merges each patch into the newest state, so the contract survives when only the plan is set.
    setState: (patch: object) => setState((held) => ({ ...held, ...patch })),
    dispatch,
  }
  // `needsPlan` matters here: without it the row would show `noPlan` for a null plan, and the
  // first expectation would fail.
  return <ContractChoiceRows screen={screen} chooseContract={() => {}} openPlans={getContractPlan} needsPlan />
}

test('whether a contract has conditions is asked again on the next tap', async () => {
  const sent = jest.spyOn(HttpClient, 'sendRequest')
  await render(<Form />)
  // The asynchronous `act` lets the request's promise settle and the form render before the next
  // expectation.
  const tap = () => act(async () => fireEvent.press(shown.getByText('合同条件')))
  sent.mockRejectedValueOnce({ code: 500, msg: '稍后再试' })
  await tap()
  expect(shown.queryByText(noPlan.title)).toBeNull()
  // An empty list is a real answer, so now the form takes `noPlan` and the row shows its title.
  sent.mockResolvedValueOnce({ code: 200, data: [] })
  await tap()
  expect(shown.getByText(noPlan.title)).toBeTruthy()
})
