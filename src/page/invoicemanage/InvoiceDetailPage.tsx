/*
 * Loads one invoice by id and shows it alone or in tabs beside its application. Opened from
 * InvoiceUnconfirmList it also has two buttons; each shows its own question, and a yes runs
 * decide, which dispatches the matching action. The loaded usingAmount is compared with the one
 * the list passed in, so a decision made elsewhere refreshes the list and can replace the buttons.
 */
import { useEffect } from 'react'
import { ButtonPair } from '@/component/base/ButtonPair'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { useLoaded } from '@/component/page/useLoaded'
import { AlertView } from '@/component/popup/AlertView'
import { SubmitSuccessPopup } from '@/component/popup/SubmitSuccessPopup'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import { unseen } from '@/screen/unseen'
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import { getInvoiceUnconfirmAgree, getInvoiceUnconfirmReject } from './CorpInvoiceActions'
import { InvoiceDetailView, IssuedInvoice } from './InvoiceDetailView'
import type { InvoiceManageRoutes } from './routes'

/** One invoice. Where it waits for the company's decision, it is accepted or refused here. */
export function InvoiceDetailPage() {
  const [, screen] = useScreen<
    object,
    InvoiceManageRoutes['InvoiceDetailPage'],
    { submitSucMenu: TextPopupHandle; accepting: TextPopupHandle; refusing: TextPopupHandle }
  >({})
  const { id, Type, item, routeName, refreshList } = screen.params
  const { data, load, covers } = useLoaded(() => Api.getInvoiceDetail(undefined, id), {
    noData: { text: '暂无发票信息', reload: false },
  })
  // Undefined until the detail is there, so neither the effect nor isDecided acts before loading
  // ends; 0 is a real amount here. An item listed with 100 whose detail now says 0 refreshes the
  // list and swaps both buttons for a single disabled one.
  const held = data?.invoice?.usingAmount
  useEffect(() => {
    // A colleague has decided on it since the list was loaded.
    if (item && held !== undefined && held !== item.usingAmount) unseen(() => refreshList?.())
  }, [held, item, refreshList])
  // No document holds anything of it any more.
  const isDecided = held === 0 && Number(item?.usingAmount) > 0
  // A missing Type counts as no application, so the invoice is then shown alone.
  const hasApplication = !!Type && Type !== Constants.Invoice_Property_IN
  // Both decisions take this path, with the question closed before the request starts. Any outcome
  // other than 'done' loads the detail again, so the buttons follow the current amount. Without an
  // item there are no ids to send and nothing happens.
  const decide = async (action: typeof getInvoiceUnconfirmAgree, question: TextPopupHandle) => {
    question.hide()
    if (item && (await screen.dispatch(action(item.id, item.sheetItemId, screen))) !== 'done') unseen(load)
  }
  return (
    <Page
      white
      title={data?.title || '发票详情'}
      bottom={
        routeName === 'InvoiceUnconfirmList' &&
        (isDecided ? (
          <WideButton disabled title="该发票已处理" onPress={() => {}} />
        ) : (
          <ButtonPair
            other={['拒绝发票', () => screen.refusing.show()]}
            main={['确认发票', () => screen.accepting.show()]}
          />
        ))
      }
    >
      {data && (hasApplication ? <IssuedInvoice data={data} /> : <InvoiceDetailView invoiceData={data.invoice} />)}
      {covers}
      <AlertView
        ref={screen.part('accepting')}
        message="是否确认该发票对单据进行核销？"
        save={() => decide(getInvoiceUnconfirmAgree, screen.accepting)}
      />
      <AlertView
        ref={screen.part('refusing')}
        message="是否拒绝该发票对单据进行核销？"
        save={() => decide(getInvoiceUnconfirmReject, screen.refusing)}
      />
      <SubmitSuccessPopup ref={screen.part('submitSucMenu')} backWithSuc={screen.navigation.goBack} />
    </Page>
  )
}
