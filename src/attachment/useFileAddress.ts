import { useEffect, useState } from 'react'
import { fileStore } from './fileStore'
import type { PrivateArea } from './fileStore'

/**
 * The address of a private file, empty when there is none. It is asked for once for each key; an answer that comes too
 * late is dropped.
 */
export function useFileAddress(resource: string, area: PrivateArea = 'company') {
  const [attempt, setAttempt] = useState(0)
  const [{ address, failed }, setState] = useState<{ address?: string; failed: string }>({ failed: '' })
  useEffect(() => {
    if (!resource) return
    let wanted = true
    fileStore[area].addresses([resource]).then(
      ({ data }) => {
        if (wanted && data) setState({ address: data[0] ?? '', failed: '' })
      },
      () => {
        if (wanted) setState({ failed: resource })
      },
    )
    return () => {
      wanted = false
    }
  }, [resource, attempt, area])
  const retry = () => {
    setState({ failed: '' })
    setAttempt(attempt + 1)
  }
  return { address, failed: !!resource && failed === resource, retry }
}
