/*
 * Shows the user's own Alipay and bank accounts in two tabs with one button for adding. Each tab
 * keeps its list in a screen state of its own, so the page asks the tab in sight for its count
 * through a ref. Below the limit the button opens the form of that kind; otherwise the text of
 * that kind is given.
 */
import { useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { SwipeTabs } from '@/component/page/SwipeTabs'
import { passes } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { AccountList, noAccounts } from './AccountList'
import type { AccountKind } from './AccountList'
import { ownAlipay, ownCards } from './accountLists'
import { mostAccounts } from './accounts'

interface AccountTabHandle {
  getAccountCount(): number
}

function AccountTab({ ref, kind }: { ref: Ref<AccountTabHandle>; kind: AccountKind }) {
  const [, screen] = useScreen<typeof noAccounts, undefined>(noAccounts)
  // The count is read from screen.state at the call, so the handle need not be rebuilt when the
  // list changes.
  useImperativeHandle(ref, () => ({ getAccountCount: () => screen.state.accountList.length }), [screen])
  return <AccountList {...kind} screen={screen} />
}

/**
 * The order matters: one index serves the tab, its ref and its entry here.
 */
const kinds = [
  { name: '支付宝', list: ownAlipay, full: `最多添加${mostAccounts}个支付宝账户` },
  { name: '银行卡', list: ownCards, full: `最多添加${mostAccounts}个银行账户` },
]

/** The accounts on which the company pays the user. */
export function MineAccount() {
  const [, { navigation }] = useScreen({})
  // A ref is enough, since the index is needed only when the button is pressed and nothing drawn
  // here depends on it.
  const shown = useRef(0)
  const tabs = useRef<(AccountTabHandle | null)[]>([])
  const add = () => {
    const { list, full } = kinds[shown.current]!
    // A tab that is not mounted has no handle and counts as 0, so adding is then allowed.
    const count = tabs.current[shown.current]?.getAccountCount() ?? 0
    if (passes([[count >= mostAccounts, full]])) navigation.navigate(list.forms[0], {})
  }
  return (
    <Page title="我的账户" white bottom={<WideButton title="添加账户" onPress={add} />}>
      <SwipeTabs
        swipes={false}
        changed={(index) => {
          shown.current = index
        }}
        tabs={kinds.map(({ name, list }, index) => [
          name,
          <AccountTab
            key={name}
            kind={list}
            ref={(tab) => {
              // React passes null when the tab unmounts, which clears its place in the array.
              tabs.current[index] = tab
            }}
          />,
        ])}
      />
    </Page>
  )
}
