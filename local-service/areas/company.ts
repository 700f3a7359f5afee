/*
 * Lets an account found a company, enter one, search for others and apply to join them. Founding
 * adds the company first, then the founder as its employee, and answers with the data that
 * entering gives. Applications are stored under the company they are for, so an account's own are
 * gathered from all companies.
 */
import type { Call } from '../caller'
import type { Company } from '../companies'
import { addCompany, companies } from '../companies'
import { joinApplications } from '../data/joinApplications'
import { publish } from '../files'
import { now } from '../memory'
import { employee, employees, memberships } from '../people'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { answers, newestFirst, reads } from '../routes'
import { companyData, corporation } from '../userData'

function create(call: Call<Partial<Company> & { userId: number }>) {
  const { account } = call
  const { fullName = '', name = '', logo = '', serviceTel = '', userId } = call.body
  // A missing userId becomes NaN, which equals no id, and is refused as well.
  if (Number(userId) !== account.id) return refuse('请重新登录后再创建企业')
  if (!fullName.trim() || !name.trim()) return refuse('请输入企业名称')
  if ([...companies.values()].some((each) => each.fullName === fullName)) return refuse('该企业已存在')
  // Counted before the company is added: with 3 present, the new one gets corp4.
  const code = `corp${companies.size + 1}`
  const company = addCompany({
    fullName,
    name,
    logo: logo && publish(call, logo),
    serviceTel,
    code,
    registTime: now(),
    demo: false,
  })
  // Puts the founder on the staff as administrator before companyData gathers what this account
  // gets for the company.
  employees.add(
    company,
    employee(company, account, { type: 'BOSS', job: 'BOARD', post: '总经理', empNo: '0001', corpAdmin: true }),
  )
  return companyData(call, account, company.id)
}

const enter = (call: Call) => companyData(call, call.account, call.query.corpId)

function apply({ account, body }: Call<{ name: string; corpId: number; remark: string }>) {
  const company = companies.get(Number(body.corpId)) ?? refuse('企业不存在')
  if (memberships(account).some((each) => each.company === company)) return refuse('您已是该企业的成员')
  // Must follow the membership test: an employee row of someone who is not a member now means a
  // removed person, who cannot come back by applying.
  if (employees.rows(company).some(({ userId }) => userId === account.id)) {
    return refuse('您已被移出该企业，请联系企业管理员')
  }
  const rows = joinApplications.rows(company)
  // Just a waiting application blocks a new one, so someone who was denied can apply again.
  if (rows.some(({ userId, result }) => userId === account.id && result === 'WAIT')) {
    return refuse('您已提交过申请，请等待审核')
  }
  joinApplications.add(company, {
    userId: account.id,
    name: account.name || body.name,
    phone: account.phone,
    remark: body.remark ?? '',
    createTime: now(),
    result: 'WAIT',
    reason: '',
  })
}

const resultTexts = { WAIT: '审核中', ACCEPT: '已通过', DENY: '已拒绝' }

const ownApplications = ({ account, query }: Call) => {
  const rows = [...companies.values()].flatMap((company) =>
    joinApplications
      .rows(company)
      .filter(({ userId }) => userId === account.id)
      .map(({ reason, result, createTime }) => ({
        logo: company.logo,
        fullName: company.fullName,
        reason,
        createTime,
        resultTxt: resultTexts[result],
      })),
  )
  return newestFirst(rows, query)
}

/**
 * The search answers an empty list until a name is given, instead of listing the companies. Both
 * login routes share one handler.
 */
export const company: Area = {
  name: 'company',
  routes: [
    answers('POST', '/v1/corp', create),
    reads('/v1/pub/login/corp', enter),
    answers('POST', '/v1/personal/login/corp', enter),
    reads('/v1/pub/corp/list/light', (call) =>
      [...companies.values()]
        .filter(({ fullName }) => call.query.name && fullName.includes(call.query.name))
        .map((each) => corporation(call, each)),
    ),
    reads('/v1/corp/joined', (call) => memberships(call.account).map((each) => corporation(call, each.company))),
    answers('POST', '/v1/pub/corp/join', apply),
    reads('/v1/corp/join/page', ownApplications),
  ],
}
