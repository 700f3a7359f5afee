/*
 * Shows the contract receipts as a paged, refreshable list of cards. The rows come from the store
 * slice through `useSliceList`; pressing a card dispatches the request for its details, and the
 * add button opens the form for a new receipt.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { RefreshListView } from '@/component/list/RefreshListView'
import { NavAddButton } from '@/component/page/NavAddButton'
import { Page } from '@/component/page/Page'
import { getContractGainDetail } from '@/page/contract/ContractActions'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { ComputeUtils } from '@/service/ComputeUtils'
import { Constants } from '@/service/Constants/Constants'
import type { ContractMoney } from '@/service/endpoints/businessApi'
import { Tool } from '@/service/Tool'
import { getContractGainList, setContractGainListFooter } from './ContractGainActions'

/** What the company collects by its contracts. */
export function ContractGainList() {
  // The page has no state of its own, so only the screen object is taken, for navigation and
  // dispatching.
  const [, screen] = useScreen({})
  // `reload` travels to the new receipt form as `refreshList`, and `create` in the receipt actions
  // calls it once a receipt has been added. Without it the list would not learn of the new row
  // from that form.
  const { list, reload } = useSliceList('contractGainReducer', {
    load: getContractGainList,
    footer: setContractGainListFooter,
  })
  // A receipt may come without a title, so one is filled in before it is passed on.
  const open = ({ id, title = '' }: ContractMoney) =>
    screen.dispatch(getContractGainDetail(id, Constants.Approval_Mine_Apply, title, true, screen))
  return (
    <Page
      title="合同收款"
      right={<NavAddButton rightFunc={() => screen.navigation.push('NewContractGain', { refreshList: reload })} />}
    >
      <RefreshListView {...list} renderItem={(row) => <GainCard gain={row} onPress={() => open(row)} />} />
    </Page>
  )
}

/**
 * Caption and colour by approval status. A status added to the service needs an entry here, or its
 * card shows no caption.
 */
const states: Record<string, [text: string, color: string]> = {
  AUDIT: ['审批中', Color.themeColor],
  ACCEPT: ['审批通过', '#58A400'],
  REJECT: ['已驳回', '#FF4E00'],
  WITHDRAW: ['已撤回', '#FF4E00'],
  NO_NEED_AUDIT: ['无需审批', '#58A400'],
  TERMINATE: ['已终止', '#58A400'],
}

function GainCard({ gain, onPress }: { gain: ContractMoney; onPress: () => void }) {
  // `REJECT` gives 已驳回 in `#FF4E00`. The first fallback covers a receipt without a status, the
  // second a status that is not in the table; in both cases the rest of the card is still drawn.
  const [text, color] = states[gain.status ?? ''] ?? ['', '']
  return (
    <PressRow style={styles.card} onPress={onPress}>
      <View style={styles.line}>
        <Text style={styles.quiet} numberOfLines={1}>
          {gain.proj}
        </Text>
        <Text style={[styles.state, { color }]}>{text}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.payer} numberOfLines={1}>
          {gain.emp}
        </Text>
        <Text style={styles.amount}>{ComputeUtils.toThousands(gain.amount)}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.quiet} numberOfLines={1}>
          {gain.title}
        </Text>
        <Text style={styles.date}>{Tool.getDate(gain.createTime, 'yyyy-MM-dd')}</Text>
      </View>
    </PressRow>
  )
}

/**
 * The date uses this as it is, while `quiet` adds `flex: 1`. In a shared line the quiet text
 * therefore takes the remaining width and is cut to one line, and the date keeps its own width.
 */
const small = { fontSize: 13, lineHeight: 18, color: Color.quietGray }

const styles = StyleSheet.create({
  card: { marginTop: 10, marginHorizontal: 10, padding: 15, gap: 6, borderRadius: 10, backgroundColor: 'white' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  quiet: { ...small, flex: 1 },
  date: small,
  state: { ...bold, fontSize: 14, lineHeight: 20 },
  payer: { ...bold, flex: 1, fontSize: 16, lineHeight: 24, color: '#323332' },
  amount: { ...bold, fontSize: 18, lineHeight: 24, color: Color.themeColor },
})
