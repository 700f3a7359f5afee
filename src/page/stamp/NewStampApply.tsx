/*
 * Sets up the shared stamp form for a new request. Once the form is open, it asks for the default
 * project and, without waiting for that, reads the choices saved from an earlier request.
 */
import type { ApprovedForm } from '@/page/approval/form/approvedForm'
import { getDefaultProject } from '@/page/project/ProjectActions'
import { preset } from '@/screen/forms'
import { Constants } from '@/service/Constants/Constants'
import { savedChoices } from '@/service/StoreUtils'
import { newStamp } from './stamp'
import type { StampFormState } from './stamp'
import { createApplyStamp } from './StampActions'
import type { StampFormCache } from './StampActions'
import { StampForm } from './StampForm'
import type { StampFormKind } from './StampForm'

/** What the user has set meanwhile stays. */
async function repeatChoices(screen: ApprovedForm<StampFormState>) {
  const choices = await savedChoices<StampFormCache>(Constants.New_Stamp_Data)
  if (!choices) return
  const { progress, auditors = [], copy = [], remark = '' } = choices
  // Read after the wait, so that it includes what the user entered while the store was being read.
  const now = screen.state
  // The approval choices go in together or not at all. If a remark was typed but no `progress`
  // chosen, the saved approval is filled in and the remark stays.
  screen.setState({ ...(!now.progress && { progress, auditors, copy }), ...(!now.remark && { remark }) })
}

const kind: StampFormKind<unknown> = {
  title: '用章申请',
  start: newStamp,
  send: createApplyStamp,
  noSeal: '请选择印证类型',
  usageLimit: 30,
  opened(screen) {
    screen.dispatch(getDefaultProject(preset(screen, 'project')))
    void repeatChoices(screen)
  },
}

/** Asks for the use of the company's seals. */
export const NewStampApply = () => <StampForm kind={kind} />
