/*
 * Offers the parts of one entry and the entries of its list in two tick grids, then copies the
 * ticked parts into the ticked entries. The opener calls show with the list and the key of the
 * source, and gets the whole new list back through copyEntryArray. The popup changes no entry
 * itself: copyInto makes each changed one.
 */
import { useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { bold } from '@/component/base/fonts'
import { SectionTitle } from '@/component/base/SectionTitle'
import { TextButton } from '@/component/base/TextButton'
import { TickGrid } from '@/component/filter/OptionGrid'
import { Popup } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { Color } from '@/service/Color'
import type { TradeConfig } from '@/service/endpoints/tradeApi'
import { Tool } from '@/service/Tool'
import { copyInto, hasRecords } from './billEntry'
import type { BillEntry, CopyGroup } from './billEntry'
import { asksFor } from './tradeForm'

export interface EntryCopyPopupHandle {
  /** Copies from the entry with that key into others of the list. */
  show(entries: readonly BillEntry[], source: number): void
}

interface EntryCopyPopupProps {
  ref?: Ref<EntryCopyPopupHandle>
  config: TradeConfig
  copyEntryArray: (entries: readonly BillEntry[]) => void
}

/** Copies chosen parts of one entry into chosen others. */
export function EntryCopyPopup({ ref, config, copyEntryArray }: EntryCopyPopupProps) {
  // The list as it was when the popup was shown, and the key of the source, which is not its
  // position.
  const [{ entries, source }, setList] = useState<{ entries: readonly BillEntry[]; source: number }>({
    entries: [],
    source: 0,
  })
  // Showing the popup again clears the targets but not these, so the same parts can go into other
  // entries without being ticked anew. Only the reset button empties both.
  const [groups, setGroups] = useState<CopyGroup[]>([])
  const [targets, setTargets] = useState<number[]>([])
  const { popup, hide } = usePopup(ref, (entries, source) => {
    setList({ entries, source })
    setTargets([])
  })
  // The relation and the detail are offered only where the configuration asks for them. The last
  // option changes its label with the type, while its value stays payee.
  const offered: { name: string; value: CopyGroup }[] = [
    { name: '费用类型', value: 'fee' },
    { name: '付款单位', value: 'dataSet' },
    { name: '金额', value: 'amount' },
    ...(asksFor(config, 'attach') ? [{ name: '关联项', value: 'attach' as const }] : []),
    ...(asksFor(config, 'detail') ? [{ name: '明细', value: 'detail' as const }] : []),
    { name: config.type === 'PAY' ? '付款信息' : '收款信息', value: 'payee' },
  ]
  // Only a lack of targets keeps the popup open. Past that check it closes first, even if no part
  // is ticked and nothing gets copied.
  const copy = () => {
    if (!targets.length) return Tool.showToast('请选择目标条目')
    hide()
    const from = entries.find(({ key }) => key === source)
    // The grid lists the source too, so it may be ticked and has to be dropped here. With entries
    // 4, 7 and 9, source 4 and targets 4 and 9, only 9 is replaced; 4 and 7 go back as the same
    // objects.
    const into = targets.filter((key) => key !== source)
    if (!from || !into.length || !groups.length) return
    copyEntryArray(entries.map((entry) => (into.includes(entry.key) ? copyInto(entry, from, groups) : entry)))
    // Records and orders can be used only once, so the user is told to pick others for the
    // targets.
    if (groups.includes('detail') && hasRecords(from)) Tool.showToast('消费记录和订单只能使用一次，请为目标条目另选')
  }
  const reset = () => {
    setGroups([])
    setTargets([])
  }
  return (
    <Popup ref={popup} {...popupRules.EntryCopyPopup}>
      <View style={[styles.sheet, { paddingBottom: useBottomSpace() }]}>
        <SectionTitle text="请选择要复制的内容" size={14} style={styles.head} />
        <TickGrid options={offered} ticked={groups} change={setGroups} />
        <SectionTitle text="请选择目标条目" size={14} style={styles.head} />
        <TickGrid
          options={entries.map(({ key }, index) => ({ name: `条目${index + 1}`, value: key }))}
          ticked={targets}
          change={setTargets}
        />
        <View style={styles.buttons}>
          <TextButton title="重置" onPress={reset} bgStyle={styles.reset} textStyle={styles.text} />
          <TextButton title="确定" onPress={copy} bgStyle={styles.confirm} textStyle={styles.text} />
        </View>
      </View>
    </Popup>
  )
}

const button = { flex: 1, height: 45 } as const

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 10, borderTopRightRadius: 10, overflow: 'hidden', backgroundColor: 'white' },
  head: { marginHorizontal: 20, marginVertical: 16 },
  buttons: { flexDirection: 'row', marginTop: 24 },
  reset: { ...button, backgroundColor: '#9eafff' },
  confirm: { ...button, backgroundColor: Color.themeColor },
  text: { ...bold, fontSize: 16, color: 'white' },
})
