import { wasSentBeforeChange } from '@/screen/sendOnce'
import type { Dispatch } from '@/store/createAppStore'
import { geMineApplyList } from './MineApplyActions'

interface FormScreen {
  submitSucMenu: { show(text?: string): void }
  dispatch: Dispatch
}

const earlierContent = '网络中断前的内容已提交，之后的修改未提交，请在“我的申请”中核对'

/**
 * Tells that a document is filed. The form then leads to "我的申请", whose search it clears: the document has to be in
 * the list by then. `text` is what the service said about it.
 */
export function documentSubmitted(screen: FormScreen, text?: string, after: 500 | 1000 = 500) {
  screen.submitSucMenu.show(wasSentBeforeChange(screen) ? earlierContent : text)
  setTimeout(() => screen.dispatch(geMineApplyList(1, [])), after)
}
