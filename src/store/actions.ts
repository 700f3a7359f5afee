/*
 * Types every action the store accepts, so that dispatching code and reducers agree on names and
 * payloads. The list actions are computed from the name table of the paged lists: an entry added
 * there brings its load, footer and update actions with it. The remaining actions are written out
 * by hand.
 */
import type { ActionType, ActionTypes } from '@/service/ActionTypes'
import type { UserAuthes } from '@/service/AuthTool'
import type { AccountingSet } from '@/service/endpoints/datasetApi'
import type { FollowData } from '@/service/endpoints/userApi'
import type { PersonalInfo, UserData } from '@/service/UserData'
import type { FootState, PagedFields } from './pagedSlice'
import type { ListKey, NamesOf, RowsOf } from './pagedSlices'
import type { MessageCounts } from './rowTypes'

/**
 * Leaves out `isRefresh` and `loadingVisible`, which the reducer itself sets to false on either
 * outcome.
 */
type Shown = Pick<PagedFields, 'showException' | 'exceptionInfo' | 'exceptionIcon' | 'showReload' | 'showFoot'>
type StemOf<Key extends ListKey> = NamesOf<Key>['stem']
/**
 * Becomes `never` for a list without an update action and so drops out of the union.
 */
type Update<Key extends ListKey> =
  NamesOf<Key> extends { update: infer Type extends ActionType } ? { type: Type } & RowsOf<Key> : never

export type FooterAction<Key extends ListKey> = { type: NamesOf<Key>['footer']; showFoot: FootState }

/**
 * Intersecting with `ActionType` keeps the spelling of the failure action that is declared there,
 * Err or Error. Rows are optional on failure, since the reducer then keeps the old ones unless the
 * list is emptied by errors.
 */
type ListAction = {
  [Key in ListKey]:
    | { type: `${StemOf<Key>}Start`; isRefresh: boolean }
    | ({ type: `${StemOf<Key>}Suc`; page: number } & Shown & RowsOf<Key>)
    | ({ type: `${StemOf<Key>}Err${'' | 'or'}` & ActionType } & Shown & Partial<RowsOf<Key>>)
    | FooterAction<Key>
    | Update<Key>
}[ListKey]

/** Every record that changes the store, with what it carries. */
export type AppAction =
  | ListAction
  | { type: 'SetMineApprovalCount'; mineApprovalCount: number }
  | { type: 'SetMessageUnReadCount'; unreadCount: number }
  | { type: 'SetMessageCount'; messageCounts: MessageCounts | null }
  | { type: 'CartProductCount'; cartProductCount: number }
  | { type: 'EmpApplyNum'; empApplyNum: number }
  | { type: 'SetUserData'; userData: UserData; userAuthes: UserAuthes }
  | { type: 'SetUserInfo'; userInfo: PersonalInfo | null }
  | { type: 'GetFollowDataStart'; refreshing: boolean }
  | { type: 'GetFollowDataSuc' | 'UpdateFollowData'; followData: FollowData | null }
  | { type: 'GetFollowDataError' }
  | { type: 'GetDatasetListSuc'; datasetList: AccountingSet[] }
  | { type: typeof ActionTypes.Reset }
