import { isLost, timedOut, TransportFailure } from '@/service/ApiReply'
import type { ApiReply, Id, Paged } from '@/service/ApiReply'
import { session } from '@/service/session'
import { unseen } from './unseen'

/** Where it shows that the service has something. */
export interface Place {
  /** What the user knows it by. All that appears there shares one open question, whatever page sends it. */
  name: string
  /** The records that it is about, where the place is a part of them: those of others are no question then. */
  records?: readonly (number | string)[]
  /**
   * Reads a number that grows with all that arrives there: the highest id of a list, how many answers a run has. With
   * the number from before, only what may be the matter itself counts.
   */
  mark(before?: number): Promise<number>
  /** Has its pages load anew: where the user is sent to look, what has arrived must stand. Runs `unseen`. */
  refresh?(): void
}

/** Something was sent, and nobody knows yet whether it has arrived. */
interface Question {
  userId: string
  place: Place
  before: number
  /** Until then a slow service may still be at it: that nothing is there proves nothing. */
  mayComeUntil: number
}

const questions = new Set<Question>()

const isOpenAt = ({ name, records }: Place, question: Question) =>
  question.userId === session.userId &&
  question.place.name === name &&
  (!records ||
    !question.place.records ||
    records.some((id) => question.place.records?.map(String).includes(String(id))))

/** What a form sent when its answer got lost. It goes with the form: nothing that was typed stays behind. */
const sentBy = new WeakMap<object, { question: Question; operation: unknown; content: string }>()

/** A pay password is no part of what is sent, and never waits in memory. */
const withoutSecret = (field: string, value: unknown) => (field === 'tradePassword' ? undefined : value)

const unsure = (words: string, { name }: Place) =>
  new TransportFailure('unsure', undefined, words.replace('…', `在“${name}”中核对`))
const texts = {
  unknown: '网络中断，不确定是否已提交，请…',
  slow: '上次提交可能仍在处理，请稍后…',
  arrived: '上次提交已成功，本次未提交，请先…',
}

/**
 * Sends what has to arrive once, for `ask`. An answer that got lost is no refusal: the place tells whether the matter has
 * arrived, at once and, while that is open, before anything else is sent there. What has arrived counts as answered for
 * the same form with the same content; everybody else is told, and presses again or not. `arrived` is the new mark when
 * the answer itself got lost.
 */
export async function submitOnce<Sent extends unknown[], Data>(
  form: object,
  place: Place,
  operation: (...sent: Sent) => Promise<ApiReply<Data>>,
  ...sent: Sent
): Promise<ApiReply<Data | null> & { arrived?: number }> {
  const { userId } = session
  const content = JSON.stringify(sent, withoutSecret)
  for (const question of questions) {
    if (!isOpenAt(place, question)) continue
    const now = await look(question)
    if (now === undefined) throw unsure(texts.unknown, place)
    if (now <= question.before && Date.now() < question.mayComeUntil) throw unsure(texts.slow, place)
    questions.delete(question)
    if (now <= question.before) continue
    const own = sentBy.get(form)
    const isSame = own?.question === question && own.operation === operation && own.content === content
    if (isSame) return { code: 200, data: null, arrived: now }
    unseen(() => question.place.refresh?.())
    throw unsure(texts.arrived, place)
  }
  const before = await place.mark()
  try {
    return await operation(...sent)
  } catch (failure) {
    if (!isLost(failure)) throw failure
    const mayComeUntil = timedOut(failure) ? Date.now() + 30_000 : 0
    const question = { userId, place, before, mayComeUntil }
    const now = await look(question)
    if (now !== undefined && now > before) return { code: 200, data: null, arrived: now }
    questions.add(question)
    sentBy.set(form, { question, operation, content })
    if (now !== undefined && !mayComeUntil) throw failure
    void refreshOnceKnown(question)
    throw unsure(now === undefined ? texts.unknown : texts.slow, place)
  }
}

/** Whoever was sent to look finds there what has arrived, as soon as that can be known. */
async function refreshOnceKnown(question: Question) {
  const { place, userId, before, mayComeUntil } = question
  const isKnown = async () => {
    const now = await look(question)
    return now !== undefined && (now > before || Date.now() >= mayComeUntil)
  }
  do await new Promise((passed) => setTimeout(passed, 3000))
  while (session.userId === userId && questions.has(question) && !(await isKnown()))
  if (session.userId === userId) unseen(() => place.refresh?.())
}

/** Where the service refuses to tell, as for a record that is gone, it is open no more: whoever was told so goes on. */
async function look(question: Question) {
  try {
    return await question.place.mark(question.before)
  } catch (failure) {
    if (!(failure instanceof TransportFailure)) questions.delete(question)
  }
}

type Listing<Row> = (paging: { pageNum: number; pageSize: number }) => Promise<ApiReply<Paged<Row> | null>>

/** The mark of a list with the newest rows first. `mayBe` leaves out what is surely not what was sent. */
export const newest =
  <Row extends { id: Id }>(list: Listing<Row>, mayBe = (_row: Row) => true): Place['mark'] =>
  async (before) => {
    const { data } = await list({ pageNum: 1, pageSize: 50 })
    const rows = data?.list ?? []
    return Math.max(0, ...(before === undefined ? rows : rows.filter(mayBe)).map(({ id }) => Number(id)))
  }

/** The mark of a change that leaves no row of its own: the record shows it, or it doesn't. */
export const whether =
  (isSo: () => Promise<boolean>): Place['mark'] =>
  async (before) =>
    before === undefined ? 0 : Number(await isSo())
