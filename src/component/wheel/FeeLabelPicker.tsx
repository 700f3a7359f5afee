import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import type { FeeLabel, FeeLabelGroup } from '@/service/endpoints/businessApi'
import { WheelSheet } from './WheelSheet'
import type { WheelSheetHandle } from './WheelSheet'

export interface FeeLabelPickerHandle {
  show(tree: readonly FeeLabelGroup[]): void
  hide(): void
}

interface FeeLabelPickerProps {
  ref?: Ref<FeeLabelPickerHandle>
  /** Gets nothing when the chosen group has no labels. */
  selectReason: (label: FeeLabel | null) => void
}

/** Picks a group of fee labels on the left wheel and one of its labels on the right. */
export function FeeLabelPicker({ ref, selectReason }: FeeLabelPickerProps) {
  const sheet = useRef<WheelSheetHandle>(null)
  const [tree, setTree] = useState<readonly FeeLabelGroup[]>([])
  useImperativeHandle(
    ref,
    () => ({
      show(given) {
        setTree(given)
        sheet.current?.show([0, 0])
      },
      hide: () => sheet.current?.hide(),
    }),
    [],
  )
  const labelsOf = (group = 0) => tree[group]?.data ?? []
  return (
    <WheelSheet
      ref={sheet}
      texts={([group]) => [tree.map(({ parentName }) => parentName), labelsOf(group).map(({ name }) => name)]}
      choose={([group, label = 0]) => selectReason(labelsOf(group)[label] ?? null)}
    />
  )
}
