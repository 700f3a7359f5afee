/*
 * Holds the accounting sets; a successful load replaces the whole list, and nothing is merged.
 */
import { ActionTypes } from '@/service/ActionTypes'
import type { AccountingSet } from '@/service/endpoints/datasetApi'
import type { AppAction } from './actions'

export interface DatasetSlice {
  datasetList: AccountingSet[]
}

const start: DatasetSlice = { datasetList: [] }

export function datasetReducer(slice: DatasetSlice = start, action: AppAction): DatasetSlice {
  switch (action.type) {
    case ActionTypes.GetDatasetListSuc:
      return { datasetList: action.datasetList }
    case ActionTypes.Reset:
      // The shared start object is handed out again, so it must not be mutated.
      return start
    default:
      return slice
  }
}
