import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { userTrace } from '@/page/login/UserActions'
import { Constants } from '@/service/Constants/Constants'
import type { Dispatch } from '@/store/createAppStore'

const step = 100

/** Tells the service how long the page of a tab was looked at, each time it is left for another tab or page. */
export function usePageStay(page: string) {
  const navigation = useNavigation()
  const dispatch = useDispatch<Dispatch>()
  useEffect(() => {
    let stay = 0
    let counting: ReturnType<typeof setInterval> | undefined
    const stop = () => {
      clearInterval(counting)
      stay = 0
    }
    const count = () => {
      stop()
      // Counted, not taken from the clock: a phone's timers rest while the app is in the background.
      counting = setInterval(() => {
        stay += step
      }, step)
    }
    const leave = () => {
      const { tabName } = Constants
      // No tab was pressed since the start: the user has seen nothing but the first page.
      const [from, to] = page === 'Home' && tabName === 'Index' ? ['Index', 'Home'] : [page, tabName]
      void dispatch(userTrace(from, to, stay))
      stop()
    }
    if (navigation.isFocused()) count()
    const endings = [navigation.addListener('focus', count), navigation.addListener('blur', leave), stop]
    return () => endings.forEach((end) => end())
  }, [navigation, dispatch, page])
}
