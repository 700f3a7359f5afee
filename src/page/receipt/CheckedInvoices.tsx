import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { TickBar } from '@/component/list/TickBar'
import type { TickButton } from '@/component/list/TickBar'
import { useTicks } from '@/component/list/useTicks'
import { EmptyView } from '@/component/page/EmptyView'
import { Page } from '@/component/page/Page'
import { passes } from '@/screen/forms'
import type { Screen } from '@/screen/useScreen'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { InvoiceCheckCard } from './InvoiceCheckCard'

interface CheckedInvoicesProps {
  /** Its `receiptList` is what the page shows. */
  screen: Pick<Screen<{ receiptList: ReceiptData[] }>, 'state' | 'setState' | 'navigation'>
  /** The company's invoices are checked by rules of their own when they are corrected. */
  routeName?: string
  main: TickButton<ReceiptData>
  other?: TickButton<ReceiptData>
  back?: () => void
  right?: ReactNode
  children?: ReactNode
}

/** The page of invoices that the service has checked: each can be chosen, looked at and corrected. */
export function CheckedInvoices({ screen, routeName, main, other, children, ...frame }: CheckedInvoicesProps) {
  const { receiptList } = screen.state
  const ticks = useTicks<ReceiptData>((invoice) => invoice)
  const troubled = receiptList.filter(({ authenticTip, validMsg }) => authenticTip || validMsg).length
  const edit = (receiptData: ReceiptData) =>
    screen.navigation.push('EditMineReceipt', {
      receiptData,
      routeName,
      refreshItem(corrected) {
        screen.setState({
          receiptList: screen.state.receiptList.map((each) => (each === receiptData ? corrected : each)),
        })
        // It would stay behind without a word when the others are saved.
        if (ticks.isTicked(receiptData) && !corrected.validMsg) ticks.tick(corrected)
      },
    })
  const [title, take] = main
  /** "全选" ticks also what can't be used: that can be removed, but goes nowhere. */
  const takeUsable = (chosen: ReceiptData[]) => {
    const usable = chosen.filter(({ validMsg }) => !validMsg)
    if (passes([[!usable.length, '请选择发票']])) take(usable)
  }
  return (
    <Page
      white
      title="发票列表"
      bottom={<TickBar none="请选择发票" rows={receiptList} ticks={ticks} main={[title, takeUsable]} other={other} />}
      {...frame}
    >
      {troubled > 0 && (
        <Text style={styles.banner}>{`本次共识别${receiptList.length}张发票，其中${troubled}张异常`}</Text>
      )}
      {receiptList.length ? (
        <ScrollView>
          {receiptList.map((invoice, index) => (
            <InvoiceCheckCard
              key={index}
              item={invoice}
              ticked={ticks.isTicked(invoice)}
              selectItem={() => ticks.tick(invoice)}
              onPressEdit={() => edit(invoice)}
            />
          ))}
        </ScrollView>
      ) : (
        <EmptyView text="暂无发票信息" style={styles.none} />
      )}
      {children}
    </Page>
  )
}

const styles = StyleSheet.create({
  banner: {
    paddingVertical: 8,
    paddingHorizontal: 15,
    fontSize: 13,
    lineHeight: 19,
    color: '#FF5F11',
    backgroundColor: '#FFEFE7',
  },
  none: { flex: 1 },
})
