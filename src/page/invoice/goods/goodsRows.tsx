/*
 * Supplies the heading, the line row and the sum rows that the editable and the read-only goods
 * pages share. None of them holds state, so what they show follows from their props.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { medium } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { FormRow } from '@/component/row/FormRow'
import { Color } from '@/service/Color'
import { toDecimal2 } from '@/service/money'
import type { InvoiceProduct } from '@/service/receiptItem'
import type { InvoiceMoreInfo } from './moreInfo'

/** Stands over the goods lines of an invoice. */
export const GoodsHead = ({ children }: { children?: ReactNode }) => (
  <View style={styles.head}>
    <Text style={styles.title}>商品或服务名称</Text>
    {children}
  </View>
)

/**
 * The editable page leaves `open` out and puts the press handler on the `SwipeRow` around this
 * row; the read-only page passes it.
 */
export const GoodsLine = ({ line: { name, totalPrice }, open }: { line: InvoiceProduct; open?: () => void }) => (
  <FormRow name={name} value={toDecimal2(totalPrice)} isArrow edit={open} />
)

/**
 * Nothing is added up here: a page that changes lines must bring new sums from `sumsOf`.
 */
export const SumRows = ({ amount, taxAmount, total }: Pick<InvoiceMoreInfo, 'amount' | 'taxAmount' | 'total'>) => (
  <>
    <FormRow name="总金额（元）" value={toDecimal2(amount)} marginTop={5} />
    <FormRow name="总税额（元）" value={toDecimal2(taxAmount)} />
    <FormRow name="价税合计" value={toDecimal2(total)} valueColor={Color.themeColor} />
  </>
)

/**
 * With `flex: 1` the title takes the free width, which moves a button passed as `children` to the
 * right edge.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    marginTop: 5,
    paddingHorizontal: 21,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Color.line,
    backgroundColor: 'white',
  },
  title: { ...medium, flex: 1, fontSize: 15, lineHeight: 22, color: Color.rowText },
})
