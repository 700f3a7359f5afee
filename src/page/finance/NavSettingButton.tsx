/*
 * Wraps the settings icon in a labelled title bar button and passes the press handler through.
 */
import { Picture } from '@/assets/finance'
import { NavBarButton } from '@/component/page/NavBarButton'
import type { NavButtonProps } from '@/component/page/NavBarButton'

export const NavSettingButton = ({ rightFunc }: NavButtonProps) => (
  <NavBarButton label="设置" rightFunc={rightFunc}>
    <Picture name="nav_set" width={19} />
  </NavBarButton>
)
