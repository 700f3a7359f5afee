/*
 * Pairs a bar button with a popover menu of the caller's items, opening the menu at the button.
 */
import { useRef } from 'react'
import type { ComponentProps } from 'react'
import type { View } from 'react-native'
import { Picture } from '@/assets/contact'
import { NavBarButton } from '@/component/page/NavBarButton'
import { PopoverMenu } from '@/component/popup/PopoverMenu'
import type { PopoverMenuHandle } from '@/component/popup/PopoverMenu'

/** What else can be done with the card in sight. */
export function MoreMenu({ items }: Pick<ComponentProps<typeof PopoverMenu>, 'items'>) {
  const menu = useRef<PopoverMenuHandle>(null)
  // The view is read at the press, when the button is mounted; it tells the menu where to open.
  const button = useRef<View>(null)
  return (
    <>
      <NavBarButton ref={button} label="更多" rightFunc={() => menu.current?.show(button.current)}>
        <Picture name="more" width={22} />
      </NavBarButton>
      <PopoverMenu ref={menu} items={items} />
    </>
  )
}
