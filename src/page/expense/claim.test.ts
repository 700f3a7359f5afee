/*
 * Checks how invoices become claims, what a claim keeps or passes on, and which bodies are sent
 * for new and for returned claims. The fixtures build on each other: invoice makes an item with
 * its picture, newClaims turns it into a claim, and claimOf adds the fee label and the accounting
 * set without which a claim is incomplete. The payee and payment helpers are the real ones, so a
 * change to the fields they set shows up here too.
 */
import { payContact, toAlipay, toCard } from '@/page/payment/form/payee'
import { payFees } from '@/page/payment/pay/payDetails'
import type { ExpenseDetailData } from '@/service/endpoints/reimburseApi'
import type { Receipt, ReceiptItem } from '@/service/receiptItem'
import { atMost, claimChecks, claimStart, copiedClaim, offerOf, keepFilled, newClaims, savedClaim } from './claim'
import type { ClaimEntry } from './claim'
import { changedClaimBody, newClaimBody } from './claimBody'
import { claimedInvoice } from './claimInvoices'

const user = { id: 1, name: '周子昂' }
const progress = { id: 4, name: '报销直接审批', auditors: [] }
const approval = { progress, auditors: [{ id: 9, name: '陈志远' }], copy: [] }
const place = { bank: '招商银行', subBranch: '城西支行', province: '浙江省', city: '杭州市' }
const card = toCard({ id: 7, accountNo: '6222', ...place })

const invoice = (number: string, total: number, more: Partial<Receipt> = {}): ReceiptItem => ({
  receipt: { type: 'GENERAL', number, total, items: [{ name: '纸' }], archived: true, ...more } as Receipt,
  resource: { resource: `key-${number}`, filename: `${number}.png` },
})
/**
 * Only getFiles returns what is passed in. Bodies of returned claims use the other two, so they
 * list no added or deleted files here.
 */
const files = (...items: object[]) => ({
  getFiles: () => items as never,
  getAddFile: () => [],
  getDeleteFile: () => [],
})

test('ticked invoices make one claim in front, the others one each, for what they still offer', () => {
  // Invoice 1 has 30 of its 100 verified and offers 70, which with 50.2 from invoice 3 makes
  // 120.2. Invoice 2 stands between them but still comes after the merged claim.
  const page = [
    invoice('1', 100, { verifiedAmount: 30, check: true }),
    invoice('2', 0.1, { verifiedAmount: undefined }),
    invoice('3', 50.2, { check: true }),
  ]
  const claims = newClaims(page, { ...claimStart, ...approval })
  expect(
    claims.map(({ receipts, amount, isMerged }) => [receipts.map(({ number }) => number), amount, isMerged]),
  ).toEqual([
    [['1', '3'], 120.2, true],
    [['2'], 0.1, false],
  ])
  // The goods lines are dropped from the claim's copy of the invoice; the page's own entry must
  // keep its line.
  expect(claims[0]!.receipts[0]!.items).toEqual([])
  expect(page[0]!.receipt.items).toHaveLength(1)
  expect(newClaims([invoice('4', 5, { check: true })], { ...claimStart, ...approval })[0]!.isMerged).toBe(true)
})

test('a claim keeps what was filled in as long as its invoices stay the same', () => {
  const start = { ...claimStart, ...approval }
  const before = newClaims([invoice('1', 100), invoice('2', 50)], start).map((claim) => ({ ...claim, remark: '投标' }))
  // Invoice 2 went from 50 to 45, so its claim no longer matches and starts with an empty remark.
  // Invoice 1 is unchanged, and its claim returns with remark and key.
  const after = keepFilled(newClaims([invoice('1', 100), invoice('2', 45)], start), before)
  expect(after.map(({ remark, amount }) => [remark, amount])).toEqual([
    ['投标', 100],
    ['', 45],
  ])
  expect(after[0]!.key).toBe(before[0]!.key)
})

test('another claim takes over what was filled in, but neither invoices nor the expenses that are paid only once', () => {
  const [first, second] = newClaims([invoice('1', 100), invoice('2', 50)], { ...claimStart, ...approval })
  const filled = { ...first!, ...payFees([{ id: 3, amount: 80 }]), remark: '投标', withProject: true }
  const copy = { ...second!, ...copiedClaim(filled) }
  // The date must come from filled: each claim takes its own Date.now(), and the two can differ by
  // a millisecond. The amount stays the 50 of the second invoice, not the 80 of the expense.
  expect(copy).toEqual({ ...second, date: filled.date, remark: '投标', withProject: true })
})

test('an invoice that comes in is to be paid; a class of seat that was read stays', () => {
  // The second invoice has an empty class of seat, which is filled with 经济舱.
  const seats = ['头等舱', ''].map((seatRank) => claimedInvoice(invoice('1', 1, { type: 'AIR', seatRank })).receipt)
  expect(seats).toMatchObject([
    { seatRank: '头等舱', property: 'IN', check: false, combine: true },
    { seatRank: '经济舱' },
  ])
})

/**
 * The invoice is a train ticket marked OUT on purpose, so that a test below can see it turned to
 * IN when a new claim is sent.
 */
const claimOf = (more: Partial<ClaimEntry>): ClaimEntry => ({
  ...newClaims([invoice('1', 100, { type: 'TRAIN', property: 'OUT' })], { ...claimStart, ...approval })[0]!,
  cause: { id: 5, name: '差旅费' },
  fromCompany: { id: 6, name: '一分公司' },
  ...more,
})

