import { opensApproval } from '@/page/approval/opensApproval'
import { ask, readErrors } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import type { ContractAuditDetail, ContractBalanceDetail } from '@/service/endpoints/contractApi'
import type { Thunk } from '@/store/createAppStore'

interface Opener {
  navigation: Pick<Screen['navigation'], 'push'>
}

export const readContract = (id: Id) => Api.getContractApprovalDetail(undefined, `${id}/audit`)

/** The contract itself. Pages whose state says so let it be edited there. */
export const getContracDetail =
  (
    id: Id,
    type: string,
    navTitle: string,
    showPlanBalanceDetail: boolean,
    { navigation, state }: Pick<Screen, 'navigation' | 'state'>,
  ): Thunk =>
  () =>
    ask(() => readContract(id), {
      ...readErrors,
      done(approvalDetail) {
        const showEdit = !!(state as { showContractDetailEdit?: boolean }).showContractDetailEdit
        navigation.push('ContractDetail', { type, navTitle, showPlanBalanceDetail, showEdit, approvalDetail })
      },
    })

/** Reads the contract anew that a page shows. */
export const refreshContracDetail =
  (id: Id, screen: Pick<Screen<{ approvalDetail: ContractAuditDetail }>, 'setState'>): Thunk =>
  () =>
    ask(() => readContract(id), { ...readErrors, done: (approvalDetail) => screen.setState({ approvalDetail }) })

/** The contract as it is to be approved. */
export const getContractApprovalDetail = opensApproval(readContract, (navigation, params) =>
  navigation.push('ContractApprovalDetail', params),
)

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
  (id: Id, type: string, navTitle: string, showContract: boolean, { navigation }: Opener): Thunk =>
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
