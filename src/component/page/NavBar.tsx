import { useEffect } from 'react'
import { Pressable, StatusBar, StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { keepsFocus } from '@/component/base/editing'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { readNotch } from '@/service/notch'
import { Marquee } from './Marquee'

interface NavBarProps {
  hideLeft: boolean
  /** Records of the service can lack the text that is their page's title. */
  title?: string | null
  navBack?: () => void
  whiteBack?: boolean
  backColor?: string
  opacity?: number
}

const longestStill = 13
const looks = {
  theme: { back: Color.themeColor, text: Color.whiteColor, arrow: 'nav_back', bar: 'light-content' },
  white: { back: Color.whiteColor, text: Color.text, arrow: 'nav_back_black', bar: 'dark-content' },
} as const

/** The bar on top of every page, drawn under the system's status bar too. */
export function NavBar({ hideLeft, title, navBack, whiteBack = false, backColor, opacity = 1 }: NavBarProps) {
  useEffect(readNotch, [])
  const look = looks[whiteBack ? 'white' : 'theme']
  const bar = {
    height: Constants.navHeight,
    paddingTop: Constants.navMargin,
    // Some pages say "clear", which is no colour.
    backgroundColor: backColor === 'clear' ? 'transparent' : (backColor ?? look.back),
    opacity,
  }
  return (
    <View style={[styles.bar, bar, whiteBack && styles.line]}>
      <StatusBar translucent backgroundColor="transparent" barStyle={look.bar} />
      <View style={styles.side}>
        {!hideLeft && (
          <Pressable {...keepsFocus} style={styles.back} onPress={() => navBack?.()} role="button" aria-label="返回">
            <Picture name={look.arrow} width={10} height={18} />
          </Pressable>
        )}
      </View>
      <View style={styles.middle}>
        {!title ? null : title.length > longestStill ? (
          <Marquee text={title} box={styles.marquee} style={[styles.moving, { color: look.text }]} />
        ) : (
          // In a narrow window, or enlarged by the system, it gives way before it is cut off.
          <FitText role="heading" style={[styles.title, { color: look.text }]} smallest={smallestTitle}>
            {title}
          </FitText>
        )}
      </View>
      <View style={styles.side} />
    </View>
  )
}

/** The longest still title fits into the narrowest phones at this size. */
const smallestTitle = 14

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignSelf: 'stretch' },
  line: { borderBottomWidth: 0.5, borderBottomColor: '#f1f1f1' },
  side: { flex: 1 },
  middle: { flex: 3, alignItems: 'center', justifyContent: 'center' },
  back: { flex: 1, justifyContent: 'center', paddingLeft: 15 },
  title: { ...bold, alignSelf: 'stretch', fontSize: 18, textAlign: 'center' },
  marquee: { width: '100%', height: 50 },
  moving: { ...bold, fontSize: 17 },
})
