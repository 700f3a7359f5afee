import { Constants } from './Constants/Constants'
import { device } from './device'

const notched = { navHeight: 88, statusBarHeight: 44, navMargin: 44, tabSafeHeight: 34, tabMarginHeight: 34 }

/** Takes the metrics of an iPhone with a notch. The answer comes later: what is drawn then shows it. */
export function readNotch() {
  if (device.os !== 'ios') return
  device.native.isHaveFringe((_error, flag) => {
    if (flag === 1) Object.assign(Constants, notched)
  })
}
