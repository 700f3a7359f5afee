/*
 * Keeps the direction and the kind chosen for a ledger and draws the controls that change them.
 * The hook owns the state, and its result is shared between the bar and the menu. A tap on a label
 * tells the menu which grid to show; an option picked there goes through choose, which brings
 * state, labels and menu into line before it reports to searchResult.
 */
import { useRef, useState } from 'react'
import type { RefObject } from 'react'
import { StyleSheet } from 'react-native'
import { useStripMenu } from '@/component/filter/dropMenu'
import { DropPanel } from '@/component/filter/DropPanel'
import { FilterStrip } from '@/component/filter/FilterStrip'
import type { FilterStripHandle } from '@/component/filter/FilterStrip'
import { OptionGrid } from '@/component/filter/OptionGrid'
import type { Option } from '@/component/filter/OptionGrid'
import { DropDownFilterLabel } from '@/page/report/DropDownFilterLabel'
import type { Direction } from '@/page/report/reportKinds'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'

const { Ledger_Search_Type, Ledger_Search_Action, Ledger_Project_Settle, Ledger_Project_Invoice } = Constants

export type LedgerKind = typeof Ledger_Project_Settle | typeof Ledger_Project_Invoice

/**
 * The first entry is the starting choice, here and in kinds, so the order matters.
 */
const directions: readonly Option<Direction>[] = [
  { name: '付款', value: Constants.Action_Pay },
  { name: '收款', value: Constants.Action_Gain },
]
const kinds: readonly Option<LedgerKind>[] = [
  { name: '结算', value: Ledger_Project_Settle },
  { name: '开票', value: Ledger_Project_Invoice },
]
/**
 * These texts stand until the first choice is made, so they have to match the first entries of
 * directions and kinds. Their order is also that of the names given to setSelectedLabelValue.
 */
const labels = [
  ['付款', Ledger_Search_Type],
  ['结算', Ledger_Search_Action],
] as const

/** Which way the money goes, and whether it or its invoices count: the strip over a ledger, and the menu below it. */
export function useLedgerFilter(searchResult: (direction: Direction, kind: LedgerKind) => void) {
  const strip = useRef<FilterStripHandle>(null)
  const [chosen, setChosen] = useState({ direction: directions[0]!, kind: kinds[0]! })
  // The menu's kind is renamed to list because it says which grid is open, not which LedgerKind is
  // chosen.
  const {
    kind: list,
    menu,
    panel,
  } = useStripMenu<(typeof labels)[number][1]>(Ledger_Search_Type, () => strip.current?.setLabelUnSelected())
  // Takes the half that changed and keeps the other. Starting from 付款 and 结算, picking 开票 labels
  // the strip 付款 and 开票 and reports Action_Pay with Ledger_Project_Invoice. The merged value is
  // used throughout, since chosen still holds the old one until the next render.
  const choose = (choice: Partial<typeof chosen>) => {
    const now = { ...chosen, ...choice }
    setChosen(now)
    strip.current?.setSelectedLabelValue(now.direction.name, now.kind.name)
    menu.hide()
    searchResult(now.direction.value, now.kind.value)
  }
  return { strip, menu, panel, list, chosen, choose }
}

type LedgerFilter = ReturnType<typeof useLedgerFilter>

export const LedgerFilterBar = ({
  strip,
  menu,
}: {
  /**
   * The ref comes from the hook because choose writes the labels through it.
   */
  strip: RefObject<FilterStripHandle | null>
  menu: LedgerFilter['menu']
}) => (
  <FilterStrip
    ref={strip}
    labels={labels}
    Label={DropDownFilterLabel}
    searchTypeChange={menu.setSearchType}
    style={styles.strip}
  />
)

/**
 * When a grid reports no option, the menu just closes and the earlier choice stays, so both halves
 * always have a value.
 */
export const LedgerFilterMenu = ({ panel, menu, list, chosen, choose }: Omit<LedgerFilter, 'strip'>) => (
  <DropPanel {...panel} height={Tool.pxToDp(150)} style={styles.panel}>
    {list === Ledger_Search_Type ? (
      <OptionGrid
        options={directions}
        chosen={chosen.direction}
        choose={(direction) => (direction ? choose({ direction }) : menu.hide())}
      />
    ) : (
      <OptionGrid options={kinds} chosen={chosen.kind} choose={(kind) => (kind ? choose({ kind }) : menu.hide())} />
    )}
  </DropPanel>
)

const styles = StyleSheet.create({
  strip: { height: 50 },
  panel: { justifyContent: 'center' },
})
