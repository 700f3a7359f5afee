/*
 * Lets the user pick a unit from the organization tree, with the present one marked, and returns
 * it through a callback in the route's parameters.
 */
import { Page } from '@/component/page/Page'
import { Organization } from '@/page/pickers/Organization'
import { useScreen } from '@/screen/useScreen'
import type { OrgNode } from '@/service/endpoints/commonApi'
import type { EmployeeRoutes } from './routes'

/** Picks one unit of the company's organization, on any level. */
export function SelectOrganization() {
  const [, { params, navigation }] = useScreen<object, EmployeeRoutes['SelectOrganization']>({})
  // Compared as strings below, so that 12 and '12' count as the same unit.
  const current = params.organizationData?.orgId
  // Hands over the unit before going back, so the page underneath already has it when it
  // reappears.
  const pick = ({ name: org, id: orgId }: OrgNode) => {
    params.getOrganizationData({ org, orgId })
    navigation.goBack()
  }
  return (
    <Page title="组织节点">
      <Organization mayBeEmpty isMarked={({ id }) => String(id) === String(current)} checkBoxPress={pick} />
    </Page>
  )
}
