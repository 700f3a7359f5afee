/*
 * Passes a plain text, so the shared button sets its look.
 */
import { NavBarButton } from './NavBarButton'
import type { NavButtonProps } from './NavBarButton'

export const NavHelpButton = (props: NavButtonProps) => <NavBarButton {...props}>帮助</NavBarButton>
