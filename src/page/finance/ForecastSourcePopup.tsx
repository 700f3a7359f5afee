/*
 * Lets the user choose, separately for daily and weekly reports, whether forecasts are taken from
 * orders or from the journal. The owner opens it through the ref with the present values, which
 * are copied into local state. Taps change that copy alone, and saving closes the pop-up and
 * dispatches the copy. Closing it in another way sends nothing, and the next show overwrites what
 * was picked.
 */
import { useImperativeHandle, useRef, useState } from 'react'
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { useDispatch } from 'react-redux'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { ExclusiveChoice } from '@/component/row/ExclusiveChoice'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { CashFlowSourceSetting } from '@/service/endpoints/cashFlowApi'
import { Tool } from '@/service/Tool'
import type { Dispatch } from '@/store/createAppStore'
import { setCashFlowSource } from './CashFlowActions'

export interface ForecastSourceHandle {
  /** Does nothing while the pop-up shows. */
  show(daily: string, weekly: string): void
  hide(): void
}

const { CASHFLOW_ORDER, CASHFLOW_DIARY } = Constants
/**
 * The second entry of each pair is the key in the setting that the row reads and writes.
 */
const rows = [
  [' 日报 ', 'daily'],
  [' 周报 ', 'weekly'],
] as const

/** Asks which data the forecasts of later reports rest on. */
export function ForecastSourcePopup({ ref }: { ref?: Ref<ForecastSourceHandle> }) {
  const dispatch = useDispatch<Dispatch>()
  const popup = useRef<PopupHandle>(null)
  // A ref and not state, because show must see the new value at once, even when called twice
  // before a render. Without this guard a second call would replace choices that the user has made
  // but not saved.
  const isOpen = useRef(false)
  const [setting, setSetting] = useState<CashFlowSourceSetting>({ daily: CASHFLOW_ORDER, weekly: CASHFLOW_ORDER })
  // Each way of closing has to come through here, which is why Popup and ClosableCard both get it
  // as close. If the flag stayed true, later calls of show would do nothing.
  const hide = () => {
    isOpen.current = false
    popup.current?.hide()
  }
  // The handle is made once, and its functions stay those of the first render. That works because
  // they touch refs and the state setter, which don't change; reading setting in here would give
  // an outdated value.
  useImperativeHandle(
    ref,
    () => ({
      show(daily, weekly) {
        if (isOpen.current) return
        isOpen.current = true
        setSetting({ daily, weekly })
        popup.current?.show()
      },
      hide,
    }),
    [],
  )
  // The setting is dispatched whether or not it was changed.
  const save = () => {
    hide()
    dispatch(setCashFlowSource(setting))
  }
  return (
    <Popup ref={popup} {...popupRules.ForecastSourcePopup} close={hide}>
      <ClosableCard width={useWindowDimensions().width - Tool.pxToDp(200)} close={hide}>
        <Text style={styles.title}>现金流预测取值变更</Text>
        {rows.map(([name, kind]) => {
          // Whatever else the service may hold, it is no data of orders.
          const isOrder = setting[kind] === CASHFLOW_ORDER
          // Exactly one option is ticked, as the second is the negation of the first. A stored
          // value that is neither constant shows as journal data, and goes back as it came if the
          // row is left alone.
          return (
            <ExclusiveChoice
              key={kind}
              name={name}
              gap={12}
              options={[
                { name: '订单数据', value: CASHFLOW_ORDER, check: isOrder },
                { name: '日记账数据', value: CASHFLOW_DIARY, check: !isOrder },
              ]}
              choose={({ value, check }) => {
                // A tap on the ticked option changes nothing; another one replaces the value of
                // this row and keeps that of the other.
                if (!check) setSetting({ ...setting, [kind]: value })
              }}
            />
          )
        })}
        <Text style={styles.note}>
          变更取值方向后、将在下次生成日报/周报时 改变预测值，不会影响之前生成的日报和周报
        </Text>
        <TextButton title="保存" onPress={save} bgStyle={styles.button} textStyle={styles.buttonText} />
      </ClosableCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  title: { ...bold, marginTop: 24, marginBottom: 12, fontSize: 17, color: Color.textBlack },
  note: { margin: 16, fontSize: 12, lineHeight: 18, color: Color.quietGray },
  button: { width: 160, height: 40, marginBottom: 24, borderRadius: 20, backgroundColor: Color.themeColor },
  buttonText: { ...bold, fontSize: 15, color: 'white' },
})
