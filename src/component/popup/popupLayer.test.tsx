/*
 * Checks how `Popup` and `PopupHost` work together when the content is drawn in the host but its
 * state and errors belong to the page. The tests open an `AlertView` pop-up through one shared
 * ref. They cover typing into a text that the page holds, touches that end the typing, and content
 * that throws.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Component, createRef, useState } from 'react'
import type { ReactNode } from 'react'
import { Keyboard } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'
import { Text, TextInput } from '@/component/base/Text'
import { Popup } from './Popup'
import type { PopupHandle } from './Popup'
import { PopupHost } from './popupLayer'
import { popupRules } from './popupRules'

// The phones' own: it puts back what its holder has not taken.
jest.unmock('react-native/Libraries/Components/TextInput/TextInput')
/**
 * The native command by which the input puts a text back; the first test watches it.
 */
const { Commands } = jest.requireActual<{
  Commands: { setTextAndSelection(input: unknown, count: number, text: string): void }
}>('react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent')

const popup = createRef<PopupHandle>()
const show = () => act(() => popup.current?.show())

test('a text that a page holds is not taken back while it is typed in a pop-up', () => {
  const putBack = jest.spyOn(Commands, 'setTextAndSelection').mockImplementation()
  // The text is held outside the layer, so each letter has to travel through the page's state and
  // back into the host's drawing.
  function Holder() {
    const [text, setText] = useState('')
    return (
      <Popup ref={popup} {...popupRules.AlertView}>
        <TextInput testID="input" value={text} onChangeText={setText} />
      </Popup>
    )
  }
  render(<Holder />, { wrapper: PopupHost })
  show()
  const input = screen.getByTestId('input')
  fireEvent(input, 'change', { nativeEvent: { text: 'a', eventCount: 1 } })
  fireEvent(input, 'change', { nativeEvent: { text: 'ab', eventCount: 2 } })
  expect(screen.getByTestId('input').props.text).toBe('ab')
  // Compared as a list of texts, so that a failure shows what was put back.
  expect(putBack.mock.calls.map(([, , text]) => text)).toEqual([])
})

test('a touch beside inputs and buttons ends the typing, and stays with what it meets', () => {
  render(
    <Popup ref={popup} {...popupRules.AlertView}>
      <Text>长文</Text>
    </Popup>,
    { wrapper: PopupHost },
  )
  show()
  // Watched from here on, because opening a pop-up may dismiss the keyboard as well.
  const ended = jest.spyOn(Keyboard, 'dismiss').mockClear()
  const taken = []
  // Asks each view from the text up to the root whether it takes the touch. The layer's handler
  // ends the typing and answers false; views without a handler add undefined.
  for (let view: ReactTestInstance | null = screen.getByText('长文'); view; view = view.parent) {
    const { onStartShouldSetResponder: takes } = view.props as { onStartShouldSetResponder?: () => boolean }
    taken.push(takes?.())
  }
  expect(taken).not.toContain(true)
  expect(ended).toHaveBeenCalled()
})

test('a pop-up that breaks takes its own page along, not the others', () => {
  // React logs errors that a boundary catches, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation()
  // Stands for a page with an error boundary. The host catches the error first and hands it to
  // `PopupLayer`, which throws it again inside this page.
  class Page extends Component<{ children: ReactNode }> {
    override state = { broken: false }
    static getDerivedStateFromError = () => ({ broken: true })
    override render = () => (this.state.broken ? <Text>系统出错</Text> : this.props.children)
  }
  const Broken = () => {
    throw new Error('broken')
  }
  render(
    <>
      <Text>首页</Text>
      <Page>
        <Popup ref={popup} {...popupRules.AlertView}>
          <Broken />
        </Popup>
      </Page>
    </>,
    { wrapper: PopupHost },
  )
  show()
  expect(screen.getByText('首页')).toBeOnTheScreen()
  expect(screen.getByText('系统出错')).toBeOnTheScreen()
})
