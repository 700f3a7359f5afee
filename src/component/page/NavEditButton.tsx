/*
 * Fills the shared bar button with text, which it styles itself.
 */
import { NavBarButton } from './NavBarButton'
import type { NavButtonProps } from './NavBarButton'

export const NavEditButton = (props: NavButtonProps) => <NavBarButton {...props}>编辑</NavBarButton>
