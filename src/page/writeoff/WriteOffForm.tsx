/*
 * Lays out what the write-off forms for a single invoice have in common: the caller's invoice
 * rows, the chosen orders, the approval row, a remark and the submit button. It keeps no form
 * state of its own but reads and writes the screen it is given, so callers validate and file from
 * that same state. orderChecks covers the shared part and is meant to be combined with whatever a
 * caller checks about its invoice.
 */
import { useRef } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { ButtonPair } from '@/component/base/ButtonPair'
import type { Button } from '@/component/base/ButtonPair'
import { SectionTitle } from '@/component/base/SectionTitle'
import { TextButton } from '@/component/base/TextButton'
import { WideButton } from '@/component/base/WideButton'
import { FormScroll } from '@/component/page/FormScroll'
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { TextAreaRow } from '@/component/row/TextAreaRow'
import { ApprovalRow } from '@/page/approval/form/ApprovalRow'
import { openOrderSource } from '@/page/order/orderSource'
import { confirmLeave, passes } from '@/screen/forms'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { ChosenOrders, chooseOrders } from './ChosenOrders'
import { InvoiceRemainBadge } from './InvoiceRemainBadge'
import type { InvoiceRemainBadgeHandle } from './InvoiceRemainBadge'
import { lacksAmount, remainOf } from './writeOff'
import type { ChosenOrder, WriteOffPick } from './writeOff'

/**
 * Just the parts of a screen that are used here, so pages with wider state or other route
 * parameters can pass theirs.
 */
type Form = Pick<Screen<WriteOffPick>, 'state' | 'setState' | 'navigation' | 'dispatch'>

interface WriteOffFormProps {
  screen: Form
  /**
   * Also the heading of the page; the submit button reads the same whatever the title.
   */
  title: string
  /** Fills in the invoice from a photo. */
  recognise?: () => void
  /** The invoice as far as this form shows it. */
  invoice: ReactNode
  /** Takes the place of the usual remark. */
  remark?: ReactNode
  /** What doesn't fit on the form. */
  more?: Button
  /**
   * Called without any check made here. The caller runs orderChecks and guards against repeated
   * presses itself, as both new-write-off pages do with passes and useOnce.
   */
  submit: () => void
  /** Pop-ups. */
  children?: ReactNode
}

const names = {
  amount: '核销金额',
  noWriteOffAmount: '待核销金额（元/总计）',
  hasWriteOffAmount: '核销金额（元/总计）',
}

/** What all write-offs need beside their invoice. */
export const orderChecks = ({ orderList, progress }: WriteOffPick) =>
  [
    [!orderList.length, '请选择单据'],
    [lacksAmount(orderList), '请输入单据核销金额，且大于0'],
    [!progress, '请选择审批流程'],
  ] as const

/** The form that writes orders off against one invoice. */
export function WriteOffForm({ screen, title, recognise, invoice, remark, more, submit, children }: WriteOffFormProps) {
  // The text area takes state.remark only as its default value and reports edits through setState.
  // It appears when remark is null or undefined; any other node replaces it and has to store the
  // text itself.
  const { state, setState, navigation } = screen
  const choose = () => {
    // The orders on offer are queried by the property of the invoice, so without one there is
    // nothing sensible to ask for.
    if (passes([[!state.receipt.property, '请选择发票性质']])) chooseOrders(screen)
  }
  // The badge sits beside the scroll area, not in it, so it stays in place while the form moves.
  // Scrolling tells it to step aside through this handle, without a state change that would render
  // the whole form again.
  const badge = useRef<InvoiceRemainBadgeHandle>(null)
  const head = (order: ChosenOrder) => (
    <FormRow
      name={order.title}
      value="原始单据"
      valueColor={Color.quietGray}
      valueStyle={null}
      isArrow
      edit={() => openOrderSource(order, screen)}
    />
  )
  // Leaving goes through confirmLeave, with goBack as the step to take. The footer holds two
  // buttons when more is given and one wide submit button otherwise.
  return (
    <Page
      title={title}
      back={() => confirmLeave(navigation.goBack)}
      bottom={
        more ? (
          <ButtonPair other={more} main={['提交审批', submit]} />
        ) : (
          <WideButton title="提交审批" onPress={submit} />
        )
      }
    >
      <FormScroll scrollEventThrottle={100} onScroll={() => badge.current?.stepAside()}>
        <SectionTitle text="发票基本信息" style={styles.section}>
          {recognise && (
            <TextButton title="自动识别" onPress={recognise} bgStyle={styles.button} textStyle={styles.buttonText} />
          )}
        </SectionTitle>
        {invoice}
        <SectionTitle text="核销单" hint="（请选择单据并输入核销金额）" style={styles.section}>
          <TextButton title="选择单据" onPress={choose} bgStyle={styles.button} textStyle={styles.buttonText} />
        </SectionTitle>
        <ChosenOrders screen={screen} head={head} names={names} />
        <ApprovalRow screen={screen} type={Constants.Progress_VERIFY} menu marginTop={5} />
        {remark ?? (
          <TextAreaRow
            name="备注"
            placeHolder={Constants.Remark_Placeholder}
            maxNum={50}
            defaultValue={state.remark}
            onChangeText={(remark) => setState({ remark })}
          />
        )}
      </FormScroll>
      <InvoiceRemainBadge ref={badge} value={remainOf(state)} />
      {children}
    </Page>
  )
}

const styles = StyleSheet.create({
  section: { minHeight: 50, marginTop: 5, paddingHorizontal: 15, backgroundColor: 'white' },
  button: { height: 28, paddingHorizontal: 12, borderRadius: 14, borderWidth: 1, borderColor: Color.themeColor },
  buttonText: { fontSize: 13, color: Color.themeColor },
})
