/*
 * Draws the outlook part of a cash-flow report: a block for spending, a block for income, the
 * balance of the accounts and a closing advice. Each of the first two blocks sets a predicted
 * total beside the sum falling due, with a link to the open items. The wording and the accent
 * colour come from kind, the figures from report. The figures pass through yuan, except for the
 * advised sum, which figure formats.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/finance'
import { card } from '@/component/base/card'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import type { Navigation } from '@/screen/navigation'
import { Color } from '@/service/Color'
import type { CashFlowReport } from '@/service/endpoints/cashFlowApi'
import type { CashFlowKind } from './cashFlowKinds'
import { figure, yuan } from './yuan'

interface ForecastCardProps {
  kind: CashFlowKind
  /**
   * While this is null the card is still drawn in full, with undefined passed to yuan for each
   * amount, but the advice is left out, since its message would otherwise appear without any
   * figures behind it.
   */
  report: CashFlowReport | null
  navigation: Navigation
}

const method = '基于Fenvora独有的专利算法'
/**
 * Stands under both due amounts and again under the balance, so the three sums carry the same
 * reservation.
 */
const without = '\u00a0暂不包含理财、承兑'

/** What the next days are expected to cost and to bring, and whether the money on the accounts suffices. */
export function ForecastCard({ kind, report, navigation }: ForecastCardProps) {
  // ahead is the opening of four titles: it is put before 总支出预测值 and 总收入预测值, and before the two
  // due titles.
  const { ahead, accent, note } = kind
  // Each entry holds the direction, its predicted sum, the name of the open items, their sum and
  // the background. The position matters beyond the layout: it is pushed as index to
  // ReceiveAndPayable, 0 from the payables link and 1 from the receivables link, so swapping the
  // entries would also change what the links ask for.
  const blocks = [
    ['支出', report?.expensePredicated, '应付账款', report?.payable, '#f4f5f8'],
    ['收入', report?.incomePredicated, '应收账款', report?.receivable, '#e9f1ff'],
  ] as const
  // The advice depends on the sign of financingAdvise: 50000 names that sum as the money to raise,
  // while 0 brings the message that the balance suffices.
  return (
    <View style={styles.card}>
      <Picture name="line_img" width={12} height={40} style={[styles.ring, styles.left]} />
      <Picture name="line_img" width={12} height={40} style={[styles.ring, styles.right]} />
      {blocks.map(([way, expected, open, due, backgroundColor], index) => (
        <View key={way} style={[styles.block, { backgroundColor }]}>
          <Forecast title={`${ahead}总${way}预测值`} amount={expected} line={method} />
          <Forecast title={`${ahead}到期${open}`} amount={due} line={without}>
            <PressArea role="link" hitSlop={10} onPress={() => navigation.push('ReceiveAndPayable', { index })}>
              <Text style={[styles.link, { color: accent }]}>查看全部{open}</Text>
            </PressArea>
          </Forecast>
        </View>
      ))}
      {note && <Text style={styles.note}>{note}</Text>}
      <View style={[styles.block, styles.balance]}>
        <View style={styles.side}>
          <Text style={styles.white}>当前账户余额</Text>
          <TextButton
            title="查看全部账户"
            onPress={() => navigation.push('TotalAssetsDetail')}
            bgStyle={styles.button}
            textStyle={styles.buttonText}
            hitSlop={6}
          />
        </View>
        <View style={styles.side}>
          <FitText style={[styles.amount, styles.white]}>{yuan(report?.balance)}</FitText>
          <Text style={[styles.line, styles.white]}>{without}</Text>
        </View>
      </View>
      {report && <Advice amount={report.financingAdvise} />}
    </View>
  )
}

interface ForecastProps {
  title: string
  amount?: number
  line: string
  children?: ReactNode
}

/**
 * Children go below the small line; the due amounts use this for their link, and the predictions
 * pass none.
 */
const Forecast = ({ title, amount, line, children }: ForecastProps) => (
  <View style={styles.side}>
    <Text style={styles.head}>{title}</Text>
    <FitText style={styles.amount}>{yuan(amount)}</FitText>
    <Text style={styles.line}>{line}</Text>
    {children}
  </View>
)

/** Nobody is told that the money suffices before the service says so. */
const Advice = ({ amount }: { amount?: number | null }) =>
  amount && amount > 0 ? (
    <View style={styles.advice}>
      <Text style={styles.words}>Fenvora建议您，额外筹备</Text>
      <FitText style={styles.raise}>{`${figure(amount)}元`}</FitText>
      <Text style={styles.words}>用于企业周转</Text>
    </View>
  ) : (
    <Text style={[styles.advice, styles.words]}>恭喜您，您的账户余额足以覆盖近期资金变动，无需额外筹资</Text>
  )

/**
 * The rings are 40 high and start 25 above the card, so 15 of them lie on it and the rest on the
 * card before. Hiding the overflow of this card would cut them off.
 */
const styles = StyleSheet.create({
  card: { ...card, gap: 10, padding: 12 },
  // They bind this card to the one above.
  ring: { position: 'absolute', top: -25, zIndex: 1 },
  left: { left: 26 },
  right: { right: 26 },
  block: { flexDirection: 'row', gap: 10, padding: 12, borderRadius: 8 },
  side: { flex: 1, gap: 6 },
  head: { fontSize: 12, lineHeight: 17, color: Color.slateText },
  amount: { ...bold, fontSize: 17, lineHeight: 24, color: Color.textBlack },
  line: { fontSize: 10, lineHeight: 14, color: Color.quietGray },
  link: { fontSize: 12, lineHeight: 17, textDecorationLine: 'underline' },
  note: { fontSize: 11, lineHeight: 17, color: Color.quietGray },
  balance: { alignItems: 'center', backgroundColor: '#FF7C66' },
  white: { color: 'white' },
  button: { alignSelf: 'flex-start', height: 28, paddingHorizontal: 12, borderRadius: 14, backgroundColor: 'white' },
  buttonText: { fontSize: 12, color: '#d9452c' },
  advice: { gap: 6, paddingVertical: 14, paddingHorizontal: 10 },
  words: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: Color.rowText },
  raise: { ...bold, fontSize: 26, lineHeight: 36, textAlign: 'center', color: '#ff0014' },
})
