/*
 * Shows one approval list from a store slice under a strip of filter labels and a drop-down panel.
 * A choice in the panel goes through `take` into the tab's own state and onto the labels, and
 * `reload` then asks for page 1 with those filters. As the slice records the filters it was filled
 * under, a visible tab compares them with its own and reloads when they differ. The parent can
 * clear the search through `resetSearch`, and with `isEidt` a tap selects a row in place of
 * opening it.
 */
import { useCallback, useEffect, useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector, useStore } from 'react-redux'
import type { StripMenu } from '@/component/filter/dropMenu'
import type { FilterStripHandle } from '@/component/filter/FilterStrip'
import { RefreshListView } from '@/component/list/RefreshListView'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalFilters, ApprovalListRow } from '@/service/endpoints/approvalApi'
import type { FooterAction } from '@/store/actions'
import type { RootState } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import { ApprovalListItem } from './ApprovalListItem'
import { loadAgain } from './approvalPages'
import type { ApprovalListLoad, ApprovalSlice } from './approvalPages'
import { labelTexts, noSearch, sameRows } from './approvalSearch'
import type { ApprovalSearch, SearchKind } from './approvalSearch'
import { ApprovalSearchBar } from './ApprovalSearchBar'
import { ApprovalSearchPanel } from './ApprovalSearchPanel'

/** What one approval list has of its own. */
interface ApprovalListKind {
  /**
   * Key of the list in the root state. `load` and `footer` have to belong to the same slice,
   * because the rows and their filters are read back from it.
   */
  slice: ApprovalSlice
  load: ApprovalListLoad
  footer(showFoot: FootState): FooterAction<ApprovalSlice>
  approvalType: string
  /** How long a choice made in a closing panel waits for its load, so that the panel closes smoothly. */
  pause?: number
}

export interface ApprovalTabHandle {
  /** Shows the newest rows, without any filter. */
  resetSearch(): void
}

interface ApprovalTabProps extends ApprovalListKind {
  ref?: Ref<ApprovalTabHandle>
  /** The user sees this list. */
  isShown: boolean
  isEidt?: boolean
  /**
   * Matched with `includes`, so a row is ticked only while this holds the very object from the
   * list; a copy with the same id does not count.
   */
  selected?: readonly ApprovalListRow[]
  selectedApproval?: (row: ApprovalListRow) => void
}

interface Parts {
  bar: FilterStripHandle
  menu: StripMenu<SearchKind>
}

/** One of the approval lists under its filters. */
export function ApprovalTab({ ref, isShown, isEidt, selected, selectedApproval, ...kind }: ApprovalTabProps) {
  const { slice, load, footer, approvalType, pause = 200 } = kind
  const [{ search }, screen] = useScreen<{ search: ApprovalSearch }, object, Parts>({ search: noSearch }, (tab) =>
    tab.listen('Notify_Hide_Approval_Selecter', () => tab.menu.hide()),
  )
  const { list, reload, toTop } = useSliceList(slice, {
    load(page, held) {
      // Only page 1 takes the filters of this tab. Later pages are left to `loadAgain`, which gets
      // the slice and the rows held so far.
      if (page > 1) return loadAgain(slice, load, page, held)
      // Read from `screen.state` and not from the drawn `search`, since `reload` can run directly
      // after `take`, before the tab is drawn again.
      const { status, type, startTime, endTime } = screen.state.search.filters
      return load(1, [], status, type, startTime, endTime)
    },
    footer,
    reloadOn: ['Notify_Refresh_Approval_List'],
  })
  const { getState } = useStore<RootState>()
  // Selected only so that the effect below runs again when the slice's filters change;
  // `matchFilters` reads the store itself to compare with its state at that moment.
  const shownUnder = useSelector((root: RootState) => root[slice].filters)
  /** Others fill the same list, under filters of their own. This one may have asked already, since it was drawn. */
  const matchFilters = useCallback(() => {
    // A hidden tab loads nothing here. Once `isShown` turns true the callback is a new one, so the
    // effect runs and the comparison is made up for.
    if (isShown && !sameRows(screen.state.search.filters, getState()[slice].filters)) reload()
  }, [isShown, screen, getState, slice, reload])
  useEffect(matchFilters, [matchFilters, shownUnder])
  // A tab that goes out of sight hides its panel, so that it is not found open on return.
  useEffect(() => {
    if (!isShown) screen.menu.hide()
  }, [isShown, screen])

  // Changes the filters and the labels together but loads nothing; the caller decides when that
  // follows. The filters are replaced as a whole, so a choice by state drops an earlier one by
  // type.
  const take = (by: SearchKind, filters: ApprovalFilters) => {
    const search = { by, filters }
    screen.setState({ search })
    screen.bar.setSelectedLabelValue(...labelTexts(search))
  }
  // The filters are in place at once and only the load waits. A `pause` of 0 skips the timer and
  // reloads directly.
  const searchSoon = (by: SearchKind, filters: ApprovalFilters) => {
    take(by, filters)
    if (pause) screen.later(pause, reload)
    else reload()
  }
  // The filters have to be emptied before `matchFilters` runs, as it compares them with those of
  // the slice. It reloads only if the tab is shown and the rows were loaded under other filters.
  useImperativeHandle(ref, () => ({
    resetSearch() {
      take(noSearch.by, noSearch.filters)
      screen.menu.hide()
      screen.menu.setHeight(noSearch.by)
      toTop()
      matchFilters()
    },
  }))
  return (
    <View style={styles.tab}>
      <ApprovalSearchBar ref={screen.part('bar')} searchTypeChange={(...tap) => screen.menu.setSearchType(...tap)} />
      <View style={styles.tab}>
        <RefreshListView
          {...list}
          renderItem={(row) => (
            <ApprovalListItem
              itemData={isEidt ? { ...row, selected: selected?.includes(row) } : row}
              approvalType={approvalType}
              isEidt={isEidt}
              selectedApproval={() => selectedApproval?.(row)}
              screen={screen}
            />
          )}
        />
        <ApprovalSearchPanel
          ref={screen.part('menu')}
          search={search}
          searchWithStatus={(chosen) => searchSoon(Constants.Approval_Search_Status, { status: chosen?.value ?? '' })}
          searchWithType={(chosen) => searchSoon(Constants.Approval_Search_Type, { type: chosen?.value ?? '' })}
          heightSearchChanged={(filters) => {
            // The panel stays open during these changes, so there is no closing to wait for and
            // the load follows directly.
            take(Constants.Approval_Search_Hight, filters)
            reload()
          }}
          searchWithHight={(filters) => searchSoon(Constants.Approval_Search_Hight, filters)}
          hideMenu={() => screen.bar.setLabelUnSelected()}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ tab: { flex: 1 } })
