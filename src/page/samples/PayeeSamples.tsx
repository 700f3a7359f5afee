/*
 * Puts two payee forms on one card over a single screen state. The first is PayeeBlock, which is
 * handed the screen itself. In the second a name is typed or picked, matching accounts are looked
 * up, and two rows let the user choose among them on other pages. The account arrays in the state
 * link the lookup to those pages, and the choice returns through a callback in the navigation
 * parameters.
 */
import { FormRow } from '@/component/row/FormRow'
import { getContactAccountWithName } from '@/page/payment/form/ContactMatchActions'
import type { MatchedAccounts } from '@/page/payment/form/ContactMatchActions'
import { ContactNameInput } from '@/page/payment/form/ContactNameInput'
import { newPayee } from '@/page/payment/form/payee'
import type { PayeePick } from '@/page/payment/form/payee'
import { PayeeBlock } from '@/page/payment/form/PayeeBlock'
import { useScreen } from '@/screen/useScreen'
import { Tool } from '@/service/Tool'
import { Sample } from './Sample'

/**
 * PayeePick serves the first form and MatchedAccounts holds the lookup result for the second.
 */
interface Form extends PayeePick, MatchedAccounts {
  /** The payee of the second form, where a name is typed. */
  client: string
  clientAlipay: string
  /**
   * Kept as handed back; Tool.formatBankNo is applied only for display.
   */
  clientCard: string
}

/**
 * Both account arrays start empty, so the selection pages receive a list even when no name has
 * been looked up.
 */
const start: Form = {
  ...newPayee,
  alipayAccountArray: [],
  bankAccountArray: [],
  client: '',
  clientAlipay: '',
  clientCard: '',
}

/** The two ways in which forms ask for a payee: picked with the account, or typed by name. */
export function PayeeSamples() {
  const [{ client, clientAlipay, clientCard, alipayAccountArray, bankAccountArray }, screen] = useScreen(start)
  const { navigation, setState } = screen
  // The new name is put in the state before the lookup is dispatched. Picking a contact goes
  // another way: it sets the name and empties both chosen accounts, because they belonged to the
  // previous person.
  const type = (client: string) => {
    setState({ client })
    screen.dispatch(getContactAccountWithName(client, screen))
  }
  return (
    <Sample title="收款">
      <PayeeBlock screen={screen} title="收款方" />
      <ContactNameInput
        screen={screen}
        name="领款人"
        isRequest
        value={client}
        onChangeText={type}
        selectContact={(client) => setState({ client, clientAlipay: '', clientCard: '' })}
        getContactAccountInfo={(alipayAccountArray, bankAccountArray) =>
          setState({ alipayAccountArray, bankAccountArray })
        }
      />
      <FormRow
        name="领款支付宝"
        isArrow
        value={clientAlipay}
        edit={() =>
          navigation.navigate('SelectAlipayAccount', {
            accountArray: alipayAccountArray,
            // Runs when the other page hands back a choice, and writes only this field, so the
            // name and the matched accounts stay.
            getAlipayAccount: (clientAlipay) => setState({ clientAlipay }),
          })
        }
      />
      <FormRow
        name="领款卡号"
        isArrow
        value={Tool.formatBankNo(clientCard)}
        edit={() =>
          navigation.navigate('SelectBankAccount', {
            accountArray: bankAccountArray,
            // The counterpart for cards: it changes clientCard alone and leaves a chosen Alipay
            // account in place.
            getBankAccount: (clientCard) => setState({ clientCard }),
          })
        }
      />
    </Sample>
  )
}
