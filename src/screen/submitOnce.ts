import { isLost, TransportFailure } from '@/service/ApiReply'
import type { ApiReply, Id, Paged } from '@/service/ApiReply'
import { login, session } from '@/service/session'
import { Tool } from '@/service/Tool'
import { allOpen, closeQuestion, openQuestion } from './questions'
import type { Mark, Place, Question } from './questions'
import { unseen } from './unseen'

interface Found {
  answer: 'arrived' | 'missing' | 'slow' | 'unknown'
  mark: Mark
}

/** What a form sent when its answer got lost. It goes with the form: nothing that was typed stays behind. */
const sentBy = new WeakMap<object, { question: Question; operation: unknown; content: string }>()

/** A pay password is no part of what is sent, and never waits in memory. */
const withoutSecret = (field: string, value: unknown) => (field === 'tradePassword' ? undefined : value)

/** Pressing again looks first and keeps what was typed: nobody is sent elsewhere but who has to decide. */
const texts = {
  looking: '未收到回复，正在核对提交结果，请稍候',
  unsure: '未收到回复，不确定是否已提交，请稍后重试，不会重复提交',
  // What is told before anything is sent.
  arrived: '上次提交已成功，本次未提交，请先在“…”中核对',
  slow: '上次提交可能仍在处理，本次未提交，请稍后重试',
  unknown: '暂时无法核对上次提交，本次未提交，请稍后重试',
}
const unsure = (text: string) => new TransportFailure('unsure', undefined, text)

/**
 * Sends what has to arrive once, for `ask`. An answer that got lost is no refusal: the place tells whether the matter
 * has arrived, at once and, while that is open, before anything else is sent there. What has arrived counts as answered
 * for the same form with the same content; everybody else is told, and presses again or not. `arrived` is the new mark
 * when the answer itself got lost.
 */
export async function submitOnce<Sent extends unknown[], Data>(
  form: object,
  place: Place,
  operation: (...sent: Sent) => Promise<ApiReply<Data>>,
  ...sent: Sent
): Promise<ApiReply<Data | null> & { arrived?: string }> {
  const { userId } = session
  const { number } = login
  const content = JSON.stringify(sent, withoutSecret)
  const answered = (mark: Mark) => ({ code: 200, data: null, arrived: String(mark) })
  sentToLook = 0
  for (const question of await allOpen()) {
    if (!isOpenAt(place, question)) continue
    const asked = 'mark' in question.place ? question.place : place
    const { answer, mark } = await settle(question, asked, number)
    if (answer === 'slow' || answer === 'unknown') throw unsure(texts[answer])
    closeQuestion(question)
    if (answer === 'missing') continue
    const own = sentBy.get(form)
    if (own?.question === question && own.operation === operation && own.content === content) return answered(mark)
    unseen(() => asked.refresh?.())
    sentToLook = Date.now()
    throw unsure(texts.arrived.replace('…', place.lookIn ?? place.name))
  }
  const before = await place.mark()
  const question: Question = { userId, place, before, mayComeUntil: Date.now() + 30_000, isUnderWay: true }
  await openQuestion(question)
  try {
    const reply = await operation(...sent)
    closeQuestion(question)
    return reply
  } catch (failure) {
    if (!isLost(failure)) {
      closeQuestion(question)
      throw failure
    }
    question.isUnderWay = false
    question.mayComeUntil = Date.now() + mayTake(failure)
    sentBy.set(form, { question, operation, content })
    const { answer, mark } = await settle(question, place, number)
    if (answer === 'missing') throw failure
    if (answer === 'arrived') {
      closeQuestion(question)
      return answered(mark)
    }
    void keepLooking(question, place, number, tenMinutes).then((found) => {
      if (found.answer === 'arrived') unseen(() => place.refresh?.())
    })
    throw unsure(texts.unsure)
  }
}

const tenMinutes = 600_000

