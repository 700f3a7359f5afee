/*
 * Shows the readers of a contract in the same department and people pickers that are used to
 * choose them, but without press handlers. The route parameters decide what is marked, and an
 * empty choice has to be drawn as open.
 */
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { Organization } from '@/page/pickers/Organization'
import { Roster } from '@/page/pickers/Roster'
import { useScreen } from '@/screen/useScreen'
import { names } from './restricts'
import type { ContractRoutes } from './routes'

/** Who may read a contract. One that names nobody is open to all departments. */
export function RestrictsDetail() {
  const [, { params }] = useScreen<object, ContractRoutes['RestrictsDetail']>({})
  const { organizationData = [], personData = [] } = params
  // Both lists must be empty. If one person is named and no department, isOpen is false and no
  // department is marked by it. The people tab does not use it and marks just those in its own
  // list.
  const isOpen = !organizationData.length && !personData.length
  return (
    <Page title="查阅权限" toEdge>
      <SwipeTabs
        swipes={false}
        tabs={[
          ['组织', <Organization key="units" isMarked={(unit) => isOpen || names(organizationData, unit)} />],
          ['员工', <Roster key="people" letters={false} isMarked={(person) => names(personData, person)} />],
        ]}
      />
    </Page>
  )
}

/** The departments alone. */
export function ContractOrganization() {
  const [, { params }] = useScreen<object, ContractRoutes['ContractOrganization']>({})
  // Unlike above, the list has no default and must be in the route. People are not considered, so
  // an empty list alone marks all units.
  const { organizationData } = params
  return (
    <Page title="查阅权限">
      <Organization isMarked={(unit) => !organizationData.length || names(organizationData, unit)} />
    </Page>
  )
}
