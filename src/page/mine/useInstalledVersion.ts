import { useEffect, useState } from 'react'
import { Tool } from '@/service/Tool'

/** The version of this app, from the moment at which the device has told it. */
export function useInstalledVersion() {
  const [installed, setInstalled] = useState({ version: '', code: 0 })
  useEffect(() => void Tool.getVersionCode().then(setInstalled, () => {}), [])
  return installed
}
