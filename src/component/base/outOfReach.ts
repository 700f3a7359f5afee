import { Platform } from 'react-native'

/**
 * The `ref` of a view that can be out of sight without being gone. The browser would go on through its inputs and
 * buttons at a press of Tab, and scroll there.
 */
export const outOfReach = (isHidden: boolean) => (view: unknown) => {
  if (view && Platform.OS === 'web') (view as HTMLElement).inert = isHidden
}
