/*
 * Shows the first-level categories as tabs and the subcategories of the chosen one beside them.
 * Categories stacks one page per category in a ScrollView that can't be dragged, each exactly as
 * high as the visible area, and scrolls to the chosen page by index times height. A page gets its
 * grid only once it has been chosen and keeps it afterwards, so going back to it finds the grid
 * still mounted. A subcategory that is opened leads to the product list.
 */
import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { outOfReach } from '@/component/base/outOfReach'
import { PressRow } from '@/component/base/PressArea'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import type { ShopCategory } from '@/service/endpoints/shopApi'
import type { ShopRoutes } from './routes'
import { SearchDoor } from './SearchDoor'
import { getCartProductCount } from './ShopActions'
import { SubCategoryGrid } from './SubCategoryGrid'

/** The shop by categories: the first level on the left, what it holds on the right. */
export function BusinessBuyList() {
  // The count of goods in the cart is asked for by the screen itself, apart from the categories.
  const [, screen] = useScreen<object, ShopRoutes['BusinessBuyList']>({}, ({ dispatch }) =>
    dispatch(getCartProductCount()),
  )
  // Until there is data only the covers are drawn, so Categories mounts with its list complete and
  // can work out the first choice from it.
  const { data, covers } = useLoaded(() => Api.getClassfyData({ level: 1 }), {
    noData: { text: '暂无数据', icon: 'no_net' },
  })
  return (
    <Page title="企业采购">
      <SearchDoor navigation={screen.navigation} />
      <View style={styles.content}>
        {data && (
          <Categories
            categories={data}
            first={screen.params?.item?.anchor}
            open={(classify) => screen.navigation.push('ProductList', { classify })}
          />
        )}
        {covers}
      </View>
    </Page>
  )
}

interface CategoriesProps {
  categories: ShopCategory[]
  /** The id of the one that is chosen at first. */
  first?: number | string
  open: (category: ShopCategory) => void
}

function Categories({ categories, first, open }: CategoriesProps) {
  // Ids are compared as strings, so 7 and '7' match. If nothing matches, or no id was given,
  // findIndex gives -1 and Math.max turns that into 0, the first category. This runs only on
  // mounting; a later change of first has no effect.
  const [chosen, setChosen] = useState(() =>
    Math.max(
      0,
      categories.findIndex(({ id }) => String(id) === String(first)),
    ),
  )
  // Indexes of the pages that have had their turn; the one chosen at first is among them from the
  // start.
  const [seen, setSeen] = useState([chosen])
  const [height, setHeight] = useState(0)
  const pager = useRef<ScrollView>(null)
  // False until the first placement, so the opening jump to a later category isn't animated, while
  // later choices are.
  const isPlaced = useRef(false)
  // Before layout the height is 0 and there is nowhere to scroll to. With height 600 and index 2
  // chosen, the pager goes to y 1200. A new height, as after a rotation, runs this again, because
  // the old offset would lie between two pages.
  useEffect(() => {
    if (!height) return
    pager.current?.scrollTo({ y: chosen * height, animated: isPlaced.current })
    isPlaced.current = true
  }, [chosen, height])
  const choose = (index: number) => {
    setChosen(index)
    // Adding an index twice would do no harm to the display, but the check keeps the list short
    // and spares a state change.
    if (!seen.includes(index)) setSeen([...seen, index])
  }
  return (
    <View style={styles.columns} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <ScrollView role="tablist" style={styles.names} showsVerticalScrollIndicator={false}>
        {categories.map(({ id, name }, index) => (
          <PressRow
            key={id}
            role="tab"
            aria-selected={index === chosen}
            style={[styles.category, index === chosen && styles.chosen]}
            onPress={() => choose(index)}
          >
            {index === chosen && <View style={styles.mark} />}
            <FitText style={[styles.name, index === chosen && bold]} room={72} lines={2}>
              {name}
            </FitText>
          </PressRow>
        ))}
      </ScrollView>
      <ScrollView ref={pager} scrollEnabled={false} style={styles.pager} showsVerticalScrollIndicator={false}>
        {categories.map((category, index) => (
          <View key={category.id} ref={outOfReach(index !== chosen)} aria-hidden={index !== chosen} style={{ height }}>
            {seen.includes(index) && <SubCategoryGrid parentItem={category} open={open} />}
          </View>
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * names must not grow, or it would share the row's width with the pager instead of keeping to its
 * 96.
 */
const styles = StyleSheet.create({
  content: { flex: 1 },
  columns: { flex: 1, flexDirection: 'row' },
  names: { flexGrow: 0, width: 96, backgroundColor: 'white' },
  category: { minHeight: 50, justifyContent: 'center', paddingHorizontal: 12 },
  chosen: { backgroundColor: Color.pageBgColor },
  mark: {
    position: 'absolute',
    left: 0,
    width: 3,
    height: 18,
    borderRadius: 1.5,
    backgroundColor: Color.themeColor,
  },
  name: { fontSize: 14, lineHeight: 19, color: Color.rowText },
  pager: { flex: 1 },
})
