/*
 * Takes loan applications and shows users the ones they made themselves. A POST goes to apply,
 * which checks phone and papers, adds the loan to the company's rows and returns it through show,
 * the same shaping that the list and the detail routes use. isOwn limits both of those to the
 * caller's own loans. The remaining routes give banners, sharing data and credit offices and touch
 * no loan.
 */
import type { Call } from '../caller'
import type { Loan } from '../data/loans'
import { creditOffices, dayText, loans, loanStates } from '../data/loans'
import { isOwnFile, publicAddress } from '../files'
import { now } from '../memory'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, details, pages, reads } from '../routes'

/**
 * The order of the keys counts: apply asks for the first two groups for a CREDIT loan and for all
 * four for a MORTGAGE. A group added before the third would become required for both.
 */
const groups = {
  creditDocuments: '个人征信报告',
  transactionDocuments: '银行流水',
  propertyDocuments: '房产证',
  bizLicenseDocuments: '营业执照',
} as const

const show = (loan: Loan) => ({ ...loan, statusText: loanStates[loan.status as keyof typeof loanStates] })

const isOwn = ({ creatorId }: Loan, { user }: Call) => creatorId === user.id

function apply(call: Call<Partial<Loan>>) {
  const { company, user, body } = call
  if (!/^1\d{10}$/.test(body.phone ?? '')) refuse('手机号格式有误')
  const type = body.type === 'MORTGAGE' ? 'MORTGAGE' : 'CREDIT'
  // Groups that the type does not ask for stay empty lists, and files sent for them are dropped.
  const papers = { creditDocuments: [], transactionDocuments: [], propertyDocuments: [], bizLicenseDocuments: [] }
  for (const [group, name] of Object.entries(groups).slice(0, type === 'MORTGAGE' ? 4 : 2)) {
    const files = body[group as keyof typeof groups] ?? []
    if (!files.length) refuse(`请上传${name}`)
    if (!files.every(({ filePath }) => isOwnFile(call, 'loan', filePath))) refuse(`${name}中有文件不存在，请重新上传`)
    Object.assign(papers, { [group]: files })
  }
  // One reading of the clock serves creation time, code and status day, so the three agree.
  const createTime = now()
  return show(
    loans.add(company, {
      creatorId: user.id,
      applier: user.name,
      phone: body.phone!,
      type,
      createTime,
      ...papers,
      code: `DK${createTime}`,
      status: 'AUDIT',
      statusTime: { AUDIT: dayText(createTime) },
    }),
  )
}

/** Loans that people ask of the banks. */
export const lending: Area = {
  name: 'loans',
  routes: [
    reads('/v1/loan/index', (call) => ({
      bannerList: ['loan-banner-1.png', 'loan-banner-2.png'].map((image) => ({
        image: publicAddress(call, image),
        url: '',
      })),
    })),
    reads('/v1/loan/share', (call) => ({
      url: `${call.origin}/loan`,
      title: '企业贷款',
      subTitle: '最快当天放款',
      image: publicAddress(call, 'logo-1.png'),
    })),
    reads('/v1/loan/credit', () => creditOffices),
    pages('/v1/loan/page', loans, { where: isOwn, show }),
    details('/v1/loan/:id', loans, (loan, call) => (isOwn(loan, call) ? show(loan) : refuse('记录不存在或已删除'))),
    answers('POST', '/v1/loan', apply),
  ],
}
