import { render, screen } from '@testing-library/react-native'
import { Linking } from 'react-native'
import type { WebViewProps } from 'react-native-webview'
import { WebFrame } from './WebFrame'

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))
jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.fn() }))

test('links that are no pages go to the system, but not out of an uploaded file', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  const opens = (url: string) => {
    // Read anew at each call, since the rerender below changes the handler.
    const { onShouldStartLoadWithRequest: ask } = screen.UNSAFE_getByType('WebView' as never).props as WebViewProps
    return ask?.({ url } as never)
  }
  render(<WebFrame title="差旅" source="https://travel.example/" />)
  // Only the start of the address decides, so "tel:" in the query does no harm.
  expect(opens('https://travel.example/order?to=tel:1')).toBe(true)
  expect([opens('tel:4001'), opens('weixin://wap/pay?id=1')]).toEqual([false, false])
  expect(open.mock.calls).toEqual([['tel:4001'], ['weixin://wap/pay?id=1']])
  screen.rerender(<WebFrame title="附件" source="https://files.example/a.doc" untrusted />)
  expect(opens('tel:4001')).toBeUndefined()
  // Still the two from before.
  expect(open).toHaveBeenCalledTimes(2)
})
