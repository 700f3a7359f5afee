import Clock from 'lucide-react-native/icons/clock'
import Eraser from 'lucide-react-native/icons/eraser'
import ListChecks from 'lucide-react-native/icons/list-checks'
import Phone from 'lucide-react-native/icons/phone'
import Undo2 from 'lucide-react-native/icons/undo-2'
import { disc, toned } from './drawings/marks'
import { OverLimit } from './drawings/OverLimit'
import { tile } from './drawings/Tile'
import { pictureTable } from './pictureTable'

/** The pictures of the approval pages. */
export const Picture = pictureTable({
  // The states of a node, 50 x 50
  approval_pass: disc('tick', '#3d5eff'),
  approval_diss: disc('cross', '#3db33d'),
  approval_back: tile(Undo2, '#f99902'),
  approval_wait: tile(Clock, '#b9c0d0'),
  // The lists
  approval_batch: toned(ListChecks, '#fff', 1.8),
  over_limit: OverLimit,
  // Pop-ups
  signature_clear: toned(Eraser, '#666', 1.8),
  urge_phone: toned(Phone, '#fff', 2),
})
