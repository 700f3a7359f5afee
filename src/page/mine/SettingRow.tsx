import { FormRow } from '@/component/row/FormRow'

interface SettingRowProps {
  title: string
  subTitle?: string
  itemClick: () => void
  /** A group ends under it. */
  isBottomView?: boolean
}

export const SettingRow = ({ title, subTitle, itemClick, isBottomView }: SettingRowProps) => (
  <FormRow name={title} nameColor="#333" value={subTitle} isArrow edit={itemClick} isBottomView={isBottomView} />
)
