import { deciding } from '@/page/approval/ApprovalActions'
import { ask } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'

/** Closes entries of an order that will not be paid or collected, then the page that shows it. */
export const getOrderRefusePay =
  (
    id: number,
    itemIds: number[],
    reason: string,
    { params, navigation }: Pick<Screen<object, { refreshList?: () => void }>, 'params' | 'navigation'>,
  ): Thunk =>
  () =>
    ask(() => Api.refusePay({ id, itemIds, reason }), {
      ...{ ...deciding, toast: Tool.showErrorToast },
      done() {
        Tool.showSucToast('操作成功')
        params.refreshList?.()
        navigation.goBack()
      },
    })
