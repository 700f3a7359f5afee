import type { Navigation } from '@/screen/navigation'
import type { Id } from '@/service/ApiReply'
import { Tool } from '@/service/Tool'

/** Opens a report; the home page and the lists may know of one that is not written yet. */
export function openCashFlowReport({ push }: Navigation, report?: { id?: Id; weekly?: boolean } | null) {
  if (!report?.id) return Tool.showToast('暂无报表数据')
  push(report.weekly ? 'CashFlowWeeklyDetail' : 'CashFlowDailyDetail', { id: report.id })
}
