/*
 * Fills the bulletin collection with 23 demo notices for a company, signed in turn by someone of
 * the BOSS and of the FINANCE role.
 */
import { collection } from '../collections'
import { daysAgo, many, pick } from '../demo'
import { someone } from '../people'

/** A notice of the company to its staff. */
interface Bulletin {
  id: number
  title: string
  createTime: number
  createEmp: string
  /** HTML. */
  content: string
}

const notices = [
  ['关于本月报销截止时间的通知', '请各部门在本月25日前提交报销单据，逾期将顺延至下月处理。'],
  ['项目部安全检查安排', '本周五上午九点对在建项目进行安全检查，请各项目经理提前准备资料。'],
  ['财务系统升级公告', '今晚22:00至24:00系统升级，期间无法提交单据，请提前安排。'],
  ['新版差旅费标准发布', '差旅住宿标准已调整，详见制度文件，自下月一日起执行。'],
  ['节假日值班安排', '放假期间如有紧急付款，请提前联系财务部办理。'],
] as const

/** One with a long title and a picture. */
const picnic = [
  '关于组织全体员工及家属参加公司成立十五周年庆祝活动暨秋季团建的通知（请各部门于本周五前报送名单）',
  '集合地点见下图，请准时到达。</p><img src="/files/shop-banner-1.png"><p>人力资源部',
] as const

export const bulletins = collection<Bulletin>('bulletin', (company) =>
  many(23, (index) => {
    const [title, text] = index === 7 ? picnic : pick(notices, index)
    const createEmp = someone(company, index % 2 ? 'FINANCE' : 'BOSS').name
    // The text goes in unescaped, so the picnic text can close its paragraph, show a picture and
    // open another one. Dates step back six days at a time: index 0 is 1 day old, index 22 is 133.
    return { title, createTime: daysAgo(index * 6 + 1, '08:40'), createEmp, content: `<p>各位同事：</p><p>${text}</p>` }
  }),
)
