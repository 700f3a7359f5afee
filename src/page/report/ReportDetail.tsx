/*
 * Lists the documents behind one row of a report and opens the one that is tapped. Both exported
 * screens render the same component; the personal one adds its report type to each request and has
 * business cards show another date. The kind is derived from the screen's params and decides both
 * the texts of a card and the way its document is opened.
 */
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { getInvoiceDetail } from '@/page/invoice/ReceiptActions'
import { openReported } from '@/page/order/orderSource'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ReportDocument } from '@/service/endpoints/reportDetailApi'
import { Tool } from '@/service/Tool'
import { ReportCard } from './ReportCard'
import type { DetailQuery, ReportKind } from './reportKinds'
import { askDocuments, kindOf } from './reportPages'
import { useFigureList } from './useFigureList'

const { Report_Personal_Type, Approval_Other, Invoice_Property_IN, Order_PRUCHASE, Order_Raw } = Constants

/** The documents that make up one row of a company report. */
export const CompanyReportDetail = () => <ReportDetail />

/** The same for a row of the user's own report. */
export const PersonalReportDetail = () => <ReportDetail reportType={Report_Personal_Type} />

function ReportDetail({ reportType }: Pick<DetailQuery, 'reportType'>) {
  // The report type is spread in last, so it wins over one in the query. When the prop is
  // undefined the spread adds nothing.
  const { list, screen } = useFigureList<ReportDocument, DetailQuery>((query) =>
    askDocuments({ ...query, ...(reportType && { reportType }) }),
  )
  const { navTitle, action, ...split } = screen.params
  const kind = kindOf(split)
  return (
    <Page title={navTitle || '详情'}>
      <RefreshListView
        {...list}
        renderItem={(row) => (
          <ReportCard
            {...textsOf(row, kind, reportType === Report_Personal_Type)}
            remark={row.remark}
            open={() => openDocument(row, kind, action, screen)}
          />
        )}
      />
    </Page>
  )
}

/**
 * A missing time gives an empty text instead of a date.
 */
const dayOf = (time: number | undefined) => (time ? Tool.getDate(time, 'yyyy-MM-dd') : '')

/** What a card says depends on the report that it stands in. */
function textsOf(row: ReportDocument, kind: ReportKind | undefined, isOwn: boolean) {
  const { title, creator, updateTime, totalAmount: amount } = row
  switch (kind) {
    case 'Report_Type_Project':
      return { title, aside: creator, amount }
    case 'Report_Type_Contract':
      return { title, aside: dayOf(updateTime), amount }
    case 'Report_Type_Purchase':
      return { title: row.specification, aside: creator, amount }
    case 'Report_Type_Business':
      return { title, aside: dayOf(isOwn ? row.day : updateTime), amount }
    case 'Report_Type_Invoice': {
      // An incoming invoice is titled with its seller, any other with its buyer.
      const party = row.property === Invoice_Property_IN ? row.seller : row.buyer
      return { title: party, aside: dayOf(row.billingDate), amount: row.total }
    }
    // An undefined kind ends up here too. The row's own type then decides between the creator and
    // the day of the update.
    default:
      return { title, aside: row.type === Order_PRUCHASE ? creator : dayOf(updateTime), amount }
  }
}

function openDocument(
  { id = 0, objectId = 0, type }: ReportDocument,
  kind: ReportKind | undefined,
  action: DetailQuery['action'],
  screen: Screen,
) {
  switch (kind) {
    case 'Report_Type_Invoice':
      return screen.dispatch(getInvoiceDetail(id, Approval_Other, '', screen))
    case 'Report_Type_Purchase':
      // Only Order_Raw and 'SHEET' keep their own type; any other type is opened as
      // Order_PRUCHASE.
      return openReported([Order_Raw, 'SHEET'].includes(type ?? '') ? type : Order_PRUCHASE, id, action, screen)
    case 'Report_Type_Contract':
      return openReported(type, id, action, screen)
    // These rows are opened by objectId, while the cases above use the row's own id. Either falls
    // back to 0 when it is missing.
    default:
      return openReported(type, objectId, action, screen)
  }
}
