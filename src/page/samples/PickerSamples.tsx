/*
 * Lists a row for every picker and mounts the pickers themselves below the rows. Pressing a row
 * calls show on a handle that the screen keeps by name; the picker's callback then writes text
 * into one record, from which the row reads its value. The row's label is the key of that record,
 * so both sides must use the same string. The start and end calendars also limit each other, and
 * the invoice menus open one another in a chain.
 */
import { useState } from 'react'
import { Picture } from '@/assets/common'
import { BoundedCalendarPicker } from '@/component/calendar/BoundedCalendarPicker'
import type { BoundedCalendarPickerHandle } from '@/component/calendar/BoundedCalendarPicker'
import { CalendarPicker } from '@/component/calendar/CalendarPicker'
import type { CalendarDay } from '@/component/calendar/CalendarSheet'
import { FutureCalendarPicker } from '@/component/calendar/FutureCalendarPicker'
import { BottomListMenu } from '@/component/popup/BottomListMenu'
import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { CheckListPopup } from '@/component/popup/CheckListPopup'
import type { CheckListPopupHandle } from '@/component/popup/CheckListPopup'
import { DetailTypeMenu } from '@/component/popup/DetailTypeMenu'
import { IconGridMenu } from '@/component/popup/IconGridMenu'
import { IdentifyErrorMenu } from '@/component/popup/IdentifyErrorMenu'
import { InvoiceEntrySelector } from '@/component/popup/InvoiceEntrySelector'
import type { InvoiceEntrySelectorHandle } from '@/component/popup/InvoiceEntrySelector'
import type { PopupHandle } from '@/component/popup/Popup'
import { ReasonGridModal } from '@/component/popup/ReasonGridModal'
import type { ReasonGridModalHandle } from '@/component/popup/ReasonGridModal'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { WriteOffCautionModal } from '@/component/popup/WriteOffCautionModal'
import { FormRow } from '@/component/row/FormRow'
import { ContractPlanPicker } from '@/component/wheel/ContractPlanPicker'
import { ContractWheelPicker } from '@/component/wheel/ContractWheelPicker'
import { DateWheelPicker } from '@/component/wheel/DateWheelPicker'
import { FeeLabelPicker } from '@/component/wheel/FeeLabelPicker'
import type { FeeLabelPickerHandle } from '@/component/wheel/FeeLabelPicker'
import { InvoiceTypeMenu } from '@/component/wheel/InvoiceTypeMenu'
import { LongDateWheelPicker } from '@/component/wheel/LongDateWheelPicker'
import { PastDateWheelPicker } from '@/component/wheel/PastDateWheelPicker'
import { ProjectWheelPicker } from '@/component/wheel/ProjectWheelPicker'
import type { RecordWheelHandle } from '@/component/wheel/RecordWheel'
import { RegionPicker } from '@/component/wheel/RegionPicker'
import { useScreen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ContractPlan } from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'
import { banks, contracts, feeLabels, plans, processes, reasons } from './pickerData'
import type { Named, Short } from './pickerData'

/**
 * Each key is both the argument of screen.part, which gives the ref, and the property of screen on
 * which show is called. The type ties a key to the handle of its picker, so a row cannot pass the
 * wrong arguments to show.
 */
