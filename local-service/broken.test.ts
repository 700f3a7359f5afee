/*
 * Sends junk and damaged forms to a running server as two people of one company, then compares
 * what is stored with snapshots taken beforehand. Forms are built once from stored rows; where an
 * operation refuses junk, each form is tried as it stands, and one that is accepted is sent again
 * with faults put into it. The snapshots cover the other company, the records owned by other
 * people and the answer codes of the list operations. One seeded generator makes the random
 * choices, so adding or moving a call changes every draw after it.
 */
import { areas } from './areas'
import type { Row } from './collections'
import { allRecords } from './collections'
import type { Company } from './companies'
import { companies } from './companies'
import { accountingSets } from './data/accountingSets'
import { cashAccounts } from './data/cashAccounts'
import { contacts } from './data/contacts'
import { contracts } from './data/contracts'
import { feeLabels } from './data/feeLabels'
import { invoiceTitles } from './data/invoiceApplications'
import { tradeTypes } from './data/tradeTypes'
import { accounts, someone } from './people'
import type { Route } from './routes'
import { createServer } from './server'
import { openSession } from './sessions'

type Form = Record<string, unknown>
type Owned = Row & { creatorId?: number; employeeId?: number }

/** The same throws in every run. */
function dice(seed: number) {
  // Each draw replaces `seed` and divides it by the modulus, so a seed such as 7 gives results
  // strictly between 0 and 1 and `pick` can't run past the end. The first draw from 7 is 337897 /
  // 2147483647, about 0.00016, which picks index 0. The product stays below 2 ** 53, so it is
  // exact.
  const next = () => (seed = (seed * 48_271) % 2_147_483_647) / 2_147_483_647
  return {
    chance: (part: number) => next() < part,
    // An empty list gives undefined in spite of the `!`, and still uses up a draw.
    pick: <Item>(items: readonly Item[]) => items[Math.floor(next() * items.length)]!,
  }
}

const junk = [null, '', {}, [], [null], [{}], { refers: {} }, 'x', -1, 1e308, '99999999999999', 'Infinity', true, 12345]

/** What people file in earnest. A broken call goes wrong in one place of it. */
function formsOf(company: Company): Form[] {
  // A collection without rows gives undefined, and JSON then drops that field from the body
  // instead of anything throwing here.
  const first = (rows: { id: number }[]) => rows[0]?.id
  const dataSetId = first(accountingSets.rows(company))
  const accountId = first(cashAccounts.rows(company))
  const clientId = first(contacts.rows(company))
  const contract = contracts.rows(company).find(({ plans, restricts }) => plans.length && !restricts.length)
  const audit = { auditors: [{ auditorId: someone(company, 'BOSS').id }], refers: [], settingId: '' }
  const documents = [{ fileName: 'a.png', filePath: 'a.png', fileType: 'png' }]
  const feeId = first(feeLabels.rows(company))
  const filed = { audit, documents, dataSetId, clientId, feeId, client: '李明', tradeType: 'CASH', title: '材料费' }
  const goods = [{ specification: '扣件', name: '扣件', price: '6', quantity: '20', totalPrice: '120' }]
  const invoice = { type: 'QUOTA', property: 'IN', code: '1330119711', total: 500, billingDate: 1.7e12, items: [] }
  const entry = { fee: '材料费', amount: '88', tradeType: 'CASH', client: '李明', detailType: 'NONE', invoiceIds: [] }
  const person = { name: '李明', phone: '13900000001', city: '杭州', address: '文一西路' }
  const application = { invoiceBillId: first(invoiceTitles.rows(company)), invoiceType: 'GENERAL', method: 'ELE' }
  return [
    { ...filed, label: 'borrow', type: 'NONE', amount: '100', day: 1.8e12, dayTime: 1.7e12, detailIds: [] },
    { ...filed, items: goods, useDate: 1.8e12, remark: '', verifiable: true },
    { ...filed, amount: '100', receipts: [{ ...invoice, number: '00000001' }], detailType: 'NONE' },
    { audit, receipt: { ...invoice, number: '00000002' }, orders: [{ orderId: 1, verifiedAmount: '1' }], remark: '' },
    { ...invoice, audit, documents, number: '00000003', invoiceType: 'QUOTA', invoiceProperty: 'IN', source: 'MANUAL' },
    { audit, amount: '9', contrId: contract?.id, planId: first(contract?.plans ?? []), emp: '李明', title: '首付款' },
    { audit, stampType: ['公章'], usage: '合同盖章', documents, proj: '', projId: '' },
    { ...audit, documents, templateId: first(tradeTypes.rows(company)), items: [entry], remark: '' },
    { ...application, buyerType: 'PERSONAL', amount: '9', buyer: '李明', items: goods, documents },
    { ...person, title: '路费', amount: '9', day: 1.7e12, invoiceIds: [], type: 'PERSONAL', taxNo: '1', remark: '' },
    {
      ...person,
      aliAccounts: [{ accountName: '李明', accountNo: '1' }],
      bankAccounts: [],
      accountName: '李明',
      accountNo: '1',
    },
    { accountId, fee: '1', tradePassword: '123456', mappers: [{ itemId: 1, accountId }], itemIds: [1], reason: '无' },
    { audit: 'REJECT', auditResult: '不同意', processId: 1, processIds: [1], reason: '无' },
  ]
}

