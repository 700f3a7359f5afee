import type { LoanApplication } from '@/service/endpoints/loanApi'

const steps = [
  ['AUDIT', '资料待审核'],
  ['PLAN', '方案制定中'],
  ['SIGN', '等待银行面签'],
  ['REVIEW', '等待银行审批'],
  ['GUARANTEE', '进抵押'],
  ['ACCEPT', '等待放款'],
  ['DONE', '放款成功'],
] as const

/** The way of an application from its papers to the payout. An unknown state stands at its beginning. */
export function stepsOf({ status, statusTime }: Pick<LoanApplication, 'status' | 'statusTime'>) {
  const present = Math.max(
    0,
    steps.findIndex(([key]) => key === status),
  )
  return steps.map(([key, name], index) => ({ name, time: statusTime?.[key], isReached: index <= present }))
}
