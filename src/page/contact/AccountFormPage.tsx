import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { FormRow } from '@/component/row/FormRow'
import { Page } from '@/component/page/Page'
import { RowFrame } from '@/component/row/RowFrame'
import { ToggleSwitch } from '@/component/base/ToggleSwitch'
import { WideButton } from '@/component/base/WideButton'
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
  screen: Screen<AccountDraft, AccountFormParams>
  /** What is added or edited. */
  what: string
  /** The caption of the holder's name. */
  holder: string
  confirmText: string
  isComplete: boolean
  confirm: () => void
  children: ReactNode
}

/** The frame of the account forms. A contact gives its account its own name; the user types it, and may choose a default. */
export function AccountFormPage(props: AccountFormPageProps) {
  const { screen, what, holder, confirmText, isComplete, confirm, children } = props
  const { name, isDefault } = screen.state
  const { contactItem, item } = screen.params
  return (
    <Page
      title={`${item ? '编辑' : '添加'}${what}`}
      white
      scrolls
      back={() => confirmLeave(screen.navigation.goBack)}
      bottom={<WideButton title={confirmText} onPress={confirm} disabled={!isComplete} />}
    >
      {contactItem ? (
        <FormRow name={holder} value={name} />
      ) : (
        <AccountInputRow
          name={holder}
          placeHolder="请输入个人或企业全称"
          value={name}
          onChangeText={(name) => screen.setState({ name })}
        />
      )}
      {children}
      {!contactItem && (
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
