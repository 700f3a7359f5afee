/*
 * Draws the shop's entrance from what `Api.getShopHomeData` returns: a banner, then a card for
 * each section, with a cart button floating above them. Pulling down runs the same `load` again. A
 * pressed block travels from the card to `open`, which picks the page by the block's `action`.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { DragButton } from '@/component/base/DragButton'
import { Page } from '@/component/page/Page'
import { PullToRefresh } from '@/component/page/PullToRefresh'
import { useLoaded } from '@/component/page/useLoaded'
import { BannerCarousel } from '@/component/picture/BannerCarousel'
import { isRoute } from '@/screen/navigation'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import type { ShopBlock } from '@/service/endpoints/shopApi'
import { CartPicture, useCartName } from './CartPicture'
import { getCartProductCount } from './ShopActions'
import { ShopSectionCard } from './ShopSectionCard'

/** What the shop offers: the service decides it. */
export function ShopHome() {
  // The screen has no state of its own; it is used for navigation and to ask for the cart's count
  // on opening.
  const [, { navigation }] = useScreen({}, ({ dispatch }) => dispatch(getCartProductCount()))
  const { data, load, covers } = useLoaded(() => Api.getShopHomeData())
  const { height } = useWindowDimensions()
  // The furthest the button's top may go. Its own height is taken off too, or it would slide under
  // the tab bar: with a height of 800, a bottom space of 34 and tabs of 50, that is 800 - 34 - 50
  // - 60 = 656.
  const lowest = height - useBottomSpace() - Constants.tabHeight - buttonSize
  const open = (item: ShopBlock) => {
    const { action, urlApi = '', name: webName, title: pageTitle, route } = item
    // A block with another action, or with a route that `isRoute` refuses, does nothing when
    // pressed. The cast below satisfies the types alone; the check at run time is `isRoute`.
    if (action === 'url') navigation.push('BusinessTravelWeb', { urlApi, webName, pageTitle })
    // The service gives the page what it takes.
    else if (action === 'route' && isRoute(route)) navigation.push(route as 'BusinessBuyList', { item })
  }
  return (
    <Page bar={false}>
      <ScrollView refreshControl={<PullToRefresh refreshing={false} onRefresh={load} />}>
        <BannerCarousel bannerHeight={Constants.navHeight - 64 + 210} bannerList={data?.bannerList ?? []} />
        {data?.sectionList?.map((section, index) => (
          <ShopSectionCard key={index} section={section} open={open} />
        ))}
        <View style={styles.end} />
      </ScrollView>
      {covers}
      <DragButton
        label={useCartName()}
        width={50}
        top={(height * 2) / 3}
        lowest={lowest}
        onPress={() => navigation.push('ShopCartPage')}
      >
        <View style={styles.button}>
          <CartPicture size={26} />
        </View>
      </DragButton>
    </Page>
  )
}

/**
 * Used for the drawn button and for `lowest`, so the two change together.
 */
const buttonSize = 60

const styles = StyleSheet.create({
  end: { height: 20 },
  button: {
    width: buttonSize,
    height: buttonSize,
    alignItems: 'center',
    justifyContent: 'center',
    // Its right end lies beyond the edge.
    paddingRight: 10,
    borderRadius: buttonSize / 2,
    backgroundColor: 'white',
    boxShadow: '0 2px 10px rgba(30, 40, 90, 0.2)',
  },
})
