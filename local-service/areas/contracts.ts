/*
 * Keeps contracts with their conditions, readers and documents, and shows how far they are
 * settled. create and change both build their facts with factsOf, merge the sent lists into the
 * stored ones and submit the contract for approval; change also writes a log of old and new
 * values. Settlement is computed on request by matching ledger payments to the contract, then to
 * its conditions. What a caller sees of a contract is gated by readable and mayRead.
 */
import type { Call } from '../caller'
import { withChanges } from '../changes'
import type { Company } from '../companies'
import { accountingSets } from '../data/accountingSets'
import type { ContractBalance } from '../data/contractBalances'
import { contractBalances } from '../data/contractBalances'
import type { Contract, ContractPlan, Reader } from '../data/contracts'
import { agreedSum, agreedTerms, contractChanges, contractLabels, contractNames, contracts } from '../data/contracts'
import { invoicedSum } from '../data/invoiced'
import { ledger, sumOf } from '../data/ledger'
import { progressOfContract } from '../data/progress'
import { projects } from '../data/projects'
import { mayOpen, mayRead, privateDetails, readable } from '../data/readers'
import { now } from '../memory'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, details, pages, reads } from '../routes'
import type { Choice } from '../runs'
import { approvalOf, audited, submit } from '../runs'
import { takenOf } from '../taken'
import { numberFrom } from '../typed'
import { needsWriting } from '../userData'

const projectOf = (company: Company, projId?: number) => ({ projId, proj: projects.find(company, projId)?.shortName })

/**
 * Percent with two decimals: 1 of 3 gives 3333 after rounding, then 33.33. A whole of 0 gives 0
 * instead of dividing by it.
 */
const percentOf = (part: number, whole: number) => (whole ? Math.round((part / whole) * 10_000) / 100 : 0)

/** What was paid or collected by the contract. */
const movedBy = (company: Company, { id, type }: Contract) =>
  ledger.rows(company).filter((payment) => payment.contrId === id && payment.type === type)

/** What was to be paid or collected by the contract, what was, and what invoices cover. */
function settlementOf(company: Company, contract: Contract) {
  const { plans } = contract
  const moved = movedBy(company, contract)
  // With neither conditions nor payments there is nothing to settle, and the answer holds null
  // instead of zeros.
  if (!plans.length && !moved.length) return null
  const [budgetAmount, settleAmount] = [sumOf(plans), sumOf(moved)]
  const invoiceAmount = invoicedSum(company, moved)
  // Differences also go through sumOf, with the subtracted part negated, so that these amounts are
  // all added up in one way.
  const diffAmount = sumOf([{ amount: budgetAmount }, { amount: -settleAmount }])
  // With 1000 agreed and 250 moved, diffAmount is 750 and rates is -75: the rate is the deviation
  // from the budget, negative while less has moved. progress below is the share reached, 25 for
  // the same numbers.
  return {
    budgetAmount,
    settleAmount,
    diffAmount,
    rates: percentOf(settleAmount - budgetAmount, budgetAmount),
    invoiceAmount,
    noRequiredInvoiceAmount: 0,
    invoiceRemain: sumOf([{ amount: settleAmount }, { amount: -invoiceAmount }]),
    settleProgressList: plans.map(({ id: planId, title, amount }) => {
      // A payment whose planId matches no condition counts in the totals above but in no row here,
      // so the rows may add up to less.
      const settled = sumOf(moved.filter((payment) => payment.planId === planId))
      const rest = sumOf([{ amount }, { amount: -settled }])
      return {
        title,
        budgetAmount: amount,
        settleAmount: settled,
        notSettleAmount: rest,
        progress: percentOf(settled, amount),
      }
    }),
  }
}

function contractDetail(contract: Contract, call: Call) {
  const { company } = call
  // readable comes first, so nothing is put together before the caller's access is settled. The
  // documents and the earlier agreed terms are kept out of the facts.
  const { plans, documents: _, agreedBefore: __, projId, ...facts } = readable(contract, call)
  return {
    contract: { ...facts, ...projectOf(company, projId), status: approvalOf(company, contract) },
    plans,
    settle: settlementOf(company, contract),
    ...audited(company, contract),
  }
}

/** A payment of a contract, or a receipt. */
function balanceDetail(record: ContractBalance, { company }: Call) {
  const { documents: _, dataSetId, ...balance } = record
  const contract = contracts.get(company, balance.contrId)
  // The condition may be absent from the contract; its title and amount are then left out of the
  // answer.
  const plan = contract.plans.find(({ id }) => id === balance.planId)
  return {
    balance: { ...balance, verifiedAmount: takenOf(company, record, record.verifiedAmount).used },
    contract: contract.name,
    terms: plan?.title,
    termsAmount: plan?.amount,
    dataSet: accountingSets.find(company, dataSetId)?.name,
    ...audited(company, record),
  }
}

