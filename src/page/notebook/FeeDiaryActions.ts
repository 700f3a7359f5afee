import { loadPage, slicePage } from '@/screen/loadPage'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { FeeDiary } from '@/service/endpoints/feeDiaryApi'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'

/** Loads what the user has noted. */
export const geMineFeedList =
  (page: number, held: FeeDiary[]): Thunk =>
  () =>
    loadPage({
      ...{ page, held, into: slicePage('GetMineFeedList') },
      ask: (paging) => Api.getMineFeedList({ ...paging, unused: true }),
    })

export const setMineFeedListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetMineFeedListFooter,
  showFoot,
})
