/*
 * Lists the products of the category given in the route, page by page and ordered by price.
 * useOwnList keeps the rows in this screen's state under productList, and its load function
 * fetches a page through loadPage. Pressing the price button flips the direction and reloads;
 * pressing a product fetches its details, and their arrival opens the product page.
 */
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/shop'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { RefreshListView } from '@/component/list/RefreshListView'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { useOwnList } from '@/screen/lists'
import { loadPage, ownPage } from '@/screen/loadPage'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import type { ShopProduct } from '@/service/endpoints/shopApi'
import { newList } from '@/store/pagedSlice'
import { CartPicture, useCartName } from './CartPicture'
import { Goods, GoodsFact, GoodsPrice } from './Goods'
import type { ShopRoutes } from './routes'
import { SearchDoor } from './SearchDoor'
import { getProductDetail } from './ShopActions'

/**
 * The rows must stay under productList, the key named to both useOwnList and ownPage. Cheapest
 * first is the starting order.
 */
const start = { ...newList, productList: [] as ShopProduct[], ascPrice: true }

/** The goods of one category by their price. */
export function ProductList() {
  const [{ ascPrice, productList }, screen] = useScreen<typeof start, ShopRoutes['ProductList']>(start)
  const { navigation, dispatch } = screen
  // The idsf of the category is what the server receives as categoryId; the name only fills the
  // search field.
  const { idsf: categoryId = '', name = '' } = screen.params?.classify ?? {}
  const { list, reload } = useOwnList<ShopProduct, 'productList'>(screen, 'productList', {
    load: (page, held) => () =>
      loadPage({
        page,
        held,
        into: ownPage<ShopProduct, 'productList'>(screen, 'productList'),
        // The direction is read from screen.state when the request is made. The ascPrice of the
        // render would be stale here, because turn reloads before the page has drawn again.
        ask: (paging) => Api.getProductList({ ...paging, categoryId, ascPrice: screen.state.ascPrice }),
      }),
  })
  // The state must change before the reload: going from true to false, the request then asks for
  // false.
  const turn = () => {
    screen.setState({ ascPrice: !ascPrice })
    reload()
  }
  // useCartName is a hook, so its call must not move behind a condition. A cover may list several
  // pictures separated by commas: 'a.jpg,b.jpg' shows a.jpg.
  return (
    <Page
      title="企业采购"
      right={
        <NavBarButton label={useCartName()} rightFunc={() => navigation.push('ShopCartPage')}>
          <CartPicture color="white" />
        </NavBarButton>
      }
    >
      <SearchDoor text={name} navigation={navigation} />
      {productList.length > 0 && (
        <PressArea style={styles.order} onPress={turn}>
          <Text style={styles.text}>{ascPrice ? '价格从低到高' : '价格从高到低'}</Text>
          <Picture name={ascPrice ? 'price_up' : 'price_down'} width={16} />
        </PressArea>
      )}
      <RefreshListView
        {...list}
        renderItem={({ id, name, cover, salePrice, saleUnit, unit }) => (
          <Goods
            name={name}
            cover={cover?.split(',')[0]}
            style={styles.product}
            onPress={() => dispatch(getProductDetail(id, screen))}
          >
            <GoodsPrice price={salePrice} />
            <GoodsFact>
              起订量{saleUnit}
              {unit}
            </GoodsFact>
          </Goods>
        )}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  order: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 5,
    paddingHorizontal: 20,
    paddingTop: 4,
    paddingBottom: 12,
  },
  text: { fontSize: 14, color: Color.rowText },
  product: { marginBottom: 1 },
})