function planDetail(call: Call) {
  const { company, params } = call
  // The request names a condition but not its contract, so the contracts are searched until one
  // holds it.
  for (const contract of contracts.rows(company)) {
    const plan = contract.plans.find(({ id }) => id === Number(params.id))
    if (!plan) continue
    const moved = movedBy(company, contract).filter(({ planId }) => planId === plan.id)
    // Access is tested on the contract that holds the condition; those passed over in the search
    // do not matter.
    return {
      contract: readable(contract, call).name,
      plan: { ...plan, verifiedAmount: invoicedSum(company, moved) },
    }
  }
  return refuse('合同预算不存在或已删除')
}

/** The money that is booked under a condition. */
const recordsOf = (call: Call) =>
  contractBalances
    .rows(call.company)
    .filter((record) => record.planId === Number(call.params.id) && mayOpen(record, call))
    .map(({ id, title, amount, type }) => ({ id, title, amount, type }))

/**
 * Text fields copied as sent; factsOf stores an empty text for those left out.
 */
const sent = ['name', 'shortName', 'code', 'partya', 'partyaPrincipal', 'partyb', 'partybPrincipal', 'remark'] as const

interface Sent extends Pick<Contract, (typeof sent)[number] | 'type' | 'labelId' | 'projId'> {
  id?: number
  /** As it was typed. */
  amount: unknown
  signDate?: number | '' | null
  /**
   * Rows marked deleted are to be taken out of the stored list; withChanges works out the merge.
   */
  plans?: (ContractPlan & { deleted?: boolean })[]
  restricts?: (Reader & { deleted?: boolean })[]
  documents?: object[]
  addDocuments?: object[]
  delDocuments?: number[]
  audit?: Partial<Choice>
}

/** The facts of a form as they are kept. */
function factsOf({ company, body }: Call<Sent>, type: Contract['type']) {
  if (!body.name || !body.shortName) refuse('请填写合同名称和简称')
  const label = contractLabels.get(company, body.labelId)
  // Keeps a contract that pays from being filed under a category for income, and the other way
  // round.
  if (label.type !== type) refuse('合同分类与收付款类型不符')
  // The category's name is stored beside its id; the change log compares and shows the name.
  return {
    ...(Object.fromEntries(sent.map((field) => [field, body[field] ?? ''])) as Pick<Contract, (typeof sent)[number]>),
    amount: numberFrom(body.amount),
    signDate: body.signDate || null,
    label: label.name,
    labelId: label.id,
  }
}

/**
 * Amounts are converted after the merge. One that cannot be read becomes 0, so that sums over the
 * conditions stay numbers.
 */
const plansFrom = (stored: ContractPlan[], sent: Sent['plans']) =>
  withChanges(stored, sent).map((plan) => ({ ...plan, amount: numberFrom(plan.amount) ?? 0 }))

/**
 * The approval is asked for the sum from agreedSum, not for the typed amount directly.
 */
const file = (call: Call<Sent>, contract: Contract) =>
  submit(
    call,
    {
      objectId: contract.id,
      type: 'AUDIT_CONTRACT',
      title: `合同-${contract.name}`,
      amount: agreedSum(contract),
      proj: projectOf(call.company, contract.projId).proj,
      object: contractNames(contract),
    },
    call.body.audit,
  )

function create(call: Call<Sent>) {
  const { company, user, body } = call
  needsWriting(user, 'contract')
  const { type, projId, plans, restricts = [], documents = [] } = body
  if (type !== 'PAY' && type !== 'GAIN') refuse('请选择合同收付款类型')
  // The project is looked up instead of copying the sent id, which ties the contract to a project
  // of this company. The form is read in full before the row is added.
  const contract = contracts.add(company, {
    ...factsOf(call, type),
    type,
    projId: projId && projects.get(company, projId).id,
    plans: plansFrom([], plans),
    restricts: withChanges<Reader>([], restricts),
    documents: withChanges<object>([], documents),
    creator: user.name,
    creatorId: user.id,
  })
  file(call, contract)
}

/**
 * Decides which fields are compared and logged, and in which order. A field added to the form but
 * not here would change without a trace in the log.
 */
const fieldNames: Partial<Record<keyof Contract, string>> = {
  name: '合同名称',
  shortName: '合同简称',
  label: '合同分类',
  code: '合同编号',
  amount: '合同金额（元）',
  partya: '甲方单位',
  partyaPrincipal: '甲方代表',
  partyb: '乙方单位',
  partybPrincipal: '乙方代表',
  signDate: '签订日期',
  remark: '合同概要',
  plans: '合同预算',
  restricts: '查阅权限',
  documents: '附件',
}

/** A row of a contract as its change log tells it. A condition can change in nothing but its amount. */
const toldRow = ({ title, amount, org, fileName }: Partial<ContractPlan & Reader & { fileName: string }>) =>
  title ? `${title}${amount?.toFixed(2)}元` : (org ?? fileName)

/** A value of a contract as its change log tells it. */
function told(value: unknown, field: string): string {
  // Rows are joined into one text: a condition 首付款 of 5000 reads 首付款5000.00元. Readers are told by
  // org and documents by fileName.
  if (Array.isArray(value)) return value.map(toldRow).join('、')
  if (field === 'signDate' && value) return new Date(Number(value)).toLocaleDateString('zh-CN')
  return String(value ?? '')
}

