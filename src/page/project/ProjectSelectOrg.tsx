/*
 * Holds the choice in a list, because selectOrganization takes one, though a press leaves at most
 * one unit in it. Nothing reaches the opener until the choice is confirmed.
 */
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { Organization } from '@/page/pickers/Organization'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import type { OrgNode } from '@/service/endpoints/commonApi'
import type { ProjectRoutes } from './routes'

type Params = ProjectRoutes['ProjectSelectOrg']

const start = ({ hasSelectData = [] }: Params) => ({ chosen: hasSelectData })

/** Chooses one unit of the company's organization. */
export function ProjectSelectOrg() {
  const [{ chosen }, screen] = useScreen(start)
  // Compares ids, since a unit from the parameters need not be the same object as the one shown.
  const isMarked = ({ id }: OrgNode) => chosen.some((unit) => unit.id === id)
  const save = () => {
    const { chosen } = screen.state
    // An empty choice ends here with the message, and the page stays open.
    if (!passes([[!chosen.length, '请选择施工单位']])) return
    // The units go out as copies marked with check; those in the state stay unchanged.
    screen.params.selectOrganization(chosen.map((unit) => ({ ...unit, check: true })))
    screen.navigation.goBack()
  }
  return (
    <Page title="选择是施工单位" bottom={<WideButton title="确认" onPress={save} />}>
      <Organization
        isMarked={isMarked}
        checkBoxPress={(unit) => screen.setState({ chosen: isMarked(unit) ? [] : [unit] })}
      />
    </Page>
  )
}
