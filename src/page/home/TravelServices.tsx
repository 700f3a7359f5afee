/*
 * Draws one tinted tile for each travel service and dispatches openTravelPage when a tile is
 * pressed. Navigation is handed along because the action, not this component, opens the page.
 */
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Picture } from '@/assets/home'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import type { Navigation } from '@/screen/navigation'
import type { Dispatch } from '@/store/createAppStore'
import { openTravelPage } from './HomeActions'
import { HomeBlock } from './HomeBlock'

/**
 * Each entry is label, picture name, kind and tile colour. The kind is both the React key and what
 * the action is told to open, so it must be unique; the label is passed on with it.
 */
const services = [
  ['火车票预订', 'home_icon_travel', 'train', '#eef2ff'],
  ['机票预订', 'home_icon_plane', 'flight', '#fff4e8'],
  ['酒店预订', 'home_icon_hotel', 'hotel', '#e9f8f2'],
] as const

/** Ways to the pages of the travel platform. */
export function TravelServices({ navigation }: { navigation: Navigation }) {
  const dispatch = useDispatch<Dispatch>()
  return (
    <HomeBlock title="差旅服务">
      <View style={styles.row}>
        {services.map(([label, picture, kind, backgroundColor]) => (
          <PressArea
            key={kind}
            style={[styles.tile, { backgroundColor }]}
            onPress={() => dispatch(openTravelPage(kind, label, { navigation }))}
          >
            <Picture name={picture} width={28} />
            <Text style={styles.label} numberOfLines={1}>
              {label}
            </Text>
          </PressArea>
        ))}
      </View>
    </HomeBlock>
  )
}

/**
 * Tiles share the width evenly: in a row 360 wide, 360 − 2 × 14 − 2 × 8 leaves 316, about 105
 * each.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 14, paddingBottom: 14 },
  tile: { flex: 1, alignItems: 'center', gap: 8, paddingVertical: 14, borderRadius: 8 },
  label: { fontSize: 13, color: '#444' },
})
