import { documentSubmitted } from '@/page/approval/form/documentSubmitted'
import { fileOnce } from '@/page/approval/form/fileOnce'
import { getFollowData } from '@/page/mine/PersonalActions'
import { ask, readErrors } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import { DateTool } from '@/service/DateTool'
import type {
  ContractAuditDetail,
  ContractBalanceDetail,
  ContractChangeLogEntry,
  ContractChangesSent,
  NewContractSent,
} from '@/service/endpoints/contractApi'
import type { FollowedContract } from '@/service/endpoints/userApi'
import type { Dispatch, Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import type { ContractFilters } from '@/store/rowTypes'
import { follows } from './follows'

/** Loads the contracts that the user may read. */
export const getContractList =
  (page: number, held: FollowedContract[], filters: ContractFilters = {}): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetContractList', filters),
      ask(paging) {
        const { labelId, type, beginDate, endDate } = filters
        const days = { beginTime: DateTool.getDayStart(beginDate), endTime: DateTool.getDayEnd(endDate) }
        return Api.getContractListWithLabel({ ...paging, type, labelId: type ? '' : labelId, ...days })
      },
    })

/** Something happened to a contract elsewhere: the list starts over under the filters that it was last asked with. */
export const loadContractsAgain = (): Thunk => (dispatch, getState) =>
  dispatch(getContractList(1, [], getState().contractReducer.filters))

export const setContractListFooter = (showFoot: FootState) => ({ type: ActionTypes.SetContractListFooter, showFoot })

export const followContract = follows('contractReducer', Api.followContract, true)
export const unFollowContract = follows('contractReducer', Api.unFollowContract, false)

/** Loads who changed what in a contract. */
export const getChangeLogList =
  (contrId: number, page: number, held: ContractChangeLogEntry[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetContractChangeLog'),
      ask: (paging) => Api.getContractChangeLog({ contrId, ...paging }, `${contrId}/log/page`),
    })

export const setContractLogFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetContractChangeLogFooter,
  showFoot,
})

/** Takes away the log of the contract that was seen before. */
export const emptyContractLog = () => ({
  type: ActionTypes.GetContractChangeLogSuc,
  logList: [],
  page: 1,
  showFoot: 0 as const,
  showException: false,
  showReload: false,
  exceptionInfo: '',
  exceptionIcon: null,
})

interface ContractForm<Params> {
  submitSucMenu: { show(text?: string): void }
  dispatch: Dispatch
  params: Params
}
const submitErrors = { fault: Constants.No_net }

export const newContract =
  (contract: NewContractSent, screen: ContractForm<{ refreshContractList?: () => void } | undefined>): Thunk =>
  () =>
    ask(() => fileOnce(screen, () => Api.newContract(contract)), {
      ...submitErrors,
      done() {
        documentSubmitted(screen)
        screen.params?.refreshContractList?.()
      },
    })

export const modifyContract =
  (changes: ContractChangesSent, screen: ContractForm<{ refreshContractDetail?: () => void }>): Thunk =>
  (dispatch) =>
    ask(() => fileOnce(screen, () => Api.modifyContract(changes)), {
      ...submitErrors,
      done() {
        screen.params.refreshContractDetail?.()
        void dispatch(loadContractsAgain())
        void dispatch(getFollowData())
        documentSubmitted(screen)
      },
    })

interface Opener {
  navigation: Pick<Screen['navigation'], 'push'>
}

/** Reads a contract with its approval, then opens a page with it. */
const readApproval =
  (id: number, open: (approvalDetail: ContractAuditDetail) => void): Thunk =>
  () =>
    ask(() => Api.getContractApprovalDetail(undefined, `${id}/audit`), { ...readErrors, done: open })

/** The contract itself. Pages whose state says so let it be edited there. */
export const getContracDetail = (
  id: number,
  type: string,
  navTitle: string,
  showPlanBalanceDetail: boolean,
  { navigation, state }: Pick<Screen, 'navigation' | 'state'>,
) =>
  readApproval(id, (approvalDetail) =>
    navigation.push('ContractDetail', {
      type,
      navTitle,
      showPlanBalanceDetail,
      showEdit: !!(state as { showContractDetailEdit?: boolean }).showContractDetailEdit,
      approvalDetail,
    }),
  )

/** Reads the contract anew that a page shows. */
export const refreshContracDetail =
  (id: number, screen: Pick<Screen<{ approvalDetail: ContractAuditDetail }>, 'setState'>): Thunk =>
  () =>
    ask(() => Api.getContractApprovalDetail(undefined, `${id}/audit`), {
      ...readErrors,
      done: (approvalDetail) => screen.setState({ approvalDetail }),
    })

/** The contract as it is to be approved. */
export const getContractApprovalDetail = (id: number, type: string, navTitle: string, { navigation }: Opener) =>
  readApproval(id, (approvalDetail) => navigation.push('ContractApprovalDetail', { type, navTitle, approvalDetail }))

interface OpenedBalance {
  type: string
  navTitle: string
  /** The page leads on to the contract. */
  showContract: boolean
  approvalDetail: ContractBalanceDetail
}

/** Reads what a contract pays or brings in, then opens a page with it. */
const opensBalance =
  (open: (navigation: Opener['navigation'], params: OpenedBalance) => void) =>
  (id: number, type: string, navTitle: string, showContract: boolean, { navigation }: Opener): Thunk =>
  () =>
    ask(() => Api.getContractPayApprovalDetail(undefined, `${id}/auditv3`), {
      ...readErrors,
      done: (approvalDetail) => open(navigation, { type, navTitle, showContract, approvalDetail }),
    })

export const getContractPayApprovalDetail = opensBalance((navigation, params) =>
  navigation.push('ContractPayApprovalDetail', params),
)
export const getContractGainDetail = opensBalance((navigation, params) =>
  navigation.push('ContractGainDetail', { ...params }),
)
