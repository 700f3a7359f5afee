/*
 * Offers form rows for gender, account state and employment state, in which one of a few texts is
 * chosen. All three are the same generic row over a table from code to text. They differ in what
 * they report: the first two turn the code into a boolean, the third passes it on as it is.
 */
import { useState } from 'react'
import { ExclusiveChoice } from '@/component/row/ExclusiveChoice'
import type { AccountState, EmpStatus, Gender } from '@/service/endpoints/employeeApi'
import { accountStates, empStatuses, genders } from './codes'

interface RowProps {
  title: string
  nameColor?: string
}

interface CodeChoiceRowProps<Code extends string> extends RowProps {
  texts: Readonly<Record<Code, string>>
  /** Any other code than those on offer stands for the first. */
  start?: string
  choose: (code: Code) => void
}

/** A row with all texts of a kind of code, of which one is chosen. */
function CodeChoiceRow<Code extends string>({ title, nameColor, texts, start, choose }: CodeChoiceRowProps<Code>) {
  // The order of the table's keys is the order of the options, and its first key is also the
  // default.
  const codes = Object.keys(texts) as Code[]
  // start counts only on the first render, so a later change of it does not move the mark. When it
  // is missing or unknown, the first option is marked but choose is not called: the owner must
  // assume the same default.
  const [chosen, setChosen] = useState(codes.find((code) => code === start) ?? codes[0])
  return (
    <ExclusiveChoice
      name={title}
      nameColor={nameColor}
      isRequest
      fades
      gap={15}
      options={codes.map((value) => ({ name: texts[value], value, check: value === chosen }))}
      choose={({ value }) => {
        setChosen(value)
        choose(value)
      }}
    />
  )
}

interface GenderChoiceRowProps extends RowProps {
  gender?: Gender
  /**
   * Only MALE gives true, each other code of the table gives false.
   */
  selectGender: (isMale: boolean) => void
}

export const GenderChoiceRow = ({ gender, selectGender, ...row }: GenderChoiceRowProps) => (
  <CodeChoiceRow {...row} texts={genders} start={gender} choose={(code) => selectGender(code === 'MALE')} />
)

interface AccountStateChoiceRowProps extends RowProps {
  /**
   * Despite its name this is the code and not a boolean. Only the callback below gets a boolean,
   * which is true for OK.
   */
  isOK?: AccountState
  selectAccountState: (isOK: boolean) => void
}

export const AccountStateChoiceRow = ({ isOK, selectAccountState, ...row }: AccountStateChoiceRowProps) => (
  <CodeChoiceRow {...row} texts={accountStates} start={isOK} choose={(code) => selectAccountState(code === 'OK')} />
)

interface EmpStatusChoiceRowProps extends RowProps {
  empStatus?: EmpStatus
  selectWorkOrNot: (empStatus: EmpStatus) => void
}

export const EmpStatusChoiceRow = ({ empStatus, selectWorkOrNot, ...row }: EmpStatusChoiceRowProps) => (
  <CodeChoiceRow {...row} texts={empStatuses} start={empStatus} choose={selectWorkOrNot} />
)
