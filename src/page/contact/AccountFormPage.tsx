import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ToggleSwitch } from '@/component/base/ToggleSwitch'
import { WideButton } from '@/component/base/WideButton'
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { RowFrame } from '@/component/row/RowFrame'
import { confirmLeave } from '@/screen/forms'
import type { Screen } from '@/screen/useScreen'
import { AccountInputRow } from './AccountInputRow'
import type { AccountFormParams } from './routes'

/** What the forms of both types of accounts hold. */
interface AccountDraft {
  name: string
  account: string
  isDefault: boolean
}

export const draftOf = ({ contactItem, item }: AccountFormParams): AccountDraft => ({
  name: contactItem?.name ?? item?.accountName ?? '',
  account: item?.accountNo ?? '',
  isDefault: item?.isDefault ?? false,
})

interface AccountFormPageProps {
  screen: Pick<Screen<AccountDraft>, 'state' | 'setState' | 'navigation'>
  title: string
  /** The user's own account: its name is typed, and it may become the default. */
  own?: boolean
  /** Nothing is asked before the page closes without the account. */
  leavesAtOnce?: boolean
  /** The caption of the holder's name. */
  holder: string
  confirmText: string
  isComplete: boolean
  confirm: () => void
  children: ReactNode
}

/** The frame of the account forms. The accounts of a counterparty bear its name. */
export function AccountFormPage(props: AccountFormPageProps) {
  const { screen, title, own, leavesAtOnce, holder, confirmText, isComplete, confirm, children } = props
  const { name, isDefault } = screen.state
  const { goBack } = screen.navigation
  return (
    <Page
      title={title}
      white
      scrolls
      back={() => (leavesAtOnce ? goBack() : confirmLeave(goBack))}
      bottom={<WideButton title={confirmText} onPress={confirm} disabled={!isComplete} disabledColor="#dfdfdf" />}
    >
      {own ? (
        <AccountInputRow
          name={holder}
          placeHolder="请输入个人或企业全称"
          value={name}
          onChangeText={(name) => screen.setState({ name })}
        />
      ) : (
        <FormRow name={holder} value={name} />
      )}
      {children}
      {own && (
        <RowFrame name="设为默认账户" style={styles.default}>
          <View style={styles.switch}>
            <ToggleSwitch
              label="设为默认账户"
              value={isDefault}
              onValueChange={(isDefault) => screen.setState({ isDefault })}
            />
          </View>
        </RowFrame>
      )}
    </Page>
  )
}

const styles = StyleSheet.create({
  default: { marginTop: 8 },
  switch: { flex: 1, alignItems: 'flex-end' },
})
