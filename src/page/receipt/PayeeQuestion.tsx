import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { AlertView } from '@/component/popup/AlertView'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import type { PayeeCandidate } from '@/page/document/routes'
import type { Screen } from '@/screen/useScreen'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import type { Beginning } from './routes'

/** The sellers of whom the invoices tell all that a payee needs, each of them once. */
export function sellersOf(invoices: readonly ReceiptData[]): PayeeCandidate[] {
  const sellers = new Map<string, PayeeCandidate>()
  for (const { seller: name, sellerExtra: extra, sellerAccount: account } of invoices)
    if (name && extra && account) sellers.set([name, extra, account].join('\n'), { name, extra, account })
  return [...sellers.values()]
}

export interface PayeeQuestionHandle {
  /** Goes back to the form; where it pays somebody, one of the sellers is offered first. */
  returnToForm(sellers: PayeeCandidate[]): void
}

interface PayeeQuestionProps {
  ref?: Ref<PayeeQuestionHandle>
  screen: Pick<Screen<object, Beginning>, 'navigation' | 'params'>
}

/** The way back to the form of a document for which invoices were entered. */
export function PayeeQuestion({ ref, screen }: PayeeQuestionProps) {
  const question = useRef<TextPopupHandle>(null)
  const offered = useRef<PayeeCandidate[]>([])
  const back = () => screen.navigation.backTo(screen.params.routeName ?? '')
  useImperativeHandle(ref, () => ({
    returnToForm(sellers) {
      const { fixedClient, billType } = screen.params
      offered.current = sellers
      if (sellers.length && !fixedClient && (billType || Constants.PAY) === Constants.PAY) question.current?.show()
      else back()
    },
  }))
  const choose = () => {
    question.current?.hide()
    screen.navigation.push('CompletPayInfo', {
      dataList: offered.current,
      setPayeeInfo(payee, { navigation }) {
        navigation.backTo(screen.params.routeName ?? '')
        screen.params.setPayeeInfo?.(payee)
      },
    })
  }
  return <AlertView ref={question} message="是否使用发票上的信息补全收款信息？" save={choose} cancel={back} />
}
