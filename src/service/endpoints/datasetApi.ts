import { get } from '../endpoint'

/** An accounting set of the company. */
export interface AccountingSet {
  id: number
  name: string
}

/** Accounting sets. */
export const datasetApi = {
  getDataset: get<AccountingSet[] | null>('/v1/dataset/filtered'),
}
