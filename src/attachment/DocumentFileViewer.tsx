/*
 * Asks the store for the address of the file in the route and then shows it, a PDF in
 * `PdfPageView` and any other kind in a web frame marked `untrusted`. Until the address is there,
 * the page holds only the `covers` of `useLoaded`.
 */
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import { WebFrame } from '@/component/page/WebFrame'
import { useScreen } from '@/screen/useScreen'
import { fileKind, storageKey } from './files'
import { fileStore } from './fileStore'
import { PdfPageView } from './PdfPageView'
import type { AttachmentRoutes } from './routes'

/** Shows one stored file. */
export function DocumentFileViewer() {
  const [, { params }] = useScreen<object, AttachmentRoutes['DocumentFileViewer']>({})
  // A route without `area` reads from the company store, so a loan's file needs its area in the
  // params.
  const { fileData, area = 'company' } = params
  const { data: address, covers } = useLoaded(() => fileStore[area].address(storageKey(fileData)))
  return (
    <Page title="文件预览">
      {address &&
        (fileKind(fileData) === 'pdf' ? (
          <PdfPageView source={address} />
        ) : (
          <WebFrame title="文件预览" source={address} untrusted />
        ))}
      {covers}
    </Page>
  )
}
