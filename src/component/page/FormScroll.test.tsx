/*
 * Checks when a focused input makes the form scroll on an iPhone, and how far. Nothing is laid out
 * here: the window positions of form and input are made up, and a layout or focus event sets off
 * the measuring.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Platform } from 'react-native'
import type { ScrollView } from 'react-native'
import { focusedInput } from '@/component/base/Text'
import { FormScroll } from './FormScroll'

jest.mock('@/component/base/Text', () => ({ focusedInput: jest.fn() }))

/** A view at that height of the window. */
const viewAt = (top: number, height: number) => ({ measureInWindow: (tell: Tell) => tell(0, top, 375, height) })
type Tell = (x: number, y: number, width: number, height: number) => void

// The rows end at 88 + 300 = 388. An input at 450 ends at 570 and one at 350 at 470, so both
// scroll to min(700, 700 + 120 - 300) = 520. At 200 it ends at 320, in sight.
test.each([
  ['layout', 'behind the keyboard is scrolled to', 450, [[{ y: 520 }]]],
  ['focus', 'half behind it, too', 350, [[{ y: 520 }]]],
  ['layout', 'in sight stays where it is', 200, []],
])('on an iPhone, at a %s, an input %s', (event, _case, top, scrolled) => {
  // Has to precede the render, which reads the platform to choose its handlers.
  const system = jest.replaceProperty(Platform, 'OS', 'ios')
  const form = createRef<ScrollView>()
  render(<FormScroll ref={form} testID="form" />)
  const scrollTo = jest.spyOn(form.current!, 'scrollTo').mockClear()
  // The keyboard leaves 300 of the window to the rows; the input stands 700 below the first one.
  jest.spyOn(form.current!, 'getNativeScrollRef').mockReturnValue(viewAt(88, 300) as never)
  const measureLayout = (_rows: object, tell: Tell) => tell(0, 700, 375, 120)
  jest.mocked(focusedInput).mockReturnValue({ ...viewAt(top, 120), measureLayout } as never)
  fireEvent(screen.getByTestId('form'), event)
  expect(scrollTo.mock.calls).toEqual(scrolled)
  system.restore()
})
