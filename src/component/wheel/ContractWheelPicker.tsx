/*
 * Shows records on a single wheel by their `shortName` and hands back the chosen one with its full
 * type, since it is generic over the record. RecordWheel holds the rows and answers `show` and
 * `hide`.
 */
import type { Ref } from 'react'
import { RecordWheel } from './RecordWheel'
import type { RecordWheelHandle } from './RecordWheel'

interface ContractWheelPickerProps<Contract> {
  ref?: Ref<RecordWheelHandle<Contract>>
  selectContract?: (contract: Contract) => void
}

/** Picks one of the contracts that the form hands it. */
export function ContractWheelPicker<Contract extends { shortName: string }>(props: ContractWheelPickerProps<Contract>) {
  return <RecordWheel ref={props.ref} text={(contract) => contract.shortName} choose={props.selectContract} />
}
