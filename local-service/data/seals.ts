import { collection } from '../collections'
import { pick } from '../demo'
import type { Filing } from './filings'
import { withoutRun } from './filings'

/** Somebody asks for a document to be sealed. */
export interface Seal {
  id: number
  /** The names of `stampTypeList` in one text. */
  stampType: string
  stampTypeList: string[]
  usage: string
  useTime?: number
  /** The office or firm for which it is done. */
  association: string
  proj: string
  projId: number | ''
  remark: string
  documents: object[]
  creator: string
  creatorId: number
  createTime: number
}

const types = [['公章'], ['合同章', '法人章'], ['财务章']]

export function sealOf({ title, client, ...filing }: Filing): Seal {
  const { id, proj, projId, remark, documents, creator, creatorId, createTime } = filing
  const stampTypeList = pick(types, id)
  return {
    ...{ id, stampType: stampTypeList.join('、'), stampTypeList, usage: title, association: client },
    ...{ useTime: createTime + 3 * 86_400_000, proj, projId, remark, documents, creator, creatorId, createTime },
  }
}

export const seals = collection<Seal>('seal', (company) => [sealOf(withoutRun(company, '资质年审材料盖章', 0))])
