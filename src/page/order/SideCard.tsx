import { CollapsibleCard } from '@/component/fold/CollapsibleCard'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { Color } from '@/service/Color'
import type { Row } from './channelRows'

/** The title of a card within another one. */
export const subtitle = { marginLeft: 6, fontSize: 14 } as const

/** One side of a payment, in a card within that of the payment. */
export const SideCard = ({ title, rows }: { title: string; rows: readonly Row[] }) => (
  <CollapsibleCard title={title} titleStyle={subtitle} expanded>
    {rows.map(([name, value]) => (
      <FormFieldRow key={name} name={name} value={value} nameColor={Color.paleText} valueColor={Color.grayText} />
    ))}
  </CollapsibleCard>
)
