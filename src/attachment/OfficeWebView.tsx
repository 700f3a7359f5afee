import { Page } from '@/component/page/Page'
import { WebFrame } from '@/component/page/WebFrame'
import { useScreen } from '@/screen/useScreen'
import { deployment } from '@/service/deployment'
import type { AttachmentRoutes } from './routes'

/** Shows an office file through the online viewer, which fetches it from its address. */
export function OfficeWebView() {
  const [, { params }] = useScreen<object, AttachmentRoutes['OfficeWebView']>({})
  // The viewer expects the old way of escaping, which keeps "+" and "/".
  const source = `${deployment.officeViewerHost}/op/view.aspx?src=${escape(params.fileUrl ?? '')}`
  return (
    <Page title="附件">
      <WebFrame title="附件" source={source} />
    </Page>
  )
}
