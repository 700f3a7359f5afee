import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { Constants } from '@/service/Constants/Constants'
import { ExceptionView } from './ExceptionView'

/**
 * What stands in place of a web page that did not come, and how that is told. Its button, another address and coming
 * back to the page try again.
 */
export function useFrameTrouble(address: string | undefined) {
  const [failed, setFailed] = useState<string>()
  const tryAgain = useCallback(() => setFailed(undefined), [])
  useFocusEffect(tryAgain)
  const trouble = address !== undefined && failed === address && (
    <ExceptionView
      showException
      exceptionInfo={Constants.No_net}
      exceptionIcon="no_net"
      showReloadButton
      exceptionFunc={tryAgain}
    />
  )
  return [trouble, () => setFailed(address)] as const
}
