import Svg, { Path } from 'react-native-svg'
import { Color } from '@/service/Color'
import type { Drawing } from './pictureTable'
import { pictureTable } from './pictureTable'

interface Shape {
  body: string
  sign: string
  /** The sign stands beside the body, not on it. */
  apart?: true
}

const person = 'M11 10.6a2.4 2.4 0 1 0 0-4.8 2.4 2.4 0 0 0 0 4.8Zm-4.4 5.2c.6-2 2.3-3.1 4.4-3.1s3.8 1.1 4.4 3.1'

const shapes = {
  home: {
    body: 'M3 10.3c0-.8.3-1.5.9-2l5.4-4.7a2.6 2.6 0 0 1 3.4 0l5.4 4.7c.6.5.9 1.2.9 2v6.2a2.5 2.5 0 0 1-2.5 2.5h-11A2.5 2.5 0 0 1 3 16.5v-6.2Z',
    sign: 'M7.8 13.4a4 4 0 0 0 6.4 0',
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

const line = { strokeWidth: 1.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/** Lines alone, or for the current tab a filled body with a white sign on it. */
const icon = ({ body, sign, apart }: Shape, selected: boolean) =>
  function TabIcon({ color = selected ? Color.themeColor : '#9e9e9e', ...look }: Drawing) {
    return (
      <Svg viewBox="0 0 22 22" fill="none" {...look}>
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
