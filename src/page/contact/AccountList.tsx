import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { Page } from '@/component/page/Page'
import { PressRow } from '@/component/base/PressArea'
import { RefreshListView } from '@/component/list/RefreshListView'
import { WideButton } from '@/component/base/WideButton'
import type { MineAccountActions } from '@/page/payment/AccountActions'
import { confirm } from '@/screen/forms'
import { useOwnList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { Counterparty } from '@/service/endpoints/contactSearchApi'
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
import type { EventName } from '@/service/events'
import { newList } from '@/store/pagedSlice'
import { AccountActionRow } from './AccountActionRow'
import type { ContactRoutes } from './routes'

type FormRoute = Extract<keyof ContactRoutes, `${'New' | 'Edit'}${string}`>

interface AccountListProps<Params> {
  title: string
  load: typeof MineAccountActions.getBankAccountList
  actions: Pick<typeof MineAccountActions, 'deleteAccount' | 'setDefaultAccount'>
  reloadOn: EventName
  forms: readonly [add: FormRoute, edit: FormRoute]
  /** The user's own accounts: one is the default. */
  own?: boolean
  renderAccount(account: PayeeAccount): ReactNode
  pick(account: PayeeAccount, params: Params): void
}

const mostAccounts = 5

/** Picks one of somebody's accounts of one type; they are kept up to date here as well. */
export function AccountList<Params extends { contactItem?: Counterparty; chosen?: string }>({
  title,
  load,
  actions,
  reloadOn,
  forms: [add, edit],
  own,
  renderAccount,
  pick,
}: AccountListProps<Params>) {
  const [{ accountList }, screen] = useScreen<typeof start, Params>(start)
  const { navigation, params, dispatch } = screen
  const contactItem = own ? undefined : params.contactItem
  const { list } = useOwnList(screen, 'accountList', {
    load: () => load(screen, contactItem?.id),
    reloadOn: [reloadOn],
  })
  const modifyAccount = (saved: PayeeAccount) =>
    screen.setState({
      accountList: screen.state.accountList.map((account) => {
        if (account.id === saved.id) return saved
        return saved.isDefault ? { ...account, isDefault: false } : account
      }),
    })
  // A default goes only when another account takes its place.
  const setDefault = (account: PayeeAccount) => {
    if (!account.isDefault) dispatch(actions.setDefaultAccount(account, screen))
  }
  const renderItem = (account: PayeeAccount) => (
    <View style={styles.card}>
      <PressRow
        aria-selected={account.accountNo === params.chosen}
        style={[styles.account, account.accountNo === params.chosen && styles.chosen]}
        onPress={() => {
          pick(account, params)
          navigation.goBack()
        }}
      >
        {renderAccount(account)}
        {account.accountNo === params.chosen && (
          <Picture name="corner_tick" width={18} height={15} style={styles.tick} />
        )}
      </PressRow>
      <AccountActionRow
        isDefault={account.isDefault}
        setDefault={own ? () => setDefault(account) : undefined}
        edit={() => navigation.navigate(edit, { contactItem, item: account, modifyAccount })}
        remove={() => confirm('确定删除该账户吗', () => dispatch(actions.deleteAccount(account, screen)))}
      />
    </View>
  )
  const isFull = accountList.length >= mostAccounts
  return (
    <Page
      title={title}
      bottom={!isFull && <WideButton title="添加账户" onPress={() => navigation.navigate(add, { contactItem })} />}
    >
      {/* All accounts come at once: the list has no next page and no end to tell of. */}
      <RefreshListView {...list} showFoot={0} onEndReached={undefined} renderItem={renderItem} />
    </Page>
  )
}

const start = { ...newList, accountList: [] as PayeeAccount[] }

const styles = StyleSheet.create({
  card: { marginTop: 8, backgroundColor: 'white' },
  account: { padding: 15 },
  chosen: { padding: 14, borderWidth: 1, borderColor: Color.themeColor, backgroundColor: '#f3f6ff' },
  tick: { position: 'absolute', right: 0, bottom: 0 },
})
