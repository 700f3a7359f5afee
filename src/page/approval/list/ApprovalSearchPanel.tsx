/*
 * Draws the panel that drops down over an approval list: a grid of states, a grid of document
 * types, or an advanced search that joins both with a range of days. The parent opens it through
 * `ref` and owns the search, so the panel keeps no choice of its own and reports each one through
 * a callback. A tap in a quick grid hides the panel and then searches. The advanced form reports
 * every change while it stays open, and hides on confirmation.
 */
import { useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { DayRange } from '@/component/filter/DayRange'
import { useStripMenu } from '@/component/filter/dropMenu'
import type { StripMenu } from '@/component/filter/dropMenu'
import { DropPanel } from '@/component/filter/DropPanel'
import { OptionGrid } from '@/component/filter/OptionGrid'
import type { Option } from '@/component/filter/OptionGrid'
import { SearchPanel, SearchSection } from '@/component/filter/SearchPanel'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalFilters } from '@/service/endpoints/approvalApi'
import { Tool } from '@/service/Tool'
import { optionOf, statusOptions, typeOptions } from './approvalSearch'
import type { ApprovalSearch, SearchKind } from './approvalSearch'

interface ApprovalSearchPanelProps {
  ref?: Ref<StripMenu<SearchKind>>
  /** What filters now: the panel marks that and nothing else. */
  search: ApprovalSearch
  searchWithStatus(chosen: Option<string> | null): void
  searchWithType(chosen: Option<string> | null): void
  /** A change in the advanced search, which stays open. */
  heightSearchChanged(filters: ApprovalFilters): void
  searchWithHight(filters: ApprovalFilters): void
  /** The panel closes. */
  hideMenu(): void
}

/** Drops down over an approval list with one of three ways to narrow it. */
export function ApprovalSearchPanel({ ref, search: { by, filters }, hideMenu, ...found }: ApprovalSearchPanelProps) {
  const { kind, menu, panel } = useStripMenu<SearchKind>(Constants.Approval_Search_Status, hideMenu)
  useImperativeHandle(ref, () => menu)
  // Filters chosen under another label count as none here. With the list filtered by type, the
  // grid of states opens unmarked, and the first change in the advanced form starts from an empty
  // set.
  const chosen = by === kind ? filters : {}
  const status = optionOf(statusOptions, chosen.status)
  const type = optionOf(typeOptions, chosen.type)
  // Wraps a search callback so that the menu is told to hide before the parent hears of the
  // choice.
  const closing = (search: (option: Option<string> | null) => void) => (option: Option<string> | null) => {
    menu.hide()
    search(option)
  }

  if (kind !== Constants.Approval_Search_Hight) {
    const byStatus = kind === Constants.Approval_Search_Status
    return (
      <DropPanel {...panel} height={Tool.pxToDp(350)} style={styles.quick}>
        {byStatus ? (
          <OptionGrid options={statusOptions} chosen={status} choose={closing(found.searchWithStatus)} />
        ) : (
          <OptionGrid options={typeOptions} chosen={type} choose={closing(found.searchWithType)} />
        )}
      </DropPanel>
    )
  }

  // Lays one change over the filters in force: { type } added to { status } keeps both. A null
  // option writes undefined over the earlier value, which drops that filter alone.
  const change = (patch: ApprovalFilters) => found.heightSearchChanged({ ...chosen, ...patch })
  // There is no draft to apply, since each change was reported when it was made. Confirming
  // without a change while another label filters hands over an empty set, which replaces that
  // filter.
  const confirm = () => {
    menu.hide()
    found.searchWithHight(chosen)
  }
  return (
    <SearchPanel
      {...panel}
      height={Tool.pxToDp(1000)}
      veilCloses={false}
      reset={() => found.heightSearchChanged({})}
      confirm={confirm}
    >
      <SearchSection title="类型">
        <OptionGrid options={typeOptions} chosen={type} choose={(option) => change({ type: option?.value })} />
      </SearchSection>
      <SearchSection title="状态">
        <OptionGrid options={statusOptions} chosen={status} choose={(option) => change({ status: option?.value })} />
      </SearchSection>
      <SearchSection title="时间">
        <DayRange
          from={chosen.startTime ?? null}
          to={chosen.endTime ?? null}
          change={(startTime, endTime) => change({ startTime, endTime })}
        />
      </SearchSection>
    </SearchPanel>
  )
}

const styles = StyleSheet.create({
  quick: { justifyContent: 'center' },
})
