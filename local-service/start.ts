/*
 * Puts the service back to its starting state: memory is emptied, companies and loose accounts are
 * added, then each company gets its records. Every company passes through the same loop, but demo
 * orders, write-offs, files and the payment password are only for those marked `demo`.
 */
import { beginNews, allRecords } from './collections'
import { addCompany, companies } from './companies'
import { addDemoOrders } from './data/demoOrders'
import { addDemoWriteOffs } from './data/demoWriteOffs'
import { demoPassword, demoPayPassword } from './data/staff'
import { daysAgo } from './demo'
import { storeDemoFiles } from './files'
import { forgetAll } from './memory'
import { openDueOrders } from './orders'
import { setPayPassword } from './payPasswords'
import { addAccount, someone } from './people'

const demoCompanies = [
  { code: 'hengyu', name: '衡屿建设', fullName: '浙江衡屿建设工程有限公司', logo: 'logo-1.png' },
  { code: 'qimu', name: '栖木装饰', fullName: '杭州栖木装饰工程有限公司', logo: 'logo-2.png' },
]
/** Companies that one can find and ask to join. */
const otherCompanies = [
  { code: 'lanchuan', name: '澜川商贸', fullName: '宁波澜川商贸有限公司', logo: 'logo-3.png' },
  { code: 'muyun', name: '牧云科技', fullName: '杭州牧云信息科技有限公司', logo: '' },
  { code: 'songhe', name: '松禾设计', fullName: '杭州松禾建筑设计有限公司', logo: '' },
]

/** Forgets everything that happened and begins with fresh demo data. */
export function startOver() {
  // Has to come first, or it would wipe what the lines below add.
  forgetAll()
  const open = (company: (typeof demoCompanies)[number], demo: boolean) =>
    addCompany({ ...company, demo, serviceTel: '0571-88000000', registTime: daysAgo(1100, '00:00') })
  for (const company of demoCompanies) open(company, true)
  for (const company of otherCompanies) open(company, false)
  // A copy of the companies as they are now, so it must be taken after both loops have added
  // theirs.
  const all = [...companies.values()]
  addAccount('13800000006', { name: '郑可欣', password: demoPassword })
  addAccount('13800000007', { password: demoPassword })
  storeDemoFiles(all.filter(({ demo }) => demo))
  for (const company of all) {
    allRecords(company)
    openDueOrders(company)
    if (company.demo) addDemoOrders(company)
    if (company.demo) addDemoWriteOffs(company)
    if (company.demo) setPayPassword(someone(company, 'FINANCE'), demoPayPassword)
    // Comes after the demo orders and write-offs, so those are already in place when the news
    // begins.
    beginNews(company)
  }
}
