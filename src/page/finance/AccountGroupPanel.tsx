/*
 * Draws one foldable group of accounts: the head with title and total stays in sight, and the
 * accounts lie beneath it as pressable tiles. The panel keeps no state of its own; the caller
 * decides through showAsset whether sums are readable and learns through accountClick which tile
 * was pressed. While sums are masked the red of a negative one is held back too, since the colour
 * alone would give away its sign.
 */
import { StyleSheet, View } from 'react-native'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Collapsible } from '@/component/fold/Collapsible'
import { Color } from '@/service/Color'
import type { AccountBalance } from '@/service/endpoints/assetApi'
import { toThousands } from '@/service/money'

interface AccountGroupPanelProps {
  title: string
  /** What lies on all accounts of the group. */
  subTitle: string
  /**
   * The tiles are keyed by accountId, so an id may occur only once within a group. An empty list
   * leaves just the head with its total.
   */
  data: readonly AccountBalance[]
  /** Amounts may be seen. That of the group always is. */
  showAsset: boolean
  /**
   * Gets the whole account, so the caller need not look it up again, and works the same while the
   * sums are masked.
   */
  accountClick: (account: AccountBalance) => void
}

/** Accounts of one kind, which unfold under their total. */
export const AccountGroupPanel = ({ title, subTitle, data, showAsset, accountClick }: AccountGroupPanelProps) => (
  <Collapsible
    style={styles.panel}
    head={(arrow) => (
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <FitText style={styles.total}>{subTitle}</FitText>
        {arrow}
      </View>
    )}
  >
    <View style={styles.accounts}>
      {data.map((account) => (
        <PressRow key={account.accountId} style={styles.account} onPress={() => accountClick(account)}>
          <Text style={styles.name} numberOfLines={2}>
            {account.accountName}
          </Text>
          <FitText style={[styles.sum, showAsset && account.sum < 0 && styles.overdrawn]}>
            {showAsset ? toThousands(account.sum) : '*******'}
          </FitText>
        </PressRow>
      ))}
    </View>
  </Collapsible>
)

/**
 * Two tiles of 48.5% fill 97% of a row and space-between puts the other 3% between them: on a
 * screen 360 wide, 330 remain inside the padding, which gives tiles of about 160 and a gap of
 * about 10. A third tile would not fit and wraps; an odd last one stands at the left.
 */
const styles = StyleSheet.create({
  panel: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Color.line },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 54, paddingHorizontal: 15 },
  title: { fontSize: 15, color: Color.textBlack },
  total: { ...bold, flex: 1, fontSize: 16, lineHeight: 24, textAlign: 'right', color: Color.textBlack },
  accounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 10,
    paddingHorizontal: 15,
    paddingBottom: 12,
  },
  account: {
    width: '48.5%',
    justifyContent: 'space-between',
    gap: 4,
    padding: 10,
    borderRadius: 8,
    backgroundColor: '#f7f8fc',
  },
  name: { fontSize: 13, lineHeight: 18, color: Color.rowText },
  sum: { fontSize: 14, lineHeight: 20, color: Color.quietGray },
  overdrawn: { color: '#ff0014' },
})
