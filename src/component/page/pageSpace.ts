import { useNavigation } from '@react-navigation/native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import type { LibraryNavigation } from '@/screen/navigation'

/** What a page keeps free at its lower edge: nothing over a tab bar, which does so by itself. */
export function usePageSpace(): number {
  const navigation = useNavigation() as unknown as LibraryNavigation
  const space = useBottomSpace()
  return navigation.getState().type === 'tab' ? 0 : space
}
