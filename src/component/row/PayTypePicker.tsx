/*
 * Draws the payment method of a form as exclusive boxes, marking the one whose code equals the
 * chosen code. A press first keeps the code here and then hands it to the holder; the ref handle
 * runs only the keeping step.
 */
import { useImperativeHandle } from 'react'
import type { Ref } from 'react'
import { Constants } from '@/service/Constants/Constants'
import { ExclusiveChoice, useFollowedChoice } from './ExclusiveChoice'

export interface PayTypePickerHandle {
  /** Chooses the box of that code without telling the holder. */
  setTradeType(code: string): void
}

export type PayTypeCode = (typeof payTypes)[number]['value']

interface PayTypePickerProps {
  ref?: Ref<PayTypePickerHandle>
  /** The current code. A code of another kind leaves every box empty. */
  tradeType?: string | null
  selectPayType: (code: PayTypeCode) => void
  nameColor?: string
}

/**
 * `PayTypeCode` is read off this list, so a new entry adds a box and also a code that every
 * holder's `selectPayType` must be ready for.
 */
const payTypes = [
  { name: '现金', value: Constants.CASH },
  { name: '支付宝', value: Constants.ALIPAY },
  { name: '银行卡', value: Constants.BANK },
] as const

export function PayTypePicker(props: PayTypePickerProps) {
  const { ref, tradeType, selectPayType, nameColor } = props
  // `||` turns null and an empty code alike into undefined, while an unlisted code passes through
  // and equals no option.
  const [chosen, choose] = useFollowedChoice<string>(props, tradeType || undefined, Constants.CASH)
  useImperativeHandle(ref, () => ({ setTradeType: choose }), [choose])
  return (
    <ExclusiveChoice
      name="支付方式"
      isRequest
      nameColor={nameColor}
      gap={15}
      fades
      options={payTypes.map((type) => ({ ...type, check: type.value === chosen }))}
      choose={({ value }) => {
        choose(value)
        selectPayType(value)
      }}
    />
  )
}
