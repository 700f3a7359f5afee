/*
 * Renders a text nested in another at two system font scales and compares the sizes that reach the
 * native views.
 */
import { render, screen } from '@testing-library/react-native'
import { Dimensions, StyleSheet } from 'react-native'
import type { TextStyle } from 'react-native'
import { Text } from './Text'

test('texts grow with the system, up to half as large again, and their lines with them', () => {
  const { window, screen: whole } = { window: Dimensions.get('window'), screen: Dimensions.get('screen') }
  // The scale has to be set before rendering, for `Text` reads it while it draws.
  const shown = (fontScale: number) => {
    Dimensions.set({ window: { ...window, fontScale }, screen: whole })
    render(
      <Text style={{ fontSize: 20, lineHeight: 30 }}>
        应付<Text style={{ color: 'red' }}>账款</Text>
      </Text>,
    )
    const look = (text: string) => {
      const { style, allowFontScaling } = screen.getByText(text).props as {
        style: TextStyle
        allowFontScaling: boolean
      }
      const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {}
      return { fontSize, lineHeight, allowFontScaling }
    }
    return [look('应付账款'), look('账款')]
  }
  // At 1.3 the system does the scaling itself, so the sizes stay as given.
  expect(shown(1.3)).toEqual([{ fontSize: 20, lineHeight: 30, allowFontScaling: true }, { allowFontScaling: true }])
  // 2 is above the limit of 1.5: 20 becomes 30 and 30 becomes 45, with the system's scaling off.
  // The inner text gets no size, or it would no longer follow the outer one.
  expect(shown(2)).toEqual([{ fontSize: 30, lineHeight: 45, allowFontScaling: false }, { allowFontScaling: false }])
  Dimensions.set({ window, screen: whole })
})
