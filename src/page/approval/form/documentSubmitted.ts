import type { Dispatch } from '@/store/createAppStore'
import { geMineApplyList } from '../list/MineApplyActions'

interface FormScreen {
  submitSucMenu: { show(text?: string): void }
  dispatch: Dispatch
}

/**
 * Tells that a document is filed. The form then leads to "我的申请", whose search it clears: the document has to be in
 * the list by then. `text` is what the service said about it.
 */
export function documentSubmitted(screen: FormScreen, text?: string, after: 500 | 1000 = 500) {
  screen.submitSucMenu.show(text)
  setTimeout(() => screen.dispatch(geMineApplyList(1, [])), after)
}
