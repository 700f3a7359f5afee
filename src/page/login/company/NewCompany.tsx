/*
 * Collects the full and the short name of a new company and asks for its creation. Both inputs
 * write into the screen's state as the user types, and the button is ready once neither name is
 * empty. A press runs `create`, which dispatches `createCompany` with both names and the user's
 * id.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { useOnce } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import type { Id } from '@/service/ApiReply'
import { Tool } from '@/service/Tool'
import { LoginCard } from '../LoginCard'
import { LoginInputRow } from '../LoginInputRow'
import { SubmitButton } from '../SubmitButton'
import { createCompany } from './CompanyActions'

export function NewCompany() {
  const [{ fullName, name }, screen] = useScreen({ fullName: '', name: '' })
  const { userId } = useUser()
  // Reads the names from `screen.state` at the press, so it doesn't depend on the names of any one
  // render. The user's id isn't part of that state and has to be passed in.
  const create = useOnce((userId?: Id) => {
    const { fullName, name } = screen.state
    return screen.dispatch(createCompany(fullName, name, userId, '', '', screen))
  })
  return (
    <Page title="设置您企业的基本信息" white scrolls>
      <Text style={styles.warning}>企业全称设置不可更改、请谨慎填写</Text>
      <LoginCard>
        <LoginInputRow
          title="企业名称"
          isRequest
          placeholder="请输入企业名称"
          onChangeText={(fullName) => screen.setState({ fullName })}
        />
        <LoginInputRow
          title="企业简称"
          isRequest
          placeholder="请输入企业名称"
          noBottonLine
          onChangeText={(name) => screen.setState({ name })}
        />
      </LoginCard>
      <SubmitButton
        title="进入Fenvora"
        ready={!Tool.isEmptyString(fullName) && !Tool.isEmptyString(name)}
        onPress={() => create(userId)}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  warning: { paddingVertical: 10, paddingHorizontal: 15, fontSize: 13, color: '#a65a0a', backgroundColor: '#fff6ea' },
})
