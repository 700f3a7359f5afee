/*
 * Looks contacts up by name through the service. The opener's `contactList` is passed along as
 * `offered`, and the picked contact goes to its `selectContact`.
 */
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { PickerRoutes } from './routes'
import { ServiceSearch } from './ServiceSearch'

export function SearchContact() {
  const [, { params }] = useScreen<object, Partial<PickerRoutes['SearchContact']>>({})
  return (
    <ServiceSearch
      title="搜索联系人"
      placeholder="请输入姓名"
      find={(name) => Api.searchContact({ name })}
      blank="请输入联系人名称"
      none="没有搜索到相关联系人"
      offered={params.contactList ?? []}
      select={params.selectContact}
    />
  )
}
