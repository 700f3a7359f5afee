/*
 * Lets the user settle who approves a document at each node and who gets a copy. The route brings
 * the candidates of every node, and the first of each is chosen from the start. Tapping a row
 * remembers its node and opens the list of its candidates; the pick replaces the one held there.
 * Confirming hands the approvers and the copies to the caller's selectCircuit and goes back.
 */
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { BottomListMenu } from '@/component/popup/BottomListMenu'
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { FormRow } from '@/component/row/FormRow'
import { CopyRow } from '@/page/approval/form/CopyRow'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { Person } from '@/service/endpoints/approvalApi'
import { Tool } from '@/service/Tool'
import type { Candidate, DocumentRoutes } from '../routes'

interface Nodes {
  /** Who approves at each node; nothing where nobody can. */
  chosen: (Candidate | undefined)[]
  /**
   * Starts empty and may stay so; it is not checked on confirming.
   */
  copy: Person[]
  /** The node whose row was tapped last. */
  asked: number
}

/** Chooses who approves at each node of a document's own flow, and who receives a copy. */
export function ApprovalNode() {
  const [{ chosen, copy }, screen] = useScreen<
    Nodes,
    DocumentRoutes['ApprovalNode'],
    { people: BottomListMenuHandle<Candidate> }
  >(({ auditors }) => ({ chosen: auditors.map(([first]) => first), copy: [], asked: 0 }))
  const { processSetting, auditors, selectCircuit } = screen.params
  // A node without candidates gets a message instead of an empty list, and asked stays as it was.
  const ask = (asked: number) => {
    if (!auditors[asked]?.length) return Tool.showToast('该节点未配置审批人')
    screen.setState({ asked })
    screen.people.show(auditors[asked], 'name')
  }
  // The menu reports only the person, so asked tells which node the pick belongs to.
  const take = (person: Candidate) => {
    const { chosen, asked } = screen.state
    screen.setState({ chosen: chosen.map((held, index) => (index === asked ? person : held)) })
  }
  const confirm = () => {
    // Nodes without anybody are dropped: of three nodes with the second one empty, two approvers
    // are handed over. Their positions therefore need not match the nodes. One approver is enough
    // to go on.
    const approvers = chosen.filter((person) => !!person)
    if (!passes([[!approvers.length, '请选择审批流程']])) return
    selectCircuit(approvers, copy)
    screen.navigation.goBack()
  }
  return (
    <Page white title="请选择节点负责人" scrolls bottom={<WideButton title="确定" onPress={confirm} />}>
      <FormRow name="审批流程" value={processSetting} />
      {auditors.map(([first], index) => (
        <FormRow
          key={index}
          name={first?.org ?? ''}
          isArrow
          placeHolder="请选择"
          value={chosen[index]?.name}
          edit={() => ask(index)}
        />
      ))}
      {auditors.length > 0 && (
        <CopyRow people={copy} select={(copy) => screen.setState({ copy })} navigation={screen.navigation} />
      )}
      <BottomListMenu ref={screen.part('people')} selectProgress={take} />
    </Page>
  )
}
