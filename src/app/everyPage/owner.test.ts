/*
 * Runs the page checks for the names in ofOwner alone.
 */
import { ofOwner } from './ofOwner'
import { opens } from './openPages'

opens('13800000001', ofOwner)
