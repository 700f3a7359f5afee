import { ask, reading } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ContractAuditDetail, ContractBalanceDetail } from '@/service/endpoints/contractApi'
import type { Thunk } from '@/store/createAppStore'

type Opener = Pick<Screen, 'navigation'>

/** Reads a contract with its approval, then opens a page with it. */
const opening =
  (id: number, open: (approvalDetail: ContractAuditDetail) => void): Thunk =>
  () =>
    ask(() => Api.getContractApprovalDetail(undefined, `${id}/audit`), { ...reading, done: open })

/** The contract itself. Pages whose state says so let it be edited there. */
export const getContracDetail = (
  id: number,
  type: string,
  navTitle: string,
  showPlanBalanceDetail: boolean,
  { navigation, state }: Pick<Screen, 'navigation' | 'state'>,
) =>
  opening(id, (approvalDetail) =>
    navigation.push('ContractDetail', {
      type,
      navTitle,
      showPlanBalanceDetail,
      showEdit: !!(state as { showContractDetailEdit?: boolean }).showContractDetailEdit,
      approvalDetail,
    }),
  )

/** The contract as it is to be approved. */
export const getContractApprovalDetail = (id: number, type: string, navTitle: string, { navigation }: Opener) =>
  opening(id, (approvalDetail) => navigation.push('ContractApprovalDetail', { type, navTitle, approvalDetail }))

interface OpenedBalance {
  type: string
  navTitle: string
  /** The page leads on to the contract. */
  showContract: boolean
  approvalDetail: ContractBalanceDetail
}

/** Reads what a contract pays or brings in, then opens a page with it. */
const opensBalance =
  (open: (navigation: Screen['navigation'], params: OpenedBalance) => void) =>
  (id: number, type: string, navTitle: string, showContract: boolean, { navigation }: Opener): Thunk =>
  () =>
    ask(() => Api.getContractPayApprovalDetail(undefined, `${id}/auditv3`), {
      ...reading,
      done: (approvalDetail) => open(navigation, { type, navTitle, showContract, approvalDetail }),
    })

export const getContractPayApprovalDetail = opensBalance((navigation, params) =>
  navigation.push('ContractPayApprovalDetail', params),
)
export const getContractGainDetail = opensBalance((navigation, params) =>
  navigation.push('ContractGainDetail', { ...params }),
)
