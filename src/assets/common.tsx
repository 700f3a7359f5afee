/*
 * Gathers commonly used pictures under short names: whole drawings, Lucide icons coloured by toned
 * or set on a tile, and marks built by arrow, disc and ring. The helper calls run once, when the
 * module loads, and not at every render. The finished object goes through pictureTable to become
 * Picture, while its keys give the type PictureName.
 */
import FileCheck from 'lucide-react-native/icons/file-check'
import FilePlus from 'lucide-react-native/icons/file-plus'
import FolderOpen from 'lucide-react-native/icons/folder-open'
import History from 'lucide-react-native/icons/history'
import Save from 'lucide-react-native/icons/save'
import ScanText from 'lucide-react-native/icons/scan-text'
import Search from 'lucide-react-native/icons/search'
import SquarePen from 'lucide-react-native/icons/square-pen'
import Star from 'lucide-react-native/icons/star'
import { Color } from '@/service/Color'
import { CornerTick } from './drawings/CornerTick'
import { GuideLine } from './drawings/GuideLine'
import { ListIcon } from './drawings/ListIcon'
import { arrow, disc, Plus, ring, toned } from './drawings/marks'
import { NoData } from './drawings/NoData'
import { NoNet } from './drawings/NoNet'
import { tile } from './drawings/Tile'
import { pictureTable } from './pictureTable'
import type { Drawing } from './pictureTable'

/**
 * The quiet tone of right_arrow, unticked and unfollowed; the other greys are written in place.
 */
const grey = '#b4b8c2'
/**
 * Lucide draws outlines by default, so the fill is needed beside the colour to make the star
 * solid.
 */
const gold = { color: '#ffb02e', fill: '#ffb02e' }

/**
 * Kept as a constant of its own, without a wider type, so that its exact keys can be read below.
 */
const pictures = {
  // Navigation bar
  nav_back: arrow('left', '#fff', 2),
  nav_back_black: arrow('left', '#333', 2),
  nav_add: Plus,
  save: toned(Save, '#fff', 1.8),
  list_icon: ListIcon,
  guide_line: GuideLine,
  // Arrows: they fill the given box
  right_arrow: arrow('right', grey, 2),
  up_arrow: arrow('up', '#999', 2),
  down_arrow: arrow('down', '#999', 2),
  // Marks of choice; the ticked one takes a colour
  ticked: disc('tick'),
  unticked: ring(null, grey),
  untickable: disc('minus', '#dfe2e9'),
  corner_tick: CornerTick,
  // The look is spread last, so a colour from the caller replaces the gold outline, while the gold
  // fill stays unless fill is passed too.
  followed: (look: Drawing) => <Star {...gold} {...look} />,
  unfollowed: toned(Star, grey, 1.8),
  // Search
  search: toned(Search, '#999'),
  clear_text: disc('cross', '#c3c7d0'),
  // Toasts and pop-ups
  toast_success: ring('tick', '#fff'),
  toast_error: ring('cross', '#fff'),
  submit_success: disc('tick', '#22b573'),
  submit_fail: disc('warning', '#f5a623'),
  // Views without content, 187 x 155
  no_data: NoData,
  no_net: NoNet,
  // Ways to enter an invoice, 54 x 54
  invoice_scan: tile(ScanText, Color.themeColor),
  invoice_manual: tile(SquarePen, '#f59a3e'),
  invoice_held: tile(FolderOpen, '#2fb98a'),
  invoice_history: tile(History, '#8a6cf0'),
  invoice_to_bill: tile(FilePlus, Color.themeColor),
  invoice_to_write_off: tile(FileCheck, '#2fb98a'),
}

/** The pictures that the shared widgets and several areas use. */
export const Picture = pictureTable(pictures)
/**
 * Follows the table by itself: a key added or removed there changes this union, and the compiler
 * then reports uses of a name that is gone.
 */
export type PictureName = keyof typeof pictures
