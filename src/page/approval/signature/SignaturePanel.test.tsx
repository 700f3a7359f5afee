/*
 * Checks that a cover lies over the signing area while the keyboard is shown, and goes at the
 * first touch.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
import { SignaturePanel } from './SignaturePanel'

// The pad is left out, as only the cover above it matters here.
jest.mock('./SignaturePad', () => ({ SignaturePad: () => null }))

test('the touch that ends the typing draws nothing, the next one does', () => {
  const signature = { saved: '', isOn: true, turn() {}, began() {}, clear() {} }
  render(<SignaturePanel signature={signature as never} pad={{ current: null }} />)
  // Keeps host elements only; the component around one carries the same `onTouchStart` and would
  // be counted too.
  const covers = () => screen.UNSAFE_root.findAll(({ type, props }) => typeof type === 'string' && props.onTouchStart)
  expect(covers()).toHaveLength(0)
  act(() => DeviceEventEmitter.emit('keyboardDidShow', {}))
  expect(covers()).toHaveLength(1)
  fireEvent(covers()[0]!, 'touchStart')
  expect(covers()).toHaveLength(0)
})
