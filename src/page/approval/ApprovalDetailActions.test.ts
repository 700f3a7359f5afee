/*
 * Checks how an approval reaches a page. The first test fakes only the HTTP reply, so the real
 * thunk and the Push listener run between that reply and `page.state`. The second fakes the stamp
 * read itself and looks at what is pushed to navigation.
 */
import { getStampApproval } from '@/page/stamp/StampDetailActions'
import { Api } from '@/service/Api'
import type { AuditedDetail } from '@/service/endpoints/approvalApi'
import { HttpClient } from '@/service/HttpClient'
import { Push } from '@/service/push'
import { createAppStore } from '@/store/createAppStore'
import { updateApprovalProgress } from './ApprovalDetailActions'

jest.mock('@/service/log')

const detail = (id: number, status: string) => ({ process: { id, status } }) as AuditedDetail
const request = jest.spyOn(HttpClient, 'sendRequest')

test('an open page follows its own approval, whatever kind of document it shows', async () => {
  const page = {
    state: { approvalDetail: detail(7, 'AUDIT') },
    setState(patch: { approvalDetail: AuditedDetail }) {
      page.state = patch
    },
  }
  const end = Push.addApprovalProcessChangeListener(page)
  const change = async (processType: string, answer: AuditedDetail) => {
    request.mockResolvedValueOnce({ code: 200, data: answer })
    await createAppStore().dispatch(updateApprovalProgress({ processType, objectId: 5 }))
    // Drops a reply that no request took, which would otherwise stay queued and answer the next
    // change.
    request.mockReset()
    return page.state.approvalDetail.process?.status
  }
  // The page shows run 7, so a reply about run 8 must leave it alone.
  expect(await change('AUDIT_STAMP', detail(8, 'REJECT'))).toBe('AUDIT')
  // The id matches here, yet this type brings nothing to the page.
  expect(await change('AUDIT_COMMON', detail(7, 'REJECT'))).toBe('AUDIT')
  expect(await change('AUDIT_CONTR_PAY', detail(7, 'ACCEPT'))).toBe('ACCEPT')
  end()
  // Once the listener has ended, the page keeps the ACCEPT it got before.
  expect(await change('AUDIT_STAMP', detail(7, 'TERMINATE'))).toBe('ACCEPT')
})

test('a document opens with its approval, from where it was asked for', async () => {
  jest.spyOn(Api, 'stampApprovalDetail').mockResolvedValue({ code: 200, data: detail(7, 'AUDIT') })
  const push = jest.fn()
  await createAppStore().dispatch(getStampApproval(5, 'Approval_Other', '用章', { navigation: { push } as never }))
  expect(Api.stampApprovalDetail).toHaveBeenCalledWith(undefined, '5/audit')
  const params = { type: 'Approval_Other', navTitle: '用章', approvalDetail: detail(7, 'AUDIT') }
  expect(push).toHaveBeenCalledWith('StampApprovalDetail', params)
})
