import { useEffect, useState } from 'react'
import { fileStore } from './fileStore'

/** The address of a company file, asked for once for each key; an answer that comes too late is dropped. */
export function useFileAddress(resource: string) {
  const [attempt, setAttempt] = useState(0)
  const [{ address, failed }, setState] = useState({ address: '', failed: '' })
  useEffect(() => {
    if (!resource) return
    let wanted = true
    fileStore.company.addresses([resource]).then(
      ({ data }) => wanted && data && setState({ address: data[0] ?? '', failed: '' }),
      () => wanted && setState({ address: '', failed: resource }),
    )
    return () => {
      wanted = false
    }
  }, [resource, attempt])
  const retry = () => {
    setState({ address: '', failed: '' })
    setAttempt(attempt + 1)
  }
  return { address, failed: !!resource && failed === resource, retry }
}
