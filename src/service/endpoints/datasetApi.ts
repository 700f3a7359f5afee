import { get } from '../endpoint'

/** Accounting sets. */
export const datasetApi = {
  getDataset: get('/v1/dataset/filtered'),
}