function change(call: Call<Sent>) {
  const { company, user, body } = call
  const contract = readable(contracts.get(company, body.id), call)
  // The creator may change the contract without the writing right; others need it.
  if (contract.creatorId !== user.id) needsWriting(user, 'contract')
  if (approvalOf(company, contract) === 'AUDIT') refuse('审批中的合同不能修改')
  // Documents come as separate lists of additions and ids to delete, unlike conditions and
  // readers. Without a delete list the filter below keeps them all.
  const documents = withChanges(contract.documents as { id: number }[], body.addDocuments as { id: number }[])
  // Built beside the stored contract, which must keep its old values until the log is written.
  // Type and project are not part of it and stay as they are.
  const next: Partial<Contract> = {
    ...factsOf(call, contract.type),
    plans: plansFrom(contract.plans, body.plans),
    restricts: withChanges(contract.restricts, body.restricts),
    documents: documents.filter(({ id }) => !body.delDocuments?.includes(id)),
  }
  // Compared as JSON because lists and their rows are new objects even when equal. Null, undefined
  // and empty text count as the same, so an unset date does not show up as a change.
  const changed = (Object.keys(fieldNames) as (keyof Contract)[]).filter(
    (field) => JSON.stringify(contract[field] ?? '') !== JSON.stringify(next[field] ?? ''),
  )
  // Old and new text go through the same changed fields, so their entries correspond.
  const tell = (from: Partial<Contract>) =>
    changed.map((field) => `${fieldNames[field]}：${told(from[field], field)}`).join('\n')
  if (changed.length) {
    // Has to come before the assignment below, since tell(contract) reads the old values.
    contractChanges.add(company, {
      contrId: contract.id,
      emp: user.name,
      createTime: now(),
      modified: changed.map((field) => fieldNames[field]).join('、'),
      originText: tell(contract),
      modText: tell(next),
    })
  }
  // agreedTerms is evaluated before Object.assign writes, so agreedBefore is taken from the
  // contract as it stood before this change.
  Object.assign(contract, next, { agreedBefore: agreedTerms(company, contract) })
  contracts.changed(company, contract)
  // Reached even if no field differs, so saving an unchanged contract still submits it.
  file(call, contract)
}

function createLabel({ company, user, body: { type, name } }: Call<{ type: Contract['type']; name: string }>) {
  needsWriting(user, 'contract')
  if (!name?.trim()) refuse('请输入子分类名称')
  // The same name may exist once under PAY and once under GAIN.
  if (contractLabels.rows(company).some((label) => label.type === type && label.name === name)) refuse('该分类已存在')
  const { id } = contractLabels.add(company, { type, name })
  // The newest stands last.
  const rows = contractLabels.rows(company)
  // Rests on add putting the new row first and on rows being the table's own list: [new, A, B]
  // becomes [A, B, new].
  rows.push(rows.shift()!)
  return { id, name }
}

const labelsOf = (company: Company, type: unknown) =>
  contractLabels
    .rows(company)
    .filter((label) => label.type === type)
    .map(({ id, name }) => ({ id, name }))

/**
 * Without bounds, undated contracts pass too; a single bound is enough to drop them. Both ends are
 * inclusive, and a missing one stands for 0 or Infinity.
 */
const isSigned = ({ signDate }: Contract, { query: { beginTime, endTime } }: Call) =>
  (!beginTime && !endTime) ||
  (!!signDate && signDate >= Number(beginTime ?? 0) && signDate <= Number(endTime ?? Infinity))

export const contractPages: Area = {
  name: 'contracts',
  routes: [
    ...['/v1/contract/page/common', '/v1/contract/progress/page'].map((path) =>
      pages(path, contracts, {
        equal: ['type', 'labelId'],
        where: (contract, call) => mayRead(contract, call) && isSigned(contract, call),
        show: progressOfContract,
      }),
    ),
    details('/v1/contract/:id', contracts, contractDetail),
    details('/v1/contract/:id/audit', contracts, contractDetail),
    privateDetails('/v1/contract/balance/:id/auditv3', contractBalances, balanceDetail),
    reads('/v1/contract/plan/:id', planDetail),
    reads('/v1/contract/plan/:id/balancev2', recordsOf),
    pages('/v1/contract/:id/log/page', contractChanges, {
      // The id is compared first, so the contract is looked up just for its own log rows. Reading
      // the log needs the right to read the contract.
      where: ({ contrId }, call) =>
        contrId === Number(call.params.id) && mayRead(contracts.get(call.company, contrId), call),
    }),
    reads('/v1/contract/label', ({ company, query }) => labelsOf(company, query.type)),
    reads('/v1/contract/label/type', ({ company }) => ({
      payList: labelsOf(company, 'PAY'),
      gainList: labelsOf(company, 'GAIN'),
    })),
    answers('POST', '/v1/contract/label/label', createLabel),
    answers('POST', '/v1/contract', create),
    answers('PUT', '/v1/contract', change),
  ],
}
