import { Page } from '@/component/page/Page'
import { getJoinedCompanyList } from '@/page/login/CompanyActions'
import { confirm } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Tool } from '@/service/Tool'
import { SettingRow } from './SettingRow'

export function SettingPage() {
  const [, screen] = useScreen({})
  const { phone = '' } = useUser()
  return (
    <Page title="设置" white scrolls>
      <SettingRow title="进入其他企业" itemClick={() => screen.dispatch(getJoinedCompanyList(phone, screen))} />
      <SettingRow title="退出登录" itemClick={() => confirm('确定退出系统吗？', () => Tool.resetNavigate(screen))} />
    </Page>
  )
}
