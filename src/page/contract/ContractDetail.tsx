/*
 * Shows a contract that was read before the page opened and arrives in the route parameters. It is
 * kept in the screen's state, so that a new reading after an edit can replace it and redraw the
 * rows. The page itself decides whether editing is offered and leaves the frame to DocumentPage.
 */
import { InfoColumn } from '@/attachment/InfoColumn'
import { DocumentPage } from '@/page/approval/DocumentPage'
import { useScreen } from '@/screen/useScreen'
import { useUserAuthes } from '@/screen/useUser'
import { AuthTool } from '@/service/AuthTool'
import { Constants } from '@/service/Constants/Constants'
import { refreshContracDetail } from './ContractDetailActions'
import { ContractRows } from './ContractRows'
import type { ContractRoutes } from './routes'

type Params = ContractRoutes['ContractDetail']

/** A contract as it stands. */
export function ContractDetail() {
  // The parameter is only the starting value. Draw from the state, as the parameter still holds
  // the old reading after a refresh.
  const [{ approvalDetail }, screen] = useScreen(({ approvalDetail }: Params) => ({ approvalDetail }))
  const { type, showPlanBalanceDetail, showEdit } = screen.params
  const { contract, documents } = approvalDetail
  const mayWrite = AuthTool.getWriteAuth(useUserAuthes(), 'contract')
  // Either a function or a falsy value. Write access, the opener's showEdit and a contract must
  // all be there, and a contract with status AUDIT cannot be edited even then.
  const edit =
    mayWrite &&
    showEdit &&
    !!contract &&
    contract.status !== Constants.AUDIT &&
    (() =>
      screen.navigation.push('EditContract', {
        detailData: approvalDetail,
        // Reads the same contract again by its id and puts the answer into this screen's state.
        refreshContractDetail: () => void screen.dispatch(refreshContracDetail(contract.id, screen)),
      }))
  return (
    <DocumentPage
      screen={screen}
      title={contract?.shortName}
      edit={edit}
      tabs={[
        [
          '基本信息',
          <InfoColumn key="info" documents={documents}>
            {(bringEnd) => (
              <ContractRows
                detail={approvalDetail}
                screen={screen}
                readers="查看"
                openPlan={(planItem) =>
                  screen.navigation.push('ContractPlanDetail', {
                    type,
                    planItem,
                    showPlanBalanceDetail,
                    approvalDetail,
                  })
                }
                bringEnd={bringEnd}
              />
            )}
          </InfoColumn>,
        ],
      ]}
    />
  )
}
