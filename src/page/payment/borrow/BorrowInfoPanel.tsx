/*
 * Shows the facts of a borrowing with its attachments and, below them, the repayments made so far.
 * It only renders the detail it is given; a tap on a repayment goes back to the parent through a
 * callback.
 */
import { ScrollView } from 'react-native'
import { AttachmentGrid } from '@/attachment/AttachmentGrid'
import { FoldPanel } from '@/component/fold/FoldPanel'
import { useEndInSight } from '@/component/list/useEndInSight'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import type { BusinessPayDetailData } from '@/service/endpoints/businessApi'
import { sub, toThousands } from '@/service/money'
import { Tool } from '@/service/Tool'
import { RepaymentRow } from '../repay/RepaymentRow'

interface BorrowInfoPanelProps {
  detail: BusinessPayDetailData
  /**
   * The index is the repayment's position in detail.repayments, counted from 0.
   */
  openRepayment: (id: Id, index: number) => void
}

/** Borrowed money, and what has been given back. */
export function BorrowInfoPanel({ detail, openRepayment }: BorrowInfoPanelProps) {
  // The approval number appears only with a process, and the repayment panel only when there is at
  // least one repayment. The open amount is shown for verifiable dealings alone: 1000 with 300
  // verified leaves 700.
  const { dealing, process, documents, repayments } = detail
  // Both come from one hook: the scroller is attached to the ScrollView, and bringEnd runs when
  // the attachments, the last item of the first panel, are expanded.
  const { scroller, bringEnd } = useEndInSight()
  return (
    <ScrollView ref={scroller}>
      <FoldPanel title="基本信息" expanded>
        <FormRow name="申请人" value={dealing.creator} />
        <FormRow name="提报时间" value={Tool.getDate(dealing.createTime, 'yyyy-MM-dd hh:mm:ss')} />
        <FormRow name="费用类型" value={dealing.title} />
        <FormRow name="申请金额（元）" value={toThousands(dealing.amount)} valueColor={Color.themeColor} />
        {dealing.verifiable && (
          <FormRow name="待核销金额（元）" value={toThousands(sub(dealing.amount, dealing.verifiedAmount))} />
        )}
        {process && <FormRow name="审批编号" value={process.id} />}
        <WrapFormRow name="备注" value={dealing.remark} />
        <AttachmentGrid documents={documents} onExpanded={bringEnd} />
      </FoldPanel>
      {!!repayments?.length && (
        <FoldPanel title="还款记录" expanded style={{ marginTop: 8 }}>
          {repayments.map((repayment, index) => (
            <RepaymentRow key={repayment.id} repayment={repayment} onPress={() => openRepayment(repayment.id, index)} />
          ))}
        </FoldPanel>
      )}
    </ScrollView>
  )
}
