import { createHmac, randomBytes } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { extname, join } from 'node:path'
import type { Call } from './caller'
import type { Company } from './companies'
import { kept, newId } from './memory'
import { refuse } from './refusal'

/** Pictures and documents that come with the service: the name that people see, and the file behind it. */
const demoFiles = {
  '施工合同.pdf': 'contract.pdf',
  '会议纪要.docx': 'minutes.docx',
  '材料清单.xlsx': 'materials.xlsx',
  '图纸.zip': 'drawings.zip',
  '现场照片.png': 'site.png',
  '送货单.png': 'delivery.png',
  '发票.png': 'invoice.png',
}
export type DemoFile = keyof typeof demoFiles

const goods = (name: string) => `goods-${name}`
const publicFiles = [
  'avatar-1',
  'avatar-2',
  'avatar-3',
  'avatar-4',
  'logo-1',
  'logo-2',
  'logo-3',
  'signature',
  'type-building',
  'type-coins',
  'type-helmet',
  'type-luggage',
  'type-package',
  'type-receipt',
  'type-shield',
  'type-transfer',
  'type-wallet',
  'shop-banner-1',
  'shop-banner-2',
  'loan-banner-1',
  'loan-banner-2',
  ...['paper', 'pen', 'folder', 'calculator', 'printer', 'projector', 'keyboard', 'helmet', 'gloves', 'wrench'].map(
    goods,
  ),
  ...['lamp', 'spray', 'coffee', 'chair', 'monitor', 'gift', 'plane', 'train', 'hotel'].map(goods),
]

export type Store = 'company' | 'public' | 'loan'

interface StoredFile {
  name: string
  store: Store
  /** The company, or the account for files that belong to a person. */
  owner: number
  /** The account that has put it there; none with what comes with the service. */
  sender?: number
  bytes(): Buffer
}

export const largestFile = 10_485_760
const addressMinutes = 10
const secret = randomBytes(32)
const stored = kept<string, StoredFile>()

const onDisk = (file: string) => () => readFileSync(join(__dirname, 'files', file))
const demoKey = (company: Company, file: string) => `${company.code}/${file}`

export function storeDemoFiles(demoCompanies: Company[]) {
  for (const each of publicFiles) {
    stored.set(`${each}.png`, { name: `${each}.png`, store: 'public', owner: 0, bytes: onDisk(`${each}.png`) })
  }
  for (const company of demoCompanies) {
    for (const [name, file] of Object.entries(demoFiles)) {
      stored.set(demoKey(company, file), { name, store: 'company', owner: company.id, bytes: onDisk(file) })
    }
  }
}

/** Files of a demo record, in the form in which records carry them. */
export const attachments = (company: Company, ...names: DemoFile[]) =>
  names.map((fileName) => ({
    id: newId(),
    fileName,
    filePath: demoKey(company, demoFiles[fileName]),
    fileType: extname(fileName).slice(1),
    cover: false,
  }))

/** Papers of a demo loan: they belong to an account. */
export const loanPapers = (accountId: number, ...names: DemoFile[]) =>
  names.map((fileName) => {
    const filePath = `loan/${accountId}/${demoFiles[fileName]}`
    stored.set(filePath, { name: fileName, store: 'loan', owner: accountId, bytes: onDisk(demoFiles[fileName]) })
    return { fileName, filePath, fileType: extname(fileName).slice(1), cover: false }
  })

/** Whether the caller has put it into that store. */
export const isOwnFile = (call: Call, store: Store, key: unknown) => {
  const file = stored.get(String(key))
  return file?.store === store && file.owner === ownerOf(call, store)
}

export interface Upload {
  data: string
  originalFilename: string
  size: number
}

/** A file belongs to the company that its sender has entered, or to the sender as long as there is none. */
const ownerOf = ({ entered, account }: Call, store: Store) =>
  store === 'company' ? (entered?.id ?? account.id) : account.id

export function keep(call: Call, store: Store, { data, originalFilename }: Partial<Upload>) {
  if (typeof data !== 'string' || !data || data.startsWith('data:')) return refuse('文件内容有误')
  const bytes = Buffer.from(data, 'base64')
  if (bytes.length > largestFile) return refuse('图片大小超过限制')
  const name = String(originalFilename || '图片.png')
  const resource = put({ name, store, owner: ownerOf(call, store), sender: call.account.id, bytes: () => bytes })
  return { resource, name }
}

/** Stores a file under a new key. */
function put(file: StoredFile) {
  const [ending = ''] = /\.\w{1,8}$/.exec(file.name) ?? []
  const key = randomBytes(12).toString('hex') + ending
  stored.set(key, file)
  return key
}

const sign = (key: string, expires: number) =>
  createHmac('sha256', secret).update(`${expires} ${key}`).digest('hex').slice(0, 32)

/** Whether everybody may see the file behind a key. */
export const isPublic = (key: unknown) => stored.get(String(key))?.store === 'public'

/** Where the picture of a company or a person can be fetched by everybody. */
export const publicAddress = ({ origin }: Call, key: string) => (key ? `${origin}/files/${key}` : '')

/** An address at which the file can be fetched for the next minutes; refuses what is not the caller's. */
export function addressOf(call: Call, store: Store, key: unknown): string {
  const file = stored.get(String(key))
  if (file?.store !== store || (store !== 'public' && file.owner !== ownerOf(call, store))) return refuse('文件不存在')
  if (store === 'public') return publicAddress(call, String(key))
  const expires = Date.now() + addressMinutes * 60_000
  const address = new URL(`${call.origin}/files/${String(key)}`)
  address.searchParams.set('sign', sign(String(key), expires))
  address.searchParams.set('expires', String(expires))
  const process = call.query['x-oss-process']
  if (process) address.searchParams.set('x-oss-process', process)
  return address.href
}

/** The key of a copy, for everybody to see, of a picture that the caller has uploaded. */
export function publish({ account }: Call, key: unknown) {
  const file = stored.get(String(key))
  return file?.sender === account.id ? put({ ...file, store: 'public' }) : refuse('图片不存在，请重新上传')
}

/** The file behind an address, if the address is still good. */
export function fileAt(key: string, { sign: signature, expires }: Call['query']) {
  const file = stored.get(key)
  const open = file?.store === 'public' || (Number(expires) > Date.now() && signature === sign(key, Number(expires)))
  return open ? file : undefined
}
