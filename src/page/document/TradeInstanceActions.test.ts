/*
 * Checks that the reply to an older request cannot overwrite a newer one. Two loads of the same
 * document start on one page, and their replies are released by hand in reverse order.
 */
import { Api } from '@/service/Api'
import type { TradeInstance } from '@/service/endpoints/tradeApi'
import { createAppStore } from '@/store/createAppStore'
import { getTradeInstanceDetail } from './TradeInstanceActions'
import type { BillState } from './TradeInstanceActions'

jest.mock('@/service/log')

test('a late reply does not bring back how a document stood before', async () => {
  const page = {
    state: { billData: null, isloading: true } as BillState,
    // Merges patches as a screen would; the loads need nothing else of it.
    setState(patch: Partial<BillState>) {
      page.state = { ...page.state, ...patch }
    },
  }
  // One release function per request, in the order of the calls.
  const answers: ((status: string) => void)[] = []
  jest
    .spyOn(Api, 'getTradeInstanceDetail')
    .mockImplementation(
      () =>
        new Promise((answer) =>
          answers.push((status) => answer({ code: 200, data: { id: 5, status } as unknown as TradeInstance })),
        ),
    )
  const { dispatch } = createAppStore()
  // Both have to start before either is answered, or nothing would overlap.
  const loads = [dispatch(getTradeInstanceDetail(5, page)), dispatch(getTradeInstanceDetail(5, page))]
  answers[1]?.('TERMINATE')
  await loads[1]
  answers[0]?.('AUDIT')
  await loads[0]
  expect(page.state).toEqual({ billData: { id: 5, status: 'TERMINATE' }, isloading: false })
})
