/*
 * Draws one row for each entry of memberList without a request of its own; empId is the key and
 * has to be unique.
 */
import { ScrollView } from 'react-native'
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import type { ProjectRoutes } from './routes'

/** The people of a project with their departments. */
export function ProjectMember() {
  // There is no fallback for memberList, so the opener has to pass one.
  const [, { params }] = useScreen<object, ProjectRoutes['ProjectMember']>({})
  return (
    <Page title="项目成员">
      <ScrollView>
        {params.memberList.map(({ emp, empId, org }) => (
          <FormRow key={empId} name={emp} value={org} />
        ))}
      </ScrollView>
    </Page>
  )
}
