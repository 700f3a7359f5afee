import { areaTabs } from './areaTabs'
import { createTabs } from './createTabs'

const { Approval, Contacts, Mine } = areaTabs
const tint = '#1481FF'

export const EmployeeTab = createTabs({ Home: null, Approval, Work: null, Contacts, Mine }, tint)
export const FinanceTab = createTabs({ Home: null, Approval, Work: null, Contacts, Mine }, tint)
