/*
 * Shows three dependent wheels in a sheet and hands over the names on which they stand. `show`
 * loads the regions at the first opening, `levels` turns them and the wheel positions into three
 * lists of names, and `confirm` reads the positions back into names. The regions stay in state, so
 * later openings need no loading.
 */
import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import { useBottomSpace } from './bottomSpace'
import type { PopupHandle } from './Popup'
import { popupRules } from './popupRules'
import { SlideSheet } from './SlideSheet'
import type { SlideSheetHandle } from './SlideSheet'
import { TextButton } from './TextButton'
import type { Positions } from './wheelPositions'
import { useWheels, Wheels } from './Wheels'

interface Region {
  text: string
  children?: Region[]
}

interface RegionPickerProps {
  ref?: Ref<PopupHandle>
  /** A city without districts has an empty one. */
  selectLocation: (province: string, city: string, district: string) => void
}

/**
 * Both heights are used for the layout and for `travel`, so a change here keeps the two in step.
 */
const headHeight = 50
const wheelHeight = 130

/** The province, city and district on which the wheels stand, each with those beside it. */
function levels(provinces: Region[], [province = 0, city = 0]: Positions) {
  // Positions left out count as 0: [3] gives all provinces, the cities of the fourth and the
  // districts of its first city. A position beyond its list gives empty lists below it, not an
  // error.
  const cities = provinces[province]?.children ?? []
  return [provinces, cities, cities[city]?.children ?? []].map((regions) => regions.map(({ text }) => text))
}

/** Picks a province, a city and a district of China. It opens where it was left. */
export function RegionPicker({ ref, selectLocation }: RegionPickerProps) {
  const sheet = useRef<SlideSheetHandle>(null)
  const [provinces, setProvinces] = useState<Region[]>([])
  const texts = (at: Positions) => levels(provinces, at)
  const wheels = useWheels({ texts })
  const hide = () => sheet.current?.hide()
  // Has no dependency list on purpose of `show`: it reads `provinces`, and a handle kept from the
  // first render would find them empty and load them at each opening.
  useImperativeHandle(ref, () => ({
    async show() {
      if (!provinces.length) {
        // 160 kB that most people never need.
        const file = await import('@vant/area-data').catch(() => null)
        // The sheet stays closed and `provinces` empty, so the next `show` tries again.
        if (!file) return Tool.showToast(Constants.Net_Err)
        setProvinces(file.useCascaderAreaData())
      }
      sheet.current?.show()
    },
    hide,
  }))
  const confirm = () => {
    // Taken once, so that the lists and the indexes into them belong to the same positions.
    const at = wheels.take()
    // For [0, 1, 0] this takes the first province, its second city and that city's first district.
    // An empty wheel yields undefined, which the defaults turn into ''.
    const [province = '', city = '', district = ''] = texts(at).map((names, wheel) => names[at[wheel] ?? 0])
    selectLocation(province, city, district)
    hide()
  }
  const bottom = useBottomSpace()
  // `travel` is the sum of the three parts below: head, wheels and bottom space. Another part in
  // the sheet has to be added to it.
  return (
    <SlideSheet ref={sheet} {...popupRules.RegionPicker} travel={headHeight + wheelHeight + bottom}>
      <View style={styles.head}>
        <TextButton title="取消" onPress={hide} bgStyle={styles.button} textStyle={styles.cancel} />
        <TextButton title="确定" onPress={confirm} bgStyle={styles.button} textStyle={styles.confirm} />
      </View>
      <Wheels {...wheels.board} height={wheelHeight} />
      <View style={{ height: bottom }} />
    </SlideSheet>
  )
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: headHeight,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#e3e5ea',
  },
  button: { width: 60, height: headHeight },
  cancel: { fontSize: 16, color: '#aaaaaa' },
  confirm: { fontSize: 16, color: Color.themeColor },
})
