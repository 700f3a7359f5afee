/*
 * Gathers the settings: quiet hours, the image cache, and the ways to safety, version, other
 * companies and logging out. The quiet hours are read from the service at the start and live in
 * the screen's state. The switch and the time picker both change them through keep, which saves
 * them as a whole; the state follows only once the save succeeds.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/component/base/Text'
import { Page } from '@/component/page/Page'
import { SwitchRow } from '@/component/row/SwitchRow'
import { getJoinedCompanyList } from '@/page/login/company/CompanyActions'
import { confirm } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Color } from '@/service/Color'
import { DateTool } from '@/service/DateTool'
import { device } from '@/service/device'
import { Tool } from '@/service/Tool'
import { getNoDisturb, setNoDisturb } from './ProfileActions'
import { SettingRow } from './SettingRow'
import { TimePickerPopup } from './TimePickerPopup'
import type { TimePickerHandle } from './TimePickerPopup'
import { useInstalledVersion } from './useInstalledVersion'

/**
 * Also what the page keeps when the service says that quiet hours are off, since getNoDisturb then
 * sets nothing.
 */
const quiet = { openDisturb: false, startTime: '00:00', endTime: '06:00' }

/** What belongs to the account and to this device. */
export function SettingPage() {
  // The last type argument describes screen.time, the handle of the picker that is attached by
  // screen.part below.
  const [{ openDisturb, startTime, endTime }, screen] = useScreen<typeof quiet, unknown, { time: TimePickerHandle }>(
    quiet,
    (page) => void page.dispatch(getNoDisturb(page)),
  )
  const { phone = '' } = useUser()
  const { version } = useInstalledVersion()
  const { navigation, dispatch } = screen
  const keep = (changes: Partial<typeof quiet>) => {
    // The changes are spread last and win over the state. With 00:00 to 06:00 held, picking 23:00
    // as the start sends 23:00 to 06:00 and the switch as it stands. Nothing is set here, so a
    // refused save leaves the old values on the page.
    const { startTime, endTime, openDisturb } = { ...screen.state, ...changes }
    void dispatch(setNoDisturb(startTime, endTime, openDisturb, screen))
  }
  const clearCache = () => {
    device.native.clearImageCache()
    screen.later(300, () => Tool.showToast('已清除缓存'))
  }
  // The picker stands outside the rows that depend on openDisturb, so it is already mounted when
  // one of them calls show. The word passed to show, start or end, tells selectTime which of the
  // two times to replace.
  return (
    <Page title="设置" white scrolls>
      <SettingRow title="安全设置" itemClick={() => navigation.push('AccountSafety')} />
      <SwitchRow
        name="勿扰模式"
        nameColor={Color.text}
        value={openDisturb}
        change={(openDisturb) => keep({ openDisturb })}
      />
      <Text style={styles.note}>开启后，在设定时间内收到消息时不会响铃和振动。</Text>
      {openDisturb && (
        <>
          <SettingRow
            title="开始时间"
            subTitle={DateTool.getTimeSolt(startTime) + startTime}
            itemClick={() => screen.time.show('start')}
          />
          <SettingRow
            title="结束时间"
            subTitle={DateTool.getTimeSolt(endTime) + endTime}
            itemClick={() => screen.time.show('end')}
          />
        </>
      )}
      {device.os === 'android' && (
        <SettingRow title="自动启动管理" itemClick={() => device.native.settingAutoStart()} />
      )}
      <SettingRow title="清除缓存" itemClick={clearCache} isBottomView />
      <SettingRow title="关于Fenvora" subTitle={`版本号 ${version}`} itemClick={() => navigation.push('About')} />
      <SettingRow title="进入其他企业" itemClick={() => dispatch(getJoinedCompanyList(phone, screen))} />
      <SettingRow title="退出登录" itemClick={() => confirm('确定退出系统吗？', () => Tool.resetNavigate(screen))} />
      <TimePickerPopup
        ref={screen.part('time')}
        selectTime={(type, hour, mins) =>
          keep(type === 'start' ? { startTime: `${hour}:${mins}` } : { endTime: `${hour}:${mins}` })
        }
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  note: { paddingHorizontal: 20, paddingVertical: 8, fontSize: 12, lineHeight: 18, color: Color.quietGray },
})
