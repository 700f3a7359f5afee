/*
 * Lays out one product as a row, with the cover on the left and the name above the caller's
 * children on the right. GoodsPrice and GoodsFact are ready-made pieces for those children. The
 * caller's style comes after the row's own, so it can override it.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { NetImage } from '@/component/picture/NetImage'
import { Color } from '@/service/Color'
import { moneyOrNothing } from '@/service/money'
import type { Amount } from '@/service/money'

interface GoodsProps {
  name: string
  /**
   * Null, undefined or an empty string draws no image, but the grey square stays, so names keep
   * their place.
   */
  cover?: string | null
  /** What stands under the name. */
  children: ReactNode
  style?: StyleProp<ViewStyle>
  /**
   * Left out where a row leads nowhere, as on the order page.
   */
  onPress?: () => void
}

/** Something that is sold or was ordered. */
export const Goods = ({ name, cover, children, style, onPress }: GoodsProps) => (
  <PressRow style={[styles.goods, style]} onPress={onPress}>
    <View style={styles.cover}>{!!cover && <NetImage imageUrl={cover} style={StyleSheet.absoluteFill} />}</View>
    <View style={styles.facts}>
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
      {children}
    </View>
  </PressRow>
)

export const GoodsFact = ({ children }: { children: ReactNode }) => <Text style={styles.fact}>{children}</Text>

/** Nothing stands behind the sign without a price. `per` is what it buys. */
export const GoodsPrice = ({ price, per }: { price: Amount; per?: string }) => (
  <Text style={styles.sign}>
    ￥<Text style={styles.price}>{moneyOrNothing(price)}</Text>
    {!!per && <Text style={styles.fact}>/{per}</Text>}
  </Text>
)

/**
 * The image fills its parent absolutely, so the cover needs its fixed size, and the hidden
 * overflow clips the image to the round corners.
 */
const styles = StyleSheet.create({
  goods: { flexDirection: 'row', gap: 12, padding: 15, backgroundColor: 'white' },
  cover: { width: 84, height: 84, borderRadius: 6, overflow: 'hidden', backgroundColor: '#f6f7fa' },
  facts: { flex: 1, gap: 3 },
  name: { ...bold, fontSize: 15, lineHeight: 21, color: Color.text },
  fact: { fontSize: 13, lineHeight: 19, color: Color.quietGray },
  sign: { fontSize: 12, lineHeight: 24, color: Color.red },
  price: { ...bold, fontSize: 17 },
})
