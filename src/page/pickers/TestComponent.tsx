/*
 * Lays out groups of sample components on one scrolling page, each group in a component of its
 * own. The groups take no properties here, so one can be moved or taken out without touching the
 * others. The help button and the bottom button are samples too: one opens the help text, the
 * other only shows a toast.
 */
import { useRef } from 'react'
import { HelpTipModal } from '@/component/HelpTipModal'
import { NavHelpButton } from '@/component/NavHelpButton'
import { Page } from '@/component/Page'
import { WideButton } from '@/component/WideButton'
import type { TextPopupHandle } from '@/component/useTextPopup'
import { Tool } from '@/service/Tool'
import { AttachmentSamples } from './samples/AttachmentSamples'
import { BarSamples } from './samples/BarSamples'
import { ChoiceSamples } from './samples/ChoiceSamples'
import { FilterSamples } from './samples/FilterSamples'
import { InputSamples } from './samples/InputSamples'
import { LookupSamples } from './samples/LookupSamples'
import { NoticeSamples } from './samples/NoticeSamples'
import { PayeeSamples } from './samples/PayeeSamples'
import { PickerSamples } from './samples/PickerSamples'
import { PictureSamples } from './samples/PictureSamples'
import { RowSamples } from './samples/RowSamples'
import { Sample } from './samples/Sample'

/**
 * Each blank line between the numbered points comes from a double line break in the string.
 */
const help = '1、点击行可查看效果。\n\n2、输入框离开后会整理内容。\n\n3、本页仅供开发人员使用。'

/** For developers: every shared widget side by side. No page leads here. */
export function TestComponent() {
  // Joins the help button at the top to the HelpTipModal at the end of the page; before the modal
  // is mounted a press does nothing.
  const tip = useRef<TextPopupHandle>(null)
  return (
    <Page
      title="组件"
      scrolls
      right={<NavHelpButton rightFunc={() => tip.current?.show(help)} />}
      bottom={<WideButton title="确认提交" onPress={() => Tool.showToast('已点击')} />}
    >
      <RowSamples />
      <InputSamples />
      <Sample title="选择器">
        <PickerSamples />
      </Sample>
      <LookupSamples />
      <PayeeSamples />
      <ChoiceSamples />
      <NoticeSamples />
      <FilterSamples />
      <PictureSamples />
      <AttachmentSamples />
      <BarSamples />
      <HelpTipModal ref={tip} />
    </Page>
  )
}
