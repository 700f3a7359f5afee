/*
 * Lists the account's phone number and status with the ways to the two password pages. It changes
 * nothing itself: the rows only read the store and push a route.
 */
import { useSelector } from 'react-redux'
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import type { RootState } from '@/store/createAppStore'

/** The account and its passwords. The first pay password is set where money is paid. */
export function AccountSafety() {
  const [, { navigation }] = useScreen({})
  const { phone } = useUser()
  // Compared strictly with false, so the row stays hidden while userInfo or its flag is still
  // missing.
  const hasPayPassword = useSelector(({ userReducer }: RootState) => userReducer.userInfo?.tradePassEmpty === false)
  return (
    <Page title="安全设置" white scrolls>
      <FormRow name="登录账号/手机号" value={phone} />
      <FormRow name="账号状态" value="正常" />
      <FormRow name="登录密码" isArrow edit={() => navigation.push('ModifyPassword')} />
      {hasPayPassword && <FormRow name="支付密码" isArrow edit={() => navigation.push('PaymentPassword')} />}
    </Page>
  )
}
