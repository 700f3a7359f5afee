import { Dimensions } from 'react-native'
import type { ScaledSize } from 'react-native'

/** As public/index.html lays it out. */
const widest = 480

// The app takes the column in which it stands for its window. The record is the one that all others are handed, so this
// has to be the first to hear of a change.
const narrow = ({ window }: { window: ScaledSize }) => {
  window.width = Math.min(window.width, widest)
}
narrow({ window: Dimensions.get('window') })
Dimensions.addEventListener('change', narrow)
