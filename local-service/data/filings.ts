/*
 * Converts between documents with one entry and flat records. In one direction a sheet and the
 * starter of its run become a record; in the other a record is wrapped as the only entry of a
 * sheet, so that it can be opened like a document. Where there is no run, the starter and the time
 * are made up first and given to the sheet and the record alike.
 */
import type { Company } from '../companies'
import { daysAgo } from '../demo'
import { someone } from '../people'
import type { Run } from '../runs'
import type { Entry, Sheet } from '../sheets'
import { accountingSets } from './accountingSets'
import { contacts } from './contacts'
import { projects } from './projects'
import { sheet } from './sheets'

/**
 * A row that has a short name is found by that alone, not by its full name. No match gives an
 * empty string instead of undefined.
 */
const idOf = (rows: { id: number; name: string; shortName?: string }[], name: string): number | '' =>
  rows.find((row) => (row.shortName ?? row.name) === name)?.id ?? ''

/**
 * Taken from what filingOf returns, so a field added there also becomes required in Paid unless it
 * is omitted below.
 */
export type Filing = ReturnType<typeof filingOf>

/** What the records of all kinds have in common, read from a demo document with one entry. */
export function filingOf(
  company: Company,
  { id, items, remark, documents }: Sheet,
  { starter, starterId, startTime }: Pick<Run, 'starter' | 'starterId' | 'startTime'>,
) {
  // The cast checks nothing at run time: without an entry the next line throws, and entries after
  // the first are ignored.
  const [entry] = items as [Required<Entry>]
  const { fee, amount, client, tradeType, account, bank, branch, province, city, project } = entry
  return {
    id,
    title: fee,
    amount,
    remark,
    documents,
    proj: project,
    projId: idOf(projects.rows(company), project),
    dataSetId: idOf(accountingSets.rows(company), entry.dataSet),
    client,
    clientId: idOf(contacts.rows(company), client),
    tradeType,
    payeeAccount: account,
    payeeBank: bank,
    payeeBranch: branch,
    province,
    city,
    creator: starter,
    creatorId: starterId,
    createTime: startTime,
  }
}

/**
 * "12" becomes 12, while an empty string, null, 0 and text that is no number all become undefined.
 */
const idFrom = (sent: unknown) => Number(sent) || undefined

/**
 * Ids are unknown here because records keep them as numbers, empty strings or null; idFrom evens
 * them out for the entry.
 */
type Paid = Omit<Filing, 'dataSetId' | 'clientId' | 'projId' | 'tradeType'> & {
  dataSetId: unknown
  projId: unknown
  tradeType: Entry['tradeType']
  day?: number
  contr?: string
  /**
   * Outranks the project: if both ids are set, the entry is attached to the contract.
   */
  contrId?: unknown
  contrPlan?: string | null
  contrPlanId?: unknown
  verifiedAmount?: number
}

/** A record that pays somebody, as the page shows it that opens all documents. Its entry bears the record's own id. */
export const singleEntrySheet = (
  company: Company,
  record: Paid,
  { title, ...more }: { title: string } & Partial<Entry>,
): Sheet => ({
  id: record.id,
  title,
  type: 'PAY',
  settleDate: record.day,
  remark: record.remark,
  creator: record.creator,
  creatorId: record.creatorId,
  createTime: record.createTime,
  documents: record.documents,
  items: [
    {
      id: record.id,
      fee: record.title,
      amount: record.amount,
      verifiedAmount: record.verifiedAmount,
      dataSet: accountingSets.find(company, record.dataSetId)?.name ?? '',
      attachType: record.contrId ? 'CONTRACT' : record.projId ? 'PROJECT' : 'NONE',
      project: record.proj,
      contract: record.contr,
      contractPlan: record.contrPlan ?? '',
      detailType: 'NONE',
      projectId: idFrom(record.projId),
      contractId: idFrom(record.contrId),
      contractPlanId: idFrom(record.contrPlanId),
      tradeType: record.tradeType,
      client: record.client,
      account: record.payeeAccount,
      bank: record.payeeBank,
      branch: record.payeeBranch,
      province: record.province,
      city: record.city,
      ...Object.fromEntries(Object.entries(more).filter(([, value]) => value !== undefined)),
    },
  ],
})

/** For a record that nobody had to approve. */
export function withoutRun(company: Company, title: string, index: number): Filing {
  const { name: starter, id: starterId } = someone(company, 'EMPLOYEE')
  // Each index lies one day further back: index 4 gives 304 days ago.
  const startTime = daysAgo(300 + index, '10:20')
  const head = { type: 'PAY', title, creator: starter, creatorId: starterId, createTime: startTime } as const
  // The title is also passed as the only fee, and filingOf reads the record's title back from the
  // fee of that entry.
  return filingOf(company, sheet(company, head, [title], index), { starter, starterId, startTime })
}
