/*
 * Shows the files passed by the route as a scrolling grid, three to a row. A press on a picture
 * opens the viewer inside `FileTiles`; other files go to `openDocument`, which is given a download
 * for office files.
 */
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native'
import { Page } from '@/component/page/Page'
import { useScreen } from '@/screen/useScreen'
import { FileTiles } from './FileTiles'
import { download, downloadErrors, openDocument } from './openFile'
import type { AttachmentRoutes } from './routes'

/** All files of a document. */
export function DocumentFileList() {
  const [, { params }] = useScreen<object, AttachmentRoutes['DocumentFileList']>({})
  // A window 400 wide gives (400 - 40) / 3 = 120. Of the 40, the left padding takes 20 and the
  // rest stays free at the right.
  const side = (useWindowDimensions().width - 40) / 3
  return (
    <Page title="附件">
      <ScrollView>
        <FileTiles
          documents={params.documents}
          open={(file) => openDocument(file, (office) => download(office, downloadErrors))}
          size={75}
          gap={8}
          tileStyle={{ width: side, minHeight: side }}
          style={styles.tiles}
        />
      </ScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({
  tiles: { paddingLeft: 20, paddingVertical: 10, backgroundColor: 'white' },
})
