/*
 * Opens, for this phone, each page that ofOwner doesn't list.
 */
import { routeNames } from '../screens'
import { ofOwner } from './ofOwner'
import { opens } from './openPages'

opens(
  '13800000003',
  routeNames.filter((name) => !ofOwner.includes(name)),
)
