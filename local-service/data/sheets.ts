import type { Company } from '../companies'
import { amount, daysAgo, pick } from '../demo'
import type { DemoFile } from '../files'
import { attachments } from '../files'
import { newId } from '../memory'
import type { Entry, Sheet } from '../sheets'
import { accountingSets } from './accountingSets'
import { contacts } from './contacts'
import { contracts } from './contracts'
import { projects } from './projects'

const channels = [
  { tradeType: 'BANK', account: '6222021202001234567', bank: '中国工商银行', branch: '中国工商银行杭州高新支行' },
  { tradeType: 'ALIPAY', account: 'finance@hongtai.example', bank: '', branch: '' },
  { tradeType: 'CASH', account: '', bank: '', branch: '' },
] as const
const files: DemoFile[][] = [['施工合同.pdf', '现场照片.png', '送货单.png'], ['发票.png'], []]

function entry(company: Company, fee: string, index: number): Entry {
  const channel = pick(channels, index)
  const contract = pick(contracts.rows(company), index * 3 + 2)
  const attachType = pick(['CONTRACT', 'PROJECT', 'NONE'] as const, index)
  const total = amount(index)
  return {
    id: newId(),
    fee,
    amount: total,
    verifiedAmount: index % 4 ? 0 : Math.floor(total / 3),
    dataSet: pick(accountingSets.rows(company), index).name,
    attachType,
    project: attachType === 'NONE' ? '' : pick(projects.rows(company), index).shortName,
    contract: attachType === 'CONTRACT' ? contract.shortName : '',
    contractPlan: attachType === 'CONTRACT' ? (contract.plans[0]?.title ?? '') : '',
    detailType: 'NONE',
    client: pick(contacts.rows(company), index).name,
    ...channel,
    province: channel.bank && '浙江省',
    city: channel.bank && '杭州市',
  }
}

/** An entry with what is known of it. Invoices never cover more than its amount. */
export function filled(entry: Entry, known?: Partial<Entry>): Entry {
  const all = { ...entry, ...known }
  return { ...all, verifiedAmount: Math.min(all.verifiedAmount ?? 0, all.amount) }
}

/** What is known of a demo document before its content. */
export type Head = Pick<Sheet, 'type' | 'title' | 'creator' | 'creatorId' | 'createTime'>

/** A demo document with one entry for each fee. */
export function sheet(company: Company, head: Head, fees: string[], index: number): Sheet {
  const common = {
    ...head,
    id: newId(),
    remark: index % 3 ? '' : '请在月底前付清，发票已随货送达，签收单见附件。',
    settleDate: daysAgo(-index % 20, '00:00'),
    documents: attachments(company, ...pick(files, index)),
  }
  if (head.type !== 'BOTH') return { ...common, items: fees.map((fee, place) => entry(company, fee, index + place)) }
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
