/*
 * Loads a request by the id in the route and lists it in rows, under the title that the reply
 * brings.
 */
import { ScrollView } from 'react-native'
import { LoadedPage } from '@/component/page/LoadedPage'
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Tool } from '@/service/Tool'
import type { ApprovalRoutes } from '../routes'

/** A request that fits no other kind. */
export function CommonAuditDetail() {
  // The screen keeps no state of its own, hence the empty object; just the route's id and the
  // navigation are used.
  const [, { params, navigation }] = useScreen<object, ApprovalRoutes['CommonAuditDetail']>({})
  // The attachment row has two forms: with at least one document it opens the file list, while a
  // missing or empty list gives "无附件" and no arrow.
  return (
    <LoadedPage title={({ title }) => title} load={() => Api.commonauditDetail(undefined, params.commonAuditId)}>
      {({ creator, createTime, proj, title, content, documents }) => (
        <ScrollView>
          <FormRow name="申请人" value={creator} />
          <FormRow name="申请时间" value={Tool.getDate(createTime, 'yyyy-MM-dd')} />
          <FormRow name="关联项目" value={proj} />
          <FormRow name="审批事由" value={title} />
          <FormRow name="内容概要" value={content} />
          {documents?.length ? (
            <FormRow name="附件" isArrow edit={() => navigation.push('DocumentFileList', { documents })} />
          ) : (
            <FormRow name="附件" value="无附件" />
          )}
        </ScrollView>
      )}
    </LoadedPage>
  )
}
