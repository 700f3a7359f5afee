/*
 * Assembles the sample groups into one scrolling page with a help button at the top and a wide
 * button at the bottom. The groups take no props and share nothing through this page, so they can
 * be reordered or removed one by one.
 */
import { useRef } from 'react'
import { WideButton } from '@/component/base/WideButton'
import { NavHelpButton } from '@/component/page/NavHelpButton'
import { Page } from '@/component/page/Page'
import { HelpTipModal } from '@/component/popup/HelpTipModal'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { Tool } from '@/service/Tool'
import { AttachmentSamples } from './AttachmentSamples'
import { BarSamples } from './BarSamples'
import { ChoiceSamples } from './ChoiceSamples'
import { FilterSamples } from './FilterSamples'
import { InputSamples } from './InputSamples'
import { LookupSamples } from './LookupSamples'
import { NoticeSamples } from './NoticeSamples'
import { PayeeSamples } from './PayeeSamples'
import { PickerSamples } from './PickerSamples'
import { PictureSamples } from './PictureSamples'
import { RowSamples } from './RowSamples'
import { Sample } from './Sample'

/**
 * The doubled line breaks leave an empty line between the points in the popup.
 */
const help = '1、点击行可查看效果。\n\n2、输入框离开后会整理内容。\n\n3、本页仅供开发人员使用。'

/** For developers: every shared widget side by side. No page leads here. */
export function TestComponent() {
  // The help button calls show with the text; the modal is mounted at the end of the page and
  // receives nothing else. PickerSamples returns a bare fragment without a title, which is why it
  // alone is wrapped in a Sample here.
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
