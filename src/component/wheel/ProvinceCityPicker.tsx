/*
 * Shows provinces on the left wheel and the cities of the one in the middle on the right. The list
 * comes in through `show` and stays in state, so the texts and the final choice look up the same
 * positions in the same list.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import type { City, Province } from '@/service/endpoints/commonApi'
import { SlidingWheels } from './SlidingWheels'

export interface ProvinceCityPickerHandle {
  /** Without provinces it keeps those that it has. */
  show(provinces?: Province[]): void
  hide(): void
}

interface ProvinceCityPickerProps {
  ref?: Ref<ProvinceCityPickerHandle>
  selectArea(province: Province, city: City): void
}

/** Picks a city of the service's own regions. */
export function ProvinceCityPicker({ ref, selectArea }: ProvinceCityPickerProps) {
  const [provinces, setProvinces] = useState<Province[]>([])
  // usePopup passes on what `show` was given; called without a list, the earlier provinces remain.
  const { popup } = usePopup(ref, (given) => {
    if (given) setProvinces(given)
  })
  return (
    <SlidingWheels
      ref={popup}
      rules={popupRules.ProvinceCityPicker}
      texts={([at = 0]) => [
        provinces.map(({ province }) => province),
        (provinces[at]?.cities ?? []).map(({ city }) => city),
      ]}
      choose={([at = 0, cityAt = 0]) => {
        const province = provinces[at]
        // Empty when there are no provinces yet or the chosen one has no cities. Then `selectArea`
        // isn't called, and a city that is found also proves that its province exists.
        const city = province?.cities[cityAt]
        if (city) selectArea(province, city)
      }}
    />
  )
}
