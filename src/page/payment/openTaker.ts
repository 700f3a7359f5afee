import { ask, readErrors } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { refusalText } from '@/service/ApiReply'
import type { ApiReply, Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { Thunk } from '@/store/createAppStore'

type Opener = Pick<Screen, 'navigation'>

/** Opens a document of one kind or, where there is none with that id, one that the company has made up itself. */
const opens =
  <Detail>(
    id: Id,
    { navigation }: Opener,
    read: (none: undefined, path: string) => Promise<ApiReply<Detail>>,
    open: (approvalDetail: Detail) => void,
  ): Thunk =>
  () =>
    ask<Detail | null>(
      () =>
        read(undefined, `${id}/audit/v2`).catch((failure: unknown) => {
          if (refusalText(failure)) return { code: Constants.HttpSuc, data: null }
          throw failure
        }),
      {
        ...readErrors,
        needsData: false,
        failed: Constants.Net_Err,
        done: (detail) => (detail ? open(detail) : navigation.push('BillDetailPage', { id })),
      },
    )

/** Opens the payment or other document that has taken a record or an order. */
export const openTaker = (id: Id, opener: Opener) =>
  opens(id, opener, Api.businessApproval, (approvalDetail) =>
    opener.navigation.push('BusinessPayDetail', { label: '', progressId: id, type: '', navTitle: '', approvalDetail }),
  )

/** Opens the claim or other document that has taken a record or a trip. */
export const openClaimant = (id: Id, opener: Opener) =>
  opens(id, opener, Api.getExpenseDetail, (approvalDetail) =>
    opener.navigation.push('ExpenseDetail', { progressId: id, approvalDetail }),
  )