/**
 * How long the service may still be at it. One that has answered is done. A gateway says with 504 that it is slow, with
 * 502 and 503 that the line to it broke.
 */
function mayTake({ kind, status = 0 }: TransportFailure) {
  if (kind === 'timeout' || status === 504) return 30_000
  return kind === 'status' && ![502, 503].includes(status) ? 0 : 15_000
}

function isOpenAt({ name, records }: Place, { userId, place, mayComeUntil, isUnderWay }: Question) {
  if (isUnderWay || userId !== session.userId || name !== place.name) return false
  if (!records || !place.records) return !records && !place.records
  // A record that is gone never tells. Those that were changed along with it are free again after a while.
  const shared = place.records.map(String)
  return Date.now() < mayComeUntil + tenMinutes && records.some((id) => shared.includes(String(id)))
}

/** Whoever refuses to tell doesn't say no: a service that restarts refuses everything for a while. */
async function look({ before, mayComeUntil }: Question, place: Place): Promise<Found> {
  const missing = Date.now() < mayComeUntil ? 'slow' : 'missing'
  try {
    const mark = await place.mark(before)
    return { answer: mark > before ? 'arrived' : missing, mark }
  } catch {
    return { answer: 'unknown', mark: before }
  }
}

/** The line is often back in a second, and the service done in a few: the user waits for that, and is told why. */
async function settle(question: Question, place: Place, number: number) {
  const telling = [500, 4500].map((ms) => setTimeout(() => Tool.showToast(texts.looking), ms))
  const found = await keepLooking(question, place, number, 8000)
  telling.forEach(clearTimeout)
  // The login page says why it is there, and nothing may take the place of that.
  if (login.number !== number) throw new TransportFailure('signedOut')
  return found
}

/** Looks ever more seldom until it is known, for so many milliseconds at most, and no longer than that login lasts. */
async function keepLooking(question: Question, place: Place, number: number, ms: number) {
  const end = Date.now() + ms
  let found = await look(question, place)
  for (let pause = 1000; isOpen(found) && Date.now() < end && login.number === number; pause *= 1.2) {
    await new Promise((passed) => setTimeout(passed, Math.min(pause, end - Date.now())))
    found = await look(question, place)
  }
  return found
}
const isOpen = ({ answer }: Found) => answer === 'slow' || answer === 'unknown'

let sentToLook = 0
/** Whoever has just been sent to another page may leave this one unasked. The next form asks again. */
export function wasSentToLook() {
  const was = Date.now() < sentToLook + 30_000
  sentToLook = 0
  return was
}

type Listing<Row> = (paging: { pageNum: number; pageSize: number }) => Promise<{ data: Paged<Row> | null }>

/** The mark of a list with the newest rows first. `mayBe` leaves out what is surely not what was sent. */
export const newest =
  <Row extends { id: Id }>(
    list: Listing<Row>,
    mayBe = (_row: Row): boolean | Promise<boolean> => true,
  ): Place['mark'] =>
  async (before) => {
    const { data } = await list({ pageNum: 1, pageSize: 50 })
    if (before && !data?.list) throw new TransportFailure('unreadable')
    const rows = data?.list ?? []
    if (before === undefined) return highest(rows)
    const fresh = rows.filter((row) => highest([row]) > before)
    const may = await Promise.all(fresh.map(mayBe))
    return highest(fresh.filter((_, index) => may[index]))
  }

const highest = (rows: readonly { id: Id }[]) =>
  rows
    .filter(({ id }) => /^\d+$/.test(String(id)))
    .map(({ id }) => BigInt(id))
    .reduce<Mark>((one, other) => (other > one ? other : one), 0)

/** The mark of a change that leaves no row of its own: the record shows it, or it doesn't. */
export const whether =
  (isSo: () => Promise<boolean>): Place['mark'] =>
  async (before) =>
    before === undefined ? 0 : Number(await isSo())
