/*
 * Looks projects up by name through the service and hands the picked one to the opener. An opener
 * that sets `clean` also allows clearing, and its `selectProject` must then accept null.
 */
import { useScreen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { Project } from '@/service/endpoints/projectApi'
import type { PickerRoutes } from './routes'
import { ServiceSearch } from './ServiceSearch'

export function SearchProject() {
  const [, { params }] = useScreen<object, Partial<PickerRoutes['SearchProject']>>({})
  return (
    <ServiceSearch<Project>
      title="选择项目"
      placeholder="请输入项目名称"
      find={(name) => Api.searchProject({ name })}
      blank="请输入项目名称"
      none="没有搜索到相关项目"
      select={params.selectProject}
      clear={params.clean ? () => params.selectProject?.(null) : undefined}
    />
  )
}
