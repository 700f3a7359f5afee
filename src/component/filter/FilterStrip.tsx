import { Fragment, useImperativeHandle, useRef } from 'react'
import type { ComponentType, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StyleProp, ViewStyle } from 'react-native'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { FilterTabButton } from './FilterTabButton'
import type { FilterLabelHandle, FilterLabelProps } from './useFilterLabel'

export interface FilterStripHandle {
  /** No label counts as open. */
  setLabelUnSelected(): void
  /** What the labels show, from left to right; an empty text brings a label's title back. */
  setSelectedLabelValue(...names: string[]): void
}

export interface FilterStripProps<Kind> {
  ref?: Ref<FilterStripHandle>
  labels: readonly (readonly [title: string, kind: Kind])[]
  /** A tap on a label: whether it was the open one, and its kind. */
  searchTypeChange(closing: boolean, kind: Kind): void
  Label?: ComponentType<FilterLabelProps>
  style?: StyleProp<ViewStyle>
  lineColor?: string
}

/** The labels over a list of which each opens its content of the menu below; at most one is open. */
export function FilterStrip<Kind>({
  ref,
  labels,
  searchTypeChange,
  Label = FilterTabButton,
  style,
  lineColor = '#f1f1f1',
}: FilterStripProps<Kind>) {
  const buttons = useRef<(FilterLabelHandle | null)[]>([])
  const open = useRef(-1)
  const mark = (label: number) => {
    open.current = label
    buttons.current.forEach((button, index) => button?.setSelected(index === label))
  }
  useImperativeHandle(ref, () => ({
    setLabelUnSelected: () => mark(-1),
    setSelectedLabelValue: (...names) =>
      buttons.current.forEach((button, index) => button?.setSelectValue(names[index] ?? '')),
  }))
  const press = (label: number, kind: Kind) => {
    const closing = open.current === label
    mark(closing ? -1 : label)
    searchTypeChange(closing, kind)
  }
  return (
    <View style={[styles.strip, { borderTopWidth: Tool.pxToDp(1), borderBottomWidth: Tool.pxToDp(1) }, style]}>
      {labels.map(([title, kind], index) => (
        <Fragment key={title}>
          {index > 0 && <View style={{ width: Tool.pxToDp(1), height: 20, backgroundColor: lineColor }} />}
          <Label
            ref={(button) => {
              buttons.current[index] = button
            }}
            title={title}
            bgStyle={styles.label}
            onPress={() => press(index, kind)}
          />
        </Fragment>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 38,
    borderColor: Color.paleGray,
    backgroundColor: 'white',
  },
  label: { flex: 1, alignSelf: 'stretch' },
})
