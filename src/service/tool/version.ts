import { Constants } from '../Constants/Constants'
import { device } from '../device'
import type { InstalledVersion } from '../device'
import { keep } from '../storage'

/** The installed version. Its code is kept for the next start; without a version the promise rejects with nothing. */
export function getVersionCode(): Promise<InstalledVersion> {
  return new Promise((resolve, reject) => {
    device.native.getVersion((answer) => {
      const version = read(answer)
      if (!version) return reject()
      keep(Constants.Key_BeforeCode, String(version.code))
      resolve(version)
    })
  })
}

function read(answer?: string | InstalledVersion): InstalledVersion | null {
  if (typeof answer !== 'string') return answer ?? null
  try {
    return JSON.parse(answer) as InstalledVersion | null
  } catch {
    return null
  }
}
