import { Constants } from '@/service/Constants/Constants'
import { device } from '@/service/device'
import { Tool } from '@/service/Tool'
import { updateNotice } from './updateNotice'
import type { LatestVersion, UpdateNotice } from './updateNotice'

/** Asks the gateway for the newest version. Without an answer there is nothing to tell. */
export async function checkVersion(): Promise<UpdateNotice | null> {
  // Read first: asking for the installed version keeps its code for the next start.
  const codeAtLastStart = await device.storage.get(Constants.Key_BeforeCode).catch(() => null)
  const installed = await Tool.getVersionCode().catch(() => null)
  const reply = installed && (await ask())
  if (!reply) return null
  const latest = await reply.json().then(
    (body: { data?: LatestVersion } | null) => body?.data,
    () => undefined,
  )
  if (latest) return updateNotice(latest, installed, codeAtLastStart)
  Tool.showToast(Constants.No_net)
  return null
}

async function ask() {
  try {
    const reply = await fetch(`${Constants.GateWayUrl}/gateway/m/cfg/version/${device.os}`)
    return reply.ok ? reply : null
  } catch {
    return null
  }
}
