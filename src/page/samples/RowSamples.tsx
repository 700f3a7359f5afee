/*
 * Shows the read-only, selectable and folding rows on three cards. Most presses only raise a
 * toast, so that the touch feedback can be seen. Two rows are live: the input keeps its own text,
 * and the radio choice sets a flag that the check box title below it reads.
 */
import { useState } from 'react'
import { Text } from '@/component/base/Text'
import { TitledCheckBox } from '@/component/base/TitledCheckBox'
import { FoldSection } from '@/component/fold/FoldSection'
import { FormFieldRow } from '@/component/row/FormFieldRow'
import { FormRow } from '@/component/row/FormRow'
import { RadioChoiceRow } from '@/component/row/RadioChoiceRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { Sample } from './Sample'

/**
 * One shared handler for every row that has nothing of its own to do.
 */
const pressed = () => Tool.showToast('已点击')
/**
 * Long enough to show the difference between a row limited to one line, a row without that limit
 * and WrapFormRow.
 */
const long = '用于华东区域2026年第三季度办公场所租赁、装修以及配套设备的采购与安装'

export function RowSamples() {
  const [text, setText] = useState('')
  // Must start in agreement with the option marked check below, or the check box title would
  // contradict the radio row at first.
  const [taxed, setTaxed] = useState(true)
  // The initialiser runs once, so RadioChoiceRow gets the same array on every render. A literal in
  // the JSX would be a new array after each choice, with check back on the first option.
  const [options] = useState(() => [
    { name: '含税价', value: true, check: true },
    { name: '不含税价', value: false },
  ])
  return (
    <>
      <Sample title="信息行">
        <FormRow name="费用标签" isRequest isArrow placeHolder="请选择" edit={pressed} />
        <FormRow name="付款单位" isRequest isArrow value="杭州云杉科技有限公司" edit={pressed} />
        <FormRow name="付款金额" value="128,600.00" valueColor={Color.themeColor} />
        <FormRow name="付款事由" value={long} numberOfLines={1} isArrow edit={pressed} />
        <FormRow name="付款事由" value={long} isBottomView />
        <WrapFormRow name="备注" value={long} />
        <WrapFormRow name="申请人" value="陈晓彤" isRequest isArrow edit={pressed} />
      </Sample>
      <Sample title="选择行">
        <FormFieldRow name="开票方式" placeHolder="请选择" isArrow onClick={pressed} />
        <FormFieldRow name="纳税人识别号" placeHolder="请输入" isInput value={text} onChangeText={setText} />
        <RadioChoiceRow name="是否含税" isRequest content={options} onClick={setTaxed} />
        <TitledCheckBox checkBoxPress={pressed} renderTitle={() => <Text>{taxed ? '  含税' : '  不含税'}</Text>} />
      </Sample>
      <Sample title="折叠">
        <FoldSection title="购买方" expanded>
          <FormRow name="名称" value="杭州云杉科技有限公司" />
          <FormRow name="电话" value="0571-88880000" />
        </FoldSection>
      </Sample>
    </>
  )
}
