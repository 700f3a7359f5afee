import { ask } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'

/** Opens a repayment; `index` is its place among the others of the same money. */
export const getRepaymentDetail =
  (id: number, index: number, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.repaymentDetail(undefined, `${id}/v2`), {
      ...{ failed: '请求出错，稍后重试', fault: Constants.Net_Err },
      done(detailData, msg) {
        if (detailData) navigation.push('RepaymentDetail', { detailData, index })
        else Tool.showToast(msg || '未查询到相关数据')
      },
    })
