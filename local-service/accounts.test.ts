import { Client } from './testClient'

interface Account {
  id: number
  accountNo: string
  isDefault: boolean
}
interface Pair {
  aliAccount?: Account
  bankAccount?: Account
}

const typed = { accountType: 'BANK', accountNo: '6230580000001234567', accountName: '周子昂', isDefault: true }

test('each owner has one default of each type, and nobody touches the accounts of a colleague', async () => {
  const employee = await Client.start()
  const finance = employee.another()
  await employee.enter('13800000003')
  await finance.enter('13800000002')
  const cards = async () => (await employee.get<Account[]>('/v1/my/accounts/list?type=BANK')).data
  const defaults = async () => (await employee.get<Pair>('/v1/my/accounts/default')).data

  const [first] = (await cards()) as [Account]
  const before = await defaults()
  expect(before.bankAccount).toEqual(first)
  await employee.post('/v1/my/accounts', typed)
  const after = await defaults()
  expect([after.bankAccount?.accountNo, after.aliAccount]).toEqual([typed.accountNo, before.aliAccount])
  await employee.put(`/v1/my/accounts/${first.id}/default`)
  expect((await cards()).filter(({ isDefault }) => isDefault)).toEqual([first])

  const { id } = first
  expect((await finance.call('DELETE', `/v1/my/accounts/${id}`)).code).not.toBe(200)
  expect((await finance.put('/v1/my/accounts', { ...typed, accountId: id })).code).not.toBe(200)
  expect((await finance.put(`/v1/my/accounts/${id}/default`)).code).not.toBe(200)
  expect((await employee.post('/v1/my/accounts', { ...typed, accountNo: ' ' })).msg).toBe('请填写账号')
  expect(await defaults()).toEqual(before)
})
