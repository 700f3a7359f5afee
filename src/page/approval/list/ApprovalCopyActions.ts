/*
 * Binds the shared `approvalPages` loader to the `mineCopy` slice, beside a plain action that
 * carries this list's footer state.
 */
import { ActionTypes } from '@/service/ActionTypes'
import type { FootState } from '@/store/pagedSlice'
import { approvalPages } from './approvalPages'

/** "抄送我的": what was copied to the user. */
export const getMineCopyList = approvalPages('mineCopy', 'GetMineCopyList', {})

export const setMineCopyListFooter = (showFoot: FootState) => ({ type: ActionTypes.SetMineCopyListFooter, showFoot })
