/*
 * Draws two equal cards side by side, each pushing one report page onto the navigation stack.
 * Adding an entry to the list is enough to get another card in the row.
 */
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/work'
import { card } from '@/component/base/card'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import type { Navigation } from '@/screen/navigation'
import { Color } from '@/service/Color'

/**
 * Each entry is label, picture name and route. The const assertion keeps the routes literal, so
 * push accepts them; the route also serves as the key.
 */
const entries = [
  ['收支类型', 'szlx', 'CompanyTypeReport'],
  ['收支来源', 'szly', 'CompanySourceReport'],
] as const

/** The ways to the company's reports. */
export const ReportEntries = ({ navigation }: { navigation: Navigation }) => (
  <View style={styles.row}>
    {entries.map(([name, icon, page]) => (
      <PressRow key={page} style={styles.entry} onPress={() => navigation.push(page)}>
        <Picture name={icon} width={30} />
        <Text style={styles.name}>{name}</Text>
      </PressRow>
    ))}
  </View>
)

/**
 * The row does the spacing, so the entry sets its horizontal margin to 0 after spreading card,
 * overriding one that card may bring.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, marginHorizontal: 12 },
  entry: {
    ...card,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    height: 60,
    marginHorizontal: 0,
  },
  name: { ...bold, fontSize: 15, lineHeight: 21, color: Color.blackText },
})
