import { device } from './device'
import { mul, toDecimal2, toThousands } from './money'
import { checks } from './tool/checks'
import { getDate, getDateStr } from './tool/dates'
import { feedback } from './tool/feedback'
import { leaving } from './tool/leaving'
import { random } from './tool/random'
import { texts } from './tool/texts'
import { getVersionCode } from './tool/version'

/** What every screen needs: toasts, checks, texts, lengths, and the ways a session ends. */
export const Tool = {
  ...feedback,
  ...checks,
  ...texts,
  ...random,
  ...leaving,
  getDate,
  getDateStr,
  toDecimal2,
  toThousands,
  mul,
  /** A length of the 750 wide design in the units of this window. */
  pxToDp: (px: number) => (px * device.width) / 750,
  getVersionCode,
}
