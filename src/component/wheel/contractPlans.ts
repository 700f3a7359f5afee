import type { ContractPlan } from '@/service/endpoints/contractApi'

export const noPlan: ContractPlan = { title: '不关联条件', amount: '', id: null }

/** How a condition of a contract is called in forms and lists. */
export const planName = ({ title, amount }: ContractPlan) => (amount === '' ? title : `${title}：${amount}`)
