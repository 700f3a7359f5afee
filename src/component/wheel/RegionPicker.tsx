import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { fetchCode } from '@/component/base/fetchCode'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { SlidingWheels } from './SlidingWheels'
import type { Positions } from './wheelPositions'

interface Region {
  text: string
  children?: Region[]
}

interface RegionPickerProps {
  ref?: Ref<PopupHandle>
  /** A city without districts has an empty one. */
  selectLocation: (province: string, city: string, district: string) => void
}

/** The province, city and district on which the wheels stand, each with those beside it. */
function levels(provinces: Region[], [province = 0, city = 0]: Positions) {
  const cities = provinces[province]?.children ?? []
  return [provinces, cities, cities[city]?.children ?? []].map((regions) => regions.map(({ text }) => text))
}

/** Picks a province, a city and a district of China. It opens where it was left. */
export function RegionPicker({ ref, selectLocation }: RegionPickerProps) {
  const sheet = useRef<PopupHandle>(null)
  const [provinces, setProvinces] = useState<Region[]>([])
  const texts = (at: Positions) => levels(provinces, at)
  useImperativeHandle(ref, () => ({
    async show() {
      if (!provinces.length) {
        // 160 kB that most people never need.
        const file = await fetchCode(() => import('@vant/area-data'))
        if (!file) return
        setProvinces(file.useCascaderAreaData())
      }
      sheet.current?.show()
    },
    hide: () => sheet.current?.hide(),
  }))
  const choose = (at: Positions) => {
    const [province = '', city = '', district = ''] = texts(at).map((names, wheel) => names[at[wheel] ?? 0])
    selectLocation(province, city, district)
  }
  return (
    <SlidingWheels ref={sheet} rules={popupRules.RegionPicker} texts={texts} choose={choose} cancelColor="#aaaaaa" />
  )
}
