/*
 * Checks the bodies sent for a new booking and for a correction, with one chosen approval and
 * project shared by both tests. Entries are built by the functions the wizards use, then overlaid
 * with the choices a user would make.
 */
import type { Receipt } from '@/service/receiptItem'
import { newReceiptItem } from '@/service/receiptItem'
import { bookingBody, correctionBody, newAccountingEntry, savedAccountingEntry } from './accounting'

const progress = { id: 4, name: '发票两级审批', auditors: [] }
/**
 * Chosen below in reverse, finance first, to show that `idx` follows the order of choice and not
 * the ids.
 */
const [boss, finance] = [
  { id: 1, name: '陈志远' },
  { id: 2, name: '林晓雯' },
]
const project = { projId: 9, proj: '钱塘江大桥' }
const chosen = { progress, auditors: [finance, boss], copy: [], withProject: true, project, remark: '急用' }
const audit = {
  auditors: [
    { auditor: '林晓雯', auditorId: 2, idx: 1 },
    { auditor: '陈志远', auditorId: 1, idx: 2 },
  ],
  refers: [],
  settingId: 4,
}
/**
 * The name has no extension, and the expected `fileType` is then the whole name.
 */
const file = { response: { resource: 'key', filename: 'scan' } }

test('a booking carries the invoice whole, and leaves the one on the screen as it is', () => {
  const { receipt } = newReceiptItem('TRAIN')
  // One line with three gaps: the blank name becomes '无', the empty rate 0, and the missing
  // `taxPrice` 0.
  const items = [{ name: ' ', taxRate: '', totalPrice: 5, quantity: 2 }]
  const entry = { ...newAccountingEntry({ receipt: { ...receipt, items }, resource: null }), ...chosen }
  expect(bookingBody(entry, [file])).toEqual({
    ...receipt,
    ...project,
    property: 'IN',
    source: 'MANUAL',
    remark: '急用',
    audit,
    documents: [{ cover: false, fileName: 'scan', filePath: 'key', fileType: 'scan' }],
    items: [{ name: '无', taxRate: 0, taxPrice: 0, totalPrice: 5, quantity: 2 }],
  })
  // `toBe` compares identity: filling the gaps must build new lines and leave the array on the
  // screen in place.
  expect(entry.receipt.items).toBe(items)
  // The project is still in the entry here; the switch alone empties both fields.
  expect(bookingBody({ ...entry, withProject: false }, [])).toMatchObject({ proj: '', projId: '', documents: [] })
})

test('a correction works on a copy, and sends the changes of its files', () => {
  // Has only a `billingDate`, yet the body below must carry 5 as `useDate` too.
  const receipt = {
    id: 3,
    type: 'TAXI',
    billingDate: 5,
    total: 12.5,
    archived: false,
    remark: '旧',
    projId: 9,
  } as Receipt
  // Comes as a list of one, or an empty list without a receipt, hence the destructuring.
  const [entry] = savedAccountingEntry({ receipt, process: { ...project, id: 1 } as never })
  expect(entry).toMatchObject({ project, remark: '旧', progress: null })
  expect(entry!.receipt).not.toBe(receipt)
  // A removed file is still sent, with its id and `deleted` set, while the newly added one has the
  // id null.
  const removed = { response: { id: 8, fileName: 'a.png', filePath: 'b', deleted: true } }
  expect(correctionBody({ ...entry!, ...chosen }, [file, removed])).toMatchObject({
    id: 3,
    audit,
    billingDate: 5,
    useDate: 5,
    total: '12.50',
    amount: 0,
    person: '',
    items: [],
    ...project,
    documents: [
      { id: null, deleted: false, filePath: 'key' },
      { id: 8, deleted: true, filePath: 'b' },
    ],
  })
})
