/*
 * Two pop-ups around handing over the use of an invoice: one explains the consequences and then
 * starts the transfer, the other lists the people who received it. A parent opens either one
 * through a ref whose `show` carries the data, so neither takes an invoice or people as props. The
 * first holds its receipt in a ref, as nothing that it draws depends on it; the second holds its
 * people in state, as they are what it draws.
 */
import { useRef, useState } from 'react'
import type { Ref } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { NoticePopup } from '@/component/popup/NoticePopup'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { Color } from '@/service/Color'
import type { AuthedPerson } from '@/service/endpoints/receiptApi'
import type { Receipt } from '@/service/receiptItem'

export interface TransferIntroPopupHandle {
  show(receipt: Receipt): void
}

interface TransferIntroPopupProps {
  ref?: Ref<TransferIntroPopupHandle>
  start: (receipt: Receipt) => void
}

/** Explains what it means to hand the use of an invoice to colleagues. */
export function TransferIntroPopup({ ref, start }: TransferIntroPopupProps) {
  // Undefined until the first `show`; each later `show` puts another receipt in its place.
  const receipt = useRef<Receipt>(undefined)
  const { popup } = usePopup(ref, (chosen) => {
    receipt.current = chosen
  })
  return (
    <NoticePopup
      ref={popup}
      rules={popupRules.TransferIntroPopup}
      title="发票使用权转交"
      text="发票使用权转交适用于多人发起业务但仅开具一张发票的情况，当您转交该发票使用权之后，您将不可再使用本发票进行核销或报销，请确保该发票属于您的部分已核销或报销完毕。"
      textSize={14}
      button="我已了解，开始转交"
      goOn={() => {
        // Without a receipt there is nothing to hand over, so the button then starts nothing.
        // Otherwise `start` gets the receipt of the latest `show`.
        if (receipt.current) start(receipt.current)
      }}
    />
  )
}

export interface TransferredToPopupHandle {
  show(people: AuthedPerson[]): void
}

/** Names those to whom the use of an invoice was handed. */
export function TransferredToPopup({ ref }: { ref?: Ref<TransferredToPopupHandle> }) {
  const [people, setPeople] = useState<AuthedPerson[]>([])
  const { width, height } = useWindowDimensions()
  // `setPeople` serves as the callback itself: the list of each `show` replaces the former one
  // whole, so no names of another invoice stay behind.
  const { popup, hide } = usePopup(ref, setPeople)
  // Draws the heading as well as the people, so that both share the same two equal columns. The
  // heading is passed as if it were a person whose `org` and `emp` are the column titles, and it
  // stands outside the scrolling part, so it stays in view.
  const line = ({ org, emp }: AuthedPerson, style?: object) => (
    <View style={[styles.line, style]}>
      <Text style={styles.cell}>{org}</Text>
      <Text style={styles.cell}>{emp}</Text>
    </View>
  )
  return (
    <Popup ref={popup} {...popupRules.TransferredToPopup}>
      <ClosableCard width={width * 0.75} close={hide}>
        <Text style={styles.title}>发票使用权已转交</Text>
        <Text style={styles.text}>该发票使用权已移交给以下用户</Text>
        <View style={styles.table}>
          {line({ org: '所属组织', emp: '姓名' }, styles.head)}
          <ScrollView style={{ maxHeight: height * 0.4 }}>
            {people.map((person, index) => (
              <View key={index}>{line(person)}</View>
            ))}
          </ScrollView>
        </View>
      </ClosableCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  title: { ...bold, marginTop: 20, fontSize: 17, color: Color.text },
  text: { marginVertical: 12, marginHorizontal: 20, fontSize: 14, lineHeight: 20, color: Color.grayText },
  table: { alignSelf: 'stretch', marginHorizontal: 20, marginBottom: 25 },
  line: { flexDirection: 'row', borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Color.line },
  head: { backgroundColor: '#f2f3f5' },
  cell: { flex: 1, paddingVertical: 9, paddingHorizontal: 8, fontSize: 14, lineHeight: 20, color: Color.rowText },
})
