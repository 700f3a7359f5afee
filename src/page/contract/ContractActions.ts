import { ask, reading } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { AuditedDetail } from '@/service/endpoints/approvalApi'
import type { Thunk } from '@/store/createAppStore'

type ContractOpener = Pick<Screen<{ showContractDetailEdit?: boolean }>, 'state' | 'navigation'>

/** Reads a contract with its approval, then opens a page with it. */
const opening =
  (id: number, open: (approvalDetail: AuditedDetail) => void): Thunk =>
  () =>
    ask(() => Api.getContractApprovalDetail(undefined, `${id}/audit`), { ...reading, done: open })

/** The contract itself. Pages whose state says so let it be edited there. */
export const getContracDetail = (
  id: number,
  type: string,
  navTitle: string,
  showPlanBalanceDetail: boolean,
  screen: ContractOpener,
) =>
  opening(id, (approvalDetail) =>
    screen.navigation.navigate('ContractDetail', {
      type,
      navTitle,
      showPlanBalanceDetail,
      showEdit: !!screen.state.showContractDetailEdit,
      approvalDetail,
    }),
  )

/** The contract as it is to be approved. */
export const getContractApprovalDetail = (
  id: number,
  type: string,
  navTitle: string,
  { navigation }: Pick<Screen, 'navigation'>,
) => opening(id, (approvalDetail) => navigation.push('ContractApprovalDetail', { type, navTitle, approvalDetail }))
