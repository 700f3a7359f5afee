/*
 * Keeps the names under which a company issues invoices and the requests to issue one to a
 * customer. Seeded requests take their seller from the company's first title, so titles are read
 * before requests are built, and one request is matched to an invoice that exists already. Whoever
 * decides a request fetches it through a check of its status, and clients get a copy without
 * internal ids and files.
 */
import { collection } from '../collections'
import type { New } from '../collections'
import type { Company } from '../companies'
import { taxNumberOf } from '../companies'
import { amount, daysAgo, many, pick } from '../demo'
import { attachments } from '../files'
import type { Employee } from '../people'
import { someone } from '../people'
import { refuse } from '../refusal'
import type { GoodsLine } from './invoiceFaces'
import { invoices, invoiceTypeText } from './invoices'

/** A name under which the company issues invoices. */
interface InvoiceTitle {
  id: number
  name: string
  tin?: string
  extra?: string
  bankAccount?: string
  supportTxt: string
  isDedicated: boolean
  isGeneral: boolean
}

/** A company that a user has just founded can issue invoices under its own name. */
const founded = ({ fullName }: Company) => [{ name: fullName, supportTxt: '普票', isDedicated: false, isGeneral: true }]

/**
 * The four titles cover both kinds of invoice, dedicated only, general only and neither.
 */
const ofDemo = (company: Company) => [
  {
    name: company.fullName,
    tin: taxNumberOf(company),
    extra: '杭州市西湖区文三路259号 0571-88100200',
    bankAccount: '中国工商银行杭州高新支行 1202026219900100377',
    supportTxt: '专票、普票',
    isDedicated: true,
    isGeneral: true,
  },
  {
    name: `${company.name}建筑劳务有限公司`,
    tin: '91330110MA2CF7K08E',
    extra: '杭州市余杭区文一西路1218号 0571-88100260',
    bankAccount: '中国建设银行杭州余杭支行 33050161788100000452',
    supportTxt: '专票',
    isDedicated: true,
    isGeneral: false,
  },
  {
    name: `${company.name}（杭州）新型装配式材料与节能门窗幕墙工程技术服务有限公司`,
    tin: '',
    extra: '杭州市萧山区市心北路857号',
    bankAccount: '',
    supportTxt: '普票',
    isDedicated: false,
    isGeneral: true,
  },
  { name: `${company.name}项目部`, supportTxt: '普票', isDedicated: false, isGeneral: false },
]

export const invoiceTitles = collection<InvoiceTitle>(
  'invoiceTitle',
  (company) => (company.demo ? ofDemo : founded)(company),
  { everyCompany: true },
)

export interface InvoiceApplication {
  id: number
  /**
   * The id of the title that the seller is taken from, or 0 if the company had none.
   */
  invoiceBillId: number
  invoiceType: 'DEDICATED' | 'GENERAL'
  isTax: boolean
  method: '' | 'PAPER' | 'ELE'
  amount: number
  buyer: string
  buyerTin: string
  buyerExtra: string
  buyerAccount: string
  buyerType: '' | 'CORP' | 'PERSONAL'
  seller: string
  sellerTin?: string
  sellerExtra?: string
  sellerAccount?: string
  addr: string
  extra: string
  email: string
  items: GoodsLine[]
  documents: object[]
  remark: string
  /**
   * WAITING is the only status that can still be decided; openApplication turns the other three
   * away.
   */
  status: 'WAITING' | 'DONE' | 'WITHDRAW' | 'REJECT'
  reason?: string
  creator: string
  creatorId: number
  createTime: number
  /** What was issued for it. */
  invoiceId?: number
}

const customers = [
  ['杭州滨江城市建设投资有限公司', '91330108MA2AX3C81B'],
  ['宁波东部新城开发建设指挥部下属市政基础设施与综合管廊工程建设管理有限责任公司', '91330201MA2GR4F07K'],
] as const
const states = ['WAITING', 'REJECT', 'WITHDRAW', 'WAITING'] as const
const reasons = [
  '购买方税号与营业执照不一致，请核对后重新提交；另外一标段的进度款尚未确认，申请金额请以业主签认的计量单为准，并附上签认件',
  '请补充购买方开户行',
]

