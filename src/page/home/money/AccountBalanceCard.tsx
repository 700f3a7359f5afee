/*
 * Shows the total of all accounts on a card whose press opens the page `TotalAssetsDetail`. The
 * eye beside the label flips a state held here and hands the same new value to the parent through
 * `showAmount`, so that amounts outside the card can follow. Without a known balance the eye is
 * left out and a line of text takes the place of the figure.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture as CommonPicture } from '@/assets/common'
import { Picture } from '@/assets/home'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressArea, PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import type { Navigation } from '@/screen/navigation'
import { Color } from '@/service/Color'
import { toThousands } from '@/service/money'

interface AccountBalanceCardProps {
  /**
   * Read only while `hasTotalAmount` is true, so a placeholder such as 0 does not reach the user
   * as a balance.
   */
  totalAssets: number
  /** The service knows a balance. */
  hasTotalAmount: boolean
  /** Told whether amounts may be seen now. */
  showAmount: (show: boolean) => void
  navigation: Navigation
}

/** The balance of all accounts, with the one eye that hides and shows every amount of the page. */
export function AccountBalanceCard({ totalAssets, hasTotalAmount, showAmount, navigation }: AccountBalanceCardProps) {
  // Begins as true without a call of `showAmount`. Whatever follows the eye must therefore begin
  // visible too, or the two disagree until the first press.
  const [shown, setShown] = useState(true)
  const look = () => {
    // Both calls negate the `shown` of this render: from true, the card and the parent each get
    // false.
    setShown(!shown)
    showAmount(!shown)
  }
  return (
    // Not a button itself: it holds one.
    <PressRow role="group" style={styles.card} onPress={() => navigation.navigate('TotalAssetsDetail')}>
      <View style={styles.words}>
        <View style={styles.head}>
          <Text style={styles.label}>账户余额（元）</Text>
          {hasTotalAmount && (
            <PressArea aria-label={shown ? '隐藏金额' : '显示金额'} style={styles.eye} dimmed={0.5} onPress={look}>
              <Picture name={shown ? 'amounts_shown' : 'amounts_hidden'} width={20} />
            </PressArea>
          )}
        </View>
        {hasTotalAmount ? (
          <FitText style={styles.amount}>{shown ? toThousands(totalAssets) : '*********'}</FitText>
        ) : (
          <Text style={styles.none}>出纳未更新数据</Text>
        )}
      </View>
      <CommonPicture name="right_arrow" width={7} height={12} />
    </PressRow>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 104,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: 'white',
    boxShadow: '0 4px 16px rgba(40, 56, 120, 0.12)',
  },
  words: { flex: 1, paddingRight: 12 },
  head: { flexDirection: 'row', alignItems: 'center', height: 36 },
  label: { fontSize: 14, color: Color.grayText },
  eye: { width: 40, height: 36, alignItems: 'center', justifyContent: 'center' },
  amount: { ...bold, fontSize: 30, lineHeight: 40, color: Color.textBlack },
  none: { fontSize: 18, lineHeight: 40, color: Color.quietGray },
})
