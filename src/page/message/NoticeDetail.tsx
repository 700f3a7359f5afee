import { StyleSheet } from 'react-native'
import { HtmlContent } from '@/component/picture/HtmlContent'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import { NewsPage } from './NewsPage'
import type { MessageRoutes } from './routes'

/** One notice of the company, whole. */
export function NoticeDetail() {
  const [, { params }] = useScreen<object, MessageRoutes['NoticeDetail']>({})
  return (
    <NewsPage
      title="公告详情"
      load={() => Api.noticeDetail(undefined, params.item.id)}
      source={({ createEmp }) => createEmp}
      banded
    >
      {({ content }) => <HtmlContent html={content} isPage textStyle={styles.text} />}
    </NewsPage>
  )
}

const styles = StyleSheet.create({
  text: { paddingHorizontal: 15, fontSize: 16, lineHeight: 26, color: Color.text },
})
