import { get } from '../endpoint'
import type { Attachment } from './fileApi'

/** A request that fits no other kind. */
interface CommonAudit {
  title?: string
  content?: string
  proj?: string
  creator?: string
  createTime?: number
  documents?: Attachment[] | null
}

/** The approval of a configurable document. */
export const commonAuditApi = {
  commonauditDetail: get<CommonAudit | null>('/v1/commonaudit/'), // id
}
