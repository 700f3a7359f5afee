/*
 * Books money that moves under a condition of a contract, in either direction. recordOf checks the
 * form against the contract and builds the record for both. Incoming money is then handed to
 * collect, while a payment is stored and submitted for approval with the sent audit choice. The
 * lists read the same table, split by type.
 */
import type { Call } from '../caller'
import { accountingSets } from '../data/accountingSets'
import { codeEnds, codeOf, collect } from '../data/collecting'
import type { ContractBalance } from '../data/contractBalances'
import { contractBalances } from '../data/contractBalances'
import { contracts } from '../data/contracts'
import { projects } from '../data/projects'
import { mayOpen, plansOf, privateDetails } from '../data/readers'
import { now } from '../memory'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, newestFirst, reads } from '../routes'
import type { Choice } from '../runs'
import { approvalOf, submit } from '../runs'

/** What clients send to collect money by a contract, or to pay it. */
interface Sent {
  /**
   * Sent as text; recordOf turns it into a number and refuses what is not above 0.
   */
  amount: string
  contrId: number
  planId: number
  /** The other side. */
  emp: string
  title: string
  clientAccount?: string
  clientBank?: string
  clientBranch?: string
  audit?: Partial<Choice>
}

/**
 * The path fixes the type, not the client, so a payment cannot be booked on a GAIN contract. With
 * usePay the record also gets a closing time from codeEnds; otherwise that key is absent.
 */
function recordOf(call: Call<Sent>, type: ContractBalance['type'], usePay = false) {
  const { company, user, body } = call
  const contract = contracts.get(company, body.contrId)
  // Searched among this contract's own conditions, so the id of another contract's condition is
  // refused.
  const plan = plansOf(contract, call).find(({ id }) => id === Number(body.planId)) ?? refuse('请选择对应条件')
  const amount = Number(body.amount)
  if (contract.type !== type) refuse('合同类型有误')
  if (!(amount > 0)) refuse('金额必须大于0')
  if (!body.emp?.trim() || !body.title?.trim()) refuse('请填写完整信息')
  // The other side is a typed name, so clientId stays empty. The accounting set is the company's
  // first, or empty if it has none.
  return {
    type,
    title: body.title,
    amount,
    remark: '',
    documents: [],
    client: body.emp,
    clientId: '' as const,
    proj: projects.find(company, contract.projId)?.shortName ?? '',
    projId: contract.projId ?? ('' as const),
    dataSetId: accountingSets.rows(company)[0]?.id ?? ('' as const),
    tradeType: 'BANK' as const,
    payeeAccount: body.clientAccount ?? '',
    payeeBank: body.clientBank ?? '',
    payeeBranch: body.clientBranch ?? '',
    province: '',
    city: '',
    contrId: contract.id,
    planId: plan.id,
    usePay,
    ...(usePay && { closeTime: codeEnds() }),
    creator: user.name,
    creatorId: user.id,
    createTime: now(),
  }
}

/**
 * The outer call fixes usePay and returns the handler. The plain and online paths use true, the
 * manual one false.
 */
const gains = (usePay: boolean) => (call: Call<Sent>) => collect(call, contractBalances, recordOf(call, 'GAIN', usePay))

function pay(call: Call<Sent>) {
  // The record is added first because the approval refers to it by its new id. A refusal in
  // recordOf comes before the add and stores nothing.
  const { id: objectId, title, amount, proj } = contractBalances.add(call.company, recordOf(call, 'PAY'))
  submit(
    call,
    { objectId, type: 'AUDIT_CONTR_PAY', title: `合同付款-${title}`, amount, proj, pays: true },
    call.body.audit,
  )
}

const rowsOf = (path: string, type: ContractBalance['type']) =>
  reads(path, (call) => {
    const { company, query } = call
    // Records the caller may not open are dropped silently instead of failing the list.
    const rows = contractBalances.rows(company).filter((record) => record.type === type && mayOpen(record, call))
    // Incoming money is shown as accepted without looking for an approval; for payments the state
    // is looked up.
    return newestFirst(rows, query, (record) => ({
      id: record.id,
      proj: record.proj,
      emp: record.client,
      amount: record.amount,
      title: record.title,
      createTime: record.createTime,
      status: type === 'GAIN' ? 'ACCEPT' : approvalOf(company, record),
    }))
  })

/** Money that contracts pay and bring in. */
export const contractMoney: Area = {
  name: 'contractMoney',
  routes: [
    rowsOf('/v1/contract/gain', 'GAIN'),
    answers('POST', '/v1/contract/gain', gains(true)),
    answers('POST', '/v1/contract/gain/online', gains(true)),
    answers('POST', '/v1/contract/gain/manual', gains(false)),
    privateDetails('/v1/contract/balance/:id/gain', contractBalances, (record, call) => codeOf(call, record)),
    rowsOf('/v1/contract/pay', 'PAY'),
    answers('POST', '/v1/contract/pay', pay),
  ],
}
