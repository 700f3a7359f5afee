/*
 * Shows one product with its pictures, facts and descriptions, and a bottom bar to call the
 * service, open the cart, add to it or order at once. The product comes complete in the route
 * params, so nothing is fetched for it here. The stepper writes the quantity to the screen's
 * state, from where both adding and ordering read it at the moment of the press. An order made
 * here goes straight to CheckOrderPage and doesn't touch the cart.
 */
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Picture as Arrow } from '@/assets/common'
import { Picture } from '@/assets/shop'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { SectionTitle } from '@/component/base/SectionTitle'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Page } from '@/component/page/Page'
import { BannerCarousel } from '@/component/picture/BannerCarousel'
import { HtmlContent } from '@/component/picture/HtmlContent'
import { getServiceTel } from '@/page/mine/PersonalActions'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { ShopProduct } from '@/service/endpoints/shopApi'
import { mul } from '@/service/money'
import { CartPicture } from './CartPicture'
import { QuantityStepper } from './QuantityStepper'
import type { ShopRoutes } from './routes'
import { addToCart } from './ShopActions'

/**
 * Up to 999 the exact stock is shown, from 1000 on just that there is plenty. A product without a
 * stock figure counts as 0, and a missing saleUnit or unit is left out: store 20, saleUnit 5 and
 * unit 箱 give 库存数量20，起订量5箱.
 */
const stockText = ({ store = 0, saleUnit, unit = '' }: ShopProduct) =>
  `${store > 999 ? '库存充足' : `库存数量${store}`}，起订量${saleUnit ?? ''}${unit}`

/** One product, to be put into the cart or ordered at once. */
export function BusinessProductDetail() {
  // Starts at 1, so an order without a touch of the stepper is for one piece.
  const [, screen] = useScreen<{ count: number }, ShopRoutes['BusinessProductDetail']>({ count: 1 })
  const { navigation, dispatch } = screen
  // The params are read without a fallback: whoever opens this page has to pass productData.
  const { productData: product } = screen.params
  const { skuId, name, cover, salePrice: price, unit } = product
  // Reads screen.state when pressed, not the value of the last render, so it gets the quantity
  // that was set last.
  const order = () => {
    const { count: quantity } = screen.state
    // cover may hold several pictures separated by commas, and the order shows one: 'a.png,b.png'
    // gives 'a.png'. Without a cover it is an empty string.
    const good = { skuId, name, cover: cover?.split(',')[0] ?? '', price, quantity, unit, quantityMin: '' }
    // The order page takes a list of goods, so the single product is wrapped in an array. Its
    // total is worked out here with mul from the money helpers: 3 pieces at 2.5 make 7.5. Goods
    // from the cart get theirs from the service instead.
    navigation.push('CheckOrderPage', { productArray: [good], totalPrice: mul(quantity, price) })
  }
  return (
    <Page
      bar={false}
      white
      bottom={
        <View style={styles.bar}>
          <BarItem label="联系客服" press={() => dispatch(getServiceTel())}>
            <Picture name="service_phone" width={22} />
          </BarItem>
          <BarItem label="购物车" press={() => navigation.push('ShopCartPage')}>
            <CartPicture size={20} />
          </BarItem>
          <TextButton
            title="加入购物车"
            onPress={() => dispatch(addToCart(skuId, screen.state.count, screen))}
            bgStyle={[styles.button, styles.light]}
            textStyle={[styles.title, styles.blue]}
          />
          <TextButton title="立即下单" onPress={order} bgStyle={styles.button} textStyle={styles.title} />
        </View>
      }
    >
      <ScrollView>
        <BannerCarousel bannerHeight={300} bannerListUri={product.coverList} />
        <View style={styles.facts}>
          <Text style={styles.name}>{name}</Text>
          {!!product.point && <Text style={styles.point}>{product.point}</Text>}
          <View style={styles.line}>
            <Text style={styles.price}>
              ¥{price}
              <Text style={styles.point}>/{unit}</Text>
            </Text>
            <QuantityStepper max={100} onChange={(count) => screen.setState({ count })} />
          </View>
          <Text style={styles.stock}>{stockText(product)}</Text>
        </View>
        <Description title="商品说明">
          <HtmlContent html={product.intro} isPage cropsPictures textStyle={styles.text} />
        </Description>
        <Description title="售后说明">
          <HtmlContent html={product.saleInfo} textStyle={styles.text} />
        </Description>
      </ScrollView>
      <PressArea aria-label="返回" style={[styles.back, { top: Constants.navMargin + 6 }]} onPress={navigation.goBack}>
        <Arrow name="nav_back" width={9} height={16} />
      </PressArea>
    </Page>
  )
}

/**
 * A picture above a small label. The label is fitted into 56, the width of the item in the styles,
 * so the two numbers belong together.
 */
const BarItem = ({ label, press, children }: { label: string; press: () => void; children: ReactNode }) => (
  <PressArea style={styles.item} onPress={press}>
    {children}
    <FitText style={styles.label} room={56}>
      {label}
    </FitText>
  </PressArea>
)

/**
 * A titled white block. Only the heading has padding of its own: the children bring their margins
 * along, which lets each HtmlContent set its own through textStyle.
 */
const Description = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.description}>
    <SectionTitle text={title} size={15} style={styles.heading} />
    {children}
  </View>
)

/**
 * light and blue only hold what differs from button and title, so they must come after them in the
 * arrays. back is taken out of the flow and floats over the pictures, because the page is shown
 * without its bar. Its top is added where it is used, since it depends on navMargin, and the
 * half-transparent ground keeps the arrow visible on bright pictures.
 */
const styles = StyleSheet.create({
  facts: { gap: 6, padding: 15, backgroundColor: 'white' },
  name: { ...bold, fontSize: 18, lineHeight: 25, color: Color.text },
  point: { fontSize: 13, lineHeight: 19, color: Color.quietGray },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  price: { ...bold, fontSize: 20, lineHeight: 30, color: Color.red },
  stock: { fontSize: 11, lineHeight: 16, color: Color.quietGray },
  description: { marginTop: 8, paddingBottom: 15, backgroundColor: 'white' },
  heading: { padding: 15 },
  text: { marginHorizontal: 15, marginBottom: 6, fontSize: 14, lineHeight: 22, color: Color.rowText },
  back: {
    position: 'absolute',
    left: 12,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
  bar: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  item: { width: 56, height: 44, alignItems: 'center', justifyContent: 'flex-end', gap: 2 },
  label: { fontSize: 11, color: Color.rowText },
  button: { flex: 1, height: 42, borderRadius: 21, backgroundColor: Color.themeColor },
  light: { backgroundColor: '#dfe5ff' },
  title: { ...bold, fontSize: 15, color: 'white' },
  blue: { color: '#2b49d8' },
})
