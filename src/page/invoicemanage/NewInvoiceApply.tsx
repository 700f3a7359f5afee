import { toDocument } from '@/attachment/files'
import { filledLines } from '@/page/receipt/goods'
import { useScreen } from '@/screen/useScreen'
import { newApplication } from './application'
import { ApplyForm } from './ApplyForm'
import type { ApplyFormKind } from './ApplyForm'
import { addInvoiceInfoApply } from './CorpInvoiceActions'
import type { InvoiceManageRoutes } from './routes'

type Params = InvoiceManageRoutes['NewInvoiceApply']

const kind: ApplyFormKind<Params> = {
  // Without a kind of its own a title issues general invoices.
  offers: (_application, { faceInfo: { isDedicated, isGeneral } }) => ({
    dedicated: isDedicated,
    general: isGeneral || !isDedicated,
  }),
  goodsOf: filledLines,
  filesOf: (files) => files.getFiles().map(({ response }) => toDocument(response)),
  send: addInvoiceInfoApply,
}

/** A new application under one of the company's titles. */
export function NewInvoiceApply() {
  const [{ start }] = useScreen(({ faceInfo }: Params) => ({ start: newApplication(faceInfo) }))
  return <ApplyForm kind={kind} start={start} />
}
