/*
 * Turns a fixed table of pictures and colours into gradient pages for `GuidePager`. The pager does
 * the swiping and calls back from its last page, which opens `LoginIndex`.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { Picture } from '@/assets/login'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { GuidePager } from './GuidePager'

/**
 * `as const` keeps the picture names as literals and the colours as pairs, where plain inference
 * would widen them to strings and arrays.
 */
const covers = [
  { picture: 'guide_expense', colours: [Color.whiteColor, '#ffe9d6'] },
  { picture: 'guide_report', colours: [Color.whiteColor, '#dbe4ff'] },
  { picture: 'guide_pay', colours: [Color.whiteColor, '#d9f3e7'] },
] as const

/** Three pictures as large as the window, and the way to the login. */
export function Welcome() {
  const [, { navigation }] = useScreen({})
  const { width } = useWindowDimensions()
  const pages = covers.map(({ picture, colours }) => (
    <LinearGradient key={picture} colors={colours} style={styles.cover}>
      <Picture name={picture} width={width} height={width * 0.9} />
    </LinearGradient>
  ))
  return <GuidePager pages={pages} enter={() => navigation.navigate('LoginIndex')} />
}

const styles = StyleSheet.create({
  cover: { flex: 1, justifyContent: 'center' },
})
