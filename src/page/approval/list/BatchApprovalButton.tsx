/*
 * Draws a navigation bar button with a fixed label and picture, set after the spread props so
 * callers cannot replace the label.
 */
import { Picture } from '@/assets/approval'
import { NavBarButton } from '@/component/page/NavBarButton'
import type { NavButtonProps } from '@/component/page/NavBarButton'

export const BatchApprovalButton = (props: NavButtonProps) => (
  <NavBarButton {...props} label="批量审批">
    <Picture name="approval_batch" width={19} />
  </NavBarButton>
)
