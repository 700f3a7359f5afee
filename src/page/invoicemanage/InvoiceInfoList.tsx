/*
 * Lists the company's invoice titles page by page and lets the user pick one. A tap pushes
 * NewInvoiceApply with the whole title, which fills in the seller there without another request;
 * the button in the bar leads to earlier applications. The rows live in the screen's state, where
 * useOwnList fills them through getInvoiceInfoList.
 */
import { StyleSheet, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { RefreshListView } from '@/component/list/RefreshListView'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { InvoiceTitle } from '@/service/endpoints/invoiceApi'
import { newList } from '@/store/pagedSlice'
import { getInvoiceInfoList } from './CorpInvoiceActions'

/** The names under which the company issues invoices: an application starts with one of them. */
export function InvoiceInfoList() {
  // The paging fields and the rows share one state object. The key dataList is named again in the
  // call of useOwnList, so both have to change together.
  const [, screen] = useScreen({ ...newList, dataList: [] as InvoiceTitle[], invoiceType: '' })
  const { push } = screen.navigation
  const { list, rows } = useOwnList<InvoiceTitle, 'dataList'>(screen, 'dataList', {
    // The invoiceType is read from the screen's state when a page is requested, so each request
    // uses the value held at that moment.
    load: (page, held) => getInvoiceInfoList(page, held, screen.state.invoiceType, screen),
  })
  // The hint asks for a choice and therefore appears only once there are rows to choose from.
  return (
    <Page
      white
      title="开票信息"
      right={
        <NavBarButton white rightFunc={() => push('InvoiceRecordList')}>
          申请记录
        </NavBarButton>
      }
    >
      {rows.length > 0 && <Text style={styles.hint}>请选择需要开票的发票抬头</Text>}
      <RefreshListView
        {...list}
        renderItem={(title) => (
          <InvoiceTitleRow itemData={title} onPress={() => push('NewInvoiceApply', { faceInfo: title })} />
        )}
      />
    </Page>
  )
}

/**
 * The three details get a line only where they have text. The `!!` matters: an empty string would
 * otherwise land directly in the row, and React Native accepts strings only inside a Text. Index
 * keys are enough because the three places are fixed.
 */
const InvoiceTitleRow = ({ itemData, onPress }: { itemData: InvoiceTitle; onPress: () => void }) => (
  <PressRow style={styles.row} onPress={onPress}>
    <View style={styles.head}>
      <Text style={styles.name}>{itemData.name}</Text>
      <Text style={styles.kinds} numberOfLines={1}>
        {itemData.supportTxt}
      </Text>
    </View>
    {[itemData.tin, itemData.extra, itemData.bankAccount].map(
      (text, index) =>
        !!text && (
          <Text key={index} style={styles.small}>
            {text}
          </Text>
        ),
    )}
  </PressRow>
)

/**
 * The name takes the free width and wraps, while the kinds stay within 40% and are cut to one
 * line, so neither pushes the other out.
 */
const styles = StyleSheet.create({
  hint: {
    paddingVertical: 8,
    fontSize: 13,
    lineHeight: 19,
    textAlign: 'center',
    color: Color.themeColor,
    backgroundColor: '#E3E8FF',
  },
  row: {
    gap: 4,
    padding: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#eeeeee',
    backgroundColor: 'white',
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { ...bold, flex: 1, fontSize: 16, lineHeight: 23, color: Color.blackText },
  kinds: { maxWidth: '40%', fontSize: 13, lineHeight: 23, color: Color.themeColor },
  small: { fontSize: 12, lineHeight: 18, color: Color.quietGray },
})