interface Parts {
  date: PopupHandle
  longDate: PopupHandle
  pastDate: PopupHandle
  /**
   * Opened from three places: its own row, the manual choice of the entry selector and the menu
   * for failed recognition.
   */
  invoiceType: PopupHandle
  /**
   * Takes the grouped labels on show, unlike the wheels, which get a flat list of records.
   */
  feeLabel: FeeLabelPickerHandle
  /**
   * Gets the full contract list of 1002 records, which shows how the wheel copes with a long one.
   */
  contract: RecordWheelHandle<Short>
  plan: RecordWheelHandle<ContractPlan>
  /**
   * Reuses the contract records, cut to the first three.
   */
  project: RecordWheelHandle<Short>
  region: PopupHandle
  anyDay: PopupHandle
  futureDay: PopupHandle
  /**
   * Its upper limit is set by the end date, just as the lower limit of the other calendar is set
   * by this one; bound does both.
   */
  from: BoundedCalendarPickerHandle
  to: BoundedCalendarPickerHandle
  /**
   * Its show also takes the name of the field to display, here 'name'.
   */
  list: BottomListMenuHandle<Named>
  detail: PopupHandle
  checks: CheckListPopupHandle<Named>
  reasons: ReasonGridModalHandle<Named>
  icons: PopupHandle
  /**
   * Leads on to other parts: identifyInvoice shows the failed menu and manual shows the invoice
   * types, both through screen.later with 500, so the next popup does not open within the same
   * press.
   */
  entry: InvoiceEntrySelectorHandle
  /**
   * Its own row passes a message to show, while the entry selector calls show without one. From
   * here the user can go on to the invoice types.
   */
  failed: TextPopupHandle
  caution: PopupHandle
}

/**
 * Makes the text that a row displays. For the calendars it is also the only record of the chosen
 * day, which dayOf parses again, so this format and that parsing have to change together.
 */
const day = (time: number) => Tool.getDate(time, 'yyyy-MM-dd hh:mm')
/**
 * IconGridMenu reports an index, which act looks up here, so the menu and the lookup must share
 * this one array.
 */
const actions = [
  { name: '导入单据', icon: <Picture name="invoice_held" width={54} /> },
  { name: '核销已有单据', icon: <Picture name="invoice_history" width={54} /> },
]

