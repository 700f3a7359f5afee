/*
 * Lists a company's employees, adds and changes them, settles join applications, and ends
 * employment by disabling the row rather than deleting it. A submitted form goes through factsOf,
 * which refuses bad input and looks up the department before add or change writes to a stored row.
 * Each employee row points to a login account by userId and repeats its phone, so a new number
 * goes through changePhone, which decides whether the login moves along or the row gets another
 * account. Checks come before writes, so a refused form leaves the records as they were.
 */
import type { Call } from '../caller'
import type { Company } from '../companies'
import { companies } from '../companies'
import type { JoinApplication } from '../data/joinApplications'
import { joinApplications } from '../data/joinApplications'
import { departments, posts } from '../data/organization'
import { roleOf } from '../data/staff'
import { now } from '../memory'
import type { Account, Employee } from '../people'
import { accountOf, accounts, addAccount, employee, employees, jobTexts, memberships } from '../people'
import { refuse } from '../refusal'
import type { Area } from '../routes'
import { acts, answers, details, pages, reads } from '../routes'
import { endSessions } from '../sessions'
import { forReaders, forWriters } from '../userData'

/** What the company's own records tell of a person. */
function record(person: Employee) {
  const { id, phone, status, gender, empNo, name, orgId, org, registTime, empStatus, job, roleIds } = person
  const { email, identityNo, qq, wechat, avatar, corpAdmin } = person
  // Fields are named one by one, so userId and the four separate hide settings stay out of the
  // answer. One of those settings is enough to make hide truthy.
  return {
    id,
    phone,
    status,
    gender,
    empNo,
    name,
    orgId,
    org,
    registTime,
    empStatus,
    job,
    roleIds,
    email,
    identityNo,
    qq,
    wechat,
    avatar,
    corpAdmin,
    jobText: jobTexts[job],
    hide: person.hidePhone || person.hideEmail || person.hideQq || person.hideWechat,
  }
}

/**
 * The form carries a single roleId where the row keeps a list, roleIds. The id is needed for a
 * change, and corpJoinId counts only when isApply is set.
 */
type Sent = Omit<Employee, 'id'> & {
  id?: number
  roleId: number
  isApply: boolean
  corpJoinId?: number
}

/** The fields of a form as they are kept. */
function factsOf({ company, body }: Call<Sent>) {
  const { phone = '', status, empNo, name, gender, empStatus, job, email, identityNo, qq, wechat } = body
  // A 1 and ten more digits, eleven in all. A missing phone has become an empty text and fails
  // here too.
  if (!/^1\d{10}$/.test(phone)) refuse('手机号格式不正确')
  if (!name?.trim() || !empNo?.trim()) refuse('请填写姓名和编号')
  if (!(job in jobTexts)) refuse('请选择职级')
  // The department's name is taken from the stored department, whatever name the form sent.
  const { id: orgId, name: org } = departments.get(company, body.orgId)
  // An empty, zero or unreadable registTime gives 0 or NaN and so becomes the present moment.
  return {
    phone,
    status,
    empNo,
    name,
    gender,
    empStatus,
    job,
    email,
    identityNo,
    qq,
    wechat,
    orgId,
    org,
    registTime: Number(body.registTime) || now(),
  }
}

/**
 * Status isn't looked at: a disabled employee still holds their number, and nobody else in the
 * company can be given it.
 */
const personWith = (company: Company, phone: string) => employees.rows(company).find((each) => each.phone === phone)

const accountWith = ({ phone, name }: Pick<Employee, 'phone' | 'name'>) =>
  accountOf(phone) ?? addAccount(phone, { name })

/** Somebody's login is their phone number, in every company. */
function moveLogin(account: Account, phone: string) {
  if (accountOf(phone)) refuse('该手机号已被其他账号使用')
  // Rows are matched by userId, so the phone stays equal to the login's in each company the person
  // belongs to.
  for (const company of companies.values()) {
    for (const person of employees.rows(company)) if (person.userId === account.id) person.phone = phone
  }
  account.phone = phone
}

/**
 * Who has joined with this company and hasn't chosen a password yet keeps the login when the number is corrected. Any
 * other login stays what it is: only its owner takes it along, and here whoever has the new phone gets in.
 */
function changePhone({ account, company }: Call, person: Employee, facts: Pick<Employee, 'phone' | 'name'>) {
  // Without this early return, moveLogin would find the account's own number and refuse it as
  // taken.
  if (person.phone === facts.phone) return
  const owner = accounts.get(person.userId)
  const isElsewhere = owner && memberships(owner).some((each) => each.company !== company)
  if (owner && (owner === account || (!isElsewhere && !owner.password))) return moveLogin(owner, facts.phone)
  // Must run before userId is replaced, or the sessions of the former account would stay open.
  endSessions(person.userId, company.id)
  person.userId = accountWith(facts).id
}

