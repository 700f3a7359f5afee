import * as Application from 'expo-application'
import { Directory, File, Paths } from 'expo-file-system'
import { startActivityAsync } from 'expo-intent-launcher'
import { Linking, StatusBar } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import { deployment } from '@/service/deployment'
import type { InstalledVersion, NativeTool } from '@/service/device'
import { openAutoStart } from './autoStart'
import { fileTools } from './fileTools'
import { openedFiles } from './openedFiles'
import { operatingSystem } from './operatingSystem'

const onIos = operatingSystem() === 'ios'
const insets = initialWindowMetrics?.insets

function installed(): InstalledVersion | undefined {
  const { nativeBuildVersion: code, nativeApplicationVersion: version } = Application
  return code && version ? { code: parseInt(code, 10), version } : undefined
}

/** Downloads the package and lets the system offer it; Android installs it over the app only if we have signed it. */
async function installPackage(address: string) {
  const target = new File(Paths.cache, 'update.apk')
  const { contentUri } = await File.downloadFileAsync(address, target, { idempotent: true })
  const mayRead = 1
  await startActivityAsync('android.intent.action.INSTALL_PACKAGE', { data: contentUri, flags: mayRead })
}

/**
 * Where the picture views keep what they have loaded, the picker what was cropped, and what was downloaded to be
 * opened.
 */
const caches = ['image_cache', `${Application.applicationId}/fsCachedData`, 'ImagePicker', openedFiles]

/** The PDF reader leaves its files among all others, and so does an update. */
function looseFiles() {
  try {
    return Paths.cache.list().filter(({ uri }) => /\.(pdf|apk)$/.test(uri))
  } catch {
    return []
  }
}

export const nativeTool: NativeTool = {
  ...fileTools,
  isHaveFringe: (answer) => answer(null, (insets?.top ?? 0) > 20 ? 1 : 0),
  getStatusBarHeight: (answer) => answer(insets?.top ?? StatusBar.currentHeight ?? 0),
  getDeviceId(answer) {
    if (onIos) void Application.getIosIdForVendorAsync().then((id) => answer(id ?? ''))
    else answer(Application.getAndroidId())
  },
  settingAutoStart: openAutoStart,
  getVersion(answer) {
    const version = installed()
    answer(onIos ? version : version && JSON.stringify(version))
  },
  // Notifications need the vendor's push kit, which this build does not have.
  checkCurrentNotificationStatus() {},
  clearImageCache() {
    for (const each of [...caches.map((path) => new Directory(Paths.cache, path)), ...looseFiles()]) {
      try {
        if (each.exists) each.delete()
      } catch {
        // What can't be deleted now goes with the next cleaning.
      }
    }
  },
  downloadApk(address) {
    if (!address.startsWith('https://')) return
    installPackage(address).catch(() => Linking.openURL(address))
  },
  goToAppStore() {
    if (deployment.appStoreAddress) void Linking.openURL(deployment.appStoreAddress)
  },
}
