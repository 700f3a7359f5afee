/*
 * Seeds the applications for joining a company: three that wait, one to three days old, then one
 * refusal if its phone number has an account. The array order is what makes the list newest first.
 */
import { collection } from '../collections'
import { daysAgo } from '../demo'
import { accountOf, addAccount } from '../people'

/** Somebody asks to become an employee of the company. */
export interface JoinApplication {
  id: number
  userId: number
  name: string
  phone: string
  remark: string
  createTime: number
  result: 'WAIT' | 'ACCEPT' | 'DENY'
  /** Why the company refused. */
  reason: string
}

const applicants = [
  ['唐雨桐', '13800000041', '应聘预算员，已面试通过'],
  ['魏然', '13800000042', ''],
  [
    '潘越',
    '13800000043',
    '由周子昂推荐，曾在两家总承包单位做过六年安全员，持有注册安全工程师证书，可随时到岗，也愿意长期驻守外地项目',
  ],
] as const

/** Newest first, the ones that are decided included. */
export const joinApplications = collection<JoinApplication>('joinApplication', (company) => {
  const refused = { remark: '希望加入', result: 'DENY' as const, reason: '岗位已招满，欢迎下次申请' }
  // A phone number that already has an account keeps it, and only an unknown one gets a new
  // account, so the same applicant can stand in several companies.
  const waiting = applicants.map(([name, phone, remark], index) => ({
    name,
    phone,
    remark,
    reason: '',
    userId: (accountOf(phone) ?? addAccount(phone, { name })).id,
    createTime: daysAgo(index + 1, '10:12'),
    result: 'WAIT' as const,
  }))
  const known = accountOf('13800000006')
  // Without this account there is nobody to refuse, and the three waiting ones are the whole list.
  if (!known) return waiting
  const { id: userId, name, phone } = known
  return [...waiting, { userId, name, phone, createTime: daysAgo(company.code === 'hengyu' ? 12 : 40), ...refused }]
})
