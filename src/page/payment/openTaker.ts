import { ask, readErrors } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { refusalText } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { Thunk } from '@/store/createAppStore'

/** Opens the document that has taken a record or an order: a payment, or one that the company has made up itself. */
export const openTaker =
  (id: number, { navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(
      () =>
        Api.businessApproval(undefined, `${id}/audit/v2`).catch((failure: unknown) => {
          if (refusalText(failure)) return { code: Constants.HttpSuc, data: null }
          throw failure
        }),
      {
        ...readErrors,
        needsData: false,
        failed: Constants.Net_Err,
        done(approvalDetail) {
          if (!approvalDetail) return navigation.push('BillDetailPage', { id })
          navigation.push('BusinessPayDetail', { label: '', progressId: id, type: '', navTitle: '', approvalDetail })
        },
      },
    )
