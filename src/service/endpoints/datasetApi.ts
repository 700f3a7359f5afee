import type { Id } from '../ApiReply'
import { get } from '../endpoint'

/** An accounting set of the company. */
export interface AccountingSet {
  id: Id
  name: string
}

/** Accounting sets. */
export const datasetApi = {
  getDataset: get<AccountingSet[] | null>('/v1/dataset/filtered'),
}
