/*
 * Shows the cash accounts passed to `show` on a single wheel, labelled by name, and hands the
 * chosen account to `selectAccount`. The ref goes straight to RecordWheel, which keeps the list.
 */
import type { Ref } from 'react'
import type { CashAccount } from '@/service/endpoints/userApi'
import { RecordWheel } from './RecordWheel'
import type { RecordWheelHandle } from './RecordWheel'

interface AccountWheelPickerProps {
  ref?: Ref<RecordWheelHandle<CashAccount>>
  selectAccount?: (account: CashAccount) => void
}

/** Picks one of the company's own accounts. */
export const AccountWheelPicker = ({ ref, selectAccount }: AccountWheelPickerProps) => (
  <RecordWheel ref={ref} text={({ name }) => name} choose={selectAccount} />
)
