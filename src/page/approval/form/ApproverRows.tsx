/*
 * Draws the rows in which the user picks an approver for each node of the chosen template, between
 * the starter's name and the copy row. A tap on a node notes its index and loads the candidates
 * into one shared bottom menu; the person picked there takes the place at that index in
 * `stepChargeArray`. The choices live in the state of the page, while this component holds only
 * the index and the menu's handle.
 */
import { useRef } from 'react'
import { BottomListMenu } from '@/component/popup/BottomListMenu'
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { FormRow } from '@/component/row/FormRow'
import type { Screen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import type { Person, ProcessNode } from '@/service/endpoints/approvalApi'
import { CopyRow } from './CopyRow'
import { getStepPerson } from './ProcessSettingActions'
import type { ProcessPick } from './ProcessSettingActions'

interface ApproverRowsProps {
  screen: Screen<ProcessPick & { selectedCopy: Person[] }>
  isRequest?: boolean
}

/** The starter, the approver of each node of the chosen template, and who receives a copy. */
export function ApproverRows({ screen, isRequest }: ApproverRowsProps) {
  const { progressDetail, stepChargeArray, selectedCopy } = screen.state
  const stepPersonMenu = useRef<BottomListMenuHandle<Person>>(null)
  // One menu serves all nodes, so the tapped index has to last until a person is picked. A ref is
  // enough, since nothing drawn depends on it.
  const place = useRef(0)
  const user = useUser()

  const choose = ({ job, orgId }: ProcessNode, index: number) => {
    place.current = index
    screen.dispatch(getStepPerson(job, orgId, { stepPersonMenu: stepPersonMenu.current! }))
  }
  // Swaps one place in a copy of the array: with `place` at 1, [A, null, null] becomes [A, person,
  // null]. The length stays that of the nodes, which `completeProcess` relies on to find the gaps.
  const take = (person: Person) =>
    screen.setState({
      stepChargeArray: screen.state.stepChargeArray.map((held, index) => (index === place.current ? person : held)),
    })
  return (
    <>
      <FormRow name="1.发起人" value={user.name} />
      {progressDetail?.auditors.map((node, index) => (
        <FormRow
          key={node.id}
          // The starter is the first of all.
          name={`${index + 2}.${node.org}`}
          isRequest={isRequest}
          isArrow
          value={stepChargeArray[index]?.name}
          placeHolder="请选择"
          edit={() => choose(node, index)}
        />
      ))}
      <CopyRow
        people={selectedCopy}
        select={(selectedCopy) => screen.setState({ selectedCopy })}
        navigation={screen.navigation}
      />
      <BottomListMenu ref={stepPersonMenu} selectProgress={take} />
    </>
  )
}