const isWaiting = ({ result }: JoinApplication) => result === 'WAIT' || refuse('该申请已处理')

function add(call: Call<Sent>) {
  const { company, body } = call
  const facts = factsOf(call)
  const role = posts.get(company, body.roleId)
  if (personWith(company, facts.phone)) refuse('该手机号已是本企业员工')
  // Somebody added directly may have applied as well: a waiting application with the same phone is
  // then accepted along with the new row.
  const application = body.isApply
    ? joinApplications.get(company, body.corpJoinId)
    : joinApplications.rows(company).find(({ phone, result }) => phone === facts.phone && result === 'WAIT')
  if (application) isWaiting(application)
  const applicant = application && accounts.get(application.userId)
  // The account is found by the form's phone, so a different number would give the job to another
  // login than the applicant's.
  if (applicant && applicant.phone !== facts.phone) refuse(`申请人的登录手机号是${applicant.phone}`)

  // May create an account, so it comes after the last refusal.
  const account = accountWith(facts)
  const type = roleOf(role.name)
  employees.add(company, { ...employee(company, account, { ...facts, type }), orgId: facts.orgId, roleIds: [role.id] })
  if (application) {
    application.result = 'ACCEPT'
    joinApplications.changed(company, application)
  }
}

function mayLeave({ user }: Call, person: Employee) {
  if (person.corpAdmin) refuse('不能移除企业管理员')
  if (person === user) refuse('不能移除自己')
}

function change(call: Call<Sent>) {
  const { company, body } = call
  const person = employees.get(company, body.id)
  const facts = factsOf(call)
  const role = posts.get(company, body.roleId)
  // With an unchanged phone this finds the person themselves, which is no conflict.
  const other = personWith(company, facts.phone)
  if (other && other !== person) refuse('该手机号已是本企业员工')
  // Worked out before Object.assign overwrites the old status. Sending a disabled person's form
  // again doesn't count as leaving.
  const leaves = person.status === 'OK' && facts.status === 'DISABLED'
  if (leaves) mayLeave(call, person)
  changePhone(call, person, facts)
  Object.assign(person, facts)
  // A role the person already has leaves the whole list alone, so with roles 2 and 5 a form with 5
  // keeps both, while 7 replaces them by 7 alone.
  if (!person.roleIds.includes(role.id)) {
    person.roleIds = [role.id]
    if (person.type !== 'BOSS') person.type = roleOf(role.name)
  }
  // Reads userId after changePhone, so it ends the sessions of the account now linked. A replaced
  // account has lost its own there.
  if (leaves) endSessions(person.userId, company.id)
  employees.changed(company, person)
}

/**
 * The last number is that of the highest id, not the highest number: ids 3 and 7 with numbers 0009
 * and 0004 give 0004. The reduce has no starting value, so the company must have at least one
 * employee.
 */
export const staffRecords: Area = {
  name: 'employees',
  routes: [
    // Identity numbers stand in the records: not everybody may read them.
    ...forReaders('employee', [
      pages('/v1/employee/page', employees, { show: record }),
      details('/v1/employee/:id', employees, record),
      pages('/v1/employee/apply/page', joinApplications, {
        where: ({ result }) => result === 'WAIT',
        show: ({ id, userId, name, phone, remark, createTime }) => ({ id, userId, name, phone, remark, createTime }),
      }),
    ]),
    reads(
      '/v1/employee/last/no',
      ({ company }) => employees.rows(company).reduce((last, each) => (each.id > last.id ? each : last)).empNo,
    ),
    reads('/v1/employee/join', ({ company, origin }) => `${origin}/join?corpId=${company.id}`),
    ...forWriters('employee', [
      answers('POST', '/v1/employee', add),
      answers('PUT', '/v1/employee', change),
      acts('PUT', '/v1/employee/apply/deny', joinApplications, (application, { query }) => {
        isWaiting(application)
        Object.assign(application, { result: 'DENY', reason: query.reason ?? '' })
      }),
      acts('PUT', '/v1/employee/:id/remove', employees, (person, call) => {
        if (person.status !== 'OK') refuse('该员工已移除')
        mayLeave(call, person)
        person.status = 'DISABLED'
        // Without the flag the person is shut out, but their employment status stays as it was.
        if (call.query.flag === 'true') person.empStatus = 'DISSMISSION'
        endSessions(person.userId, call.company.id)
      }),
    ]),
  ],
}
