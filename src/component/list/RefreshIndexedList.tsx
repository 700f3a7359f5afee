/*
 * Joins an `IndexedList` with the loading and exception views and a pull to refresh, taking the
 * same input as the paged lists. It keeps no state: the caller's flags decide what shows, and the
 * remaining props go straight to the list.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { ExceptionView } from '@/component/page/ExceptionView'
import { LoadingView } from '@/component/page/LoadingView'
import { PullToRefresh } from '@/component/page/PullToRefresh'
import type { RefreshListInput } from '@/screen/lists'
import type { Id } from '@/service/ApiReply'
import { IndexedList } from './IndexedList'
import type { Section } from './IndexedList'

/**
 * The two omitted props are set below from `data` and `onRefresh`, so a caller can't pass them as
 * well.
 */
type Rows<Row extends { id: Id }> = Omit<ComponentProps<typeof IndexedList<Row>>, 'sections' | 'refreshControl'>

/** What `RefreshListView` is for other lists, for rows under index letters: its `data` are the sections. */
export function RefreshIndexedList<Row extends { id: Id }>({
  data,
  starts,
  isRefresh = false,
  onRefresh,
  loadingVisible,
  showException,
  exceptionInfo,
  exceptionIcon,
  showReload,
  reload,
  // All sections come at once.
  showFoot: _showFoot,
  onEndReached: _onEndReached,
  ...rows
}: RefreshListInput<Section<Row>> & Rows<Row>) {
  // The list stays mounted while loading or failing, since both views are its siblings. Without
  // `onRefresh` there is no refresh control, so the list can't be pulled.
  return (
    <View style={styles.area}>
      <IndexedList<Row>
        {...rows}
        sections={data}
        starts={starts}
        refreshControl={onRefresh && <PullToRefresh refreshing={isRefresh} onRefresh={onRefresh} />}
      />
      <LoadingView isVisible={loadingVisible} info="拼命加载中..." />
      <ExceptionView
        showException={showException}
        exceptionInfo={exceptionInfo}
        exceptionIcon={exceptionIcon}
        showReloadButton={showReload}
        exceptionFunc={reload}
        refreshing={isRefresh}
      />
    </View>
  )
}

const styles = StyleSheet.create({ area: { flex: 1 } })
