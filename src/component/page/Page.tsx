import { useNavigation } from '@react-navigation/native'
import { use } from 'react'
import type { ReactNode, Ref } from 'react'
import { KeyboardAvoidingView, StatusBar, StyleSheet, View } from 'react-native'
import type { ScrollView } from 'react-native'
import { foot } from '@/component/base/card'
import { useBackKey } from '@/platform/backKey'
import { pageNavigation } from '@/screen/navigation'
import type { LibraryNavigation } from '@/screen/navigation'
import { Color } from '@/service/Color'
import { FormScroll } from './FormScroll'
import { Covered } from './guardedPage'
import { NavBar } from './NavBar'
import { usePageSpace } from './pageSpace'

interface PageProps {
  title?: string | null
  white?: boolean
  /** There is none: the content begins under the system's status bar, whose signs are dark when it is `white`. */
  bar?: false
  /** What the back arrow and the system's back key do: closes the page when left out; `false` hides the arrow. */
  back?: (() => void) | false
  /** A button over the right end of the bar. */
  right?: ReactNode
  /** The content scrolls as a whole. Leave it out around a list, which scrolls by itself. */
  scrolls?: boolean
  scroller?: Ref<ScrollView>
  /** Stays in sight under the content, above the keyboard. */
  bottom?: ReactNode
  /** The content reaches the lower edge of the window, and keeps free there what has to be. */
  toEdge?: boolean
  children?: ReactNode
}

/** The frame of every page: bar, safe area, keyboard, scrolling and the back key. */
export function Page({
  title,
  white,
  bar,
  back,
  right,
  scrolls = false,
  scroller,
  bottom,
  toEdge,
  children,
}: PageProps) {
  const library = useNavigation() as unknown as LibraryNavigation
  const free = usePageSpace()
  const leave = back || pageNavigation(() => library).goBack
  const isCovered = use(Covered)
  useBackKey(() => {
    // Pages below the one in sight hear the key too, and one that has opened under a pop-up hears it before the pop-up.
    // Without a way of its own a page is closed by the navigation.
    if (!back || isCovered || !library.isFocused()) return false
    back()
    return true
  })

  return (
    <KeyboardAvoidingView
      role="main"
      behavior="padding"
      // The keyboard covers what is kept free at the edge.
      keyboardVerticalOffset={-free}
      // While somebody types in a pop-up, that moves alone.
      enabled={!isCovered}
      style={styles.page}
    >
      {bar === false ? (
        <StatusBar translucent backgroundColor="transparent" barStyle={white ? 'dark-content' : 'light-content'} />
      ) : (
        <NavBar title={title} whiteBack={white} hideLeft={back === false} navBack={leave} />
      )}
      {right}
      {scrolls ? <FormScroll ref={scroller}>{children}</FormScroll> : <View style={styles.content}>{children}</View>}
      <View style={[!toEdge && { paddingBottom: free }, !!bottom && styles.bottom]}>{bottom}</View>
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Color.pageBgColor },
  content: { flex: 1 },
  bottom: foot,
})
