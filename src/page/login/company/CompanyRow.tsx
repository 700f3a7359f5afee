/*
 * Draws a line with the logo and name of a company. It holds no state: the list around it decides
 * which row is marked, whether there is an arrow and what a press does.
 */
import { StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import { medium } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import type { Corporation } from '@/service/UserData'
import { CompanyLogo } from './CompanyLogo'

interface CompanyRowProps {
  company: Corporation
  /** The user is in this company now. */
  isCurrent?: boolean
  /**
   * The choice of companies passes `!corp`: arrows before a company is entered, none afterwards.
   */
  isArrow: boolean
  onPress: () => void
}

/** One company of a list to choose from. */
export function CompanyRow({ company: { logo, fullName }, isCurrent = false, isArrow, onPress }: CompanyRowProps) {
  return (
    <PressRow isChosen={isCurrent} style={[styles.row, isCurrent && styles.current]} onPress={onPress}>
      <CompanyLogo size={40} address={logo} />
      <Text style={styles.name} numberOfLines={1}>
        {fullName}
      </Text>
      {isArrow && <Picture name="right_arrow" width={8} height={13} />}
    </PressRow>
  )
}

/**
 * `name` takes the free width and so pushes the arrow to the right edge. It is cut after one line,
 * which suits the fixed height of 68.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 68,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#eceef3',
    backgroundColor: 'white',
  },
  current: { backgroundColor: '#eaeaea' },
  name: { ...medium, flex: 1, fontSize: 16, color: Color.text },
})
