import { refuse } from './refusal'

const named = (names: string) => new Set(names.trim().split(/\s+/))

// What the fields of a form hold, whatever operation it comes with. The names are the same everywhere.
const lists = named(`
  addDocuments addMembers aliAccounts auditors authes bankAccounts bizLicenseDocuments creditDocuments delDocuments
  deleteDocumentIds deleteMemberIds detailIds documents empFeeDiaryIds invoiceIds itemIds items mappers members orders plans
  processIds products propertyDocuments purchaseApplyItems receipts refers restricts stampType transactionDocuments
`)
const texts = named(`
  account accountName accountNo address auditResult bank branch brand buyer buyerAccount buyerExtra buyerTin checkCode city
  client clientAccount clientBank clientBranch code content contr contrPlan contract contractPlan corp dataSet email emp empNo
  extra fee fileName filePath fileType fromAddr fullName name number partya partyb payeeAccount payeeBank payeeBranch person
  phone proj project province qq reason remark seatRank seller sellerAccount sellerExtra sellerTin shiftNo shortName spec
  specification supplier title toAddr unit usage wechat
`)
const figures = /^(id|day|amount|total|price|quantity)$|(Id|Time|Date|Day|Amount|Price|Rate)$/
/** No sum, moment or id is larger; a sum with such a part would be wrong from then on. */
const largest = 1e13

function field(name: string, value: unknown): unknown {
  if (value === null) return lists.has(name) ? undefined : null
  if (lists.has(name)) return Array.isArray(value) ? readForm(value) : refuse('请求有误')
  const isText = texts.has(name)
  if (!isText && !figures.test(name)) return readForm(value)
  if (typeof value === 'object') refuse('请求有误')
  if (isText) return String(value)
  return Math.abs(Number(value)) > largest ? refuse('数值过大') : value
}

/** What a client has sent, with lists and texts where they belong. What can't be read like that is refused. */
export function readForm(sent: unknown): unknown {
  if (Array.isArray(sent)) return sent.map((each) => (each === null ? refuse('请求有误') : readForm(each)))
  if (typeof sent !== 'object' || sent === null) return sent
  return Object.fromEntries(Object.entries(sent).map(([name, value]) => [name, field(name, value)]))
}

/** The list that an operation takes in place of a form. */
export const listIn = <Each>({ body }: { body: unknown }) =>
  Array.isArray(body) ? (body as Each[]) : refuse('请求有误')

/** Those of the fields that were sent. Everything else, such as who has filed a record, is for the service to say. */
export const pickFields = <Sent extends object, Name extends keyof Sent>(sent: Sent, names: readonly Name[]) =>
  Object.fromEntries(names.flatMap((name) => (name in sent ? [[name, sent[name]]] : []))) as Pick<Sent, Name>

/** What money belongs to: a project, or a contract and one of its conditions. */
export const relationFields = ['proj', 'projId', 'contr', 'contrId', 'contrPlan', 'contrPlanId'] as const
