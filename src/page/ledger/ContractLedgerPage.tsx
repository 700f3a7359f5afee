/*
 * Supplies the shared LedgerPage with what is particular to contracts: for settlements and for
 * invoices a request for the sum and one for a page of rows. The sum depends on the type alone,
 * while the page request passes on whatever LedgerPage asks.
 */
import { getContracDetail } from '@/page/contract/ContractDetailActions'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import { LedgerPage } from './LedgerPage'
import type { Ledger } from './LedgerPage'

const ledger: Ledger = {
  title: '合同台账',
  ranking: '合同排行',
  sources: {
    Ledger_Project_Settle: {
      sum: (type) => Api.getContractLederSettleSum({ type }),
      page: (asked) => Api.getContractLederSettleList(asked),
    },
    Ledger_Project_Invoice: {
      sum: (type) => Api.getContractLederInvoiceTotalSum({ type }),
      page: (asked) => Api.getContractLederInvoiceList(asked),
    },
  },
  // The first call binds the row and the screen; the function it returns starts the dispatch.
  open:
    ({ id, shortName = '' }, _shown, screen) =>
    () =>
      screen.dispatch(getContracDetail(id, Constants.Approval_Mine_Apply, shortName, true, screen)),
}

/** How far the contracts are settled and invoiced. */
export const ContractLedgerPage = () => <LedgerPage ledger={ledger} />
