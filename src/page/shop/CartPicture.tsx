import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Picture } from '@/assets/shop'
import { CountBadge } from '@/component/base/CountBadge'
import type { RootState } from '@/store/createAppStore'

const useCartCount = () =>
  useSelector(({ shopProductListReducer }: RootState) => shopProductListReducer.cartProductCount)

/** What a button with this picture alone is called. */
export function useCartName() {
  const count = useCartCount()
  return count ? `购物车 ${count}` : '购物车'
}

/** The cart with the number of goods in it. */
export function CartPicture({ size = 24, color }: { size?: number; color?: string }) {
  const count = useCartCount()
  return (
    <View style={styles.cart}>
      <Picture name="cart" width={size} color={color} />
      <CountBadge number={count} />
    </View>
  )
}

const styles = StyleSheet.create({ cart: { padding: 2 } })
