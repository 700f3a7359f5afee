import type { Id } from '@/service/ApiReply'
import { device } from '@/service/device'
import { log } from '@/service/log'
import { keptRecord } from '@/service/storage'

/** Grows with all that arrives in a place. Ids can have more digits than a `number` holds. */
export type Mark = number | bigint

/** Where it shows that the service has something. */
export interface Place {
  /** What the user knows it by. All that is filed there shares one open question, whatever page sends it. */
  name: string
  /** Where the user finds it, if that isn't where he knows it from. */
  lookIn?: string
  /** The records that are changed, where nothing new is filed: a question about them concerns no others. */
  records?: readonly Id[]
  /**
   * Reads a number that grows with all that arrives there: the highest id of a list, how many answers a run has. With
   * the number from before, only what may be the matter itself counts.
   */
  mark(before?: Mark): Promise<Mark>
  /** Has its pages load anew: where the user is sent to look, what has arrived must stand. Runs `unseen`. */
  refresh?(): void
}

/** Something was sent, and nobody knows yet whether it has arrived. */
export interface Question {
  userId: string
  /** Of a question from an earlier run of the app only the name is known, and the records. */
  place: Place | Pick<Place, 'name' | 'records'>
  before: Mark
  /** Until then the service may still be at it: that nothing is there proves nothing. */
  mayComeUntil: number
  /** Its answer may still come: nobody else asks. */
  isUnderWay?: boolean
}

type Kept = Pick<Question, 'userId' | 'mayComeUntil'> & Pick<Place, 'name' | 'records'> & { before: string }

const questions = new Set<Question>()
const key = 'Unanswered_Data'
const day = 86_400_000

let restored: Promise<void> | undefined
async function restore() {
  for (const { name, records, before, ...question } of (await keptRecord<Kept[]>(key)) ?? [])
    if (Date.now() < question.mayComeUntil + day)
      questions.add({ ...question, place: { name, records }, before: BigInt(before) })
}

/** Phones end apps without a word: what was on its way is asked for by the next run, too. */
export async function allOpen(): Promise<ReadonlySet<Question>> {
  await (restored ??= restore())
  return questions
}

export function openQuestion(question: Question) {
  questions.add(question)
  return keep()
}

export function closeQuestion(question: Question) {
  questions.delete(question)
  void keep()
}

async function keep() {
  const kept = [...questions].map(({ userId, mayComeUntil, before, place: { name, records } }): Kept => {
    return { userId, mayComeUntil, before: String(before), name, records }
  })
  await device.storage.set(key, JSON.stringify(kept)).catch((failure: unknown) => log('保存失败：', key, failure))
}
