/*
 * Shows the payees handed over in the route's params as a radio list and saves the one that is
 * ticked. The choice is kept as a position in that list, which both draws the tick and finds the
 * account on saving.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import type { DocumentRoutes } from '../routes'
import { saveContactBuyer } from '../TradeInstanceActions'

/** The sellers of invoices, of whom one becomes the payee of an entry. */
export function CompletPayInfo() {
  const [, screen] = useScreen<object, DocumentRoutes['CompletPayInfo']>({})
  // Without a list the page has no rows, and saving can only ask for a choice.
  const { dataList = [] } = screen.params
  // -1 stands for no choice: dataList[-1] is undefined, so save shows the toast and stops.
  // Pressing the ticked row again sets it back to -1, which a plain radio group would not allow.
  const [chosen, choose] = useState(-1)
  const save = () => {
    const account = dataList[chosen]
    if (!account) return Tool.showToast('请选择收款信息')
    // The position is written after the account's own fields, so it wins over an index among them.
    // Ticking the second row sends index 1.
    screen.dispatch(saveContactBuyer({ ...account, index: chosen }, screen))
  }
  return (
    <Page white title="收款信息" bottom={<WideButton title="保存" onPress={save} />}>
      <ScrollView role="radiogroup">
        {dataList.map(({ name, extra, account }, index) => (
          <PressRow
            key={index}
            role="radio"
            aria-checked={index === chosen}
            style={styles.row}
            onPress={() => choose(index === chosen ? -1 : index)}
          >
            <Picture name={index === chosen ? 'ticked' : 'unticked'} width={18} />
            <View style={styles.lines}>
              <Text style={styles.name}>{name}</Text>
              <Text style={styles.small}>{extra}</Text>
              <Text style={styles.small}>{account}</Text>
            </View>
          </PressRow>
        ))}
      </ScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#eeeeee',
    backgroundColor: 'white',
  },
  lines: { flex: 1, gap: 4 },
  name: { ...bold, fontSize: 16, lineHeight: 22, color: Color.text },
  small: { fontSize: 13, lineHeight: 19, color: Color.quietGray },
})
