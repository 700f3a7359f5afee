/*
 * Sets up an `IconSheet` with fixed spacing and a thin line over "取消", and hands the index of the
 * pressed entry to `onClick`.
 */
import type { Ref } from 'react'
import { StyleSheet } from 'react-native'
import { IconSheet } from './IconSheet'
import type { IconEntry } from './IconSheet'
import type { PopupHandle } from './Popup'
import { popupRules } from './popupRules'

/**
 * A `numColumns` of 0 counts as left out too: five entries then get 100 / 5 = 20% of the width
 * each.
 */
interface IconGridMenuProps {
  ref?: Ref<PopupHandle>
  data?: readonly IconEntry[]
  /** All entries stand in one row when it is left out. */
  numColumns?: number
  /**
   * When set, the entries take half the window's height at most.
   */
  scrollEnabled?: boolean
  onClick?: (index: number) => void
}

/** A short menu of actions with pictures. */
export const IconGridMenu = ({ ref, data = [], numColumns, scrollEnabled, onClick }: IconGridMenuProps) => (
  <IconSheet
    ref={ref}
    rules={popupRules.IconGridMenu}
    entries={data}
    columns={numColumns || data.length}
    scrolls={scrollEnabled}
    space={20}
    nameSpace={10}
    cancelStyle={styles.cancel}
    choose={(index) => onClick?.(index)}
  />
)

const styles = StyleSheet.create({
  cancel: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#e3e5ea' },
})
