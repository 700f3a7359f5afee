import { systemAlert } from '@/platform/systemAlert'
import type { Id } from '@/service/ApiReply'
import { session } from '@/service/session'
import { keepRecord, keptRecord } from '@/service/storage'

/** Where it shows that the service has something. */
export interface Place {
  /** What the user knows it by. All that is filed there shares one open question, whatever page sends it. */
  name: string
  /** Where the user finds it, if that isn't where he knows it from. */
  lookIn?: string
  /** The records that are changed, where nothing new is filed: a question about them concerns no others. */
  records?: readonly Id[]
  /**
   * Reads what is there, and answers how to tell whether the matter has come since: by its id, or just that it has.
   */
  watch(): Promise<() => Promise<Id | boolean>>
  /** Has its pages load anew: where the user is sent to look, what has arrived must stand. Runs `unseen`. */
  refresh?(): void
}

/** Something was sent, and no answer has come. */
export interface Question {
  place: Place
  hasCome: () => Promise<Id | boolean>
  /** Until then the service may still be at it: that nothing is there proves nothing. */
  mayComeUntil: number
  /** `false` when it can't come any more. Nothing while that is open, or only the user can tell. */
  arrived?: Id | boolean
}

/** Those of this login. */
const unanswered = new Set<Question>()
const key = () => `Unanswered_Data${session.userId}`
const keep = () =>
  keepRecord(key(), { places: [...new Set([...unanswered].map(({ place }) => place.lookIn ?? place.name))] })

export function open(question: Question) {
  unanswered.add(question)
  keep()
}

export function close(question: Question) {
  unanswered.delete(question)
  keep()
}

/** Whether something that is sent to the one place has to do with what was sent to the other. */
export const isSamePlace = ({ name, records }: Place, other: Place) =>
  name === other.name &&
  (records && other.records
    ? records.some((id) => other.records?.map(String).includes(String(id)))
    : records === other.records)

export const openAt = (place: Place) => [...unanswered].filter((question) => isSamePlace(question.place, place))

/** Phones end apps, and services logins, without a word: whoever comes back is told where he has to look himself. */
export async function tellUnanswered() {
  unanswered.clear()
  const { places = [] } = (await keptRecord<{ places?: string[] }>(key())) ?? {}
  keep()
  if (places.length) systemAlert('提示', `上次提交未收到回复，请先在“${places.join('”、“')}”中核对`)
}
