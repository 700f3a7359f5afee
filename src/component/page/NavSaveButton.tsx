/*
 * Puts a labelled picture into the shared bar button, 5 from the edge, not 10.
 */
import { Picture } from '@/assets/common'
import { NavBarButton } from './NavBarButton'
import type { NavButtonProps } from './NavBarButton'

export const NavSaveButton = (props: NavButtonProps) => (
  <NavBarButton {...props} label="保存" right={5}>
    <Picture name="save" width={25} />
  </NavBarButton>
)
