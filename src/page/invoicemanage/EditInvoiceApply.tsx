/*
 * Loads the stored application and opens the shared form with it. The form is mounted only once
 * the application is there, because it takes its starting values from `start`; until then, or if
 * there is none, the page shows the covers.
 */
import { changeOf, toDocument } from '@/attachment/files'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import { ApplyForm } from './ApplyForm'
import type { ApplyFormKind } from './ApplyForm'
import { editInvoiceInfoApply } from './CorpInvoiceActions'
import type { InvoiceManageRoutes } from './routes'

type Params = InvoiceManageRoutes['EditInvoiceApply']

const kind: ApplyFormKind<Params> = {
  offers: ({ invoiceType }) => ({ dedicated: invoiceType === Constants.Invoice_Type_DEDICATED, general: true }),
  // Lines are sent as they stand, and a missing list counts as empty.
  goodsOf: (items = []) => items,
  filesOf: (files) => files.getModifyFile().map(({ response }) => ({ ...changeOf(response), ...toDocument(response) })),
  // The id comes from the route, whatever the form holds.
  send: (application, screen) => editInvoiceInfoApply({ ...application, id: screen.params.receiptData.id }, screen),
}

/** Corrects an application that was rejected or withdrawn. */
export function EditInvoiceApply() {
  const [, { params }] = useScreen<object, Params>({})
  const { data, covers } = useLoaded(() => Api.getInvoiceInfoApplyDetail(undefined, params.receiptData.id), {
    noData: { text: '暂无申请信息', reload: false },
  })
  if (data?.apply) return <ApplyForm kind={kind} start={{ ...data.apply, documents: data.documents ?? [] }} />
  return (
    <Page white title="开票申请">
      {covers}
    </Page>
  )
}
