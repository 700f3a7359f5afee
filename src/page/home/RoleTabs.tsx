/*
 * Builds the tab sets for employees and finance, which differ only in their home page; the tabs
 * shared with other roles come from areaTabs.
 */
import { areaTabs } from './areaTabs'
import { createTabs } from './createTabs'
import { EmployeeHome } from './EmployeeHome'
import { FinanceHome } from './FinanceHome'
import { WorkPage } from './workTab/WorkPage'

const { Approval, Contacts, Mine } = areaTabs
const tint = '#1481FF'

export const EmployeeTab = createTabs({ Home: EmployeeHome, Approval, Work: WorkPage, Contacts, Mine }, tint)
export const FinanceTab = createTabs({ Home: FinanceHome, Approval, Work: WorkPage, Contacts, Mine }, tint)
