/*
 * Shows one project's money as a pie of its parts with a list of them below. `ShareList` does the
 * loading and keeps the figures; this page supplies the two requests, bound to project and
 * direction, and the ways onward. The heading leads to the full ranking, and a row leads to the
 * documents behind that part.
 */
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { PressArea } from '@/component/base/PressArea'
import { SectionTitle } from '@/component/base/SectionTitle'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { RankRow } from '@/page/report/RankRow'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Color } from '@/service/Color'
import type { LedgerRoutes } from './routes'
import { ShareList } from './ShareList'

/** What the money of a project was for. */
export function ProjectLedgerDetail() {
  // The state stays empty, because `ShareList` opens a screen state of its own for sum and rows.
  // Just the route parameters and the navigation are needed here.
  const [, { params, navigation }] = useScreen<object, LedgerRoutes['ProjectLedgerDetail']>({})
  // `action` plays no part in the requests; it is handed on to the ranking.
  const { item, navtitle, type, action } = params
  // The id of the ledger row is the project's id: it goes out as `projId`, and as `id` to the
  // document list.
  const { id } = item
  return (
    <Page title={navtitle}>
      <ShareList
        askShares={() => Api.getProjectLederDetailCircleList({ type, projId: id })}
        askPage={(paging) => Api.getProjectLederDetailPageList({ type, projId: id, ...paging })}
        nameOf={({ title }) => title}
        heading={
          <PressArea
            style={styles.heading}
            onPress={() => navigation.push('ProjectLedgerRankList', { item, type, action })}
          >
            <SectionTitle text="结算排行" style={styles.title} />
            <Text style={styles.more}>更多</Text>
            <Picture name="right_arrow" width={7} height={12} />
          </PressArea>
        }
        renderItem={(part) => (
          <RankRow
            name={part.title}
            amount={part.amount}
            open={() => navigation.push('ProjectLedgerRankDetailList', { id, type, item: part })}
          />
        )}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 50,
    marginTop: 10,
    paddingHorizontal: 12,
    backgroundColor: 'white',
  },
  title: { flex: 1 },
  more: { fontSize: 14, color: Color.quietGray },
})
