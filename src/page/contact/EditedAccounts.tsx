/*
 * Edits the Alipay or bank accounts of a counterparty inside the state of the form that owns them;
 * nothing is sent from here. The type picks a row of kinds, which names the state list, the texts
 * and the two routes. Adding and editing push an editor page with a callback, and its account
 * comes back through put or replace into the list. Removal drops an account from a new
 * counterparty but merely marks it on one that has an id, so the list can be longer than what is
 * seen.
 */
import { StyleSheet, View } from 'react-native'
import { Picture as SharedPicture } from '@/assets/common'
import { Picture } from '@/assets/contact'
import { bold } from '@/component/base/fonts'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { guardPresses } from '@/platform/pressGuard'
import { passes } from '@/screen/forms'
import type { Screen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { ContactBody, SentAccount } from '@/service/endpoints/contactsApi'
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
import { Tool } from '@/service/Tool'
import { IconTextButton } from './AccountActionRow'
import { mostAccounts } from './accounts'

/**
 * list must be a field of ContactBody, and add and edit must be route names. The limit is written
 * into the texts from the same constant that open checks.
 */
const kinds = {
  ALIPAY: {
    list: 'aliAccounts',
    title: '添加支付宝账户',
    full: `最多添加${mostAccounts}个支付宝账户`,
    add: 'AddAliPayAccount',
    edit: 'EditAliPayAccounts',
    icon: 'alipay',
  },
  BANK: {
    list: 'bankAccounts',
    title: '添加银行卡账户',
    full: `最多添加${mostAccounts}个银行账户`,
    add: 'AddBankAccount',
    edit: 'EditBankAccounts',
    icon: 'bank_card',
  },
} as const

interface EditedAccountsProps {
  screen: Pick<Screen<ContactBody>, 'state' | 'setState' | 'navigation'>
  type: PayeeAccount['accountType']
}

/** The accounts of one type that a counterparty's form holds until it is saved. */
export function EditedAccounts({ screen, type }: EditedAccountsProps) {
  const { list, title, full, add, edit, icon } = kinds[type]
  const accounts = screen.state[list]
  // The list is read anew at the call. An editor page may hand back its account long after this
  // render, and using the list captured here would undo changes made in between.
  const put = (change: (accounts: SentAccount[]) => SentAccount[]) =>
    screen.setState({ [list]: change(screen.state[list]) })
  // Accounts are addressed by their place in the full list, marked ones included.
  const replace = (at: number, account: SentAccount) =>
    put((accounts) => accounts.map((each, index) => (index === at ? account : each)))

  // Builds the params for an editor page. The same callback goes in under both names, so either
  // kind of editor finds its own. contactId is left out altogether while the counterparty has no
  // id.
  const editor = (take: (account: SentAccount) => void) => {
    const { name, id: contactId } = screen.state
    return { name, ...(contactId !== undefined && { contactId }), aliPayAccount: take, bankAccount: take }
  }
  const open = () => {
    // Marked accounts do not count towards the limit: of three with one marked, two are held, and
    // the place of the third is free again.
    const held = screen.state[list].filter((account) => !account.delete)
    // The pairs are a condition that forbids adding and the text for it. The name is required
    // because the editor page receives it.
    const mayAdd = passes([
      [held.length >= mostAccounts, full],
      [Tool.isEmptyString(screen.state.name), '请输入姓名'],
    ])
    if (mayAdd)
      screen.navigation.push(
        add,
        editor((account) => put((accounts) => [...accounts, account])),
      )
  }
  // The service has to hear of a stored one that goes.
  const remove = (at: number, account: SentAccount) => {
    // What decides is the id of the counterparty. Without one, [a, b, c] loses b and becomes [a,
    // c]; with one, it keeps its length and b carries delete: true.
    if (screen.state.id === undefined) put((accounts) => accounts.filter((_, index) => index !== at))
    else replace(at, { ...account, delete: true })
    // The next row moves up to where the removed one was, so a quick second tap would land on
    // another account's button.
    guardPresses()
  }
  // Marked accounts are drawn as null and not filtered out beforehand, so that index remains the
  // place in the stored list which replace and remove expect.
  return (
    <View style={styles.block}>
      <PressRow style={styles.head} onPress={open}>
        <Picture name={icon} width={26} />
        <Text style={styles.title}>{title}</Text>
        <SharedPicture name="right_arrow" width={8} height={13} />
      </PressRow>
      {accounts.map((account, index) =>
        account.delete ? null : (
          <View key={index} style={styles.account}>
            <View style={styles.texts}>
              <Text style={styles.name} numberOfLines={1}>
                {type === 'BANK' ? account.bank : account.accountName}
              </Text>
              <Text style={styles.number}>{account.accountNo}</Text>
            </View>
            <IconTextButton
              title="编辑"
              icon="account_edit"
              onPress={() =>
                screen.navigation.push(edit, { ...editor((edited) => replace(index, edited)), item: account })
              }
            />
            <IconTextButton title="删除" icon="account_del" onPress={() => remove(index, account)} />
          </View>
        ),
      )}
    </View>
  )
}

const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Color.line }

const styles = StyleSheet.create({
  block: { marginBottom: 10, backgroundColor: 'white' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 52, paddingHorizontal: 15, ...line },
  title: { flex: 1, fontSize: 15, lineHeight: 21, color: Color.rowText },
  account: { flexDirection: 'row', alignItems: 'center', gap: 14, minHeight: 64, marginHorizontal: 15, ...line },
  texts: { flex: 1, gap: 2, paddingVertical: 8 },
  name: { ...bold, fontSize: 15, lineHeight: 21, color: Color.text },
  number: { fontSize: 13, lineHeight: 19, color: Color.grayText },
})
