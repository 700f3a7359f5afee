/*
 * Puts two rankings of open amounts side by side in tabs, one for each direction. Both come from
 * the same builder, which binds the direction into the requests and into the route of the detail
 * list. Each tab has a `ShareList` of its own and so loads and keeps its figures apart from the
 * other.
 */
import { StyleSheet } from 'react-native'
import { SectionTitle } from '@/component/base/SectionTitle'
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { RankRow } from '@/page/report/RankRow'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import type { LedgerRoutes } from './routes'
import { ShareList } from './ShareList'
import { shortened } from './shortened'

const { Action_Pay, Action_Gain } = Constants

/** What the company owes, and what is owed to it. */
export function ReceiveAndPayable() {
  // The parameters may be missing altogether, hence `params?.index` below. An index other than 1
  // opens the payables.
  const [, { params, navigation }] = useScreen<object, Partial<LedgerRoutes['ReceiveAndPayable']>>({})
  // `nothing` is the text for a share of 0, which differs between the tabs. Names are cut to 8
  // signs for display only: one of 10 signs shows 8 and three dots, while the detail list gets the
  // whole item and asks with the full name.
  const openAmounts = (action: typeof Action_Pay | typeof Action_Gain, title: string, nothing: string) => (
    <ShareList
      askShares={() => Api.getTarapCircleData({ action })}
      askPage={(paging) => Api.getTarapRankList({ action, ...paging })}
      nameOf={({ name }) => name}
      nothing={nothing}
      heading={<SectionTitle text={title} style={styles.title} />}
      renderItem={(item, index) => (
        <RankRow
          index={index}
          name={shortened(item.name, 8)}
          amount={item.amount}
          open={() => navigation.push('ReceiveAndPayableDetailList', { item, action })}
        />
      )}
    />
  )
  return (
    <Page title="应收应付报表">
      <SwipeTabs
        first={params?.index === 1 ? 1 : 0}
        tabs={[
          ['应付账款', openAmounts(Action_Pay, '应付账款排行', '0%')],
          ['应收账款', openAmounts(Action_Gain, '应收账款排行', '0.00%')],
        ]}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  title: { height: 50, marginTop: 10, paddingHorizontal: 12, backgroundColor: 'white' },
})
