/*
 * Draws one pressable row of a settings list by handing its props on to `FormRow`, with an arrow
 * and the ordinary text colour fixed.
 */
import { FormRow } from '@/component/row/FormRow'
import { Color } from '@/service/Color'

interface SettingRowProps {
  title: string
  subTitle?: string
  itemClick: () => void
  /** A group ends under it. */
  isBottomView?: boolean
}

export const SettingRow = ({ title, subTitle, itemClick, isBottomView }: SettingRowProps) => (
  <FormRow name={title} nameColor={Color.text} value={subTitle} isArrow edit={itemClick} isBottomView={isBottomView} />
)
