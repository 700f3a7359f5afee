/*
 * Keeps the chosen units in the screen state, switches one with each press, and has no button to
 * confirm: going back is what hands the list to selectOrganization.
 */
import { Page } from '@/component/page/Page'
import { Organization } from '@/page/pickers/Organization'
import { useScreen } from '@/screen/useScreen'
import type { OrgNode } from '@/service/endpoints/commonApi'
import type { ProjectRoutes } from './routes'

/** Chooses any number of units of the company's organization. The opener gets them when the user leaves. */
export function OrganizationGroup() {
  const [{ units }, screen] = useScreen(({ organizationData }: ProjectRoutes['OrganizationGroup']) => ({
    units: organizationData,
  }))
  const press = ({ id: orgId, name: org }: OrgNode) => {
    const { units } = screen.state
    // A shorter list means the unit was chosen and is now dropped; an equal length means it is
    // new. With units 1 and 2 held, pressing 2 leaves 1, and pressing 3 gives 1, 2, 3.
    const left = units.filter((unit) => unit.orgId !== orgId)
    screen.setState({ units: left.length < units.length ? left : [...units, { org, orgId }] })
  }
  const leave = () => {
    // Once the page has lost focus a further back press must not call the opener again or go back
    // twice.
    if (!screen.navigation.isFocused()) return
    screen.params.selectOrganization(screen.state.units)
    screen.navigation.goBack()
  }
  return (
    <Page title="组织节点" back={leave}>
      <Organization isMarked={({ id }) => units.some(({ orgId }) => orgId === id)} checkBoxPress={press} />
    </Page>
  )
}
