import { get } from '../endpoint'

/** Documents waiting to be printed. */
export const printTaskApi = {
  waitingPrintList: get('/v1/printtask/wait/page'),
}
