import type { Id, Paged } from '../ApiReply'
import { get, post, put, remove } from '../endpoint'
import type { AuditedDetail } from './approvalApi'

/** Somebody asks for a document to be sealed. */
export interface StampApply {
  id: Id
  /** The kinds of seal in one text. */
  stampType?: string
  stampTypeList?: string[]
  usage?: string
  useTime?: number | null
  /** The office or firm for which it is done. */
  association?: string | null
  proj?: string | null
  projId?: Id | null
  createTime?: number | null
  creator?: string
  creatorId?: Id
  remark?: string | null
}

/** A request in the lists: the state of its approval stands beside it. */
export interface StampRow extends StampApply {
  status: string
}

export interface StampDetail extends AuditedDetail {
  stamp?: StampApply | null
}

/** Seal requests. */
export const stampApi = {
  getStampApplyList: get<Paged<StampRow>>('/v1/stamp/page'),
  getAllStampApplyList: get<Paged<StampRow>>('/v1/stamp/corp/page'),
  stampApply: post('/v1/stamp'),
  stampDetail: get('/v1/stamp/'),
  modifyStampApply: put('/v1/stamp/v2'),
  deleteStampApply: remove('/v1/stamp/'), // id
  stampApprovalDetail: get<StampDetail>('/v1/stamp/'), // id + /audit
}
