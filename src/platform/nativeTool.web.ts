import type { NativeTool } from '@/service/device'
import { expo } from '../../app.json'
import { fileTools } from './fileTools'
import { operatingSystem } from './operatingSystem'

/** This browser's own id: random, made at the first visit. */
function browserId() {
  const known = localStorage.getItem('device_id')
  if (known) return known
  const parts = crypto.getRandomValues(new Uint32Array(4))
  const id = Array.from(parts, (part) => part.toString(16).padStart(8, '0')).join('')
  localStorage.setItem('device_id', id)
  return id
}

/** Browser half: a page has no status bar, no picture cache of its own and no system settings. */
export const nativeTool: NativeTool = {
  ...fileTools,
  isHaveFringe: (answer) => answer(null, 0),
  getStatusBarHeight: (answer) => answer(0),
  getDeviceId: (answer) => answer(browserId()),
  settingAutoStart() {},
  getVersion(answer) {
    const version = { code: expo.android.versionCode, version: expo.version }
    answer(operatingSystem() === 'ios' ? version : JSON.stringify(version))
  },
  checkCurrentNotificationStatus() {},
  clearImageCache() {},
  downloadApk(address) {
    if (/^https?:\/\//.test(address)) window.open(address, '_blank', 'noopener')
  },
  goToAppStore() {},
}
