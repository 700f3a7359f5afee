/**
 * What the services need of the device they run on. `src/platform` fills it before the first screen;
 * plain tests run on the stand-ins below. So no service imports React Native.
 */
export interface KeyValueStore {
  get(key: string): Promise<string | null>
  set(key: string, value: string): Promise<void>
  remove(key: string): Promise<void>
}

/** The installed version: the whole-number build code and the version name. */
export interface InstalledVersion {
  code: number
  version: string
}

/** The device side of the app. Every call returns at once; an answer comes through the callback. */
export interface NativeTool {
  isHaveFringe(answer: (error: unknown, flag: number) => void): void
  getStatusBarHeight(answer: (height: number) => void): void
  getDeviceId(answer: (id: string) => void): void
  settingAutoStart(): void
  /** Android answers with the record as JSON text, iOS with the record itself, neither when none is known. */
  getVersion(answer: (version?: string | InstalledVersion) => void): void
  checkCurrentNotificationStatus(): void
  /** Deletes the pictures and documents that were loaded to be looked at. */
  clearImageCache(): void
  downloadApk(address: string): void
  /** Puts the picture at the address into the album; answers 1 when it is there. */
  saveImageToPhoto(address: string, answer: (result: number) => void): void
  /** Downloads a file under that name and opens it. */
  downloadFile(address: string, fileName?: string): void
  goToAppStore(): void
}

const silent = () => {}

export const device = {
  os: 'android' as 'android' | 'ios',
  width: 375,
  height: 812,
  /** Plain texts: never a password. */
  storage: memoryStore(),
  /** Passwords, in the platform's protected storage. */
  credentials: memoryStore(),
  /** The same for the tokens of the login, where the device backs up its plain texts. */
  tokens: undefined as KeyValueStore | undefined,
  native: {
    isHaveFringe: silent,
    getStatusBarHeight: silent,
    getDeviceId: silent,
    settingAutoStart: silent,
    getVersion: silent,
    checkCurrentNotificationStatus: silent,
    clearImageCache: silent,
    downloadApk: silent,
    saveImageToPhoto: silent,
    downloadFile: silent,
    goToAppStore: silent,
  } as NativeTool,
}

export function memoryStore(): KeyValueStore {
  const held = new Map<string, string>()
  return {
    get: async (key) => held.get(key) ?? null,
    async set(key, value) {
      held.set(key, value)
    },
    async remove(key) {
      held.delete(key)
    },
  }
}
