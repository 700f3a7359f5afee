/*
 * Loads the list of noted expenses and saves single records. A save goes through `submitOnce`
 * together with a `watch`, which can ask the service whether the record has arrived: a new one is
 * looked for in the list, a changed one is read back and compared. After a success the opener's
 * `saved` callback runs, and then the form closes or begins again.
 */
import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import { newest, submitOnce, whether } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { FeeDiary, SentFee } from '@/service/endpoints/feeDiaryApi'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import type { NotebookRoutes } from './routes'

/** Loads what the user has noted. */
export const geMineFeedList =
  (page: number, held: FeeDiary[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetMineFeedList'),
      ask: (paging) => Api.getMineFeedList({ ...paging, unused: true }),
    })

export const setMineFeedListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetMineFeedListFooter,
  showFoot,
})

/**
 * The part of a screen that saving needs, so that the form can pass its whole screen.
 */
type NoteForm = Pick<Screen<object, NotebookRoutes['MakeNote']>, 'params' | 'navigation'>

/**
 * Compared as texts, with a missing value counting as empty: `null` equals '', and 3 equals '3'.
 */
const texts = ['title', 'day', 'quantity', 'unit', 'brand', 'supplier', 'remark'] as const
/**
 * Compared as numbers, so that a sent '12.50' equals a kept 12.5, and an empty price equals a
 * missing one.
 */
const figures = ['amount', 'price'] as const

/** Whether the service keeps a record just as the form has sent it. */
async function isKept(sent: SentFee, id: Id) {
  // Given an id, this call reads the record; `beginFeed` makes it without one. The invoice ids are
  // sorted on both sides below, so their order makes no difference.
  const { data: kept } = await Api.modifyFeedDetail(undefined, id)
  return (
    !!kept &&
    texts.every((field) => String(kept[field] ?? '') === String(sent[field] ?? '')) &&
    figures.every((field) => Number(kept[field] ?? 0) === Number(sent[field] ?? 0)) &&
    String((kept.invoices ?? []).map((invoice) => invoice.id).sort()) === String([...sent.invoiceIds].sort())
  )
}

/** Files a record, or changes the one with this id. The form closes, or begins the next record in its place. */
export const saveFeed =
  (record: SentFee, form: NoteForm, id?: Id, beginNext?: () => void): Thunk =>
  () => {
    const place = { name: '消费记录', refresh: () => form.params?.saved?.() }
    const add = () => {
      // A new record has no id to ask for, so a row with the same title and amount is taken as the
      // sign that it arrived.
      const watch = newest(
        (paging) => Api.getMineFeedList({ ...paging, unused: true }),
        (row) => isLike(row, record, 'title', 'amount'),
      )
      return submitOnce(form, { ...place, watch }, Api.addFeed, record)
    }
    // The id is a parameter here, so that its type no longer includes `undefined`.
    const change = (id: Id) => {
      const watch = whether(() => isKept(record, id))
      return submitOnce(form, { ...place, records: [id], watch }, Api.modifyFeed, { ...record, id })
    }
    // The test is for `undefined` and not for a falsy id, so an id of 0 would still change a
    // record.
    return ask(() => (id === undefined ? add() : change(id)), {
      failed: id === undefined ? '新增失败' : '修改失败',
      done() {
        Tool.showToast(id === undefined ? '新增成功' : '修改成功')
        // Tells the opener before the form closes or is emptied, so its list can load again in
        // both cases.
        form.params?.saved?.()
        if (beginNext) beginNext()
        else form.navigation.goBack()
      },
    })
  }

/** Tells the service that a record is begun. What it answers changes nothing. */
export const beginFeed = () => void Api.modifyFeedDetail().catch(() => {})
