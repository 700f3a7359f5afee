/*
 * Shows the carrier, number and description of a parcel in a popup card. The owner calls show on
 * the ref; usePopup is given that ref together with setInfo, through which the information reaches
 * the state that is drawn.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { Color } from '@/service/Color'
import type { LogisticsInfo } from '@/service/endpoints/shopApi'

export interface LogisticsPopupHandle {
  /**
   * getLoisticsInfo calls this only with at least one entry in details.
   */
  show(info: LogisticsInfo): void
  hide(): void
}

/** Where the goods of an order are. */
export function LogisticsPopup({ ref }: { ref?: Ref<LogisticsPopupHandle> }) {
  const [info, setInfo] = useState<LogisticsInfo>()
  // The card is 80 narrower than the window, so a width of 390 gives 310, and it follows when the
  // window changes.
  const { width } = useWindowDimensions()
  const { popup, hide } = usePopup(ref, setInfo)
  // The first entry of details is the one shown. Before the first show there is no info, and the
  // empty array keeps the destructuring from throwing.
  const [parcel] = info?.details ?? []
  return (
    <Popup ref={popup} {...popupRules.LogisticsPopup}>
      <ClosableCard width={width - 80} close={hide}>
        <Text style={styles.title}>物流信息</Text>
        <View style={styles.lines}>
          {(
            [
              ['物流公司：', parcel?.logisticsunit],
              ['物流单号：', parcel?.logisticsno],
              ['物流详情：', parcel?.desc],
            ] as const
          ).map(([label, value]) => (
            <View key={label} style={styles.line}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value} selectable>
                {value}
              </Text>
            </View>
          ))}
        </View>
      </ClosableCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  title: { ...bold, marginTop: 22, fontSize: 17, color: Color.text },
  lines: { alignSelf: 'stretch', gap: 10, padding: 20, paddingBottom: 28 },
  line: { flexDirection: 'row' },
  label: { fontSize: 14, lineHeight: 21, color: Color.grayText },
  value: { flex: 1, fontSize: 14, lineHeight: 21, color: Color.text },
})
