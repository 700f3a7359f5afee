/*
 * Gathers a template, its approvers and the copy receivers in the screen state, and passes them to
 * the opener through selectCircuit. A template from the parameters gets its detail requested on
 * opening; without one the state begins as noProcess. ProcessRows works on the same screen object
 * that save reads.
 */
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { completeProcess, noProcess, ProcessRows } from '@/page/approval/form/ProcessRows'
import type { ProcessForm } from '@/page/approval/form/ProcessRows'
import { getProgressDetail } from '@/page/approval/form/ProcessSettingActions'
import { confirm } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { PickerRoutes } from './routes'

type Params = PickerRoutes['SelectProgress']

const start = ({ item }: Params): ProcessForm => ({ ...noProcess, progressItem: item ?? null })

/** Chooses the approval of a document: a template, an approver for each of its nodes, and who receives a copy. */
export function SelectProgress() {
  const [{ progressDetail }, screen] = useScreen(start, ({ params, dispatch, setState }) => {
    if (params.item) dispatch(getProgressDetail(params.item, { setState }))
  })
  const { type, selectCircuit } = screen.params

  const save = () => {
    const pick = completeProcess(screen.state)
    // An incomplete process hands back nothing, and the page stays open.
    if (!pick?.progress) return
    selectCircuit(pick.progress, pick.auditors, pick.copy)
    screen.navigation.goBack()
  }
  // Becomes the back handler only once progressDetail is there, so a page without a loaded
  // template has no question to ask.
  const leave = () => confirm('所选流程未保存，确定返回吗？', screen.navigation.goBack)
  return (
    <Page
      title="审批流程"
      scrolls
      back={progressDetail ? leave : undefined}
      bottom={<WideButton title="确认" onPress={save} />}
    >
      <ProcessRows screen={screen} type={type} />
    </Page>
  )
}
