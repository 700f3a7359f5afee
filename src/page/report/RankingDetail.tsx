import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { Api } from '@/service/Api'
import { ReportCard } from './ReportCard'
import { useFigureList } from './useFigureList'

/** A card for each of the company's books. What stands on it is not settled yet: it shows no figures. */
export function RankingDetail() {
  const { list } = useFigureList<object, object>(() => async ({ pageNum }) => {
    const { data, ...reply } = await Api.getTotalAsset()
    // They come all at once.
    return { ...reply, data: { list: pageNum === 1 ? (data?.dataSetSummaryList ?? []) : [] } }
  })
  return (
    <Page title="支出详情">
      <RefreshListView {...list} renderItem={() => <ReportCard title="标题" aside="名称" remark="备注" />} />
    </Page>
  )
}
