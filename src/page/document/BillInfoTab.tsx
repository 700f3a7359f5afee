import { ScrollView, StyleSheet } from 'react-native'
import { EmptyView } from '@/component/page/EmptyView'
import type { TradeInstance } from '@/service/endpoints/tradeApi'
import { BillBaseInfo, TransferBaseInfo } from './BaseInfo'
import { BillEntryCard } from './BillEntryCard'

/** What a document says. */
export function BillInfoTab({ billData }: { billData: TradeInstance | null }) {
  if (!billData) return <EmptyView text="暂无配置信息" style={styles.tab} />
  const BaseInfo = billData.type === 'BOTH' ? TransferBaseInfo : BillBaseInfo
  return (
    <ScrollView style={styles.tab} contentContainerStyle={styles.cards}>
      <BaseInfo billData={billData} />
      {billData.items?.map((item, index) => (
        <BillEntryCard key={item.id} title={`单据条目${index + 1}`} item={item} billData={billData} />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  tab: { flex: 1 },
  cards: { gap: 10 },
})
