/*
 * Draws each tab icon in a selected and an unselected form from the same pair of paths. `icon`
 * binds a shape and a state into a component when the module loads, and the picture table names
 * the results, so a tab bar shows its state by the name it asks for.
 */
import Svg, { Path } from 'react-native-svg'
import { Color } from '@/service/Color'
import type { Drawing } from './pictureTable'
import { pictureTable } from './pictureTable'

interface Shape {
  /**
   * A closed outline, since the current tab fills it.
   */
  body: string
  /**
   * Only stroked, on top of the body.
   */
  sign: string
  /** The sign stands beside the body, not on it. */
  apart?: true
}

/**
 * The head is a circle around (11, 8.2), which keeps the figure inside the round body of `mine`.
 */
const person = 'M11 10.6a2.4 2.4 0 1 0 0-4.8 2.4 2.4 0 0 0 0 4.8Zm-4.4 5.2c.6-2 2.3-3.1 4.4-3.1s3.8 1.1 4.4 3.1'

/**
 * `satisfies` checks every entry but keeps the exact keys, so a misspelt `shapes.home` does not
 * compile.
 */
const shapes = {
  home: {
    body: 'M2.8 10.1 9.6 4a2.1 2.1 0 0 1 2.8 0l6.8 6.1c.5.5.2 1.3-.5 1.3h-.9v5.1a2.5 2.5 0 0 1-2.5 2.5H6.7a2.5 2.5 0 0 1-2.5-2.5v-5.1h-.9c-.7 0-1-.8-.5-1.3Z',
    sign: 'M8.3 14.2a3.8 3.8 0 0 0 5.4 0',
  },
  approval: {
    body: 'M6.3 2.8h9.4a2.3 2.3 0 0 1 2.3 2.3v11.8a2.3 2.3 0 0 1-2.3 2.3H6.3A2.3 2.3 0 0 1 4 16.9V5.1a2.3 2.3 0 0 1 2.3-2.3Z',
    sign: 'm7.8 11 2.4 2.4 4.2-4.7',
  },
  work: {
    body: 'M6 3h10a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3Z',
    sign: 'M7.3 14.6v-2.8M11 14.6V7.4m3.7 7.2v-5',
  },
  contacts: {
    body: 'M8.6 10a3.3 3.3 0 1 0 0-6.6 3.3 3.3 0 0 0 0 6.6Zm-6 8.4c0-3.3 2.5-5.4 6-5.4s6 2.1 6 5.4c0 .3-.2.5-.5.5h-11a.5.5 0 0 1-.5-.5Z',
    sign: 'M14.3 4.2a3 3 0 0 1 0 5.4m2.4 3.9c1.7.9 2.7 2.6 2.7 4.8',
    apart: true,
  },
  mine: { body: 'M11 19.3a8.3 8.3 0 1 0 0-16.6 8.3 8.3 0 0 0 0 16.6Z', sign: person },
} satisfies Record<string, Shape>

/**
 * Without `as const`, 'round' would widen to string, which the Path props do not accept.
 */
const line = { strokeWidth: 1.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/** Lines alone, or for the current tab a filled body with a white sign on it. */
const icon = ({ body, sign, apart }: Shape, selected: boolean) =>
  function TabIcon({ color = selected ? Color.themeColor : '#9e9e9e', ...look }: Drawing) {
    // A selected `home` has a white sign on its filled body; a selected `contacts` keeps its sign
    // in the body's colour.
    return (
      <Svg viewBox="1.5 1.5 19 19" fill="none" {...look}>
        <Path d={body} stroke={color} fill={selected ? color : 'none'} {...line} />
        <Path d={sign} stroke={selected && !apart ? '#fff' : color} {...line} />
      </Svg>
    )
  }

/** The icons of the tab bars. */
export const Picture = pictureTable({
  tab_home_sel: icon(shapes.home, true),
  tab_home_unsel: icon(shapes.home, false),
  tab_approval_sel: icon(shapes.approval, true),
  tab_approval_unsel: icon(shapes.approval, false),
  tab_work_sel: icon(shapes.work, true),
  tab_work_unsel: icon(shapes.work, false),
  tab_contacts_sel: icon(shapes.contacts, true),
  tab_contacts_unsel: icon(shapes.contacts, false),
  tab_mine_sel: icon(shapes.mine, true),
  tab_mine_unsel: icon(shapes.mine, false),
})
