/*
 * Holds the thunks and plain actions through which the write-off pages load, open and file their
 * documents. Lists go page by page into store slices, while a single record is fetched and handed
 * straight to a route or to a screen's state. The three ways of filing share one path: build the
 * body, total its orders, send it through submitOnce inside ask, and on success remember the
 * approval choice and reload a list.
 */
import type { AttachmentUploaderHandle } from '@/attachment/AttachmentUploader'
import type { UploadItem } from '@/attachment/files'
import { documentSubmitted } from '@/page/approval/form/documentSubmitted'
import { filed } from '@/page/approval/form/filed'
import { rememberedApproval, toRemember } from '@/page/approval/form/rememberedApproval'
import { geMineApplyList } from '@/page/approval/list/MineApplyActions'
import type { FormScreen } from '@/page/invoice/wizard/InvoiceWizard'
import { ask, readErrors } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import { submitOnce } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { OpenOrder } from '@/service/endpoints/orderApi'
import type { WriteOffDocument, WriteOffRecord, WriteOffRow } from '@/service/endpoints/writeOffApi'
import { add } from '@/service/money'
import { StoreUtils } from '@/service/StoreUtils'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import { batchBody, changedBody, newBody } from './writeOff'
import type { WriteOffPick } from './writeOff'

type Opener = Pick<Screen, 'navigation'>

/**
 * Shared by the two openers and the refresh below, which differ only in what they do with the
 * record. Navigation happens in done, so a detail page is not pushed before its record has
 * arrived.
 */
const reads =
  (id: Id, done: (detail: WriteOffRecord) => void): Thunk =>
  () =>
    ask(() => Api.getWriteDetail(undefined, `${id}/audit`), { ...readErrors, done })

/** The user's own write-off. */
export const getWriteOffDetail = (id: Id, { navigation }: Opener) =>
  reads(id, (approvalDetail) => navigation.push('WriteOffDetail', { progressId: id, approvalDetail }))

/** The write-off as it is to be approved. */
export const getWriteOffApprovalDetail = (id: Id, type: string, { navigation }: Opener) =>
  reads(id, (approvalDetail) => navigation.push('WriteOffApprovalDetail', { progressId: id, type, approvalDetail }))

export const refreshWriteDetail = (id: Id, screen: Pick<Screen<{ approvalDetail: WriteOffRecord }>, 'setState'>) =>
  reads(id, (approvalDetail) => screen.setState({ approvalDetail }))

export const getWriteOffList =
  (page: number, held: WriteOffRow[]): Thunk =>
  () =>
    loadPage({ page, held, into: slicePage('GetWriteOffList'), ask: (paging) => Api.getWriteOffList(paging) })

export const setWriteOffListFooter = (showFoot: FootState) => ({ type: ActionTypes.SetWriteOffFooter, showFoot })

/** Loads the orders that an invoice of that side can cover. */
export const getNoWriteOffOrderList =
  (page: number, held: OpenOrder[], receiptProperty: string, then?: (all: OpenOrder[]) => void): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetNoWriteOffOrder'),
      then,
      // The property goes along with every page request, so later pages are drawn from the same
      // side as the first.
      ask: (paging) => Api.getNoWriteOffOrderList({ ...paging, receiptProperty }),
    })

export const updateNoWriteOffOrder = (orderList: OpenOrder[]) => ({
  type: ActionTypes.UpdateNoWriteOrderList,
  orderList,
})

export const setNoWriteOffOrderFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetNoWriteOffOrderFooter,
  showFoot,
})

/** Repeats the last choice, unless the user has made one meanwhile. */
export async function repeatApproval(screen: Pick<Screen<WriteOffPick>, 'state' | 'setState'>) {
  // The state has to be read after the await: a choice made while the remembered one was loading
  // shows up in progress and is kept. A remembered choice without auditors is ignored.
  const approval = await rememberedApproval(Constants.New_WriteOff_Data)
  if (approval.auditors.length && !screen.state.progress) screen.setState(approval)
}

