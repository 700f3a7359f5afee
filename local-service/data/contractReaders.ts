import type { Call } from '../caller'
import { runOf } from '../runs'
import type { Contract } from './contracts'

/** Whether somebody may read a contract: all may when it names nobody. Its own people always do. */
export function mayRead(contract: Contract, { company, user }: Call) {
  const { restricts, creatorId } = contract
  const { historyAudits = [], futureAudits = [], refers = [] } = runOf(company, contract.id) ?? {}
  const own = [creatorId, ...refers.map(({ ccId }) => ccId)]
  const approvers = [...historyAudits, ...futureAudits].map(({ auditorId }) => auditorId)
  return (
    !restricts.length ||
    user.type === 'BOSS' ||
    [...own, ...approvers].includes(user.id) ||
    restricts.some(({ target, orgId }) => orgId === (target === 'ORG' ? user.orgId : user.id))
  )
}
