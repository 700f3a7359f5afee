import { Api } from '@/service/Api'
import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import { ImportList } from './ImportList'

/** Picks expenses from the notebook. */
export const FeedList = () => (
  <ImportList<FeeDiary>
    title="我的费用"
    ask={(paging) => Api.getMineFeedList({ ...paging, unused: false })}
    facts={({ day, ...record }) => ({ ...record, time: day })}
  />
)
