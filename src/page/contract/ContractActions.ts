/*
 * Actions for the contract list, the change log of one contract, and sending a new or changed
 * contract. The two lists load through `loadPage`, which gets the page, the rows held so far and
 * the slice to fill. Both submissions go through `ask` and `submitOnce`, and their `done` steps
 * refresh the pages that show the contract. `loadContractsAgain` relies on the filters in the
 * store, so it can run without the list page passing them.
 */
import { documentSubmitted } from '@/page/approval/form/documentSubmitted'
import { filed } from '@/page/approval/form/filed'
import { getFollowData } from '@/page/mine/PersonalActions'
import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import { submitOnce } from '@/screen/submitOnce'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { DateTool } from '@/service/DateTool'
import type { ContractChangeLogEntry, ContractChangesSent, NewContractSent } from '@/service/endpoints/contractApi'
import type { FollowedContract } from '@/service/endpoints/userApi'
import { add } from '@/service/money'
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
        // The same filters go to `slicePage` above and into the request, so the list and its
        // stored filters belong together.
        const { labelId, type, beginDate, endDate } = filters
        const days = { beginTime: DateTool.getDayStart(beginDate), endTime: DateTool.getDayEnd(endDate) }
        // A type takes precedence over a label: with both set, `labelId` is sent as an empty
        // string. Without a type the label goes out as it is.
        return Api.getContractListWithLabel({ ...paging, type, labelId: type ? '' : labelId, ...days })
      },
    })

/** Something happened to a contract elsewhere: the list starts over under the filters that it was last asked with. */
export const loadContractsAgain = (): Thunk => (dispatch, getState) =>
  dispatch(getContractList(1, [], getState().contractReducer.filters))

export const setContractListFooter = (showFoot: FootState) => ({ type: ActionTypes.SetContractListFooter, showFoot })

/**
 * The two differ in the call to the service and in the flag that says whether the contract is
 * followed afterwards.
 */
export const followContract = follows('contractReducer', Api.followContract, true)
export const unFollowContract = follows('contractReducer', Api.unFollowContract, false)

/** Loads who changed what in a contract. */
export const getChangeLogList =
  (contrId: Id, page: number, held: ContractChangeLogEntry[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetContractChangeLog'),
      // The id is sent twice, in the parameters and in the path: contract 12 gives `12/log/page`.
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

/**
 * The parts of a screen that a submission uses; `Params` differs because only a new contract may
 * be opened without any.
 */
interface ContractForm<Params> {
  submitSucMenu: { show(text?: string): void }
  dispatch: Dispatch
  params: Params
}
const submitErrors = { fault: Constants.No_net }
/** What its conditions come to may stand for the contract. */
const filedContract = ({ amount, plans }: Pick<NewContractSent, 'amount' | 'plans'>) =>
  filed(
    Constants.Progress_Contract_New,
    amount,
    plans.reduce((sum, plan) => add(sum, plan.amount), 0),
  )

/**
 * `filedContract` passes on the amount and the sum of the plans: plans of 100 and 50.5 come to
 * 150.5, and no plans to 0.
 */
export const newContract =
  (contract: NewContractSent, screen: ContractForm<{ refreshContractList?: () => void } | undefined>): Thunk =>
  () =>
    ask(() => submitOnce(screen, filedContract(contract), Api.newContract, contract), {
      ...submitErrors,
      // Both the params and the callback may be absent, in which case nothing is refreshed.
      done() {
        documentSubmitted(screen)
        screen.params?.refreshContractList?.()
      },
    })

export const modifyContract =
  (changes: ContractChangesSent, screen: ContractForm<{ refreshContractDetail?: () => void }>): Thunk =>
  (dispatch) =>
    ask(() => submitOnce(screen, filedContract(changes), Api.modifyContract, changes), {
      ...submitErrors,
      // A change can show in three places: the detail page, the contract list and the followed
      // contracts. The list starts again at page 1. Neither reload is awaited, so
      // `documentSubmitted` runs without waiting for them.
      done() {
        screen.params.refreshContractDetail?.()
        void dispatch(loadContractsAgain())
        void dispatch(getFollowData())
        documentSubmitted(screen)
      },
    })
