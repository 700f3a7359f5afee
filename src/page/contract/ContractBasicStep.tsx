/*
 * Draws the form for the contract's own data and writes each edit straight into the screen's
 * state, keeping no copy of its own. Text rows start from that state and report every change back
 * to it. The direction menu and the calendar are mounted after the rows and opened through refs,
 * while the category is picked on the ContractLabel page and comes back through a callback. The
 * only check made here is that a direction is known before a category is picked. Going on is left
 * to the nextStep that the caller passes in.
 */
import { useRef } from 'react'
import { WideButton } from '@/component/base/WideButton'
import { BoundedCalendarPicker } from '@/component/calendar/BoundedCalendarPicker'
import type { BoundedCalendarPickerHandle } from '@/component/calendar/BoundedCalendarPicker'
import { WizardStep } from '@/component/page/WizardPage'
import { BottomListMenu } from '@/component/popup/BottomListMenu'
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { FormRow } from '@/component/row/FormRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import type { Screen } from '@/screen/useScreen'
import type { ContractType } from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'
import type { ContractForm } from './contractForm'
import { ContractMoreRows } from './ContractMoreRows'

/**
 * The menu shows the name, the state holds the type. The row finds its text the other way round,
 * so a state type of 'GAIN' shows as 收款, and no type yet leaves the row without a value.
 */
const directions: { name: string; type: ContractType }[] = [
  { name: '付款', type: 'PAY' },
  { name: '收款', type: 'GAIN' },
]

interface ContractBasicStepProps {
  /**
   * Decides whether the direction can be changed: without it the row gets neither arrow nor edit
   * handler. It also switches the wording of the remark row and is passed on to ContractMoreRows.
   */
  screen: Screen<ContractForm>
  /** Not one that is stored already. */
  isNew?: boolean
  /**
   * Called directly by the button. The rows marked isRequest are not checked in this component, so
   * the caller has to do that before it moves on.
   */
  nextStep: () => void
}

/** The first step of both wizards: the contract itself. */
export function ContractBasicStep({ screen, isNew = false, nextStep }: ContractBasicStepProps) {
  // This state belongs to one render and is for drawing. Handlers that must decide something later
  // read screen.state instead.
  const { state, navigation } = screen
  const typeMenu = useRef<BottomListMenuHandle<(typeof directions)[number]>>(null)
  const calendar = useRef<BoundedCalendarPickerHandle>(null)

  // The field is both the key read from the state and the key written back: input('partya',
  // '甲方单位') asks 请输入甲方单位 and stores { partya: text }. The contract code is the one field here that
  // turns words off.
  const input = (field: 'code' | 'partya' | 'partyaPrincipal' | 'partyb' | 'partybPrincipal', name: string) => (
    <TextInputRow
      name={name}
      words={field !== 'code'}
      placeHolder={`请输入${name}`}
      defaultValue={state[field]}
      onChangeText={(text) => screen.setState({ [field]: text })}
    />
  )
  // The categories are listed per direction, so without a type there is nothing to ask for and a
  // toast ends the attempt. The whole category object is stored, not just its id, because the row
  // shows its name.
  const chooseCategory = () => {
    const { type } = screen.state
    if (!type) return Tool.showToast('请选择收付款类型')
    // ContractLabel calls this function with the tapped category and then goes back by itself, so
    // there must be no navigation in it.
    navigation.navigate('ContractLabel', { type, getContractType: (category) => screen.setState({ category }) })
  }
  // A falsy signDate is handed on as null to both the date row and the calendar, so the two agree
  // on what counts as no date.
  return (
    <WizardStep bottom={<WideButton title="下一步" onPress={nextStep} />}>
      <TextInputRow
        name="合同名称"
        isRequest
        words
        placeHolder="请输入合同名称"
        defaultValue={state.name}
        onChangeText={(name) => screen.setState({ name })}
      />
      <TextInputRow
        name="合同简称"
        isRequest
        words
        placeHolder="请输入合同简称"
        defaultValue={state.shortName}
        onChangeText={(shortName) => screen.setState({ shortName })}
      />
      <FormRow
        name="收付款类型"
        isRequest
        isArrow={isNew}
        value={directions.find(({ type }) => type === state.type)?.name}
        edit={isNew ? () => typeMenu.current?.show(directions, 'name') : undefined}
      />
      <FormRow name="合同分类" isRequest isArrow value={state.category?.name} edit={chooseCategory} />
      {input('code', '合同编号')}
      {input('partya', '甲方单位')}
      {input('partyaPrincipal', '甲方代表')}
      {input('partyb', '乙方单位')}
      {input('partybPrincipal', '乙方代表')}
      <AmountInputRow
        name="合同金额（元）"
        placeHolder="请输入合同金额（元）"
        defaultValue={state.amount}
        onChangeText={(amount) => screen.setState({ amount })}
      />
      <FormRow
        name="签订日期"
        isArrow
        value={Tool.getDate(state.signDate || null, 'yyyy-MM-dd')}
        edit={() => calendar.current?.show()}
      />
      <TextInputRow
        name={isNew ? '合同概要' : '备注'}
        words
        placeHolder={isNew ? '请输入概要' : '请输入备注'}
        defaultValue={state.remark}
        onChangeText={(remark) => screen.setState({ remark })}
      />
      <ContractMoreRows screen={screen} isNew={isNew} />
      <BottomListMenu
        ref={typeMenu}
        selectProgress={({ type }) => {
          // The categories belong to their direction.
          if (type !== screen.state.type) screen.setState({ type, category: null })
        }}
      />
      <BoundedCalendarPicker
        ref={calendar}
        date={state.signDate || null}
        selectDate={({ timestamp }) => screen.setState({ signDate: timestamp })}
        clearDate={() => screen.setState({ signDate: '' })}
      />
    </WizardStep>
  )
}
