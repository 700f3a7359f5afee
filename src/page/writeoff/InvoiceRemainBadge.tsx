import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { toDecimal2 } from '@/service/money'
import type { Amount } from '@/service/money'

/** Floats over a write-off form: what the invoice has left. */
export const InvoiceRemainBadge = ({ value }: { value: Amount }) => (
  <View style={[styles.badge, { top: useWindowDimensions().height / 2 - 18 - Constants.navHeight }]}>
    <Text style={styles.name}>发票剩余（元）</Text>
    <Text style={styles.value}>{toDecimal2(value)}</Text>
  </View>
)

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 36,
    paddingLeft: 12,
    paddingRight: 6,
    borderTopLeftRadius: 18,
    borderBottomLeftRadius: 18,
    backgroundColor: Color.themeColor,
    pointerEvents: 'none',
  },
  name: { fontSize: 11, lineHeight: 15, color: 'white' },
  value: { ...bold, fontSize: 12, lineHeight: 16, color: 'white' },
})
