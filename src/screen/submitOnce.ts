import { isLost, TransportFailure } from '@/service/ApiReply'
import type { ApiReply, Id, Paged } from '@/service/ApiReply'
import { login } from '@/service/session'
import { Tool } from '@/service/Tool'
import { close, isSamePlace, open, openAt } from './questions'
import type { Place, Question } from './questions'
import { unseen } from './unseen'

/** What a form sent when its answer got lost. It goes with the form: nothing that was typed stays behind. */
const sentBy = new WeakMap<object, { question: Question; operation: unknown; content: string }>()

/** A pay password is no part of what is sent, and never waits in memory. */
const withoutSecret = (field: string, value: unknown) => (field === 'tradePassword' ? undefined : value)

const tell = (text: string) => new TransportFailure('unsure', undefined, text)
const unsure = () => tell('上次提交结果未知，请稍后重试，不会重复提交')
function toLook(place: Place) {
  unseen(() => place.refresh?.())
  return tell(`上次提交未收到回复，本次未提交，请先在“${place.lookIn ?? place.name}”中核对`)
}

/**
 * Sends what has to arrive once, for `ask`. An answer that got lost is no refusal: the place tells whether the matter
 * has arrived, at once and, while that is open, before anything else is sent there. What has arrived counts as answered
 * for the same form with the same content; everybody else is told, and presses again or not. `arrived` is its id when
 * the answer itself got lost.
 */
export async function submitOnce<Sent extends unknown[], Data>(
  form: object,
  place: Place,
  operation: (...sent: Sent) => Promise<ApiReply<Data>>,
  ...sent: Sent
): Promise<ApiReply<Data | null> & { arrived?: Id | true }> {
  const { number } = login
  const content = JSON.stringify(sent, withoutSecret)
  const answered = (arrived: Id | true) => ({ code: 200, data: null, arrived })
  const last = sentBy.get(form)
  // A list sends for each of its records.
  const own = last && isSamePlace(last.question.place, place) ? last : undefined
  const questions = openAt(place)
  for (const question of questions) {
    await look(question, number)
    if (question.arrived !== undefined) continue
    if (performance.now() < question.mayComeUntil) throw unsure()
    // A service that tells nobody anything says so here. A record that is gone never tells.
    await place.watch()
    // On a slow line no look that began late enough was back in time. One that has broken again says so here, too.
    question.arrived = await question.hasCome().catch(async () => void (await place.watch()))
    checkLogin(number)
  }
  questions.forEach(close)
  if (questions.some((question) => question.arrived !== false && question !== own?.question)) throw toLook(place)
  // Another form may have asked for it meanwhile.
  if (own && own.question.arrived !== false) {
    sentBy.delete(form)
    const { arrived } = own.question
    if (arrived && own.operation === operation && own.content === content) return answered(arrived)
    throw toLook(place)
  }
  const question: Question = { place, hasCome: await place.watch(), mayComeUntil: Infinity }
  checkLogin(number)
  open(question)
  try {
    const reply = await operation(...sent)
    // Whoever has been logged out meanwhile hears nothing of it, and is told where to look when he comes back.
    if (login.number === number) close(question)
    return reply
  } catch (failure) {
    if (!isLost(failure)) {
      close(question)
      throw failure
    }
    question.mayComeUntil = performance.now() + (hasAnswered(failure) ? 0 : 25_000)
    await look(question, number)
    if (question.arrived !== undefined) close(question)
    if (question.arrived) return answered(question.arrived)
    if (question.arrived === false) throw failure
    sentBy.set(form, { question, operation, content })
    throw unsure()
  }
}

/** A service that breaks down over what it got is done with it. A gateway only says that it hears nothing from it. */
const hasAnswered = ({ kind, status = 0 }: TransportFailure) => kind === 'status' && ![502, 503, 504].includes(status)

/** The login page says why it is there: whoever is sent to it neither sends nor hears anything more. */
function checkLogin(number: number) {
  if (login.number !== number) throw new TransportFailure('signedOut')
}

const pause = (ms: number) => new Promise<undefined>((passed) => setTimeout(passed, ms))

/** The line is often back in a second, and the service done in a few: the user waits for that, and is told why. */
async function look(question: Question, number: number) {
  const { hasCome, mayComeUntil } = question
  const end = performance.now() + 8000
  const looking = async () => {
    for (let looks = 0; performance.now() < end && login.number === number; looks++) {
      // Told once it takes a while, and again when those words have gone.
      if (looks % 4 === 1) Tool.showToast('未收到回复，正在核对提交结果，请稍候')
      const isOver = performance.now() >= mayComeUntil
      // Whoever refuses to tell doesn't say no: a service that restarts refuses everything for a while.
      const arrived = await hasCome().catch(() => undefined)
      if (arrived || (arrived === false && isOver)) return arrived
      await pause(1000)
    }
  }
  question.arrived = await Promise.race([looking(), pause(8000)])
  checkLogin(number)
}

type Listing<Row> = (paging: { pageNum: number; pageSize: number }) => Promise<{ data: Paged<Row> | null }>

/** Watches a list with the newest rows first. `mayBe` leaves out what is surely not what was sent. */
export const newest =
  <Row extends { id: Id }>(
    list: Listing<Row>,
    mayBe = (_row: Row): boolean | Promise<boolean> => true,
  ): Place['watch'] =>
  async () => {
    // More than is looked at later: a row that moves up when others go is known.
    const before = (await list({ pageNum: 1, pageSize: 100 })).data?.list
    const known = new Set(before?.map(({ id }) => String(id)))
    return async () => {
      const { data } = await list({ pageNum: 1, pageSize: 50 })
      const fresh = data?.list?.filter(({ id }) => !known.has(String(id))) ?? []
      const may = await Promise.all(fresh.map(mayBe))
      const found = fresh.find((_, index) => may[index])
      // Some services leave an empty list out, but no other; and behind fifty new rows it may stand further down.
      if (!found && ((before && !data?.list) || fresh.length >= 50)) throw new TransportFailure('unreadable')
      return found?.id ?? false
    }
  }

/** Watches what a change leaves no row of its own for: the record shows it, or it doesn't. */
export const whether =
  (isSo: () => Promise<boolean>): Place['watch'] =>
  async () => {
    // Without a line nothing is sent that would have to be asked for.
    await isSo()
    return isSo
  }

/** Watches a number that each such matter makes larger. */
export const grows =
  (read: () => Promise<number>): Place['watch'] =>
  async () => {
    const before = await read()
    return async () => (await read()) > before
  }
