/*
 * Checks over HTTP that the approval rows in one employee's list lead to records that can be
 * opened, and that withdrawing an approval shows in its record too. The paths table turns the type
 * of a row into the address of its record.
 */
import { Client } from './testClient'

interface Filed {
  objectId: number
  type: string
  status: string
}

const paths: Record<string, string> = {
  AUDIT_STAMP: 'stamp/:id/audit',
  AUDIT_CONTRACT: 'contract/:id/audit',
  AUDIT_CONTR_PLAN: 'contract/plan/:id',
  AUDIT_CONTR_PAY: 'contract/balance/:id/auditv3',
  AUDIT_EXPENSE: 'reimburse/:id/audit/v2',
  AUDIT_PURCHASE_PAY: 'purchase/:id/audit',
  AUDIT_PURCHASE_PLAN: 'purchase/plan/:id',
  AUDIT_RECEIPT: 'receipt/:id/audit',
  AUDIT_VERIFY: 'verfication/:id/audit',
  AUDIT_COMMON: 'commonaudit/:id',
}

test('a record stands behind every approval row, and follows its approval', async () => {
  const employee = await Client.start()
  await employee.enter('13800000003')
  const { data } = await employee.get<{ list: Filed[] }>('/v1/process/page/starterv2?pageNum=1&pageSize=99')
  for (const [type, path] of Object.entries(paths)) {
    const filed = data.list.filter((row) => row.type === type)
    // Without a row of each type the loop below would pass without checking anything. The type
    // stands in the pair so that a failure names it.
    expect([type, filed.length > 0]).toEqual([type, true])
    for (const { objectId } of filed) {
      const answer = await employee.get(`/v1/${path.replace(':id', String(objectId))}`)
      expect([type, Number(answer.code)]).toEqual([type, 200])
    }
  }

  const waiting = data.list.find(({ type, status }) => type === 'AUDIT_CONTRACT' && status === 'AUDIT')!
  // Fetches anew on each call, since the last check needs the status after the withdrawal.
  const read = async () => (await employee.get<Contract>(`/v1/contract/${waiting.objectId}/audit`)).data
  const { process, settle, plans } = await read()
  // The settlement has to list the payment plans completely and in the same order.
  expect(settle.settleProgressList.map(({ title }) => title)).toEqual(plans.map(({ title }) => title))
  await employee.post(`/v1/process/${process.id}/withdraw`)
  expect(await read()).toMatchObject({ contract: { status: 'WITHDRAW' }, process: { status: 'WITHDRAW' } })
})

interface Contract {
  process: { id: number }
  plans: { title: string }[]
  settle: { settleProgressList: { title: string }[] }
}
