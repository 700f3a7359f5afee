/*
 * Gives the shared bar button a picture, and a label because a picture has no words.
 */
import { Picture } from '@/assets/common'
import { NavBarButton } from './NavBarButton'
import type { NavButtonProps } from './NavBarButton'

export const NavAddButton = (props: NavButtonProps) => (
  <NavBarButton {...props} label="新增">
    <Picture name="nav_add" width={19} />
  </NavBarButton>
)
