import { NavBarButton } from './NavBarButton'
import type { NavButtonProps } from './NavBarButton'

/** Hands back no choice; what was typed does not matter any more. */
export const NavClearButton = (props: NavButtonProps) => (
  <NavBarButton {...props} keepsEditing>
    清除
  </NavBarButton>
)
