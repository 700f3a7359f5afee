/*
 * Runs record handles against a plain object that plays the page, to show that they follow a
 * record by its key and change nothing once it has left the list.
 */
import { recordScreens } from './recordScreens'
import type { Screen } from './useScreen'

interface Row {
  key: number
  remark: string
}

test('what is said to a record reaches it wherever it stands, and nobody else once it is gone', () => {
  let state = { rows: [1, 2, 3].map((key): Row => ({ key, remark: '' })) }
  const page = {
    // A getter, since `setState` replaces the object: a plain property would go on showing the
    // first three rows.
    get state() {
      return state
    },
    setState(patch: typeof state) {
      state = { ...state, ...patch }
    },
    isGone: false,
    navigation: {},
  } as unknown as Screen<typeof state>
  const at = recordScreens<'rows', Row, { files: string }>(page, 'rows')
  const [second, third] = [at(2), at(3)]
  ;(third.part('files') as (it: string) => void)('its files')

  page.setState({ rows: state.rows.filter(({ key }) => key !== 2) })
  third.setState({ remark: '急用' })
  second.setState({ remark: '太迟了' })
  expect(state.rows).toEqual([
    { key: 1, remark: '' },
    { key: 3, remark: '急用' },
  ])
  // Record 2 has left the list, but its handle still shows the row it found last, so its key reads
  // 2.
  expect([second.isGone, third.isGone, second.state.key]).toEqual([true, false, 2])
  expect(at(3)).toBe(third)
  expect([third.files, second.files, third.navigation]).toEqual(['its files', undefined, page.navigation])
})
