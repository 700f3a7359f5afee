/*
 * Shows one of three filter menus over an approval list and reports choices to its owner. The
 * status and type menus close on a choice and search at once. The advanced menu sends each change
 * through `heightSearchChanged`, stays open, and searches only on confirm. The panel holds no
 * draft of its own: what it marks comes back through `search`, so the owner has to store each
 * change and pass it in again.
 */
import { useImperativeHandle } from 'react'
import type { ReactNode, Ref } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { DayRange } from '@/component/filter/DayRange'
import { DropPanel } from '@/component/filter/DropPanel'
import { useFilterMenu } from '@/component/filter/dropMenu'
import type { FilterMenu } from '@/component/filter/dropMenu'
import { bold } from '@/component/base/fonts'
import { OptionGrid } from '@/component/filter/OptionGrid'
import type { Option } from '@/component/filter/OptionGrid'
import { SectionTitle } from '@/component/base/SectionTitle'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { ApprovalFilters } from '@/service/endpoints/approvalApi'
import { Tool } from '@/service/Tool'
import { optionOf, statusOptions, typeOptions } from './approvalSearch'
import type { ApprovalSearch, SearchKind } from './approvalSearch'

interface ApprovalSearchPanelProps {
  ref?: Ref<FilterMenu<SearchKind>>
  /** What filters now: the panel marks that and nothing else. */
  search: ApprovalSearch
  /**
   * Gets null when the grid reports no option, so the owner has to handle a search without a
   * status.
   */
  searchWithStatus(chosen: Option<string> | null): void
  searchWithType(chosen: Option<string> | null): void
  /** A change in the advanced search, which stays open. */
  heightSearchChanged(filters: ApprovalFilters): void
  /**
   * Called on confirm, after the menu is hidden, with the filters as `search` last gave them.
   */
  searchWithHight(filters: ApprovalFilters): void
  /** The panel closes. */
  hideMenu(): void
}

/** Drops down over an approval list with one of three ways to narrow it. */
export function ApprovalSearchPanel({ ref, search: { by, filters }, hideMenu, ...found }: ApprovalSearchPanelProps) {
  const { kind, menu, panel } = useFilterMenu<SearchKind>(Constants.Approval_Search_Status, hideMenu)
  // Without a dependency list the handle is set again after each render, so the owner's ref holds
  // the current `menu`.
  useImperativeHandle(ref, () => menu)
  // Filters count only in the menu they were made in. If `by` is the status search with a status
  // set, the type menu starts from {} and marks nothing.
  const chosen = by === kind ? filters : {}
  const status = optionOf(statusOptions, chosen.status)
  const type = optionOf(typeOptions, chosen.type)
  // Wraps a search so that the menu is hidden before the owner hears of the choice.
  const closing = (search: (option: Option<string> | null) => void) => (option: Option<string> | null) => {
    menu.hide()
    search(option)
  }

  // This early return must stay below the hooks, which have to run in the same order on every
  // render.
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

  // The patch is spread last, so it wins. With a type and a status chosen, unticking the type
  // gives `type: undefined` and keeps the status. Reset goes round this and sends {}, which clears
  // the dates too.
  const change = (patch: ApprovalFilters) => found.heightSearchChanged({ ...chosen, ...patch })
  const confirm = () => {
    menu.hide()
    found.searchWithHight(chosen)
  }
  return (
    <DropPanel {...panel} height={Tool.pxToDp(830)} veilCloses={false}>
      <ScrollView contentContainerStyle={styles.sections}>
        <Section title="类型">
          <OptionGrid options={typeOptions} chosen={type} choose={(option) => change({ type: option?.value })} />
        </Section>
        <Section title="状态">
          <OptionGrid options={statusOptions} chosen={status} choose={(option) => change({ status: option?.value })} />
        </Section>
        <Section title="时间">
          <DayRange
            from={chosen.startTime ?? null}
            to={chosen.endTime ?? null}
            change={(startTime, endTime) => change({ startTime, endTime })}
          />
        </Section>
      </ScrollView>
      <View style={styles.buttons}>
        <TextButton
          title="重置"
          onPress={() => found.heightSearchChanged({})}
          bgStyle={styles.reset}
          textStyle={styles.text}
        />
        <TextButton title="确定" onPress={confirm} bgStyle={styles.confirm} textStyle={styles.text} />
      </View>
    </DropPanel>
  )
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <SectionTitle text={title} size={14} style={styles.head} />
    {children}
  </View>
)

/**
 * Shared by both buttons: `flex: 1` gives each half of the row.
 */
const button = { flex: 1, height: 45 } as const

const styles = StyleSheet.create({
  quick: { justifyContent: 'center' },
  sections: { gap: 18, paddingVertical: 16 },
  section: { gap: 12 },
  head: { marginHorizontal: 20 },
  buttons: { flexDirection: 'row' },
  reset: { ...button, backgroundColor: '#9eafff' },
  confirm: { ...button, backgroundColor: Color.themeColor },
  text: { ...bold, fontSize: 16, color: 'white' },
})
