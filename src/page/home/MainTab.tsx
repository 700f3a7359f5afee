import { Color } from '@/service/Color'
import { areaTabs } from './areaTabs'
import { createTabs } from './createTabs'
import { HomePage } from './HomePage'
import { ReportTabPage } from './ReportTabPage'

const { Approval, Contacts, Mine } = areaTabs

/** What a signed-in user works in, whatever their role. */
export const MainTab = createTabs({ Home: HomePage, Approval, Report: ReportTabPage, Contacts, Mine }, Color.themeColor)
export const BossTab = MainTab
