/*
 * Lays out pickers, a switch and folding blocks on one page, where the choices made end up as text
 * in a single row.
 */
import { useState } from 'react'
import { CollapsibleCard } from '@/component/fold/CollapsibleCard'
import { FoldPanel } from '@/component/fold/FoldPanel'
import { FormRow } from '@/component/row/FormRow'
import { PayeeSelfSwitch } from '@/component/row/PayeeSelfSwitch'
import { PayTypePicker } from '@/component/row/PayTypePicker'
import { RelationPicker } from '@/component/row/RelationPicker'

/** The rows with a fixed choice, and the blocks that fold away. */
export function ChoiceSamples() {
  // One string serves all of them, so the latest choice replaces the one before. The relation
  // flags are joined by commas, true and false giving 'true,false'; a click on the header of the
  // second card writes here too.
  const [chosen, setChosen] = useState('')
  return (
    <>
      <PayTypePicker selectPayType={setChosen} />
      <RelationPicker relatedProjectOrContract={(...flags) => setChosen(flags.join())} />
      <PayeeSelfSwitch title="收款方" selectSelf={(self) => setChosen(self ? '自己' : '他人')} />
      <FormRow name="选择结果" value={chosen} />
      <FoldPanel title="基本信息" expanded>
        <FormRow name="申请人" value="陈思远" />
        <FormRow name="申请时间" value="2026-03-12" />
      </FoldPanel>
      <CollapsibleCard title="还款记录" isMark>
        <FormRow name="已还金额" value="12,000.00" />
      </CollapsibleCard>
      <CollapsibleCard
        title="票面信息"
        subTitle="查看原件"
        isHeaderClick
        onHeaderClick={() => setChosen('原件')}
        expanded
      >
        <FormRow name="发票号码" value="04871263" />
      </CollapsibleCard>
    </>
  )
}