/**
 * Lists the path to every key at every depth, containers included: { a: [{ b: 1 }] } gives ['a'],
 * ['a', '0'] and ['a', '0', 'b']. A fault can thus replace a whole list as well as a single value
 * in it.
 */
const places = (value: unknown, at: string[] = []): string[][] =>
  typeof value === 'object' && value
    ? Object.entries(value).flatMap(([name, each]) => [[...at, name], ...places(each, [...at, name])])
    : []

/**
 * Copies each level along the path and shares the rest, so the form itself stays intact for the
 * next fault and the next route.
 */
function replaced(form: unknown, [name, ...rest]: string[], by: unknown): unknown {
  if (name === undefined) return by
  const copy = (Array.isArray(form) ? [...(form as unknown[])] : { ...(form as Form) }) as Form
  copy[name] = replaced(copy[name], rest, by)
  return copy
}

/** With a number in place of every text. */
const withNumbers = (form: Form) =>
  JSON.parse(JSON.stringify(form, (_name, value: unknown) => (typeof value === 'string' ? 12345 : value))) as Form

const routes = areas.flatMap((area) => area.routes)
/**
 * Paths with a parameter are left out, since these reads are made with one fixed query and no
 * record id.
 */
const lists = routes.filter(({ method, path }) => method === 'GET' && !/:|viewed/.test(path))

