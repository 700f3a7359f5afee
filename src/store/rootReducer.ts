import { combineReducers } from 'redux'
import type { Reducer } from 'redux'
import type { AppAction } from './actions'
import { cashFlowReducer } from './cashFlowSlice'
import { datasetReducer } from './datasetSlice'
import type { DatasetSlice } from './datasetSlice'
import { followReducer } from './followSlice'
import type { FollowSlice } from './followSlice'
import { pagedSlice } from './pagedSlice'
import { pagedSlices } from './pagedSlices'
import type { ListKey, ListSlice, PagedSliceKey } from './pagedSlices'
import { userReducer } from './userSlice'
import type { UserSlice } from './userSlice'

export type RootState = { [Key in PagedSliceKey]: ListSlice<Key> } & {
  userReducer: UserSlice
  followReducer: FollowSlice
  datasetReducer: DatasetSlice
  cashFlowReducer: { [Key in 'cashFlowDaily' | 'cashFlowWeekly']: ListSlice<Key> }
}

/**
 * The paged lists from one to another, in the order of their table. The others stand between them: the state has a
 * fixed order, so that two states that were printed can be compared line by line.
 */
function between(first: PagedSliceKey, last: PagedSliceKey) {
  const keys = Object.keys(pagedSlices) as PagedSliceKey[]
  const chosen = keys.slice(keys.indexOf(first), keys.indexOf(last) + 1)
  return Object.fromEntries(chosen.map((key) => [key, pagedSlice(pagedSlices[key])]))
}

export const rootReducer = combineReducers({
  userReducer,
  ...between('noticeReducer', 'contractReducer'),
  followReducer,
  ...between('projectReducer', 'receiveReducer'),
  datasetReducer,
  ...between('writeOffReducer', 'contractChangeLogReducer'),
  cashFlowReducer,
  ...between('shopProductListReducer', 'varloReducer'),
}) as unknown as Reducer<RootState, AppAction>

export function listState<Key extends ListKey>(root: RootState, key: Key): ListSlice<Key> {
  const slices: Partial<Record<ListKey, unknown>> = key in root ? root : root.cashFlowReducer
  return slices[key] as ListSlice<Key>
}
