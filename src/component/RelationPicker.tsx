/*
 * Offers three exclusive options and keeps the choice as three flags. The user's choice is stored
 * and reported, while one set through `ref` is only stored.
 */
import { useImperativeHandle, useState } from 'react'
import type { Ref } from 'react'
import { ExclusiveChoice } from './ExclusiveChoice'

/** Project, contract, neither. */
type Relation = [project: boolean, contract: boolean, none: boolean]

/**
 * Exactly one flag should be true; the setter stores what it gets, without checking.
 */
export interface RelationPickerHandle {
  /** Sets the choice without telling the holder. */
  setSelected(...relation: Relation): void
}

interface RelationPickerProps {
  ref?: Ref<RelationPickerHandle>
  relatedProjectOrContract: (...relation: Relation) => void
}

/** What a document belongs to. */
export function RelationPicker({ ref, relatedProjectOrContract }: RelationPickerProps) {
  // Starts with "不关联", and the holder is not told of this first choice.
  const [[project, contract, none], setRelation] = useState<Relation>([false, false, true])
  useImperativeHandle(ref, () => ({ setSelected: (...relation) => setRelation(relation) }), [])
  return (
    <ExclusiveChoice<Relation>
      name="关联"
      isRequest
      options={[
        { name: '项目', value: [true, false, false], check: project },
        { name: '合同', value: [false, true, false], check: contract },
        { name: '不关联', value: [false, false, true], check: none },
      ]}
      choose={({ value }) => {
        // The options' `value` has the form of the state, so it can be stored as it is and spread
        // into the callback's three arguments.
        setRelation(value)
        relatedProjectOrContract(...value)
      }}
    />
  )
}
