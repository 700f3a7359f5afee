import { medal } from './drawings/Medal'
import { pictureTable } from './pictureTable'

/** The pictures of the rankings. */
export const Picture = pictureTable({
  pay_first: medal(1),
  pay_second: medal(2),
  pay_third: medal(3),
})
