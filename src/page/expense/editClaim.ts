import type { Screen } from '@/screen/useScreen'
import type { ExpenseDetailData } from '@/service/endpoints/reimburseApi'
import { Tool } from '@/service/Tool'

/** Opens the form for a claim that came back. Very old ones lack their invoices, without which none is filed. */
export const editClaim = (
  detailData: ExpenseDetailData,
  { navigation }: Pick<Screen, 'navigation'>,
  refreshDetail: () => void = () => {},
) =>
  detailData.receipts
    ? navigation.push('EditExpense', { detailData, refreshDetail })
    : Tool.showToast('旧数据无法编辑，请重新提交')