function application(company: Company, index: number, { id: creatorId, name: creator }: Employee) {
  const isDedicated = index % 2 === 0
  // Private buyers are the odd multiples of three: 3, 9, 21 and 27 among the indexes used. They
  // get no tax number, address or account.
  const isPersonal = !isDedicated && index % 3 === 0
  // A remainder of 1 is always odd, so a dedicated invoice goes out on paper. Index 9 is both
  // private and sent by mail.
  const byMail = !isDedicated && index % 4 === 1
  const total = amount(index, 3000, 860_000)
  // Two neighbours share a customer: 0 and 1 the first, 2 and 3 the second.
  const [buyer, buyerTin] = pick(customers, Math.floor(index / 2))
  const status = pick(states, index)
  const isTax = index % 3 > 0
  // Tax of 9 percent, rounded to cents: multiplying by 9 gives cents, and the division by 100
  // comes after rounding. If the total includes the tax, it is taken out first: 10900 gives 900,
  // but 981 if the tax comes on top.
  const taxPrice = Math.round((total * 9) / (isTax ? 1.09 : 1)) / 100
  // A company without titles still gets applications, with an empty seller.
  const [title] = invoiceTitles.rows(company)
  return {
    invoiceBillId: title?.id ?? 0,
    seller: title?.name ?? '',
    invoiceType: isDedicated ? 'DEDICATED' : 'GENERAL',
    isTax,
    method: byMail ? 'ELE' : 'PAPER',
    amount: total,
    buyerType: isDedicated ? '' : isPersonal ? 'PERSONAL' : 'CORP',
    buyer: isPersonal ? '许嘉言' : buyer,
    buyerTin: isPersonal ? '' : buyerTin,
    buyerExtra: isPersonal ? '' : '杭州市滨江区江南大道588号 0571-87001200',
    buyerAccount: isPersonal ? '' : '中国银行杭州滨江支行 364858351200',
    ...(byMail
      ? { addr: '', extra: '', email: 'caiwu@binjiang.example' }
      : { addr: '杭州市滨江区江南大道588号12楼财务部', extra: '顾会计13905710000', email: '' }),
    items:
      index === 4
        ? []
        : [{ name: '工程款', unit: '项', quantity: 1, price: total, totalPrice: total, taxRate: 9, taxPrice }],
    documents: index % 5 ? [] : attachments(company, '施工合同.pdf', '现场照片.png'),
    remark: index % 3 ? '' : '请于月底前开具，业主财务部二十五日关账。',
    status,
    reason: status === 'REJECT' ? pick(reasons, Math.floor(index / 4)) : undefined,
    creator,
    creatorId,
    createTime: daysAgo(index * 3 + 1, '11:05'),
  } satisfies New<InvoiceApplication>
}

/** Requests to issue an invoice to a customer. */
export const invoiceApplications = collection<InvoiceApplication>('invoiceApplication', (company) => {
  const [employee, colleague] = [someone(company, 'EMPLOYEE'), someone(company, 'FINANCE')]
  // The first of the company's own invoices that came from finance. Without one, no application is
  // marked as done.
  const issued = invoices.rows(company).find(({ isCompanys, source }) => isCompanys && source === 'FINANCE')
  const own = many(13, (index): New<InvoiceApplication> => {
    const filed = application(company, index, employee)
    if (index !== 3 || !issued) return filed
    // The invoice may lack these fields, but an application needs strings.
    const { id: invoiceId, total, buyer = '', buyerTin = '', buyerExtra = '', buyerAccount = '' } = issued
    // Index 3 was built for a private buyer, so the type of the buyer has to change along with the
    // name. The spread comes first so that the values of the invoice win.
    return {
      ...filed,
      status: 'DONE',
      invoiceId,
      amount: total,
      buyer,
      buyerTin,
      buyerType: 'CORP',
      buyerExtra,
      buyerAccount,
      invoiceType: issued.type as InvoiceApplication['invoiceType'],
    }
  })
  // The offset moves the colleague's requests behind the employee's: they are 64 to 94 days old,
  // the others 1 to 37. It also varies the flags, which depend on the index.
  const others = many(11, (index) => application(company, index + 21, colleague))
  // Newest first.
  return [...own, ...others].sort((one, other) => other.createTime - one.createTime)
})

/** An application that nobody has decided yet: it is decided once. */
export function openApplication(company: Company, id: unknown) {
  const application = invoiceApplications.get(company, id)
  // The check rests on the status alone, so a decision has to change it for the next attempt to be
  // refused.
  return application.status === 'WAITING' ? application : refuse('该申请已处理')
}

/** The application as clients read it; its files stand beside it. */
export const applicationData = ({
  documents: _,
  invoiceId: __,
  creatorId: ___,
  ...application
}: InvoiceApplication) => ({
  ...application,
  invoiceTypeText: invoiceTypeText({ type: application.invoiceType }),
})
