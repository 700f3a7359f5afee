/*
 * Lists the company's notices from the noticeReducer slice and opens the chosen one in
 * NoticeDetail.
 */
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { getNoticeList, setNoticeFooter } from '@/page/mine/PersonalActions'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { NewsCard } from './NewsCard'

/** What the company tells its staff. */
export function Notice() {
  const [, { navigation }] = useScreen({})
  const { list } = useSliceList('noticeReducer', { load: getNoticeList, footer: setNoticeFooter })
  // `text` stands after the spread so that it wins over a field of that name in the item. The card
  // thus repeats the title in its second line.
  return (
    <Page title="企业公告">
      <RefreshListView
        {...list}
        renderItem={(item) => (
          <NewsCard {...item} text={item.title} onPress={() => navigation.push('NoticeDetail', { item })} />
        )}
      />
    </Page>
  )
}
