import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { Provider } from 'react-redux'
import { PopupHost } from '@/component/popup/popupLayer'
import { CardBag } from '@/page/receipt/CardBag'
import { useBackKey } from '@/platform/backKey'
import { systemAlert } from '@/platform/systemAlert'
import { openPages, openRoute, rootNavigation } from '@/screen/navigation'
import { installGlobals } from '@/service/installGlobals'
import { createAppStore } from '@/store/createAppStore'
import { Feedback } from './overlays/Feedback'
import { LoginOutView } from './overlays/LoginOutView'
import type { LoginOutHandle } from './overlays/LoginOutView'
import { UpdatePopView } from './overlays/UpdatePopView'
import type { UpdatePopHandle } from './overlays/UpdatePopView'
import { RootNavigator } from './RootNavigator'

declare global {
  // The app's own two pop-ups, for the pages and live events that open them.
  var UpdatePopView: UpdatePopHandle
  var LoginOutView: LoginOutHandle
}

const store = createAppStore()
installGlobals({ openRoute, openPages, systemAlert, CardBag })

/** The root of everything that is drawn: there once, for as long as the app runs. */
export function App() {
  useBackKey(closePage)
  useEffect(() => {
    // It also keeps the installed version's code for the next start.
    globalThis.UpdatePopView.checkUpdate()
  }, [])
  return (
    <Provider store={store}>
      <View style={styles.window}>
        {/* From below: the pages, their pop-ups, the app's own, what it tells. */}
        <PopupHost>
          <PopupHost>
            <RootNavigator />
          </PopupHost>
          <UpdatePopView ref={(it) => void Object.assign(globalThis, { UpdatePopView: it })} />
          <LoginOutView ref={(it) => void Object.assign(globalThis, { LoginOutView: it })} />
        </PopupHost>
        <Feedback />
      </View>
    </Provider>
  )
}

function closePage() {
  if (!rootNavigation.isReady() || !rootNavigation.canGoBack()) return false
  rootNavigation.goBack()
  return true
}

const styles = StyleSheet.create({ window: { flex: 1 } })
