/*
 * Draws a paged list and decides itself when the next page is due, from the scroll offset, the
 * content height and whether the last row has been drawn. Those three lie in a ref, so updating
 * them causes no render. The measured size of the outer view serves both as the window for that
 * decision and as the size of the empty view. Loading and exception views stand beside the list,
 * or inside it in place of the rows when the head must stay.
 */
import { useEffect, useRef, useState } from 'react'
import type { ReactElement } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Spinner } from '@/component/base/Spinner'
import { Text } from '@/component/base/Text'
import { EmptyView } from '@/component/page/EmptyView'
import { ExceptionView } from '@/component/page/ExceptionView'
import { LoadingView } from '@/component/page/LoadingView'
import { PullToRefresh } from '@/component/page/PullToRefresh'
import type { RefreshListInput } from '@/screen/lists'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'

interface RefreshListViewProps<Row> extends RefreshListInput<Row> {
  renderItem(row: Row, index: number): ReactElement | null
  headerView?: () => ReactElement | null
  /** The head stays in sight whatever stands in place of the rows. */
  keepsHead?: boolean
  /** Hears how far the rows have been scrolled. */
  scrolled?: (offset: number) => void
  /** Else the list fills its parent. */
  height?: number
  /**
   * Goes to the inner `FlatList`; the outer view takes only `height` or fills its parent.
   */
  style?: StyleProp<ViewStyle>
}

/** The paged list of every screen: pulled down it loads anew, at its end the next page. */
export function RefreshListView<Row>(props: RefreshListViewProps<Row>) {
  const { renderItem, headerView, keepsHead = false, scrolled, height, style, reload } = props
  const { isRefresh = false, onRefresh, onEndReached, showFoot, showException = false, starts = 0 } = props
  // With a kept head, a failure hides the rows by emptying the list, which brings up
  // `ListEmptyComponent` and the exception view in it.
  const data = keepsHead && showException ? none : props.data
  const [size, setSize] = useState({ width: 0, height: 0 })
  const rows = useRef<FlatList<Row>>(null)
  const shownStart = useRef(starts)
  // A changed `starts` sends the list back to the top. While the height is 0 the change stays
  // pending, because `shownStart` is not updated; the height is a dependency, so the effect runs
  // again once there is one.
  useEffect(() => {
    // Under another page the browser does not scroll.
    if (shownStart.current === starts || !size.height) return
    shownStart.current = starts
    rows.current?.scrollToOffset({ offset: 0, animated: false })
  }, [starts, size.height])
  // `FlatList` reports its end for an empty list too, and not at all for one shorter than the window.
  const place = useRef({ offset: 0, content: 0, drawnToEnd: null as unknown })
  // Scrolling reports only the offset and a size change only the content height; each is merged
  // into `place`, so the check always uses the latest of both.
  const moved = (change: { offset: number } | { content: number }) => {
    const { offset, content, drawnToEnd } = Object.assign(place.current, change)
    // Under another page the browser gives the rows no height.
    const isLaidOut = data.length > 0 && content > 0
    // In a window of 600 the next page is asked for when less than 900 remains: content 2000 at
    // offset 1200 leaves 800. Comparing arrays by identity holds a new page back until its own
    // last row is drawn. Further events in this range call `onEndReached` again for the same data,
    // so its receiver has to bear repeats.
    if (isLaidOut && drawnToEnd === data && content - offset < size.height * 1.5) onEndReached?.()
  }
  const draw = (row: Row, index: number) => {
    // Remembers the array, not a flag, so that the mark lapses by itself when other data arrives.
    if (index === data.length - 1) place.current.drawnToEnd = data
    return renderItem(row, index)
  }
  // Placed exactly once: in the empty list when the head is kept, otherwise after the list. With a
  // kept head and rows present, neither view is therefore shown.
  const covers = (
    <>
      <LoadingView isVisible={props.loadingVisible} info="拼命加载中..." />
      <ExceptionView
        showException={showException}
        exceptionInfo={props.exceptionInfo}
        exceptionIcon={props.exceptionIcon}
        showReloadButton={props.showReload}
        exceptionFunc={reload}
        refreshing={isRefresh}
      />
    </>
  )
  return (
    <View
      style={height === undefined ? styles.fills : { height }}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {(keepsHead || !showException) && (
        <FlatList
          ref={rows}
          style={style}
          data={data}
          extraData={props}
          renderItem={({ item, index }) => draw(item, index)}
          keyExtractor={(_, index) => String(index)}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          ListHeaderComponent={headerView?.()}
          ListFooterComponent={
            <Foot
              state={showException ? undefined : showFoot}
              hasRows={data.length > 0}
              failure={props.exceptionInfo}
            />
          }
          ListEmptyComponent={
            keepsHead ? (
              <View style={styles.low}>{covers}</View>
            ) : isRefresh ? (
              // Nobody knows yet whether there is nothing.
              <View style={size} />
            ) : (
              <EmptyView style={size} />
            )
          }
          refreshControl={onRefresh && <PullToRefresh refreshing={isRefresh} onRefresh={onRefresh} />}
          onScroll={({ nativeEvent }) => {
            scrolled?.(nativeEvent.contentOffset.y)
            moved({ offset: nativeEvent.contentOffset.y })
          }}
          onContentSizeChange={(_, content) => moved({ content })}
          windowSize={7}
        />
      )}
      {!keepsHead && covers}
    </View>
  )
}

/**
 * One shared array keeps its identity between renders, where a fresh `[]` would look like new data
 * each time.
 */
const none: never[] = []

interface FootProps {
  state?: number
  hasRows: boolean
  /** Why the next page didn't come. */
  failure?: string
}

/**
 * The order matters: for state 0 a failure under existing rows comes before the plain gap. State 1
 * says that there is no more, but only below rows, and 2 shows the spinner. Anything else, such as
 * the undefined passed during an exception, draws nothing.
 */
function Foot({ state, hasRows, failure }: FootProps) {
  if (state === 0 && hasRows && failure) return <Text style={[styles.foot, styles.footText]}>{failure}</Text>
  if (state === 0) return <View style={{ height: Constants.tabMarginHeight }} />
  if (state === 1 && hasRows) return <Text style={[styles.foot, styles.footText]}>没有更多数据了</Text>
  if (state !== 2) return null
  return (
    <View style={styles.foot}>
      <Spinner color={grey} />
      <Text style={styles.footText}>正在加载更多数据...</Text>
    </View>
  )
}

const grey = Color.quietGray

const styles = StyleSheet.create({
  fills: { flex: 1 },
  low: { height: 330 },
  foot: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: 8, marginVertical: 15 },
  footText: { fontSize: 14, textAlign: 'center', color: grey },
})
