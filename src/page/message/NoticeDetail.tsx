/*
 * Loads a notice by the id in the route params and shows its HTML inside NewsPage, with its
 * creator as the source. HtmlContent gets `enlarge`, which hands a picture's address to the
 * PictureViewer mounted beside it.
 */
import { useRef } from 'react'
import { StyleSheet } from 'react-native'
import { PictureViewer } from '@/attachment/PictureViewer'
import type { ImageViewerHandle } from '@/attachment/PictureViewer'
import { HtmlContent } from '@/component/picture/HtmlContent'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import { NewsPage } from './NewsPage'
import type { MessageRoutes } from './routes'

/** The pictures of a notice bring their addresses along. */
const load = async (addresses: string[]) => addresses

/** One notice of the company, whole. */
export function NoticeDetail() {
  const [, { params }] = useScreen<object, MessageRoutes['NoticeDetail']>({})
  const viewer = useRef<ImageViewerHandle>(null)
  // The viewer takes a list of attachments, so the one address is wrapped as an entry's response
  // and shown at index 0. Until the viewer is mounted the ref is null and the call does nothing.
  const enlarge = (resource: string) => viewer.current?.showViewer([{ response: { resource } }], 0)
  return (
    <NewsPage
      title="公告详情"
      load={() => Api.noticeDetail(undefined, params.item.id)}
      source={({ createEmp }) => createEmp}
      banded
    >
      {({ content }) => (
        <>
          <HtmlContent html={content} isPage enlarge={enlarge} textStyle={styles.text} />
          <PictureViewer ref={viewer} load={load} />
        </>
      )}
    </NewsPage>
  )
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: 15, fontSize: 16, lineHeight: 26, color: Color.text },
})
