/*
 * Hands the opener's projects and callback to `LocalSearch`; without `listData` nothing is listed.
 */
import { useScreen } from '@/screen/useScreen'
import { LocalSearch } from './LocalSearch'
import type { PickerRoutes } from './routes'

export function ProjectSearchView() {
  const [, { params }] = useScreen<object, Partial<PickerRoutes['ProjectSearchView']>>({})
  return <LocalSearch title="所属项目" rows={params.listData ?? []} select={params.selectProject} />
}
