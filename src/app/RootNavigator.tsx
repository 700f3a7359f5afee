/*
 * Start-up picks the first page, and until it has done so nothing is drawn here and the launch
 * picture stays. Then one native stack is mounted with that page at its bottom, and pageStay is
 * told when it's ready and of each later change of state.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import * as SplashScreen from 'expo-splash-screen'
import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import { guardedPage } from '@/component/page/guardedPage'
import { rootNavigation } from '@/screen/navigation'
import { log } from '@/service/log'
import type { RouteName } from '@/service/routes'
import type { Dispatch } from '@/store/createAppStore'
import { pageOf } from './pageOf'
import { pageStay } from './pageStay'
import { routeNames } from './screens'
import { startUp } from './startUp'

// The launch picture stays until there is a page to show.
void SplashScreen.preventAutoHideAsync()

const Stack = createNativeStackNavigator()
const pages = routeNames.map((name) => <Stack.Screen key={name} name={name} component={pageOf(name)} />)

/** The one stack of all pages. No addresses lead into it: parameters hold passwords and codes. */
export function RootNavigator() {
  const dispatch = useDispatch<Dispatch>()
  const [first, setFirst] = useState<RouteName>()
  useEffect(() => {
    // A failed start still ends at a page: without this second handler `first` would stay
    // undefined and the launch picture would never go.
    startUp(dispatch).then(setFirst, (failure: unknown) => {
      log('启动出错: ', failure)
      setFirst('LoginIndex')
    })
  }, [dispatch])
  // The navigator reads initialRouteName only when it mounts, so it has to wait until the page is
  // known.
  if (!first) return null
  return (
    <NavigationContainer
      ref={rootNavigation}
      documentTitle={{ enabled: false }}
      onReady={() => {
        SplashScreen.hide()
        pageStay.begin()
      }}
      onStateChange={() => pageStay.changed(dispatch)}
    >
      <Stack.Navigator
        initialRouteName={first}
        screenLayout={guardedPage}
        screenOptions={{ headerShown: false, gestureEnabled: false, animation: 'slide_from_right' }}
      >
        {pages}
      </Stack.Navigator>
    </NavigationContainer>
  )
}
