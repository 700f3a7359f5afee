/*
 * Runs two paged lists side by side, each with its own page, footer and rows, inside one slice.
 */
import { combineReducers } from 'redux'
import { pagedSlice } from './pagedSlice'
import { cashFlowLists } from './pagedSlices'
import type { ListSlice } from './pagedSlices'

export const cashFlowReducer = combineReducers({
  cashFlowDaily: pagedSlice<ListSlice<'cashFlowDaily'>>(cashFlowLists.cashFlowDaily),
  cashFlowWeekly: pagedSlice<ListSlice<'cashFlowWeekly'>>(cashFlowLists.cashFlowWeekly),
})
