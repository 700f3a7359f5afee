/*
 * Shows in one row who receives a copy and passes those people to the selection page, along with
 * `select` for the new choice. Two names are joined by "、"; three shrink to the first name and
 * "等3人".
 */
import { FormRow } from '@/component/row/FormRow'
import type { Navigation } from '@/screen/navigation'
import type { Person } from '@/service/endpoints/approvalApi'

interface CopyRowProps {
  people: Person[]
  select: (people: Person[]) => void
  navigation: Navigation
}

/** "抄送": who receives a copy, and the way to choose them. */
export const CopyRow = ({ people, select, navigation }: CopyRowProps) => (
  <FormRow
    name="抄送"
    isArrow
    value={people.length > 2 ? `${people[0]?.name}等${people.length}人` : people.map(({ name }) => name).join('、')}
    placeHolder="选填"
    edit={() => navigation.navigate('SelectCopyPerson', { hasSelectedCopy: people, selectCopy: select })}
  />
)