/**
 * Gives filed one total per document, not one for the whole batch. A document with orders of 30
 * and 12.5 yields 42.5, the next document adds its own argument, and one without orders yields 0.
 */
const filedWriteOff = (...documents: WriteOffDocument[]) =>
  filed(
    Constants.Progress_VERIFY,
    ...documents.map(({ orders }) => orders.reduce((sum, { verifiedAmount }) => add(sum, verifiedAmount), 0)),
  )
const writeOffErrors = { toast: Tool.showErrorToast, failed: '网络出错', fault: '网络出错' }

type SingleForm = Pick<Screen<WriteOffPick>, 'state' | 'dispatch' | 'navigation'>

/** Files the write-off of one invoice. Its form gives way to the list: nothing leads back to it and files it again. */
export const createWriteOff =
  (screen: SingleForm, form: WriteOffPick, files: readonly UploadItem[]): Thunk =>
  (dispatch) => {
    const body = newBody(form, files)
    // Returning the promise matters: the forms await this dispatch inside useOnce, and without it
    // their wait would end before the request does.
    return ask(() => submitOnce(screen, filedWriteOff(body), Api.newWriteOff, body), {
      ...writeOffErrors,
      done() {
        const { auditors, copy, progress } = form
        Tool.showToast('操作成功')
        StoreUtils.saveNewWriteOffData({ auditors, copy, progress })
        screen.navigation.replace('WriteOffList')
        // Runs half a second after the form has been replaced. It uses the dispatch of the store
        // and not the screen, which is gone by then, and the empty list makes page 1 start afresh.
        setTimeout(() => dispatch(geMineApplyList(1, [])), 500)
      },
    })
  }

/** A card of the batch, with the files that were added to it. */
interface BatchCard {
  state: WriteOffPick & { resource: UploadItem['response'] | null }
  files: Pick<AttachmentUploaderHandle, 'getAddFile'>
}

/** Files a write-off for each invoice: all of them or none. */
export const multipleCreateWriteOff =
  (cards: readonly BatchCard[], screen: FormScreen): Thunk =>
  (dispatch) => {
    // All bodies are built before anything is sent, and they go out as one request.
    const documents = cards.map(({ state, files }) => {
      // The picture from which an invoice was read comes behind the files that were added to it.
      const picture = state.resource ? [{ response: state.resource }] : []
      return batchBody(state, [...files.getAddFile(), ...picture])
    })
    return ask(() => submitOnce(screen, filedWriteOff(...documents), Api.multipleNewWriteOff, documents), {
      ...writeOffErrors,
      done(_data, msg) {
        // The choice of the last card is the one remembered for next time. This needs at least one
        // card, as at(-1) finds nothing in an empty list.
        StoreUtils.saveNewWriteOffData(toRemember(cards.at(-1)!.state))
        dispatch(getWriteOffList(1, []))
        documentSubmitted(screen, msg || '操作成功')
      },
    })
  }

/** Files a write-off again that came back. */
export const modifyWriteOff =
  (
    id: Id,
    screen: FormScreen & Pick<Screen<WriteOffPick, { refreshDetail?: () => void }>, 'state' | 'params'>,
    changes: readonly UploadItem[],
  ): Thunk =>
  (dispatch) => {
    // Takes the id of the existing write-off and only the changes to its files, where a new one
    // takes the full list.
    const body = changedBody(id, screen.state, changes)
    return ask(() => submitOnce(screen, filedWriteOff(body), Api.modifyWriteOff, body), {
      ...writeOffErrors,
      done() {
        StoreUtils.saveNewWriteOffData(toRemember(screen.state))
        // The page that opened the editor may have passed this callback to reload its record. It
        // is optional, so the editor also works when opened from elsewhere.
        screen.params.refreshDetail?.()
        documentSubmitted(screen)
        setTimeout(() => dispatch(getWriteOffList(1, [])), 500)
      },
    })
  }