// Each row gives the fields that differ from claimOf and only those parts of the body that matter
// to it. In the first, a card is held but the way of paying is still cash, so the account goes out
// empty. In the last, a project is held while withProject is false, so it goes out empty as well,
// and of the two id lists only the one for trips is sent.
test.each<[what: string, form: Partial<ClaimEntry>, body: object]>([
  [
    'the user gets cash, whatever accounts are held',
    { ...card, amount: '80.5' },
    { client: '周子昂', clientId: 1, tradeType: 'CASH', payeeAccount: '', payeeBank: '', amount: '80.5', feeId: 5 },
  ],
  [
    'a contact is paid to a card',
    { ...payContact({ id: 3, name: '丁浩' }), ...card, payType: 'BANK' },
    { client: '丁浩', clientId: 3, payeeAccount: '6222', payeeBranch: '城西支行', city: '杭州市', detailType: 'NONE' },
  ],
  [
    'journeys are paid by Alipay, for a project that was given up',
    {
      ...toAlipay({ id: 8, accountNo: 'a@b.cn' }),
      payType: 'ALIPAY',
      project: { projId: 2, proj: '北引桥' },
      detailType: 'TRIP',
      orderDetailIdList: [31],
      feedDetailIdList: [32],
    },
    { payeeAccount: 'a@b.cn', payeeBank: '', proj: '', projId: '', detailType: 'TRIP', detailIds: [31] },
  ],
])('%s', (_, form, body) => {
  expect(newClaimBody(claimOf(form), user, files())).toMatchObject(body)
})

test('a new claim carries what was added to it and its pictures, not what its invoice has already', () => {
  // kept is marked noDeleted and must not appear among the documents. added comes first, then the
  // picture of the invoice. The type of a.b.jpg is everything after the first dot, b.jpg.
  const kept = { noDeleted: true, response: { id: 1, fileName: 'old.png', filePath: 'old' } }
  const added = { response: { filename: 'a.b.jpg', resource: 'new' } }
  const { documents, receipts } = newClaimBody(claimOf({}), user, files(kept, added))
  expect(documents).toMatchObject([
    { filePath: 'new', fileType: 'b.jpg' },
    { filePath: 'key-1', fileName: '1.png' },
  ])
  expect(receipts).toMatchObject([{ property: 'IN', archived: false, items: [] }])
})

/**
 * These offer 50, 70 and 100, together 220: both verified and verifying amounts are taken off the
 * total.
 */
const receipts = [
  { id: 1, total: 100, verifiedAmount: 50 },
  { id: 2, total: 100, verifyingAmount: 30 },
  { id: 3, total: 100 },
] as Receipt[]
const saved = (claim: object, more: Partial<ExpenseDetailData> = {}) =>
  savedClaim({ reimbursableExpense: { id: 8, ...claim }, receipts, ...more } as ExpenseDetailData, 1)

test('a saved claim asks for no more than is free, and sends only the changes', () => {
  const bank = { tradeType: 'BANK', payeeAccount: '6222', payeeBank: '招商银行' }
  const claim = saved({ amount: 300, client: '丁浩', clientId: 3, feeId: 5, title: '差旅费', ...bank })
  // The claim asked for 300 and is cut to 220. An empty amount counts as 0, is not above 5 and
  // stays empty; with an offer of -1 the result is 0, never a negative amount.
  expect([offerOf(receipts), claim.amount, atMost('', 5), atMost(9, -1)]).toEqual([220, 220, '', 0])
  // One of the removed invoices was saved under id 4. The other has no id, and an empty text takes
  // its place in delReceiptIds.
  const body = changedClaimBody(8, claim, {
    user,
    files: files(),
    removed: [invoice('4', 1, { id: 4 }), invoice('5', 1)],
  })
  expect(body).toMatchObject({
    id: 8,
    amount: '220.00',
    title: '差旅费',
    clientId: 3,
    payeeAccount: '6222',
    delReceiptIds: [4, ''],
    audit: { settingId: '' },
    addDocuments: [],
    deleteDocumentIds: [],
    receipts,
  })
  expect(body).not.toHaveProperty('documents')
  // Added as plain numbers these give 0.30000000000000004, so the 0.3 below needs decimal
  // addition. The ids are 0 and 1, which also shows that an id of 0 is not dropped.
  const tripDetails = [0.1, 0.2].map((amount, id) => ({ id, amount }))
  // The claim keeps its own amount of 5, although the trips add up to 0.3: savedClaim sets the
  // amount after the details.
  expect(saved({ amount: 5, detailType: 'TRIP' }, { tripDetails })).toMatchObject({
    amount: 5,
    detailType: 'TRIP',
    detailCount: 2,
    detailTotal: 0.3,
    orderDetailIdList: [0, 1],
  })
})

test('each form asks for what is missing in its own order', () => {
  // claimOf has filled in the cause and the accounting set, so only the amount, the payee and the
  // approval are left to ask for.
  const empty = { ...claimOf({ amount: '' }), ...payContact(null), progress: null }
  const texts = (amountFirst: boolean) =>
    claimChecks(empty, { place: '', payee: 'payee', day: 'day' }, amountFirst)
      .filter(([wrong]) => wrong)
      .map(([, text]) => text)
  expect(texts(true)).toEqual(['金额必须大于0', 'payee', '请选择审批流程'])
  expect(texts(false)).toEqual(['payee', '金额必须大于0', '请选择审批流程'])
})
