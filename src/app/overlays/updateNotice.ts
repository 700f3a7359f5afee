import type { InstalledVersion } from '@/service/device'

/** What the gateway tells about the newest version for this platform. */
export interface LatestVersion {
  code?: number | string
  description?: string
  downloadUrl?: string
  major?: number | string
  minor?: number | string
  revision?: number | string
}

export interface UpdateNotice {
  title: '发现新版本' | '新版本功能'
  version: string
  /** HTML from outside. */
  notes: string
  /** The address of the new package; nothing when there is nothing to update to. */
  download?: string
}

/** What to tell about versions: a newer one, or else once what the installed one has brought. */
export function updateNotice(
  latest: LatestVersion,
  installed: InstalledVersion,
  codeAtLastStart: string | null,
): UpdateNotice | null {
  if (parseInt(String(latest.code), 10) > installed.code) {
    return {
      title: '发现新版本',
      version: `V ${latest.major}.${latest.minor}.${latest.revision}`,
      notes: latest.description ?? '',
      download: latest.downloadUrl ?? '',
    }
  }
  if (Number(codeAtLastStart) < installed.code) {
    return { title: '新版本功能', version: `V ${installed.version}`, notes: '1.修复已知bug \n 2.性能优化' }
  }
  return null
}
