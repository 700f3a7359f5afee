import { FormRow } from '@/component/row/FormRow'

interface SettingRowProps {
  title: string
  subTitle?: string
  itemClick: () => void
}

export const SettingRow = ({ title, subTitle, itemClick }: SettingRowProps) => (
  <FormRow name={title} nameColor="#333" value={subTitle} isArrow edit={itemClick} />
)
