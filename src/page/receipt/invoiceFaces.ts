/*
 * Describes, for each type of invoice, which rows a page shows and in which order, once for typing
 * and once for reading. Small builders make the single rows, numbered puts code and number before
 * them, and faces maps the type constants to the results. All faces are built once when the module
 * loads, so the builders and shared rows must be initialised above the first face. faceOf is the
 * way in and falls back to a plain face.
 */
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'

interface Text {
  kind: 'text'
  field: 'number' | 'code' | 'checkCode' | 'buyerTin' | 'shiftNo' | 'fromAddr' | 'toAddr' | 'person'
  hint: string
  longest?: number
}
interface Money {
  kind: 'amount'
  field: 'amount' | 'taxAmount' | 'total'
  hint: string
}
interface Day {
  kind: 'day'
  /**
   * A function and not a field name, because the day of a journey can come from either of two
   * fields.
   */
  dayOf: (invoice: ReceiptData) => ReceiptData['billDate']
}
/** One row on the face of an invoice. */
export type FaceRow = { name: string; optional?: boolean } & (Text | Money | Day | { kind: 'seat' })

/** The rows from top to bottom, as they are typed and as they are read. */
interface Face {
  typed: FaceRow[]
  read: FaceRow[]
}

/**
 * The hint comes before these in text, so a row that needs only a limit has to repeat the default
 * hint, as the passenger of a flight does.
 */
type TextMore = Pick<Text, 'longest'> & Pick<FaceRow, 'optional'>
const text = (name: string, field: Text['field'], hint = '请输入', more: TextMore = {}): FaceRow => ({
  kind: 'text',
  name,
  field,
  hint,
  ...more,
})
/**
 * Unlike text, it always writes optional, so an amount is required unless true is passed.
 */
const money = (name: string, hint = '请输入', field: Money['field'] = 'total', optional = false): FaceRow => ({
  kind: 'amount',
  name,
  field,
  hint,
  optional,
})
const issued = (name = '开票日期'): FaceRow => ({ kind: 'day', name, dayOf: ({ billDate }) => billDate })
const travelled = (name = '出行日期'): FaceRow => ({
  kind: 'day',
  name,
  // An empty useDate also falls back to billDate, since || skips '' as well as undefined.
  dayOf: ({ useDate, billDate }) => useDate || billDate,
})
const seat = (name = '座位等级'): FaceRow => ({ kind: 'seat', name })

const code = text('发票代码', 'code', '请输入10或12位发票代码', { longest: 12 })
const number = text('发票号码', 'number', '请输入8位发票号码', { longest: 8 })
/** The code stands first where both are typed, the number where they are read. */
const numbered = (rows: FaceRow[], read = rows): Face => ({
  typed: [code, number, ...rows],
  read: [number, code, ...read.map((row) => ({ ...row, optional: row === buyer }))],
})
/**
 * numbered finds this row by identity, so it has to be passed on as this very object; a copy would
 * become required. Other rows lose their optional mark when read.
 */
const buyer = text('购买方税号', 'buyerTin')

/**
 * needsNet turns the net amount from optional to required; the tax stays optional either way.
 */
const vat = (needsNet: boolean) =>
  numbered(
    [
      issued(),
      text('校验码', 'checkCode', '请输入20位校验码', { longest: 20 }),
      money('合计金额（元）', '请输入合计金额', 'amount', !needsNet),
      money('合计税额（元）', '请输入合计税额', 'taxAmount', true),
      money('价税合计', '请输入价税合计'),
    ],
    [buyer, issued(), money('价税合计')],
  )

/**
 * Both places may be left empty when typed. numbered reuses the rows for reading, where it sets
 * their optional to false.
 */
const journey = (from: FaceRow, to: FaceRow, ...rows: FaceRow[]) =>
  numbered([
    { ...from, optional: true },
    { ...to, optional: true },
    ...rows,
    issued('出行日期'),
    money('金额（元）', '请输入金额'),
  ])

const station = (name: '起点站' | '终点站') =>
  text(name, name === '起点站' ? 'fromAddr' : 'toAddr', `请输入${name}名称`)

/**
 * Typed and read flights differ in the name of the seat row alone. Flights and trains skip
 * numbered and so have no rows for code and number.
 */
const flight = (seatName: string) => [
  text('航班号', 'shiftNo'),
  text('出发', 'fromAddr', '请输入出发地名称'),
  text('到达', 'toAddr', '请输入到达地名称'),
  seat(seatName),
  travelled(),
  text('出行人', 'person', '请输入', { longest: 21 }),
  money('金额'),
]
const train = [
  text('车次', 'shiftNo'),
  station('起点站'),
  station('终点站'),
  seat(),
  travelled(),
  text('出行人', 'person'),
  money('金额（元）'),
]
/**
 * Shared by the general and the roll invoice, so changing it changes both.
 */
const general = vat(false)
const other = numbered([issued(), money('价税合计', '请输入价税合计')])

const faces: Partial<Record<string, Face>> = {
  [Constants.Invoice_Type_DEDICATED]: vat(true),
  [Constants.Invoice_Type_GENERAL]: general,
  [Constants.Invoice_Type_ROLL]: general,
  [Constants.Invoice_Type_TAXI]: numbered([issued('乘坐日期'), money('金额')], [travelled('乘坐日期'), money('金额')]),
  [Constants.Invoice_Type_TRAIN]: { typed: train, read: train },
  [Constants.Invoice_Type_AIR]: { typed: flight('舱位等级'), read: flight('座位等级') },
  [Constants.Invoice_Type_QUOTA]: numbered([issued(), money('价税合计')]),
  [Constants.Invoice_Type_PRINTED]: numbered(
    [issued(), money('价税合计(小写)', '请输入价税合计')],
    [issued(), money('价税合计')],
  ),
  [Constants.Invoice_Type_VANSCAR]: journey(
    station('起点站'),
    station('终点站'),
    text('出行人', 'person', '请输入出行人全名'),
  ),
  [Constants.Invoice_Type_ROAD]: journey(
    text('入口', 'fromAddr', '请输入入口名称'),
    text('出口', 'toAddr', '请输入出口名称'),
  ),
}

/** The face of that type of invoice; an unknown one looks like "其他票据". */
export const faceOf = (type = ''): Face => faces[type] ?? other