/** Every picker behind a row that opens it and shows what it handed back. */
export function PickerSamples() {
  // Maps a row's label to its displayed text. A label that has not been picked yet is simply
  // absent, and its row gets undefined.
  const [picked, setPicked] = useState<Record<string, string>>({})
  const [, screen] = useScreen<object, object, Parts>({})
  // Builds on the old record rather than on the one from the last render, so two writes in quick
  // succession both survive. Values of any type are stored as text.
  const put = (name: string, value: unknown) => setPicked((old) => ({ ...old, [name]: String(value) }))
  // A plain function, not a component: a component declared inside this one would be a new type on
  // each render and React would remount its rows.
  const row = (name: string, open: () => void) => <FormRow name={name} value={picked[name]} isArrow edit={open} />
  // Shows every action, so that one done twice is seen.
  const act = (index: number) =>
    setPicked((old) => ({ ...old, 操作: [old.操作, actions[index]?.name].filter(Boolean).join('、') }))
  // Passes a chosen day to the opposite calendar as its limit and then shows it. A start of 10 May
  // becomes the minimum of the end calendar. Clearing calls this without a time, which hands
  // undefined to the other calendar as its limit and empties the row.
  const bound = (name: 'from' | 'to', time?: number) => {
    if (name === 'from') screen.to.setMinDate(time)
    else screen.from.setMaxDate(time)
    put(name === 'from' ? '开始日期' : '结束日期', time ? day(time) : '')
  }
  // Turns a row's text back into a timestamp for the calendar's date prop. A missing or empty text
  // gives null, meaning that no day is chosen.
  const dayOf = (name: string) => (picked[name] ? new Date(picked[name]).getTime() : null)
  // Bundles the three props that the two unbounded calendars share. The bounded ones cannot use
  // it, since their callbacks must also go through bound.
  const dayPicked = (name: string) => ({
    date: dayOf(name),
    selectDate: ({ timestamp }: CalendarDay) => put(name, day(timestamp)),
    // Stores an empty string instead of removing the key; dayOf treats both alike.
    clearDate: () => put(name, ''),
  })

  return (
    <>
      {row('日期', () => screen.date.show())}
      {row('长日期', () => screen.longDate.show())}
      {row('过去的日期', () => screen.pastDate.show())}
      {row('发票类型', () => screen.invoiceType.show())}
      {row('事由', () => screen.feeLabel.show(feeLabels))}
      {row('所属合同', () => screen.contract.show(contracts))}
      {row('合同条件', () => screen.plan.show(plans))}
      {row('项目', () => screen.project.show(contracts.slice(0, 3)))}
      {row('地区', () => screen.region.show())}
      {row('任意日期', () => screen.anyDay.show())}
      {row('计划日期', () => screen.futureDay.show())}
      {row('开始日期', () => screen.from.show())}
      {row('结束日期', () => screen.to.show())}
      {row('银行', () => screen.list.show(banks, 'name'))}
      {row('明细', () => screen.detail.show())}
      {row('审批流程', () => screen.checks.show(processes, '审批流程'))}
      {row('款项事由', () => screen.reasons.show(reasons))}
      {row('操作', () => screen.icons.show())}
      {row('录入发票', () => screen.entry.show(0))}
      {row('识别失败', () => screen.failed.show('未识别到发票信息，请重新拍摄清晰的照片'))}
      {row('取消核销', () => screen.caution.show())}

      <DateWheelPicker ref={screen.part('date')} selectDate={(time) => put('日期', day(time))} />
      <LongDateWheelPicker ref={screen.part('longDate')} selectDate={(time) => put('长日期', day(time))} />
      <PastDateWheelPicker ref={screen.part('pastDate')} selectDate={(time) => put('过去的日期', day(time))} />
      <InvoiceTypeMenu ref={screen.part('invoiceType')} manualAddBillItem={(type) => put('发票类型', type)} />
      <FeeLabelPicker ref={screen.part('feeLabel')} selectReason={(label) => put('事由', label?.name)} />
      <ContractWheelPicker
        ref={screen.part('contract')}
        selectContract={(chosen) => put('所属合同', chosen.shortName)}
      />
      <ContractPlanPicker ref={screen.part('plan')} selectContractPlan={(plan) => put('合同条件', plan.title)} />
      <ProjectWheelPicker ref={screen.part('project')} selectProject={(chosen) => put('项目', chosen.shortName)} />
      <RegionPicker ref={screen.part('region')} selectLocation={(...names) => put('地区', names.join(' '))} />
      <CalendarPicker ref={screen.part('anyDay')} {...dayPicked('任意日期')} />
      <FutureCalendarPicker ref={screen.part('futureDay')} {...dayPicked('计划日期')} />
      <BoundedCalendarPicker
        ref={screen.part('from')}
        date={dayOf('开始日期')}
        selectDate={({ timestamp }) => bound('from', timestamp)}
        clearDate={() => bound('from')}
      />
      <BoundedCalendarPicker
        ref={screen.part('to')}
        date={dayOf('结束日期')}
        selectDate={({ timestamp }) => bound('to', timestamp)}
        clearDate={() => bound('to')}
      />
      <BottomListMenu ref={screen.part('list')} selectProgress={(chosen) => put('银行', chosen.name)} />
      <DetailTypeMenu
        ref={screen.part('detail')}
        type={Constants.Progress_EXPENSE}
        selectDetailFlag={(type) => put('明细', type.value)}
      />
      <CheckListPopup ref={screen.part('checks')} selectProgress={(chosen) => put('审批流程', chosen.name)} />
      <ReasonGridModal ref={screen.part('reasons')} selectReason={(chosen) => put('款项事由', chosen.name)} />
      <IconGridMenu ref={screen.part('icons')} data={actions} onClick={act} />
      <InvoiceEntrySelector
        ref={screen.part('entry')}
        navigation={screen.navigation}
        identifyInvoice={() => screen.later(500, () => screen.failed.show())}
        manual={() => screen.later(500, () => screen.invoiceType.show())}
        selectHasInvoice={() => put('录入发票', '已有发票')}
      />
      <IdentifyErrorMenu
        ref={screen.part('failed')}
        indetifyError={() => screen.later(500, () => screen.invoiceType.show())}
      />
      <WriteOffCautionModal ref={screen.part('caution')} />
    </>
  )
}
