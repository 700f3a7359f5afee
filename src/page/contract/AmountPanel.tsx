import { FoldPanel } from '@/component/fold/FoldPanel'
import { FormRow } from '@/component/row/FormRow'
import { ComputeUtils } from '@/service/ComputeUtils'

interface TitledAmount {
  id?: number | null
  title: string
  amount: number | string
}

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
        <FormRow
          key={row.id ?? index}
          name={row.title}
          value={ComputeUtils.toDecimal2(row.amount)}
          isArrow={!!itemDetail}
          edit={itemDetail && (() => itemDetail(row))}
        />
      ))}
    </FoldPanel>
  ) : (
    <FormRow name={title} value="无" marginTop={5} />
  )
