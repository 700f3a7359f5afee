/*
 * Shows one request with its payment data and attachments on a document page. The route brings
 * either the detail already read or an id alone; in the second case the detail is loaded first,
 * and both ways end in Request. That component keeps the detail in its screen state, so a refresh
 * after editing can replace it.
 */
import { InfoColumn } from '@/attachment/InfoColumn'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import { AccountRows } from '@/component/row/AccountRows'
import { FormRow } from '@/component/row/FormRow'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { DocumentPage } from '@/page/approval/DocumentPage'
import { isReturned } from '@/page/approval/standing'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'
import type { BusinessPayDetailData } from '@/service/endpoints/businessApi'
import { toThousands } from '@/service/money'
import { StatusTool } from '@/service/StatusTool'
import { Tool } from '@/service/Tool'
import type { ShownRequest } from '../routes'
import { readRequest } from './requestActions'
import type { RequestKind } from './requestKinds'

interface RequestDetailProps {
  kind: RequestKind
  /** Opens the form that changes the request. */
  edit: (detailData: BusinessPayDetailData, refreshDetail: () => void) => void
}

/** A request of the older forms, read already or found by its id alone. */
export function RequestDetail(props: RequestDetailProps) {
  // The two forms of the parameters are told apart by the presence of approvalDetail, and each
  // names its id differently: progressId beside a detail, businessPayId alone.
  const [, { params }] = useScreen<object, ShownRequest>({})
  if ('approvalDetail' in params) return <Request {...props} id={params.progressId} detail={params.approvalDetail} />
  return <UnreadRequest {...props} id={params.businessPayId} />
}

/**
 * Kept apart from RequestDetail so that its loading hook runs only when there is something to
 * load.
 */
function UnreadRequest(props: RequestDetailProps & { id: Id }) {
  const { data, covers } = useLoaded(() => Api.businessApproval(undefined, `${props.id}/audit`))
  // Until there is data, the page shows the covers of useLoaded. Request is mounted only with a
  // detail, so it needs no case for a missing one.
  return data ? <Request {...props} detail={data} /> : <Page>{covers}</Page>
}

function Request({ kind, edit, id, detail }: RequestDetailProps & { id: Id; detail: BusinessPayDetailData }) {
  // The detail passed in is the starting value; from then on the state is what the page shows.
  const [{ approvalDetail }, screen] = useScreen({ approvalDetail: detail })
  const { dealing, process, documents, dataSet } = approvalDetail
  // Reads the same id again and puts the answer into the state. It is handed to the edit form,
  // which can call it once the request has changed. Editing is offered only for a returned
  // request, and the form gets the detail held at the time of the press, not the one first opened.
  const refresh = () => void screen.dispatch(readRequest(id, (approvalDetail) => screen.setState({ approvalDetail })))
  return (
    <DocumentPage
      screen={screen}
      title={dealing.title}
      edit={isReturned(process) && (() => edit(screen.state.approvalDetail, refresh))}
      tabs={[
        [
          '基本信息',
          <InfoColumn key="info" documents={documents}>
            <FormRow name="提报时间" value={Tool.getDate(dealing.createTime, 'yyyy-MM-dd hh:mm:ss')} />
            <FormRow name="业务事由" value={dealing.title} />
            <FormRow name="所属项目" value={dealing.proj} />
            <FormRow name="付款金额（元）" value={toThousands(dealing.amount)} valueColor={Color.themeColor} />
            <FormRow name={kind.payee} value={dealing.client} />
            <FormRow name="出借单位" value={dataSet} />
            <FormRow name={kind.day} value={Tool.getDate(dealing.day, 'yyyy-MM-dd') || '-'} />
            <FormRow name="申请人" value={dealing.creator} />
            {process && <FormRow name="审批编号" value={process.id} />}
            <FormRow name="支付方式" value={StatusTool.getTradeType(dealing.tradeType)} />
            <AccountRows
              tradeType={dealing.tradeType}
              account={dealing.payeeAccount}
              bank={dealing.payeeBank}
              branch={dealing.payeeBranch}
            />
            <WrapFormRow name="备注" value={dealing.remark} />
          </InfoColumn>,
        ],
      ]}
    />
  )
}
