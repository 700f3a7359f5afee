import { moneyOrNothing, sub } from './money'
import type { Amount } from './money'

// What the service tells of a record may lack something that was sent, or have it in another shape: only what surely
// differs shows that it is another record.

/** 0 stands for no amount. A sum that the service has worked out itself may differ in its last cents. */
const otherAmount = (told: Amount, sent: Amount) =>
  !!moneyOrNothing(told) && !!moneyOrNothing(sent) && Math.abs(sub(told, sent)) > 0.05

const plain = (text: unknown) => String(text ?? '').replace(/\s/g, '')
const otherText = (told: unknown, sent: unknown) => !!plain(told) && !!plain(sent) && plain(told) !== plain(sent)

/** Whether a record may be what was sent, as far as it tells of these fields. */
export const isLike = <Field extends string>(
  told: { [field in Field]?: unknown },
  sent: { [field in Field]?: unknown },
  ...fields: Field[]
) =>
  fields.every((field) =>
    ['amount', 'total', 'quantity'].includes(field)
      ? !otherAmount(told[field] as Amount, sent[field] as Amount)
      : !otherText(told[field], sent[field]),
  )
