/*
 * Looks up categories while the user types and opens the product list of the one pressed. Matches
 * take the place of the search history whenever there are some. The history lives both in the
 * state and in storage, and opening a category or clearing the history changes the two together.
 * Searches and openings share overtake, so a late reply cannot undo what came after it.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/shop'
import { PressArea, PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { SearchInput } from '@/component/row/SearchInput'
import type { SearchInputHandle } from '@/component/row/SearchInput'
import { systemAlert } from '@/platform/systemAlert'
import { overtake } from '@/screen/loadPage'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { ShopCategory } from '@/service/endpoints/shopApi'
import { savedChoices, StoreUtils } from '@/service/StoreUtils'
import { remembered } from './searchHistory'

const start = { matchList: [] as ShopCategory[], historyList: [] as ShopCategory[] }

/** Finds a category by its name, and remembers the last ones. */
export function ProductSearch() {
  // The last type argument declares the search input as a part: screen.part('field') attaches it,
  // and open clears it through screen.field.
  const [{ matchList, historyList }, screen] = useScreen<typeof start, undefined, { field: SearchInputHandle }>(
    start,
    (page) => {
      // Nothing waits for the saved history, so typing can start before it arrives. If none was
      // saved, undefined becomes an empty list.
      void savedChoices<ShopCategory[]>(Constants.Shop_Search_Key).then((historyList = []) =>
        page.setState({ historyList }),
      )
    },
  )
  const search = (name: string) => {
    // Taken before the request goes out. If 'pe' is answered after 'pen' was typed, its isNewest
    // returns false and the reply is dropped.
    const isNewest = overtake(screen)
    Api.getClassfyData({ level: 2, name }).then(
      ({ data }) => {
        // A reply without categories leaves the earlier matches standing, and so does a failed
        // request.
        if (isNewest() && data?.length) screen.setState({ matchList: data })
      },
      () => {},
    )
  }
  const open = (classify: ShopCategory) => {
    // Makes a search that is still under way outdated, so its reply cannot refill the matches
    // emptied below.
    overtake(screen)
    screen.field.clear()
    // The same new list goes to the state and to storage, which keeps them equal.
    const historyList = remembered(screen.state.historyList, classify)
    // With the matches gone, coming back to this page shows the history.
    screen.setState({ matchList: [], historyList })
    StoreUtils.saveShopSearchKey(historyList)
    screen.navigation.push('ProductList', { classify })
  }
  const forget = () =>
    systemAlert('提示', '确定删除所有历史记录吗？', [
      { text: '取消', style: 'cancel' },
      {
        text: '确定',
        // Runs only after the user confirms. Clearing the state alone would let the saved history
        // return the next time the page opens.
        onPress() {
          screen.setState({ historyList: [] })
          StoreUtils.deleteShopSerachKey()
        },
      },
    ])
  return (
    <Page title="搜索">
      <SearchInput ref={screen.part('field')} autoFocus onChangeText={search} />
      <ScrollView keyboardShouldPersistTaps="handled">
        {matchList.length > 0 ? (
          matchList.map((category) => (
            <PressRow key={category.id} style={styles.match} onPress={() => open(category)}>
              <Text style={styles.text}>{category.name}</Text>
            </PressRow>
          ))
        ) : (
          <History categories={historyList} open={open} forget={forget} />
        )}
      </ScrollView>
    </Page>
  )
}

interface HistoryProps {
  categories: ShopCategory[]
  open: (category: ShopCategory) => void
  forget: () => void
}

/**
 * Pressing an entry uses the same open as a match, so it passes through remembered again.
 */
function History({ categories, open, forget }: HistoryProps) {
  // Without entries the heading and the bin disappear too.
  if (!categories.length) return null
  return (
    <View style={styles.history}>
      <View style={styles.head}>
        <Text style={styles.heading}>搜索历史</Text>
        <PressArea aria-label="删除搜索历史" hitSlop={12} onPress={forget}>
          <Picture name="grey_bin" width={18} />
        </PressArea>
      </View>
      <View style={styles.chips}>
        {categories.map((category) => (
          <PressRow key={category.id} style={styles.chip} onPress={() => open(category)}>
            <Text style={styles.text} numberOfLines={1}>
              {category.name}
            </Text>
          </PressRow>
        ))}
      </View>
    </View>
  )
}

/**
 * The chip's maximum width, with the single line of its text, cuts a long name short instead of
 * letting it run off the screen.
 */
const styles = StyleSheet.create({
  match: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.line,
    backgroundColor: 'white',
  },
  text: { fontSize: 14, lineHeight: 20, color: Color.rowText },
  history: { paddingHorizontal: 15 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 10 },
  heading: { fontSize: 14, color: Color.grayText },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  chip: { maxWidth: '100%', paddingHorizontal: 16, paddingVertical: 10, borderRadius: 20, backgroundColor: 'white' },
})
