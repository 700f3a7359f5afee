/*
 * Draws a form whose rows each keep their own input, so the page itself holds no values.
 */
import { useState } from 'react'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { SwitchFormRow } from './SwitchFormRow'

/** The form for a new title. The service takes none yet: nothing is saved. */
export const NewOpenInvoiceInfo = () => (
  <Page white scrolls title="开票申请" bottom={<WideButton title="保存" onPress={() => {}} />}>
    <Recipient />
    <Recipient />
    <SwitchFormRow name="类型" isRequest subTitle="增值税专用发票" value />
  </Page>
)

/**
 * The text is state of the single row: the page uses this component twice, and typing in one
 * leaves the other as it was.
 */
function Recipient() {
  const [text, setText] = useState('')
  return (
    <FormFieldRow
      name="收件人及电话"
      placeHolder="请输入收件人姓名及联系电话"
      isInput
      value={text}
      onChangeText={setText}
    />
  )
}