test('no broken call harms the service, other people or another company', async () => {
  const faults = jest.spyOn(console, 'error').mockImplementation()
  const { chance, pick } = dice(7)
  const server = createServer()
  const address = await server.listen({ host: '127.0.0.1', port: 0 })
  const [company, other] = [...companies.values()] as [Company, Company]
  const forms = formsOf(company)
  // Counts the answers with code 500, to be held against the number of logged errors at the end.
  let faulty = 0
  const signedIn = (role: string) => {
    const { id, userId } = someone(company, role)
    const { accessToken } = openSession(accounts.get(userId)!, company.id)
    const headers = { authorization: `Bearer ${accessToken}`, 'content-type': 'application/json' }
    const call = async (method: Route['method'], url: string, body?: unknown) => {
      const answer = await fetch(`${address}/mapi${url}`, { method, headers, body: body ? JSON.stringify(body) : null })
      // A code such as 'E10001' becomes NaN here, which counts neither as accepted nor as a fault.
      return { status: answer.status, code: Number(((await answer.json()) as { code: unknown }).code) }
    }
    return { id, call }
  }
  const people = [signedIn('EMPLOYEE'), signedIn('FINANCE')] as const

  /** Calls an operation for records that it may or may not be about, and answers whether it took that. */
  const send = async ({ call }: (typeof people)[number], { method, path, collection = '' }: Route, form: unknown) => {
    // About one call in ten takes its ids from the other company, which must still come out
    // unchanged.
    const records = allRecords(chance(0.9) ? company : other)
    // A route that names no collection, or one that isn't found, gets ids from a collection drawn
    // at random.
    const rows = records.get(collection) ?? pick([...records.values()])
    const id = () => String(pick(rows)?.id)
    // `replace` calls `id` once for each parameter, so two parameters in one path may name
    // different records.
    const url = `${path.replace(/:\w+/g, id)}?id=${id()}&type=${String(pick(junk))}&pageSize=${String(pick(junk))}`
    // An id in the form itself wins over the drawn one. Junk lists are spread into records too:
    // [null] becomes an id and a key '0'.
    const whole = form && typeof form === 'object' ? { id: id(), ...form } : form
    // These operations take a list, so the form is wrapped; otherwise it would be refused for its
    // shape before its fields were looked at.
    const body = /batch|invoice(\/sheet)?$/.test(path) ? [whole] : whole
    const { status, code } = await call(method, url, method === 'GET' ? null : body)
    // Refusals and faults also come with HTTP status 200 and differ only in `code`. The url is
    // compared along with the status so that a failure shows which call it was.
    expect([url, status]).toEqual([url, 200])
    if (code === 500) faulty += 1
    return code === 200
  }
  const query = 'pageSize=999&type=PAY&action=PAY&property=IN&label=borrow&param=a&params=a&keyword=a&name=a'
  const readLists = async () => {
    const codes: Form = {}
    for (const { id, call } of people) {
      for (const { path } of lists) codes[`${id} ${path}`] = (await call('GET', `${path}?${query}`)).code
    }
    return codes
  }
  // The owner is `employeeId`, or `creatorId` where that is undefined; rows without an owner are
  // skipped. Rows are kept as text, so later changes can't alter the snapshot, and sorted, so
  // their order doesn't matter.
  const ofOthers = () =>
    [...allRecords(company).values()]
      .flat()
      .filter(({ creatorId, employeeId = creatorId }: Owned) => employeeId && employeeId !== people[0].id)
      .map((row) => JSON.stringify(row))
      .sort()
  // The lists are read first, so anything that reading itself stores is already in both snapshots.
  const [read, theirs, elsewhere] = [await readLists(), ofOthers(), JSON.stringify([...allRecords(other)])]

  for (const person of people) {
    for (const route of routes) {
      const takesAll = await send(person, route, pick(junk))
      // Forms are skipped when bare junk was accepted. Otherwise each of the 13 forms costs one
      // call, or seven if it is accepted: itself, the version with numbers and five single faults.
      // That makes at most 1 + 13 * 7 = 92 calls for a route and person.
      for (const form of takesAll || route.method === 'GET' ? [] : forms) {
        // What an operation takes in earnest it may also take with a fault in it.
        if (!(await send(person, route, form))) continue
        await send(person, route, withNumbers(form))
        for (let time = 0; time < 5; time++) await send(person, route, replaced(form, pick(places(form)), pick(junk)))
      }
    }
    // Has to run before the second person's calls, because the snapshot is of records that aren't
    // the first person's, and the second may own or change some of those.
    if (person === people[0]) expect(ofOthers()).toEqual(theirs)
  }
  expect(JSON.stringify([...allRecords(other)])).toBe(elsewhere)
  // Whatever broke was answered, and what was kept breaks nothing later.
  expect(faults).toHaveBeenCalledTimes(faulty)
  // Compares codes only, since the contents of the lists may rightly have changed.
  expect(await readLists()).toEqual(read)
  // The count must not have grown: reading the lists again may log nothing, even where the code
  // stayed the same.
  expect(faults).toHaveBeenCalledTimes(faulty)
  await server.close()
}, 120_000)
