/*
 * Shows a list of titled amounts in a panel that folds, each amount with two decimals. With no
 * rows it falls back to a single line with the panel's title, and `itemDetail` and `onExpanded`
 * are then unused.
 */
import { StyleSheet } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { FoldPanel } from '@/component/fold/FoldPanel'
import { FormRow } from '@/component/row/FormRow'
import { RowFrame } from '@/component/row/RowFrame'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import { toDecimal2 } from '@/service/money'

interface TitledAmount {
  /**
   * Serves as the React key; a row whose id is null or undefined uses its position instead.
   */
  id?: Id | null
  title: string
  amount: number | string
}

/**
 * Generic over the row, so `itemDetail` gets the caller's full type and not just title and amount.
 */
interface AmountPanelProps<Row> {
  title: string
  data: readonly Row[]
  /** Without it the rows lead nowhere. */
  itemDetail?: (row: Row) => void
  onExpanded?: () => void
}

/** Titles with their amounts that fold away, or a row that says that there are none. */
export const AmountPanel = <Row extends TitledAmount>({
  title,
  data,
  itemDetail,
  onExpanded,
}: AmountPanelProps<Row>) =>
  data.length ? (
    <FoldPanel title={title} onExpanded={onExpanded} style={{ marginTop: 5 }}>
      {data.map((row, index) => (
        <RowFrame
          key={row.id ?? index}
          name={row.title}
          isArrow={!!itemDetail}
          onPress={itemDetail && (() => itemDetail(row))}
        >
          <FitText style={styles.amount}>{toDecimal2(row.amount)}</FitText>
        </RowFrame>
      ))}
    </FoldPanel>
  ) : (
    <FormRow name={title} value="无" marginTop={5} />
  )

/**
 * The amount fills the space beside the title and is aligned to the right edge.
 */
const styles = StyleSheet.create({
  amount: { ...bold, flex: 1, marginLeft: 20, fontSize: 16, lineHeight: 22, textAlign: 'right', color: Color.rowText },
})
