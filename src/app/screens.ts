import type { ComponentType } from 'react'
import { screens as attachment } from '@/attachment/screens'
import { screens as approval } from '@/page/approval/screens'
import { screens as contact } from '@/page/contact/screens'
import { screens as document } from '@/page/document/screens'
import { screens as home } from '@/page/home/screens'
import { screens as login } from '@/page/login/screens'
import { screens as mine } from '@/page/mine/screens'
import { screens as notebook } from '@/page/notebook/screens'
import { screens as payment } from '@/page/payment/screens'
import { screens as pickers } from '@/page/pickers/screens'
import { screens as shop } from '@/page/shop/screens'
import type { RouteName } from '@/screen/routeNames'

/** How each page's code is fetched when the page is first opened. Its file exports a component named like the route. */
export type Screens = { [Name in RouteName]?: () => Promise<Record<Name, ComponentType>> }

/** The pages of all areas: each area names its own in `src/page/<area>/screens.ts` and is joined here. */
export const screens: Screens = {
  ...approval,
  ...attachment,
  ...pickers,
  ...login,
  ...home,
  ...mine,
  ...payment,
  ...contact,
  ...document,
  ...notebook,
  ...shop,
}
