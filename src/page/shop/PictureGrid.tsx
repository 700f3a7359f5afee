/*
 * Draws items as a wrapping grid of pressable pictures with names below. An item needs only a
 * name; the caller supplies pictureOf to find its picture and open to handle a press.
 */
import { StyleSheet, View } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { PressRow } from '@/component/base/PressArea'
import { NetImage } from '@/component/picture/NetImage'
import { Color } from '@/service/Color'

interface PictureGridProps<Item> {
  items: readonly Item[]
  pictureOf: (item: Item) => string | null | undefined
  open: (item: Item) => void
}

/** Pictures over their names, four in a row. */
export const PictureGrid = <Item extends { name: string }>({ items, pictureOf, open }: PictureGridProps<Item>) => (
  <View style={styles.grid}>
    {items.map((item, index) => {
      // Without a picture the 48 by 48 space stays blank, so the names in a row remain level.
      const picture = pictureOf(item)
      return (
        <PressRow key={index} style={styles.item} onPress={() => open(item)}>
          <View style={styles.picture}>
            {!!picture && <NetImage imageUrl={picture} style={StyleSheet.absoluteFill} />}
          </View>
          <FitText style={styles.name} smallest={11}>
            {item.name}
          </FitText>
        </PressRow>
      )
    })}
  </View>
)

/**
 * Four times 25% fills the row exactly. The spacing is therefore padding inside each item; a
 * horizontal gap would push the fourth onto the next line.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { width: '25%', alignItems: 'center', gap: 6, marginTop: 12, paddingHorizontal: 2, borderRadius: 6 },
  picture: { width: 48, height: 48, borderRadius: 8, overflow: 'hidden' },
  name: { alignSelf: 'stretch', fontSize: 12, lineHeight: 17, textAlign: 'center', color: Color.rowText },
})
