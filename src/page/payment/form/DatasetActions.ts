import type { BottomListMenuHandle } from '@/component/popup/BottomListMenu'
import { ask, askRows, noErrors } from '@/screen/ask'
import { ActionTypes } from '@/service/ActionTypes'
import { Api } from '@/service/Api'
import type { AccountingSet } from '@/service/endpoints/datasetApi'
import type { Thunk } from '@/store/createAppStore'

const none = '未查询到账套信息'

/** Puts the accounting sets into the store and opens the page's menu with them. */
export const getDatasetList =
  (screen: { companyFormMenu?: BottomListMenuHandle<AccountingSet> }): Thunk =>
  (dispatch) =>
    askRows(
      () => Api.getDataset(),
      none,
      (datasetList) => {
        dispatch({ type: ActionTypes.GetDatasetListSuc, datasetList })
        screen.companyFormMenu?.show(datasetList, 'name')
      },
      { fault: none },
    )

/** Fills in the first accounting set of a new form. Without one it is filled in by hand. */
export const getFirstDataset =
  (screen: { setState(patch: { fromCompany: AccountingSet }): void }): Thunk =>
  () =>
    ask(() => Api.getDataset(), {
      ...noErrors,
      hud: false,
      done(sets) {
        if (sets?.[0]) screen.setState({ fromCompany: sets[0] })
      },
    })
