/*
 * Shows one record, read-only, from the item in the route params and without a request for it.
 * Where a document has taken the record, a button at the bottom leads to the payment, the claim or
 * both. Their openers would navigate by themselves, so they get a `push` that only collects pages,
 * and these are opened together at the end.
 */
import { StyleSheet, View } from 'react-native'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { openClaimant, openTaker } from '@/page/payment/openTaker'
import { openRoute } from '@/screen/navigation'
import type { Navigation } from '@/screen/navigation'
import { useScreen } from '@/screen/useScreen'
import { moneyOrNothing, toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'
import { isUsed } from './importFacts'
import type { NotebookRoutes } from './routes'

/**
 * Stands in the rows for a value that isn't there.
 */
const none = '无'

/** A record of the notebook that a document has taken. */
export function FeedDetail() {
  const [, screen] = useScreen<object, NotebookRoutes['FeedDetail']>({})
  const { params, navigation, dispatch } = screen
  const { item } = params
  /** Both, where a payment and a claim have taken it: the claim lies on top. */
  const openDocuments = async () => {
    const pages: (() => void)[] = []
    // Collects instead of navigating. With the real `push` the first page would open while the
    // second document is still being looked up.
    const push: Navigation['push'] = (name, ...params) => {
      pages.push(() => openRoute(name, ...params))
    }
    // Only `push` is exchanged; the openers get the rest of the navigation as it is.
    const opener = { navigation: { ...navigation, push } }
    // The order counts: the payment is awaited first, so its page is collected first and ends up
    // under that of the claim.
    if (!Tool.isEmptyString(item.dealingId)) await dispatch(openTaker(item.dealingId, opener))
    if (!Tool.isEmptyString(item.expenseId)) await dispatch(openClaimant(item.expenseId, opener))
    // The lookups take time. If the user has left this page meanwhile, nothing may open over the
    // one that is in front now.
    if (navigation.isFocused()) pages.forEach((open) => open())
  }
  // Zeros are treated differently below: a quantity of 0 is shown, as `??` replaces only a missing
  // one, while an amount of 0 reads as nothing.
  return (
    <Page
      title={item.title}
      white
      scrolls
      bottom={isUsed(item) && <WideButton title="查看对应单据" onPress={openDocuments} />}
    >
      <FormRow name="商品名或用途" value={item.title || none} />
      <FormRow name="金额（元）" value={Number(item.amount) ? toThousands(item.amount) : none} />
      <FormRow name="日期" value={Tool.getDate(item.day, 'yyyy-MM-dd') || none} />
      <FormRow name="数量" value={item.quantity ?? none} />
      <FormRow name="单位" value={item.unit || none} />
      <FormRow name="单价（元）" value={moneyOrNothing(item.price) || none} />
      <FormRow name="品牌" value={item.brand || none} />
      <FormRow name="供应商" value={item.supplier || none} />
      <WrapFormRow name="备注" value={item.remark || none} />
      <View style={styles.invoices}>
        <FormFieldRow
          name="发票"
          value={item.invoices ? `${item.invoices.length}张发票` : ''}
          isArrow
          onClick={() => navigation.push('InvoiceTempList', { receiptList: item.invoices ?? [] })}
        />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({ invoices: { marginTop: 6 } })
