/*
 * Hands the opener's contracts and callback to `LocalSearch`; without `listData` the list is
 * simply empty.
 */
import { useScreen } from '@/screen/useScreen'
import { LocalSearch } from './LocalSearch'
import type { PickerRoutes } from './routes'

export function ContractSearchView() {
  const [, { params }] = useScreen<object, Partial<PickerRoutes['ContractSearchView']>>({})
  return <LocalSearch title="所属合同" rows={params.listData ?? []} select={params.selectContract} />
}
