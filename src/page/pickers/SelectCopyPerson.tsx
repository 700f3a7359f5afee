import { useScreen } from '@/screen/useScreen'
import { RosterPicker } from './RosterPicker'
import type { PickerRoutes } from './routes'

/** Ticks the colleagues who receive a copy. */
export function SelectCopyPerson() {
  const [, { navigation, params }] = useScreen<object, Partial<PickerRoutes['SelectCopyPerson']>>({})
  const { hasSelectedCopy = [], selectCopy } = params
  return (
    <RosterPicker
      title="选择抄送人"
      searches
      chosen={hasSelectedCopy}
      save={(people) => {
        // Without the roster nothing could be changed.
        selectCopy?.(people ?? hasSelectedCopy)
        navigation.goBack()
      }}
    />
  )
}
