/**
 * Holds the people of the two demo companies and the accounts for trying out logins. The phone
 * ties it all together: staff lists people by company code, while withParticulars and demoLogins
 * refer to them by phone, so a changed number must be changed in each place. The numeric keys of
 * withParticulars become texts and match the phones that way. A role belongs to a person within a
 * company, not to the person alone, and roleOf derives it from the post; it never gives BOSS,
 * which only the lists themselves assign.
 */
export type Role = 'BOSS' | 'FINANCE' | 'EMPLOYEE'
/**
 * Independent of the role: a SUPERVISOR is FINANCE in one row and EMPLOYEE in another. roleOf
 * looks at the post and not at this.
 */
export type Job = 'BOARD' | 'DIRECTOR' | 'MANAGER' | 'SUPERVISOR' | 'ORDINARY'

/**
 * Read by position. Name, phone, department and post are all plain strings, so the compiler
 * doesn't notice when two of them are swapped. The avatar comes last because it may be left out.
 */
type Person = readonly [
  name: string,
  phone: string,
  type: Role,
  department: string,
  job: Job,
  post: string,
  gender: 'MALE' | 'FEMALE',
  avatar?: string,
]

/** What somebody may see and do in a company follows from the post that they get there. */
export const roleOf = (post: string): Role => (['财务主管', '会计', '出纳'].includes(post) ? 'FINANCE' : 'EMPLOYEE')

export const demoPassword = 'fenvora123'
/** What the finance clerks pay with; the others have no pay password yet. */
export const demoPayPassword = '123456'

/**
 * Except for the owner, the role in each row is what roleOf gives for its post, and new rows
 * should keep to that. roleOf compares the whole text, so a row with two posts in one text counts
 * as EMPLOYEE. The last three phones are those that withParticulars disables. The phones ending in
 * 06 and 07 in demoLogins are missing here on purpose of their roles there: they belong to no
 * company.
 */
const builder: Person[] = [
  ['陈志远', '13800000001', 'BOSS', '总经办', 'BOARD', '总经理', 'MALE', 'avatar-1.png'],
  ['林晓雯', '13800000002', 'FINANCE', '财务部', 'SUPERVISOR', '财务主管', 'FEMALE', 'avatar-2.png'],
  ['周子昂', '13800000003', 'EMPLOYEE', '工程部', 'MANAGER', '项目经理', 'MALE', 'avatar-3.png'],
  ['沈若楠', '13800000004', 'FINANCE', '财务部', 'ORDINARY', '出纳', 'FEMALE', 'avatar-4.png'],
  ['吴景行', '13800000005', 'EMPLOYEE', '采购部', 'MANAGER', '采购经理', 'MALE'],
  ['安可', '13800000011', 'EMPLOYEE', '行政人事部', 'ORDINARY', '行政专员', 'FEMALE', 'avatar-2.png'],
  ['包文斌', '13800000012', 'EMPLOYEE', '第一项目部', 'SUPERVISOR', '施工员', 'MALE'],
  ['曾雅琪', '13800000013', 'EMPLOYEE', '行政人事部', 'MANAGER', '人事经理 行政专员', 'FEMALE', 'avatar-4.png'],
  ['单国强', '13800000014', 'EMPLOYEE', '第一项目部', 'ORDINARY', '材料员', 'MALE'],
  ['方一鸣', '13800000015', 'EMPLOYEE', '第二项目部', 'MANAGER', '项目经理', 'MALE', 'avatar-1.png'],
  ['顾晓晨', '13800000016', 'EMPLOYEE', '工程部', 'DIRECTOR', '工程总监', 'MALE', 'avatar-3.png'],
  ['韩梅', '13800000017', 'FINANCE', '财务部', 'ORDINARY', '会计', 'FEMALE'],
  ['何俊杰', '13800000018', 'EMPLOYEE', '第二项目部', 'ORDINARY', '安全员', 'MALE'],
  ['蒋思源', '13800000019', 'EMPLOYEE', '采购部', 'ORDINARY', '采购专员', 'FEMALE', 'avatar-2.png'],
  ['李明轩', '13800000020', 'EMPLOYEE', '第一项目部', 'ORDINARY', '测量员', 'MALE'],
  ['罗芳', '13800000021', 'EMPLOYEE', '行政人事部', 'ORDINARY', '行政专员', 'FEMALE'],
  ['欧阳静怡', '13800000022', 'EMPLOYEE', '总经办', 'SUPERVISOR', '总经理助理', 'FEMALE', 'avatar-4.png'],
  ['钱伟', '13800000023', 'EMPLOYEE', '第二项目部', 'ORDINARY', '施工员', 'MALE'],
  ['孙浩然', '13800000024', 'EMPLOYEE', '第二项目部', 'ORDINARY', '资料员', 'MALE', 'avatar-3.png'],
  ['王建国', '13800000025', 'EMPLOYEE', '第一项目部', 'ORDINARY', '施工员', 'MALE'],
  ['徐婉清', '13800000026', 'EMPLOYEE', '工程部', 'ORDINARY', '预算员', 'FEMALE'],
  ['杨帆', '13800000027', 'EMPLOYEE', '工程部', 'ORDINARY', '技术员', 'MALE', 'avatar-1.png'],
  ['张磊', '13800000028', 'EMPLOYEE', '第一项目部', 'ORDINARY', '司机', 'MALE'],
  ['郑凯', '13800000051', 'EMPLOYEE', '工程部', 'ORDINARY', '技术员', 'MALE'],
  ['朱丽华', '13800000052', 'EMPLOYEE', '采购部', 'ORDINARY', '采购专员', 'FEMALE'],
  ['阿卜杜热依木·买买提吐尔逊江', '13800000053', 'EMPLOYEE', '第二项目部', 'SUPERVISOR', '施工员', 'MALE'],
]

