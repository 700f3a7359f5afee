/*
 * Draws the form of a single entry: fee, unit, amount, payee and invoices, with relation and
 * detail rows where the configuration asks for them. Changes to the entry go through a handle
 * bound to its key, while copying replaces the entries of the whole page. The fee, unit, detail
 * and payee rows share one choice popup. Labels follow the direction of the money, and the buttons
 * to remove or copy appear only if there is more than one entry.
 */
import { memo, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { TextButton } from '@/component/base/TextButton'
import { CollapsibleCard } from '@/component/fold/CollapsibleCard'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import type { TradeConfig } from '@/service/endpoints/tradeApi'
import { toDecimal2 } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import type { BillEntry } from './billEntry'
import { entryScreen } from './billForm'
import type { BillPage } from './billForm'
import { chooseDetail } from './chooseDetail'
import { choosePayee, payeeText } from './choosePayee'
import { EntryCopyPopup } from './EntryCopyPopup'
import type { EntryCopyPopupHandle } from './EntryCopyPopup'
import { EntryInvoicesRow } from './EntryInvoicesRow'
import { EntryRelationPicker } from './EntryRelationPicker'
import { asksFor } from './tradeForm'
import { useChoice } from './useChoice'

interface BillEntryEditorProps {
  screen: BillPage
  config: TradeConfig
  entry: BillEntry
  /**
   * Serves only for the title, counted from 1. It shifts when an earlier entry is removed, which
   * is why the key identifies the entry everywhere else.
   */
  index: number
  /** A saved document keeps the kinds of its details. */
  isEdit: boolean
  /** The last entry stays. */
  isOnly: boolean
  /**
   * Has to keep its identity between renders of the parent, as does screen. A new function each
   * time would make every entry draw again and undo the memo.
   */
  remove: (key: number) => void
}

/** One entry of a document in its form. While somebody types in one entry the others are not drawn again. */
export const BillEntryEditor = memo(function BillEntryEditor(props: BillEntryEditorProps) {
  const { screen, config, entry, index, isEdit, isOnly, remove } = props
  const { key, fee, dataSet, amount, detailType } = entry
  // The same handle is kept as long as page and key stay the same, so the rows and callbacks below
  // work on one object across renders.
  const handle = useMemo(() => entryScreen(screen, key), [screen, key])
  // The popup element has to be rendered, as it is at the end of the card; choose only fills and
  // opens it.
  const [choose, popup] = useChoice()
  const copies = useRef<EntryCopyPopupHandle>(null)
  const isPaying = config.type === 'PAY'
  // For a payment the own unit pays and the other side receives; for any other type both labels
  // turn round.
  const [unit, payee] = isPaying ? ['付款单位', '收款信息'] : ['收款单位', '付款信息']
  // Opens the choice for rows that have an id and a name. The held one is found by id, not by
  // object, because a saved entry may carry another copy of the same row. With nothing held, no
  // row is marked.
  const named = <Row extends { id: Id; name: string }>(
    rows: readonly Row[],
    title: string,
    held: { id: Id } | null,
    take: (row: Row) => void,
  ) => choose(rows, { title, text: ({ name }) => name, isHeld: ({ id }) => id === held?.id, take })
  // When editing, the only kind on offer is the one the entry already has. An entry saved without
  // a kind still gets the full list from the configuration.
  const openDetails = () =>
    choose<string>(isEdit && detailType ? [detailType] : config.detailTypes, {
      title: '明细',
      text: StatusTool.getBillingType,
      isHeld: (kind) => kind === detailType,
      // The kind is not stored here: chooseDetail gets it together with the handle and takes over
      // from there.
      take: (kind) => chooseDetail(kind, handle),
    })
  // Spread into the rows that open a choice, to mark them as required and give them an arrow.
  const row = { isRequest: true, isArrow: true }
  return (
    <CollapsibleCard title={`单据条目${index + 1}`} isMark expanded style={styles.card}>
      <FormRow
        name="费用类型"
        placeHolder="请选择费用类型"
        value={fee?.shortName}
        edit={() => named(config.fees, '费用类型', fee, (fee) => handle.setState({ fee }))}
        {...row}
      />
      <FormRow
        name={unit}
        placeHolder={`请选择${unit}`}
        value={dataSet?.name}
        edit={() => named(config.dataSets, unit!, dataSet, (dataSet) => handle.setState({ dataSet }))}
        {...row}
      />
      <AmountInputRow
        name="金额(元)"
        isRequest
        placeHolder="请输入金额"
        defaultValue={amount}
        onChangeText={(text) => handle.setState({ amount: toDecimal2(text) })}
      />
      {asksFor(config, 'attach') && <EntryRelationPicker entry={handle} />}
      {asksFor(config, 'detail') && (
        <FormRow
          name="明细"
          placeHolder="请选择明细"
          value={detailType && StatusTool.getBillingType(detailType)}
          edit={openDetails}
          {...row}
        />
      )}
      <EntryInvoicesRow entry={handle} config={config} routeName={isEdit ? 'EditBill' : 'NewBill'} />
      <FormRow
        name={payee}
        placeHolder={`请选择${payee}`}
        value={payeeText(entry, config)}
        edit={() => choosePayee(handle, config, choose)}
        {...row}
      />
      {!isOnly && (
        <View style={styles.buttons}>
          <TextButton
            title="移除本条目"
            onPress={() => remove(key)}
            bgStyle={styles.button}
            textStyle={styles.remove}
          />
          <TextButton
            title="一键复制"
            onPress={() => copies.current?.show(screen.state.entries, key)}
            bgStyle={styles.button}
            textStyle={styles.copy}
          />
        </View>
      )}
      <EntryCopyPopup ref={copies} config={config} copyEntryArray={(entries) => screen.setState({ entries })} />
      {popup}
    </CollapsibleCard>
  )
})

const styles = StyleSheet.create({
  card: { marginBottom: 8 },
  buttons: { flexDirection: 'row', gap: 15, padding: 15 },
  button: { flex: 1, height: 38, borderRadius: 5, borderWidth: 1, borderColor: '#dfe2e9' },
  remove: { fontSize: 15, color: Color.grayText },
  copy: { fontSize: 15, color: Color.themeColor },
})
