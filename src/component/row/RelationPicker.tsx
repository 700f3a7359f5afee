/*
 * Offers project, contract or neither as exclusive boxes, with the choice held as three booleans.
 * Each option carries its whole triple, so a press can keep it and then spread it into the
 * holder's callback as three arguments.
 */
import { useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { ExclusiveChoice, useFollowedChoice } from './ExclusiveChoice'

/** Project, contract, neither. */
type Relation = [project: boolean, contract: boolean, none: boolean]

export interface RelationPickerHandle {
  /** Sets the choice without telling the holder. */
  setSelected(...relation: Relation): void
}

interface RelationPickerProps {
  ref?: Ref<RelationPickerHandle>
  relation?: Relation
  relatedProjectOrContract: (...relation: Relation) => void
}

/** What a document belongs to. */
export function RelationPicker(props: RelationPickerProps) {
  const { ref, relation, relatedProjectOrContract } = props
  const [[project, contract, none], setRelation] = useFollowedChoice<Relation>(props, relation, [false, false, true])
  // Gathers the three arguments back into the one triple that the state holds. Pass exactly one
  // true: the marks are read straight from the positions, so (true, true, false) would give two
  // options a `check` of true.
  useImperativeHandle(ref, () => ({ setSelected: (...relation) => setRelation(relation) }), [setRelation])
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
        setRelation(value)
        relatedProjectOrContract(...value)
      }}
    />
  )
}