/**
 * The first row has the same name and phone as the cashier in the list above, but is the owner
 * here. This overlap gives the login that ends in two companies, so both rows must keep the same
 * phone.
 */
const decorator: Person[] = [
  ['沈若楠', '13800000004', 'BOSS', '总经办', 'BOARD', '超级管理员', 'FEMALE', 'avatar-4.png'],
  ['许嘉言', '13800000031', 'FINANCE', '财务部', 'SUPERVISOR', '财务主管', 'FEMALE', 'avatar-2.png'],
  ['冯立', '13800000032', 'EMPLOYEE', '工程部', 'MANAGER', '项目经理', 'MALE'],
  ['高远', '13800000033', 'EMPLOYEE', '工程部', 'ORDINARY', '设计师', 'MALE', 'avatar-3.png'],
]

/** The people of the demo companies, by the company's code. */
export const staff: Record<string, Person[]> = { hengyu: builder, qimu: decorator }

/** Where somebody differs from the others, by phone. The last three are no longer in the company. */
export const withParticulars: Record<string, object> = {
  13800000005: { identityNo: '330106198803142719', qq: '28461357', wechat: 'wujingxing_88' },
  13800000002: { qq: '52093817', wechat: 'linxiaowen_hy' },
  13800000021: {
    qq: '90817263',
    wechat: 'luofang_2020',
    hidePhone: true,
    hideEmail: true,
    hideQq: true,
    hideWechat: true,
  },
  13800000023: { qq: '71625340', hideQq: true },
  13800000024: { org: '', orgId: undefined, roleIds: [] },
  13800000051: { status: 'DISABLED', empStatus: 'DISSMISSION' },
  13800000052: { status: 'DISABLED' },
  13800000053: { status: 'DISABLED', empStatus: 'RETIRE', email: null },
}

/** One account for every way in which a login can end, with the words by which people choose one. */
export const demoLogins = [
  { phone: '13800000001', ends: 'one company', is: 'the owner' },
  { phone: '13800000002', ends: 'one company', is: `the finance clerk, pays with the pay password ${demoPayPassword}` },
  { phone: '13800000003', ends: 'one company', is: 'an employee' },
  { phone: '13800000004', ends: 'two companies', is: 'a cashier here, the owner of a second company' },
  { phone: '13800000005', ends: 'second factor', is: 'an employee who is asked for an SMS code, too' },
  { phone: '13800000006', ends: 'no company', is: 'in no company yet' },
  { phone: '13800000007', ends: 'half made', is: 'has just signed up' },
]
