/*
 * Checks the address book through the API: how counterparties and their accounts are created,
 * edited and searched, and how far a hidden phone number stays hidden. `search` gives both tests
 * one flat list of hits, whatever section they stand in.
 */
import { Client } from './testClient'

interface Account {
  id: number
  accountNo: string
  bankNo?: string
  accountName: string
}
interface Detail {
  contact: { id: number; name: string; corp: string; phone: string }
  aliAccount: Account[]
  bankAccount: Account[]
}
type Sections = { key: string; data: { id: number; name: string; phone: string; source?: string }[] }[]

const search = async (client: Client, text: string) => {
  const { data } = await client.get<Sections>(`/v1/contact/result/?params=${encodeURIComponent(text)}`)
  return data.flatMap((section) => section.data)
}

test('a counterparty is kept with its accounts, and an edit changes only what it names', async () => {
  const client = await Client.start()
  await client.enter('13800000003')
  const [card, alipay] = [
    { accountType: 'BANK', accountName: '新伙伴', accountNo: '622202120201', subBranchId: 33 },
    { accountType: 'ALIPAY', accountName: '新伙伴', accountNo: '13900000001' },
  ]
  // Both requests must be refused as a whole. The empty search afterwards proves that the second
  // did not leave a contact without its faulty account.
  expect((await client.post('/v1/contact', { name: ' ' })).code).not.toBe(200)
  expect((await client.post('/v1/contact', { name: '新伙伴', corp: '甲', aliAccounts: [{}] })).code).not.toBe(200)
  expect(await search(client, '新伙伴')).toEqual([])
  const accounts = { aliAccounts: [alipay], bankAccounts: [card] }
  await client.post('/v1/contact', { name: '新伙伴', corp: '甲', phone: null, ...accounts })
  expect(await search(client, '没有这个人')).toEqual([])
  // The default keeps the destructuring valid when nothing is found; the id 0 then makes the later
  // expectations fail instead.
  const [{ id } = { id: 0 }] = await search(client, '新伙伴')
  const detail = async () => (await client.get<Detail>(`/v1/contact/${id}`)).data
  const { aliAccount, bankAccount } = await detail()
  // The branch is sent as the number 33 in `subBranchId` and comes back as the text `bankNo`.
  expect(bankAccount).toMatchObject([{ accountNo: '622202120201', bankNo: '33' }])

  const removed = { ...aliAccount[0], delete: true }
  const added = { ...alipay, accountNo: 'a@b.example' }
  // Three cases in one list: an account with an id and `delete` goes, one without an id is added,
  // and one that is new and deleted at once is never kept. `corp` and `bankAccounts` are left out
  // and must survive.
  await client.put('/v1/contact', { id, name: '老伙伴', aliAccounts: [removed, added, { ...alipay, delete: true }] })
  expect(await detail()).toMatchObject({
    contact: { name: '老伙伴', corp: '甲' },
    aliAccount: [{ accountNo: 'a@b.example' }],
    bankAccount: [{ accountNo: '622202120201' }],
  })
})

test('what somebody hides is nowhere but with themselves', async () => {
  const own = await Client.start()
  const { id } = await own.enter('13800000003')
  const colleague = own.another()
  await colleague.enter('13800000002')
  await own.put('/v1/personal/hide', { hidePhone: true, hideEmail: false, hideQq: false, hideWechat: false })
  // Collects the three places where a number could show: the roster, the person's card, and the
  // number of hits when searching for it. Hiding blanks the first two and must also stop the
  // search from matching, as a hit would confirm the number.
  const seen = async (client: Client) => {
    const { data: roster } = await client.get<Sections>('/v1/employee/roster/v2')
    const card = await client.get<{ phone: string; email: string }>(`/v1/employee/roster/${id}`)
    const inRoster = roster.flatMap((section) => section.data).find((person) => person.id === id)
    return [inRoster?.phone, card.data.phone, (await search(client, '13800000003')).length]
  }
  expect(await seen(colleague)).toEqual(['', '', 0])
  expect(await seen(own)).toEqual(['13800000003', '13800000003', 1])
})
