/*
 * Shows a colleague straight from the entry in the route params, without loading anything. The
 * single hide flag both supplies the text for hidden details and forbids dialling.
 */
import { useScreen } from '@/screen/useScreen'
import { ContactCard } from './ContactCard'
import type { ContactRoutes } from './routes'

/** A colleague as the roster knows them. */
export function RosterDetail() {
  const [, { params, navigation }] = useScreen<object, ContactRoutes['RosterDetail']>({})
  const { hide, org, roleName, email, qq, wechat } = params.data
  return (
    <ContactCard
      person={params.data}
      places={[org, roleName]}
      rows={[
        ['常用邮箱', email],
        ['联系QQ', qq],
        ['微信号', wechat],
      ]}
      hidden={hide ? '用户已隐藏' : undefined}
      mayDial={!hide}
      back={navigation.goBack}
    />
  )
}
