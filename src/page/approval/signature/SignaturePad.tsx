/*
 * Wraps the signature canvas library so that a signature can be read with a promise. The library
 * answers through callbacks, so `read` keeps the promise's resolver in `waiting` and asks the
 * canvas; whichever callback comes then settles it.
 */
import { useImperativeHandle, useRef } from 'react'
import SignatureScreen from 'react-native-signature-canvas'
import type { SignatureViewRef } from 'react-native-signature-canvas'
import { signatureIn } from './signature'
import type { Signature, SignaturePadProps } from './signature'

/** Without the buttons and the caption that the library draws around its area. */
const bare = `
  .m-signature-pad { box-shadow: none; border: none; margin: 0 }
  .m-signature-pad--body { border: none; inset: 0 }
  .m-signature-pad--footer { display: none }
  body, html { height: 100%; margin: 0 }`

/** An area to sign on. */
export function SignaturePad({ ref, began }: SignaturePadProps) {
  const pad = useRef<SignatureViewRef>(null)
  const waiting = useRef<(signature: Signature | null) => void>(undefined)
  // The handle works through refs alone, so it can be made once and still reach the current pad.
  useImperativeHandle(
    ref,
    () => ({
      // Gives the signature, or null when the pad is empty or the library reports an error, so the
      // promise does not reject in those cases.
      read: () =>
        new Promise((answer) => {
          waiting.current = answer
          pad.current?.readSignature()
        }),
      clear: () => pad.current?.clearSignature(),
    }),
    [],
  )
  return (
    <SignatureScreen
      ref={pad}
      webStyle={bare}
      descriptionText=""
      onBegin={began}
      onOK={(address) => waiting.current?.(signatureIn(address))}
      onEmpty={() => waiting.current?.(null)}
      onError={() => waiting.current?.(null)}
    />
  )
}
