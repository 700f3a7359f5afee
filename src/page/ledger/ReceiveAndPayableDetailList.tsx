/*
 * Lists the open documents filed under one name and opens a tapped one in the way its source calls
 * for. The name and the direction come from the route and go into each page request. A table maps
 * the source of a document to the action that fetches it, and the screen dispatches that action.
 */
import { RefreshListView } from '@/component/list/RefreshListView'
import { submittedFor } from '@/component/list/rowTexts'
import { Page } from '@/component/page/Page'
import { getBillingDetail } from '@/page/chargeup/BillingActions'
import { getContracDetail } from '@/page/contract/ContractDetailActions'
import { getInvoiceDetail } from '@/page/invoice/ReceiptActions'
import { getBusinessPayDetail } from '@/page/payment/pay/BusinessPayActions'
import { ReportCard } from '@/page/report/ReportCard'
import { useFigureList } from '@/page/report/useFigureList'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { OpenDocument } from '@/service/endpoints/assetApi'
import { Tool } from '@/service/Tool'
import type { LedgerRoutes } from './routes'
import { shortened } from './shortened'

const { Approval_Other } = Constants

/**
 * Stands apart from the table because two sources share it and the type of the table is taken from
 * its result.
 */
const payment = (id: Id, screen: Screen) => getBusinessPayDetail(id, Approval_Other, '', screen)
/**
 * The keys are the values of `source` that can be opened. A new kind of document needs an entry
 * here, or its card has no `open`.
 */
const ways: Record<string, ((id: Id, screen: Screen) => ReturnType<typeof payment>) | undefined> = {
  BORROW: payment,
  DRAWMONEY: payment,
  CONTRACT: (id, screen) => getContracDetail(id, Approval_Other, '', false, screen),
  RECEIPT: (id, screen) => getInvoiceDetail(id, Approval_Other, '', screen),
  CHARGE_UP: (id, screen) => getBillingDetail(id, true, screen),
}

/** The documents that stand open under one name. */
export function ReceiveAndPayableDetailList() {
  const { list, screen } = useFigureList<OpenDocument, LedgerRoutes['ReceiveAndPayableDetailList']>(
    ({ item: { name }, action }) =>
      (paging) =>
        Api.getTarapRankDetail({ action, name, ...paging }),
  )
  // Gives the card a function to call on a tap, or undefined where the source has no entry.
  const opener = ({ source = '', sourceId }: OpenDocument) => {
    // The check for an own key matters: a source named `toString` would otherwise find the
    // function every object inherits.
    const way = Object.hasOwn(ways, source) ? ways[source] : undefined
    return way && (() => void screen.dispatch(way(sourceId, screen)))
  }
  // The time on a card comes from the milliseconds since `createTime`: a document made an hour ago
  // passes 3600000 on. Without a `createTime` the difference is about 0.
  return (
    <Page title={screen.params.item.name || '详情'}>
      <RefreshListView
        {...list}
        renderItem={(document) => (
          <ReportCard
            {...document}
            remark={shortened(document.remark, 6) || '无备注'}
            time={submittedFor(Tool.getDateStr(Date.now() - (document.createTime ?? Date.now())), '已挂账')}
            open={opener(document)}
          />
        )}
      />
    </Page>
  )
}
