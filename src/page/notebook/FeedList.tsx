import { Api } from '@/service/Api'
import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import { feeFacts } from './importFacts'
import { ImportList } from './ImportList'

/** Picks expenses from the notebook. */
export const FeedList = () => (
  <ImportList<FeeDiary>
    title="我的费用"
    ask={(paging) => Api.getMineFeedList({ ...paging, unused: false })}
    facts={feeFacts}
    open={(item, { navigation }) => navigation.push('FeedDetail', { item })}
  />
)
