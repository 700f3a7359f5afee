/*
 * Looks contracts up by name through the service, within the type that the opener gives, or with
 * an empty type if it gives none.
 */
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Contract } from '@/service/endpoints/contractApi'
import type { PickerRoutes } from './routes'
import { ServiceSearch } from './ServiceSearch'

export function SearchContract() {
  // With `clean` set the choice can be cleared, so `selectContract` must then accept null.
  const [, { params }] = useScreen<object, Partial<PickerRoutes['SearchContract']>>({})
  return (
    <ServiceSearch<Contract>
      title="搜索合同"
      placeholder="请输入合同名称"
      find={(name) => Api.searchContract({ name, type: params.contractType ?? '' })}
      none="没有搜索到相关合同"
      select={params.selectContract}
      clear={params.clean ? () => params.selectContract?.(null) : undefined}
    />
  )
}
