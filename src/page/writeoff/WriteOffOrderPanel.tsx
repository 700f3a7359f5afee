/*
 * Renders a folding panel with three rows per order: a link to its source document, the amount
 * still open and the amount written off this time. It holds no data of its own.
 */
import { View } from 'react-native'
import { FoldPanel } from '@/component/fold/FoldPanel'
import { FormRow } from '@/component/row/FormRow'
import { openOrderSource } from '@/page/order/orderSource'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { WriteOffOrderLine } from '@/service/endpoints/writeOffApi'
import { toDecimal2 } from '@/service/money'

interface WriteOffOrderPanelProps {
  title: string
  /**
   * Null, undefined and an empty list all show no panel. The length is turned into a boolean
   * because a bare 0 would itself be rendered.
   */
  data?: readonly WriteOffOrderLine[] | null
  /**
   * Passed straight on to the fold panel.
   */
  onExpanded?: () => void
  screen: Pick<Screen, 'navigation' | 'dispatch'>
}

/** The orders that a write-off covers, each with the way to its document. */
export const WriteOffOrderPanel = ({ title, data, onExpanded, screen }: WriteOffOrderPanelProps) =>
  !!data?.length && (
    <FoldPanel title={title} onExpanded={onExpanded} style={{ marginTop: 5 }}>
      {data.map((order, index) => (
        <View key={order.id}>
          <FormRow
            name={order.title}
            value="原始单据"
            valueColor="#cccccc"
            valueStyle={null}
            isArrow
            edit={() => openOrderSource(order, screen)}
            marginTop={index && 3}
          />
          <FormRow name="待核销金额" value={toDecimal2(order.waitVerifiedAmount)} />
          <FormRow name="本次核销金额" value={toDecimal2(order.verifiedAmount)} valueColor={Color.themeColor} />
        </View>
      ))}
    </FoldPanel>
  )
