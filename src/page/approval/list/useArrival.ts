import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { useLatest } from '@/screen/useLatest'

/** Calls `arrived` each time a tab comes into sight: from another tab, or in return from a page above it. */
export function useArrival(arrived: (isReturn: boolean) => void) {
  const navigation = useNavigation()
  const { key } = useRoute()
  const latest = useLatest(arrived)
  useEffect(() => {
    // The navigation does not say why a tab gains the focus. A page above the tabs leaves the chosen tab as it is.
    let cameFromTab = true
    const arrive = () => {
      const isReturn = !cameFromTab
      cameFromTab = false
      latest.current(isReturn)
    }
    if (navigation.isFocused()) arrive()
    const endings = [
      navigation.addListener('focus', arrive),
      navigation.addListener('state', ({ data: { state } }) => {
        if (state.type === 'tab' && state.routes[state.index]?.key !== key) cameFromTab = true
      }),
    ]
    return () => endings.forEach((end) => end())
  }, [latest, navigation, key])
}
