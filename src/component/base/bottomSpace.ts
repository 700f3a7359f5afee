import { useContext } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import { Constants } from '@/service/Constants/Constants'

/** What stays free at the lower edge of the window: an iPhone's home bar, Android's own buttons. */
export function useBottomSpace(): number {
  const insets = useContext(SafeAreaInsetsContext)
  return Math.max(Constants.tabSafeHeight, insets?.bottom ?? 0)
}
