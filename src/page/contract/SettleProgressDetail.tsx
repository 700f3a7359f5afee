/*
 * Draws a card for each entry of the settlement list in the route parameters, without a request of
 * its own. ContractRows opens the page when that list has entries. The three amounts are grouped
 * by toThousands, while progress is handed to Figure unchanged.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'
import type { ContractRoutes } from './routes'

/** How far each condition of a contract is settled. */
export function SettleProgressDetail() {
  // There is no local state. The list is fixed by the route and its cards are neither reordered
  // nor removed here, which is why the index can serve as their key.
  const [, { params }] = useScreen<object, ContractRoutes['SettleProgressDetail']>({})
  return (
    <Page title="明细进度">
      <ScrollView contentContainerStyle={styles.cards}>
        {params.settleProgressList.map(({ title, budgetAmount, settleAmount, notSettleAmount, progress }, index) => (
          <View key={index} style={styles.card}>
            <Text style={styles.title}>{title}</Text>
            <Figure name="预算金额（元）" value={toThousands(budgetAmount)} />
            <Figure name="当前已结算（元）" value={toThousands(settleAmount)} />
            <Figure name="剩余未结算（元）" value={toThousands(notSettleAmount)} />
            <Figure name="结算进度（%）" value={progress} />
          </View>
        ))}
      </ScrollView>
    </Page>
  )
}

/**
 * One labelled line of a card. The ?? keeps a zero visible: 0 is shown as "0", while null or
 * undefined becomes an empty text and not the word "null" or "undefined".
 */
const Figure = ({ name, value }: { name: string; value: string | number }) => (
  <View style={styles.line}>
    <Text style={styles.name}>{name}</Text>
    <Text style={styles.value}>{String(value ?? '')}</Text>
  </View>
)

/**
 * The value may shrink and the name does not, so a long value wraps inside its side of the line
 * and leaves the label whole.
 */
const styles = StyleSheet.create({
  cards: { paddingBottom: 15 },
  card: { ...card, padding: 15, gap: 8 },
  title: { ...bold, fontSize: 16, lineHeight: 22, color: '#222222' },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { fontSize: 14, lineHeight: 20, color: Color.grayText },
  value: { flexShrink: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: Color.rowText },
})
