/*
 * Frames a form with a title, a submit button, a question before leaving and the popup shown after
 * filing. The caller owns the form state and passes it in as `screen`; this page reads only
 * `config` from it and hands the rest to the footer and the popup. Until `config` is set, neither
 * the children nor the footer are mounted, and `without` takes their place.
 */
import { useRef } from 'react'
import type { ReactNode } from 'react'
import { WideButton } from '@/component/base/WideButton'
import { useEndInSight } from '@/component/list/useEndInSight'
import { Page } from '@/component/page/Page'
import { AlertView } from '@/component/popup/AlertView'
import type { TextPopupHandle } from '@/component/popup/useTextPopup'
import type { ApprovedFormParts } from '@/page/approval/form/approvedForm'
import { FiledPopup } from '@/page/approval/form/FiledPopup'
import { askToLeave } from '@/screen/forms'
import type { Binds, Screen } from '@/screen/useScreen'
import type { Attachment } from '@/service/endpoints/fileApi'
import { BillFormFooter } from './BillFormFooter'
import type { TradeForm } from './tradeForm'

interface TradeFormPageProps {
  screen: Pick<Screen<TradeForm>, 'state' | 'setState' | 'navigation'> & Binds<ApprovedFormParts>
  title: string
  documents?: readonly Attachment[] | null
  submit: () => void
  /** Leaving asks; a form with nothing to lose closes at once. */
  asks: boolean
  /** What stands in place of the form until its configuration is there. */
  without?: ReactNode
  /**
   * The caller's own rows. They mount only once `config` is there, and the common footer follows
   * them.
   */
  children: ReactNode
}

/** The frame of the forms of all configurable documents. */
export function TradeFormPage({ screen, title, documents, submit, asks, without, children }: TradeFormPageProps) {
  const question = useRef<TextPopupHandle>(null)
  // Joins two parts: the scroller goes to the page, and `bringEnd` runs when the footer at the
  // bottom expands.
  const { scroller, bringEnd } = useEndInSight()
  const { config } = screen.state
  const { navigation } = screen
  // Runs when the user confirms the question. A form that doesn't ask goes back without passing
  // through here.
  const leave = () => {
    question.current?.hide()
    navigation.goBack()
  }
  return (
    <Page
      white
      title={title}
      scrolls={!!config}
      scroller={scroller}
      back={() => (asks ? askToLeave(() => question.current?.show()) : navigation.goBack())}
      bottom={(config || !without) && <WideButton title="提交" onPress={submit} />}
    >
      {config ? (
        <>
          {children}
          <BillFormFooter screen={screen} config={config} documents={documents} onExpanded={bringEnd} />
        </>
      ) : (
        without
      )}
      <AlertView ref={question} message="信息未保存,确定离开吗？" save={leave} />
      <FiledPopup screen={screen} />
    </Page>
  )
}
