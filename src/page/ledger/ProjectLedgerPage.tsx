/*
 * Sets up the shared ledger page for projects, with a pair of requests for settling and another
 * for invoicing.
 */
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import { LedgerPage } from './LedgerPage'
import type { Ledger } from './LedgerPage'

/**
 * The keys under `sources` have to equal the kinds the filter can choose, since the page finds its
 * requests by them.
 */
const ledger: Ledger = {
  title: '项目台账',
  ranking: '项目排行',
  sources: {
    Ledger_Project_Settle: {
      // The page hands over the bare direction, which is wrapped here because the request takes an
      // object.
      sum: (type) => Api.getProjectLederSettleSum({ type }),
      page: (asked) => Api.getProjectLederSettleList(asked),
    },
    Ledger_Project_Invoice: {
      sum: (type) => Api.getProjectLederInvoiceTotalSum({ type }),
      page: (asked) => Api.getProjectLederInvoiceList(asked),
    },
  },
  // Only what has been settled can be taken apart.
  open: (item, { type, kind: action, isDone }, { navigation }) =>
    isDone && action === Constants.Ledger_Project_Settle
      ? () => navigation.push('ProjectLedgerDetail', { item, navtitle: item.shortName, type, action })
      : undefined,
}

/** How far the projects are settled and invoiced. */
export const ProjectLedgerPage = () => <LedgerPage ledger={ledger} />
