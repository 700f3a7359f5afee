/*
 * Gathers what a receipt for one condition of a contract needs and sends it online or by hand.
 * Unlike a form that disables its buttons, this one keeps both active and runs `checks` at the
 * tap, so the user is told what is missing. Input flows from the rows into `screen.state`, and
 * `send` reads it from there before it dispatches the chosen thunk with the screen. When the
 * payment code is closed the page goes back at once, without asking.
 */
import { StyleSheet, View } from 'react-native'
import { afterEditing } from '@/component/base/editing'
import { bold } from '@/component/base/fonts'
import { TextButton } from '@/component/base/TextButton'
import { Page } from '@/component/page/Page'
import { AmountInputRow } from '@/component/row/AmountInputRow'
import { TextInputRow } from '@/component/row/TextInputRow'
import { useOnce, passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import { ContractConditionRows } from '../form/ContractConditionRows'
import type { PaymentRoutes } from '../routes'
import { createContractGainManual, createContractGainOnline } from './ContractGainActions'
import type { ContractGainForm } from './ContractGainActions'
import { PaymentCodePopup } from './PaymentCodePopup'
import type { PaymentCodeHandle } from './PaymentCodePopup'

type Params = PaymentRoutes['NewContractGain']
/**
 * The key has to equal the name given to `screen.part` below, as the popup is reached through
 * `screen` under it.
 */
interface Parts {
  paymentCode: PaymentCodeHandle
}

/**
 * One object serves each opening of the page, so it must never be changed in place; input goes
 * through `setState`. Null marks a contract or condition that is not chosen yet.
 */
const emptyForm: ContractGainForm = {
  receiverName: '',
  phone: '',
  contract: null,
  condition: null,
  payAmount: '',
  payAbstract: '',
}

/**
 * Pairs of "is it missing" and the message for that case, in the order of the rows on the page.
 * With a payer typed but no contract chosen, the first pair is false and the second true, with
 * '请选择所属合同'. The phone number has no pair because it may stay empty. `as const` keeps the pairs
 * typed as tuples; otherwise each would widen to an array of booleans and strings.
 */
const checks = ({ receiverName, contract, condition, payAmount, payAbstract }: ContractGainForm) =>
  [
    [Tool.isEmptyString(receiverName), '请输入付款方全称'],
    [!contract, '请选择所属合同'],
    [!condition, '请选择对应条件'],
    [Tool.isEmptyString(payAmount), '请输收款金额'],
    [Tool.isEmptyString(payAbstract), '请输收款摘要'],
  ] as const

/** Collects money for one condition of a contract. */
export function NewContractGain() {
  // The rendered state isn't needed: the text rows get no `value` and only report changes. Whoever
  // needs the current input reads `screen.state`.
  const [, screen] = useScreen<ContractGainForm, Params, Parts>(emptyForm)
  const { navigation, dispatch, setState } = screen
  // Checks at the moment of the tap, and a form that doesn't pass is never dispatched. Both ways
  // go through the same wrapper.
  const send = useOnce(async (create: typeof createContractGainOnline | typeof createContractGainManual) => {
    if (passes(checks(screen.state))) await dispatch(create(screen))
  })
  // Shared by the required text and amount rows. It is spread last there, so it would override an
  // `isRequest` or `placeHolder` written before it. The phone row does without it, being optional.
  const input = { isRequest: true, placeHolder: '请输入' }
  return (
    <Page
      title="合同收款单"
      scrolls
      bottom={
        <View style={styles.bar}>
          <WayButton title="在线收款" color="#71B325" onPress={() => void send(createContractGainOnline)} />
          <WayButton title="人工收款" color={Color.themeColor} onPress={() => void send(createContractGainManual)} />
        </View>
      }
    >
      <TextInputRow name="付款方全称" words onChangeText={(receiverName) => setState({ receiverName })} {...input} />
      <TextInputRow
        name="联系方式"
        keyboardType="phone-pad"
        placeHolder="请输入"
        onChangeText={(phone) => setState({ phone })}
      />
      <ContractConditionRows screen={screen} contractType="GAIN" />
      <AmountInputRow name="收款金额" onChangeText={(payAmount) => setState({ payAmount })} {...input} />
      <TextInputRow name="收款摘要" words onChangeText={(payAbstract) => setState({ payAbstract })} {...input} />
      <PaymentCodePopup ref={screen.part('paymentCode')} closed={navigation.goBack} />
    </Page>
  )
}

/**
 * The press goes through `afterEditing`, as `send` judges the state that the inputs write. This
 * constant and `styles` stand below the page that uses them, which works because they are only
 * read while rendering, after the module has been evaluated.
 */
const WayButton = ({ title, color, onPress }: { title: string; color: string; onPress: () => void }) => (
  <TextButton
    title={title}
    onPress={afterEditing(onPress)}
    bgStyle={[styles.button, { backgroundColor: color }]}
    textStyle={styles.title}
  />
)

const styles = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row' },
  button: { flex: 1, height: 50 },
  title: { ...bold, fontSize: 16, color: 'white' },
})
