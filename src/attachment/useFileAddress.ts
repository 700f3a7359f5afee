import { useEffect, useState } from 'react'
import { fileStore } from './fileStore'

/** The address of a company file, asked for once for each key; an answer that comes too late is dropped. */
export function useFileAddress(resource: string) {
  const [attempt, setAttempt] = useState(0)
  const [state, setState] = useState<{ address: string; failed: boolean }>({ address: '', failed: false })
  useEffect(() => {
    if (!resource) return
    let wanted = true
    fileStore.company.addresses([resource]).then(
      ({ data }) => wanted && data && setState({ address: data[0] ?? '', failed: false }),
      () => wanted && setState({ address: '', failed: true }),
    )
    return () => {
      wanted = false
    }
  }, [resource, attempt])
  const retry = () => {
    setState({ address: '', failed: false })
    setAttempt(attempt + 1)
  }
  return { ...state, retry }
}
