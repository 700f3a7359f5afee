/*
 * Puts the card of basic facts above one card for each entry of the document. While there is no
 * document, CardTab gets no cards, just the text to show in their place.
 */
import type { TradeInstance } from '@/service/endpoints/tradeApi'
import { BillBaseInfo, TransferBaseInfo } from './BaseInfo'
import { BillEntryCard } from './BillEntryCard'
import { CardTab } from './CardTab'
import type { EntryWork } from './useEntryWork'

interface BillInfoTabProps {
  billData: TradeInstance | null
  work: EntryWork
}

/** What a document says. */
export function BillInfoTab({ billData, work }: BillInfoTabProps) {
  // Only 'BOTH' is a transfer here. For the entries the question is a different one: whatever is
  // not 'PAY' is worded as money received.
  const BaseInfo = billData?.type === 'BOTH' ? TransferBaseInfo : BillBaseInfo
  return (
    <CardTab none="暂无配置信息">
      {billData && (
        <>
          <BaseInfo billData={billData} />
          {billData.items?.map((item, index) => (
            <BillEntryCard
              key={item.id}
              title={`单据条目${index + 1}`}
              item={item}
              isPaid={billData.type === 'PAY'}
              work={work}
            />
          ))}
        </>
      )}
    </CardTab>
  )
}
