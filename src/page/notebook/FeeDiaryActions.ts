import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import { newest, submitOnce } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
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

type NoteForm = Pick<Screen<object, NotebookRoutes['MakeNote']>, 'params' | 'navigation'>

const listOf = ({ params }: NoteForm) => ({
  name: '我的费用',
  mark: newest((paging) => Api.getMineFeedList({ ...paging, unused: true })),
  refresh: () => params?.saved?.(),
})

/** Files a record, or changes the one with this id. The form closes, or begins the next record in its place. */
export const saveFeed =
  (record: SentFee, form: NoteForm, id?: number, beginNext?: () => void): Thunk =>
  () => {
    const isNew = id === undefined
    return ask(
      () => (isNew ? submitOnce(form, listOf(form), Api.addFeed, record) : Api.modifyFeed({ ...record, id })),
      {
        failed: isNew ? '新增失败' : '修改失败',
        done() {
          Tool.showToast(isNew ? '新增成功' : '修改成功')
          form.params?.saved?.()
          if (beginNext) beginNext()
          else form.navigation.goBack()
        },
      },
    )
  }

/** Tells the service that a record is begun. What it answers changes nothing. */
export const beginFeed = () => void Api.modifyFeedDetail().catch(() => {})
