/*
 * Presses options of the row and checks three effects together: the value reported, the mark on
 * the screen and the `check` fields of the array passed in.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { RadioChoiceRow } from './RadioChoiceRow'

test('a choice is marked at once, also in the options of the holder', () => {
  const content = [
    { name: '含税价', value: true, check: true },
    { name: '不含税价', value: false },
  ]
  const chosen = jest.fn()
  render(<RadioChoiceRow content={content} onClick={chosen} />)
  fireEvent.press(screen.getByText('不含税价'))
  expect(chosen).toHaveBeenCalledWith(false)
  // The second option had no `check` at first; the press writes one into it and turns the first
  // from true to false.
  expect(content.map(({ check }) => check)).toEqual([false, true])
  expect(screen.getByRole('radio', { name: '不含税价' })).toBeChecked()
})

test('a single option is always the chosen one', () => {
  render(<RadioChoiceRow content={[{ name: '含税价', value: 1, check: false }]} onClick={() => {}} />)
  expect(screen.getByRole('radio')).toBeChecked()
})
