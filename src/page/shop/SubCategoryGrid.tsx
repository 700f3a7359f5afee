/*
 * Loads the categories below `parentItem` and shows them as a grid under its name. `useLoaded`
 * supplies both the data and the covers, which lie in the same card, so the frame stays in place
 * while there is nothing to list.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { useLoaded } from '@/component/page/useLoaded'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import type { ShopCategory } from '@/service/endpoints/shopApi'
import { PictureGrid } from './PictureGrid'

interface SubCategoryGridProps {
  parentItem: ShopCategory
  /**
   * Gets the whole category that was pressed, not its id.
   */
  open: (category: ShopCategory) => void
}

/** The categories inside one of the first level. */
export function SubCategoryGrid({ parentItem, open }: SubCategoryGridProps) {
  // The notice for an empty answer offers no reload button.
  const { data, covers } = useLoaded(() => Api.getClassfyData({ parentId: parentItem.id }), {
    noData: { text: '暂无数据', icon: 'no_data', reload: false },
  })
  return (
    <View style={styles.card}>
      {data && (
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <Text style={styles.title}>{parentItem.name}</Text>
          <PictureGrid items={data} pictureOf={({ cover }) => cover} open={open} />
        </ScrollView>
      )}
      {covers}
    </View>
  )
}

/**
 * `overflow` cuts the scrolling pictures off at the rounded corners.
 */
const styles = StyleSheet.create({
  card: { flex: 1, margin: 10, marginTop: 0, borderRadius: 10, overflow: 'hidden', backgroundColor: 'white' },
  content: { paddingVertical: 14 },
  title: { ...bold, paddingHorizontal: 14, fontSize: 13, color: Color.text },
})
