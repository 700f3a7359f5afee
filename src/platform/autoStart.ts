import * as Application from 'expo-application'
import * as Device from 'expo-device'
import { startActivityAsync } from 'expo-intent-launcher'

/** Where phones that stop apps in the background let their owner allow one to start by itself. */
const places: Record<string, [packageName: string, className: string]> = {
  xiaomi: ['com.miui.securitycenter', 'com.miui.permcenter.autostart.AutoStartManagementActivity'],
  huawei: ['com.huawei.systemmanager', 'com.huawei.systemmanager.startupmgr.ui.StartupNormalAppListActivity'],
  honor: ['com.hihonor.systemmanager', 'com.hihonor.systemmanager.startupmgr.ui.StartupNormalAppListActivity'],
  oppo: ['com.coloros.safecenter', 'com.coloros.safecenter.startupapp.StartupAppListActivity'],
  vivo: ['com.vivo.permissionmanager', 'com.vivo.permissionmanager.activity.BgStartUpManagerActivity'],
}

async function open() {
  const [packageName, className] = places[Device.manufacturer?.toLowerCase() ?? ''] ?? []
  try {
    if (!className) throw new Error('No such page on this phone')
    await startActivityAsync('android.intent.action.MAIN', { packageName, className })
  } catch {
    const page = 'android.settings.APPLICATION_DETAILS_SETTINGS'
    await startActivityAsync(page, { data: `package:${Application.applicationId}` })
  }
}

/** Opens the system's auto-start setting, or the app's own page in the settings where there is none. */
export const openAutoStart = () => void open().catch(() => {})
