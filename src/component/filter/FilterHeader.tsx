/*
 * Draws the tabs of a filter bar and keeps their marks in step with the menus they open. A tap
 * moves the mark first, then toggles the tab's own menu and hides the others; a menu that closes
 * by itself calls back to clear the mark. The marks live in refs and reach the buttons through
 * their handles, so moving one needs no new render of the bar.
 */
import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import type { DropMenu } from './dropMenu'
import { FilterTabButton } from './FilterTabButton'
import type { FilterLabelHandle } from './useFilterLabel'

export interface FilterHeaderHandle {
  /**
   * Clears the marks alone; an open menu stays open unless it is hidden as well.
   */
  setLabelUnSelected(): void
}

interface FilterHeaderProps {
  ref?: Ref<FilterHeaderHandle>
  /** The tabs, each with the menu that it opens and closes. */
  menus: readonly (readonly [title: string, menu: () => DropMenu])[]
  search?: () => void
}

/** The bar over a list with its filter menus on the left and "搜索" on the right; at most one menu is open. */
export function FilterHeader({ ref, menus, search }: FilterHeaderProps) {
  const tabs = useRef<(FilterLabelHandle | null)[]>([])
  const marked = useRef(-1)
  const mark = (tab: number) => {
    marked.current = tab
    tabs.current.forEach((button, index) => button?.setSelected(index === tab))
  }
  useImperativeHandle(ref, () => ({ setLabelUnSelected: () => mark(-1) }))
  // `show` toggles: two taps on tab 1 set the mark to 1, then to -1, while its menu opens, then
  // closes. `hide` must not call back, or hiding the others would wipe the mark just set.
  const press = (tab: number) => {
    mark(marked.current === tab ? -1 : tab)
    menus.forEach(([, menu], index) => (index === tab ? menu().show(() => mark(-1)) : menu().hide()))
  }
  return (
    <View style={[styles.bar, { borderBottomWidth: Tool.pxToDp(1) }]}>
      {menus.map(([title], index) => (
        <FilterTabButton
          key={title}
          ref={(tab) => {
            // React passes null here when a button goes away, which is why `mark` skips empty
            // places.
            tabs.current[index] = tab
          }}
          title={title}
          bgStyle={styles.tab}
          onPress={() => press(index)}
        />
      ))}
      <View style={styles.space} />
      {search && (
        <>
          <View style={[styles.line, { width: Tool.pxToDp(1) }]} />
          <TextButton title="搜索" onPress={search} bgStyle={styles.tab} textStyle={styles.search} />
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    borderColor: Color.paleGray,
    backgroundColor: 'white',
  },
  tab: { width: 80, height: 40 },
  space: { flex: 1 },
  line: { height: 20, backgroundColor: '#e3e5ea' },
  search: { fontSize: 14, color: Color.grayText },
})
