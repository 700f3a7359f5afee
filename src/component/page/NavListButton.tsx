/*
 * Puts a picture into the shared bar button, with a label to name it aloud.
 */
import { Picture } from '@/assets/common'
import { NavBarButton } from './NavBarButton'
import type { NavButtonProps } from './NavBarButton'

export const NavListButton = (props: NavButtonProps) => (
  <NavBarButton {...props} label="列表">
    <Picture name="list_icon" width={36} height={32} />
  </NavBarButton>
)
