/*
 * Shows the text and amount inputs together on one sample card. All of them report to one shared
 * piece of state through their change callbacks, and the read-only row at the end renders that
 * state. Typing in one field therefore replaces whatever another field reported before.
 */
import { useState } from 'react'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { PlainAmountInputRow } from '@/component/row/PlainAmountInputRow'
import { SearchInput } from '@/component/row/SearchInput'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { Sample } from './Sample'

/** The last row shows what a form holds of the inputs. */
export function InputSamples() {
  // Holds the latest report only, not one value for each input. Clearing the search box empties it
  // even if the last text came from another row.
  const [held, setHeld] = useState('')
  return (
    <Sample title="输入">
      <SearchInput onChangeText={setHeld} onClearText={() => setHeld('')} />
      <TextInputRow name="收款人" words isRequest placeHolder="请输入收款人" maxNum={10} onChangeText={setHeld} />
      <TextInputRow name="支付密码" placeHolder="请输入" isSecret maxNum={6} onChangeText={setHeld} />
      <AmountInputRow name="付款金额" isRequest placeHolder="请输入金额" maxAmount={50000} onChangeText={setHeld} />
      <PlainAmountInputRow name="核销金额" placeHolder="请输入" defaultValue={300} onChangeText={setHeld} />
      <TextAreaRow name="备注" placeHolder="请输入备注，不超过50字" maxNum={50} onChangeText={setHeld} />
      <FormRow name="表单内容" value={held} marginTop={5} />
    </Sample>
  )
}
