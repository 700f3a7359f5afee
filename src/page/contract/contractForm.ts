/*
 * Converts between a contract as the service delivers it and the flat values that a form edits.
 * contractFormOf goes from the service to the form and fills the gaps, while contractFacts goes
 * back and yields null if a required choice or name is missing. A caller has to test for that null
 * before sending anything. The lists of added and removed files stay outside what contractFacts
 * returns, so they have to be read from the form itself.
 */
import { storedItems, toDocument } from '@/attachment/files'
import type { FileRecord, UploadItem } from '@/attachment/files'
import { passes } from '@/screen/forms'
import type {
  ContractAuditDetail,
  ContractCategory,
  ContractPlan,
  ContractType,
  RestrictEntry,
} from '@/service/endpoints/contractApi'
import { Tool } from '@/service/Tool'

/** What a contract form holds of the contract itself. */
export interface ContractForm {
  name: string
  shortName: string
  code: string
  partya: string
  partyaPrincipal: string
  partyb: string
  partybPrincipal: string
  amount: string | number
  remark: string
  type: ContractType | null
  category: ContractCategory | null
  /** An empty text when a day was taken back. */
  signDate: number | '' | null
  files: UploadItem[]
  /** What an edit has added and removed. */
  addFile: FileRecord[]
  deleteFile: FileRecord[]
  /** Stored ones that were removed stay, marked as deleted. */
  plans: ContractPlan[]
  restricts: RestrictEntry[]
}

/**
 * Spreading this object copies references, so forms built from it share the same empty arrays.
 * Replace a list with a new one instead of pushing into it, or the entries would turn up in the
 * next form as well.
 */
export const newContractForm: ContractForm = {
  name: '',
  shortName: '',
  code: '',
  amount: '',
  remark: '',
  partya: '',
  partyaPrincipal: '',
  partyb: '',
  partybPrincipal: '',
  type: null,
  category: null,
  signDate: null,
  files: [],
  addFile: [],
  deleteFile: [],
  plans: [],
  restricts: [],
}

/**
 * A stored amount of 0 becomes an empty text, just like a missing one. A label without a labelId
 * gives no category, so the user has to choose one again.
 */
export function contractFormOf({ contract, plans, documents }: ContractAuditDetail): ContractForm {
  // These defaults step in for undefined but not for null: a missing type becomes 'PAY', while a
  // type of null stays null and is caught later by contractFacts.
  const { label = '', labelId, type = 'PAY', signDate = null, restricts } = contract ?? {}
  const text = (value?: string | null) => value ?? ''
  return {
    ...newContractForm,
    name: text(contract?.name),
    shortName: text(contract?.shortName),
    code: text(contract?.code),
    partya: text(contract?.partya),
    partyaPrincipal: text(contract?.partyaPrincipal),
    partyb: text(contract?.partyb),
    partybPrincipal: text(contract?.partybPrincipal),
    amount: contract?.amount || '',
    remark: text(contract?.remark),
    type,
    signDate,
    category: labelId ? { id: labelId, name: label } : null,
    files: storedItems(documents),
    plans: plans ?? [],
    restricts: restricts ?? [],
  }
}

/** What both requests carry of the contract itself; nothing after a message about what is missing. */
export function contractFacts(form: ContractForm) {
  const { name, shortName, type, category } = form
  const complete = passes([
    [Tool.isEmptyString(name), '请输入合同名称'],
    [Tool.isEmptyString(shortName), '请输入合同简称'],
    [!type, '请选择合同收付款类型'],
    [!category, '请选择合同分类'],
  ])
  // The test of category repeats one from the list above because the compiler cannot learn from
  // passes that it is no longer null.
  if (!complete || !category) return null
  const { code, partya, partyaPrincipal, partyb, partybPrincipal, amount, signDate, remark, plans, restricts } = form
  // Plans marked as deleted are sent too. A plan with an empty id goes out without that key.
  return {
    name,
    shortName,
    label: category.name,
    labelId: category.id,
    code,
    amount,
    signDate,
    remark,
    partya,
    partyaPrincipal,
    partyb,
    partybPrincipal,
    restricts,
    plans: plans.map(({ id, ...plan }) => (id ? { id, ...plan } : plan)),
  }
}

export const documentsOf = (files: readonly UploadItem[]) => files.map(({ response }) => toDocument(response))

/** "施工合同.pdf等2个文件" */
export const fileCount = (files: readonly UploadItem[]) =>
  files[0] ? `${toDocument(files[0].response).fileName}等${files.length}个文件` : ''

export const livePlans = (plans: readonly ContractPlan[]) => plans.filter(({ deleted }) => !deleted)
