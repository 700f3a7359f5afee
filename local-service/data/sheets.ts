/*
 * Makes up demo documents for a company from a head, a list of fees and an index. The index steers
 * what is picked: payee, project, contract, files and amounts, so that documents side by side
 * differ. The path goes from sheet to entry, once for each fee, and from there to relation for the
 * project and contract. filled stands apart and joins an entry with what becomes known of it
 * later.
 */
import type { Company } from '../companies'
import { amount, daysAgo, pick } from '../demo'
import type { DemoFile } from '../files'
import { attachments } from '../files'
import { newId } from '../memory'
import type { Entry, Sheet } from '../sheets'
import { accountingSets } from './accountingSets'
import { contacts } from './contacts'
import { contracts } from './contracts'
import { demoAccount } from './payeeAccounts'
import { projects } from './projects'

const files: DemoFile[][] = [['施工合同.pdf', '现场照片.png', '送货单.png'], ['发票.png'], []]

/** Money for a contract belongs to the project of that contract, and goes the way that was agreed. */
function relation(company: Company, type: Sheet['type'], index: number) {
  const attachType = pick(['CONTRACT', 'PROJECT', 'NONE'] as const, index)
  if (attachType === 'NONE') return { attachType, project: '', contract: '', contractPlan: '' }
  // Read before the branch for projects, so the company needs a project even where the entry ends
  // up with a contract. A contract brings its own project, and this pick is then dropped.
  const { id: projectId, shortName: project } = pick(projects.rows(company), index)
  if (attachType === 'PROJECT') return { attachType, project, projectId, contract: '', contractPlan: '' }
  // There must be a contract of the document's type, as its plans are read right after.
  const contract = pick(
    contracts.rows(company).filter((each) => each.type === type),
    index * 3 + 2,
  )
  const [plan] = contract.plans
  return {
    attachType,
    project: projects.find(company, contract.projId)?.shortName,
    contract: contract.shortName,
    contractId: contract.id,
    contractPlan: plan?.title ?? '',
    contractPlanId: plan?.id,
  }
}

function entry(company: Company, type: Sheet['type'], fee: string, index: number): Entry {
  const payee = pick(contacts.rows(company), index)
  const account = demoAccount(company, { contactId: payee.id }, index)
  const { id: dataSetId, name: dataSet } = pick(accountingSets.rows(company), index)
  const total = amount(index)
  // Invoices cover a third of the amount where the index divides by four: at index 4, an amount of
  // 1000 gives 333; at index 5, it gives 0. A payee without an account is paid in CASH.
  return {
    id: newId(),
    fee,
    amount: total,
    verifiedAmount: index % 4 ? 0 : Math.floor(total / 3),
    dataSet,
    dataSetId,
    ...relation(company, type, index),
    detailType: 'NONE',
    client: payee.name,
    clientId: payee.id,
    tradeType: account?.accountType ?? 'CASH',
    account: account?.accountNo ?? '',
    bank: account?.bank ?? '',
    branch: account?.subBranch ?? '',
    province: account?.province ?? '',
    city: account?.city ?? '',
  }
}

/** An entry with what is known of it. Invoices never cover more than its amount. */
export function filled(entry: Entry, known?: Partial<Entry>): Entry {
  // Known fields win, even those that are present but undefined. The cap has to follow the merge,
  // since either side may bring the amount: 150 covered with a known amount of 100 becomes 100.
  const all = { ...entry, ...known }
  return { ...all, verifiedAmount: Math.min(all.verifiedAmount ?? 0, all.amount) }
}

/** What is known of a demo document before its content. */
export type Head = Pick<Sheet, 'type' | 'title' | 'creator' | 'creatorId' | 'createTime'>

/** A demo document with one entry for each fee. */
export function sheet(company: Company, head: Head, fees: string[], index: number): Sheet {
  // The remainder keeps the sign of -index, so index 25 asks for -5 days ago, which is five days
  // ahead, and no date lies more than 19 days ahead.
  const common = {
    ...head,
    id: newId(),
    remark: index % 3 ? '' : '请在月底前付清，发票已随货送达，签收单见附件。',
    settleDate: daysAgo(-index % 20, '00:00'),
    documents: attachments(company, ...pick(files, index)),
  }
  if (head.type !== 'BOTH')
    return { ...common, items: fees.map((fee, place) => entry(company, head.type, fee, index + place)) }
  // A transfer has one amount of its own instead of entries, and goes from the first accounting
  // set to the second.
  const [from, to] = accountingSets.rows(company)
  return {
    ...common,
    items: [],
    amount: amount(index),
    dataSetOut: from?.name,
    accountOut: '工商银行基本户',
    dataSetIn: to?.name,
    accountIn: '建设银行一般户',
  }
}
