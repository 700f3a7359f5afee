import type { ReactNode, Ref } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { usePageSpace } from '@/component/page/pageSpace'
import { PullToRefresh } from '@/component/page/PullToRefresh'
import { Color } from '@/service/Color'

interface HomeScrollProps {
  ref?: Ref<ScrollView>
  refreshing: boolean
  reload: () => void
  children: ReactNode
}

/** The blocks of a home page: pulled down they load anew. */
export const HomeScroll = ({ ref, refreshing, reload, children }: HomeScrollProps) => (
  <ScrollView
    ref={ref}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={[styles.blocks, { paddingBottom: usePageSpace() }]}
    refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={reload} />}
  >
    {children}
    <Text style={styles.end}>已经到底部了</Text>
  </ScrollView>
)

const styles = StyleSheet.create({
  // The layer that catches taps around an open menu must not lengthen the page.
  blocks: { overflow: 'hidden' },
  end: { paddingVertical: 16, textAlign: 'center', fontSize: 13, color: Color.quietGray },
})
