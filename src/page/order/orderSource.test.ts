/*
 * Checks that the three openers lead to the same bill page, directly for a configured document and
 * through a lookup for a repayment.
 */
import { Api } from '@/service/Api'
import { openAuditedSource, openOrderSource, openReported } from './orderSource'

test('documents of configured types, and whatever was repaid, open from every figure and order', async () => {
  const opened: unknown[] = []
  const screen = {
    navigation: { push: (...page: unknown[]) => opened.push(page) },
    // Runs the thunk at once without arguments, which is enough for the one that looks up a
    // repayment.
    dispatch: (action: () => unknown) => action(),
  } as unknown as Parameters<typeof openOrderSource>[1]
  const repaid = { repayment: { id: 5, objectId: 7, amount: 1, status: 'DONE', createTime: 1 } }
  jest.spyOn(Api, 'repaymentDetail').mockResolvedValue({ code: 200, data: repaid })
  openOrderSource({ type: 'SHEET', objectId: 7, action: 'EXPENSE' }, screen)
  openAuditedSource({ id: 1, type: 'SHEET', objectId: 7, action: 'EXPENSE' }, screen)
  openReported('SHEET', 7, 'PAY', screen)
  openAuditedSource({ id: 1, type: 'REPAYMENT', objectId: 5, action: 'INCOME' }, screen)
  // Lets the mocked reply be handled first, since that page is pushed asynchronously.
  await new Promise(setImmediate)
  expect(opened).toEqual(Array(4).fill(['BillDetailPage', { id: 7 }]))
})
