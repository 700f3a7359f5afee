import { useState } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { PressRow } from '@/component/base/PressArea'
import { WideButton } from '@/component/base/WideButton'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import type { MineAccountActions } from '@/page/payment/account/AccountActions'
import { confirm } from '@/screen/forms'
import { useOwnList } from '@/screen/lists'
import type { ListScreen } from '@/screen/loadPage'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { Counterparty } from '@/service/endpoints/contactSearchApi'
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
import type { EventName } from '@/service/events'
import { newList } from '@/store/pagedSlice'
import { AccountActionRow } from './AccountActionRow'
import { mostAccounts } from './accounts'
import type { ContactRoutes } from './routes'

type FormRoute = Extract<keyof ContactRoutes, `${'New' | 'Edit'}${string}`>

/** One type of accounts of one kind of owner. */
export interface AccountKind {
  load: typeof MineAccountActions.getBankAccountList
  actions: Pick<typeof MineAccountActions, 'deleteAccount' | 'setDefaultAccount'>
  reloadOn: EventName
  forms: readonly [add: FormRoute, edit: FormRoute]
  /** The user's own accounts: one is the default. */
  own?: boolean
  renderAccount(account: PayeeAccount): ReactNode
}

interface AccountListProps extends AccountKind {
  /** The accounts are the page's: other pieces of it count them. */
  screen: ListScreen<PayeeAccount, 'accountList'>
  contactItem?: Counterparty
  /** The number of the account that the opener holds. */
  chosen?: string
  /** Takes the tapped account; without it they are only kept. */
  pick?: (account: PayeeAccount) => void
}

/** Somebody's accounts of one type, to be kept up to date and to be picked from. */
export function AccountList(props: AccountListProps) {
  const { load, actions, reloadOn, forms, own, renderAccount, screen, contactItem, pick } = props
  const [chosen, setChosen] = useState(props.chosen)
  const edit = forms[1]
  const { navigation, dispatch } = screen
  const { list, reload } = useOwnList(screen, 'accountList', {
    load: () => load(screen, contactItem?.id),
    reloadOn: [reloadOn],
  })
  const modifyAccount = (saved: PayeeAccount) => {
    const { accountNo } = screen.state.accountList.find(({ id }) => id === saved.id) ?? {}
    if (accountNo === chosen) setChosen(saved.accountNo)
    screen.setState({
      accountList: screen.state.accountList.map((account) => {
        if (account.id === saved.id) return saved
        return saved.isDefault ? { ...account, isDefault: false } : account
      }),
    })
    // The bank number of a changed card comes from the service.
    if (!own) reload()
  }
  // A default goes only when another account takes its place.
  const setDefault = (account: PayeeAccount) => {
    if (!account.isDefault) dispatch(actions.setDefaultAccount(account, screen))
  }
  const renderItem = (account: PayeeAccount) => (
    <View style={styles.card}>
      <PressRow
        isChosen={account.accountNo === chosen}
        style={[styles.account, account.accountNo === chosen && styles.chosen]}
        onPress={pick && (() => pick(account))}
      >
        {renderAccount(account)}
        {account.accountNo === chosen && <Picture name="corner_tick" width={18} height={15} style={styles.tick} />}
      </PressRow>
      <AccountActionRow
        isDefault={account.isDefault}
        setDefault={own ? () => setDefault(account) : undefined}
        edit={() => navigation.navigate(edit, { contactItem, item: account, modifyAccount })}
        remove={() => confirm('确定删除该账户吗', () => dispatch(actions.deleteAccount(account, screen)))}
      />
    </View>
  )
  // All accounts come at once: the list has no next page and no end to tell of.
  return <RefreshListView {...list} showFoot={0} onEndReached={undefined} renderItem={renderItem} />
}

interface AccountPickerProps<Params> extends AccountKind {
  title: string
  pick(account: PayeeAccount, params: Params): void
}

/** The page on which forms pick one of somebody's accounts of one type. */
export function AccountPicker<Params extends { contactItem?: Counterparty; chosen?: string }>({
  title,
  pick,
  ...kind
}: AccountPickerProps<Params>) {
  const [{ accountList }, screen] = useScreen<typeof noAccounts, Params>(noAccounts)
  const { navigation, params } = screen
  const contactItem = kind.own ? undefined : params.contactItem
  const take = (account: PayeeAccount) => {
    pick(account, params)
    navigation.goBack()
  }
  const isFull = accountList.length >= mostAccounts
  const add = () => navigation.navigate(kind.forms[0], { contactItem })
  return (
    <Page title={title} bottom={!isFull && <WideButton title="添加账户" onPress={add} />}>
      <AccountList {...kind} screen={screen} contactItem={contactItem} chosen={params.chosen} pick={take} />
    </Page>
  )
}

export const noAccounts = { ...newList, accountList: [] as PayeeAccount[] }

const styles = StyleSheet.create({
  card: { marginTop: 8, backgroundColor: 'white' },
  account: { padding: 15 },
  chosen: { padding: 14, borderWidth: 1, borderColor: Color.themeColor, backgroundColor: '#f3f6ff' },
  tick: { position: 'absolute', right: 0, bottom: 0 },
})
