import { ask } from '@/screen/ask'
import { confirm } from '@/screen/forms'
import type { ApiReply } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { FeeCheckResult } from '@/service/endpoints/businessApi'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'

/** Asks whether the amount keeps to the fee standard, and goes on if it may be asked for. */
export const checkFee =
  (check: () => Promise<ApiReply<FeeCheckResult | null>>, submit: () => unknown): Thunk =>
  () =>
    ask(check, {
      failed: Constants.Net_Err,
      fault: Constants.No_net,
      done(result, said) {
        if (!result) return Tool.showToast(said || '检查超标出错')
        const { isExceed, isBlock, msg } = result
        if (!isExceed) return submit()
        if (isBlock) Tool.showToast(msg || '您的金额受限，禁止提交')
        else confirm(msg || '您的金额已超标，是否继续提交', submit)
      },
    })
