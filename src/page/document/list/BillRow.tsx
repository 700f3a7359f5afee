import { documentState, progressText } from '@/component/list/rowTexts'
import { ThreeLineRow } from '@/component/list/ThreeLineRow'
import type { BillListRow } from '@/service/endpoints/tradeApi'

/** A document in the lists of documents. */
export const BillRow = ({ itemData, onPress }: { itemData: BillListRow; onPress: () => void }) => (
  <ThreeLineRow
    title={itemData.title ?? ''}
    amount={itemData.amount}
    person={itemData.creator}
    operator={itemData.currOperator}
    state={documentState(itemData)}
    submitted={itemData.createTime}
    progress={progressText({ ...itemData, startTime: itemData.createTime })}
    overlimit={itemData.overlimit}
    onPress={onPress}
  />
)
