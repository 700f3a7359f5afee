/*
 * Shows the applications held in the store's slice `companyApplyReducer`, page by page.
 * `useSliceList` gets the action that loads a page and the one that sets the footer, and what it
 * returns is spread into the list view. The page only reads: nothing here changes or withdraws an
 * application.
 */
import { StyleSheet, View } from 'react-native'
import { medium } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useSliceList } from '@/screen/lists'
import { useUser } from '@/screen/useUser'
import { Color } from '@/service/Color'
import type { JoinApplication } from '@/service/endpoints/corpApi'
import { Tool } from '@/service/Tool'
import { getCompanyApplyList, setCompanyApplyListFooter } from './CompanyActions'
import { CompanyLogo } from './CompanyLogo'

/** The user's own applications to join a company, and what became of them. */
export function ApplyJoinHistory() {
  // The footer action is typed for this very slice, so the name and the two actions have to change
  // together.
  const { list } = useSliceList('companyApplyReducer', { load: getCompanyApplyList, footer: setCompanyApplyListFooter })
  // Without a `corp` the user is in no company yet, and only then does the hint about logging in
  // again appear.
  const { corp } = useUser()
  return (
    <Page title="我的加入申请" white>
      <RefreshListView
        {...list}
        // Whoever is in a company already can switch to another.
        headerView={() => (corp ? null : <Text style={styles.hint}>申请通过后，重新登录即可进入企业</Text>)}
        renderItem={(application) => <ApplicationRow {...application} />}
      />
    </Page>
  )
}

/**
 * The application is spread into the props, so the names here must be fields of `JoinApplication`.
 * `!!` turns an empty reason into `false`, because React Native takes no bare string outside a
 * `Text`. Without a `createTime` the date stays empty instead of being formatted from nothing.
 */
const ApplicationRow = ({ logo, fullName, reason, resultTxt, createTime }: JoinApplication) => (
  <View style={styles.row}>
    <CompanyLogo size={60} resource={logo} />
    <View style={styles.words}>
      <Text style={styles.name}>{fullName}</Text>
      {!!reason && <Text style={styles.reason}>{reason}</Text>}
      <View style={styles.outcome}>
        <Text style={styles.result}>{resultTxt}</Text>
        <Text style={styles.date}>{createTime ? Tool.getDate(createTime, 'yyyy-MM-dd') : ''}</Text>
      </View>
    </View>
  </View>
)

const styles = StyleSheet.create({
  hint: { marginTop: 14, marginHorizontal: 16, fontSize: 13, lineHeight: 18, color: Color.quietGray },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginTop: 10,
    marginHorizontal: 12,
    padding: 15,
    borderRadius: 10,
    backgroundColor: 'white',
  },
  words: { flex: 1, gap: 5 },
  name: { ...medium, fontSize: 16, lineHeight: 22, color: Color.text },
  reason: { fontSize: 12, lineHeight: 18, color: Color.quietGray },
  outcome: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  result: { ...medium, fontSize: 14, color: Color.slateText },
  date: { fontSize: 13, color: Color.quietGray },
})
