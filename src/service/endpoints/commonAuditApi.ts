import { get } from '../endpoint'

/** The approval of a configurable document. */
export const commonAuditApi = {
  commonauditDetail: get('/v1/commonaudit/'), // id
}
