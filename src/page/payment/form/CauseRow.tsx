/*
 * Lets the user choose the cause of a form from fee labels. A tap dispatches the thunk for the
 * labels and hands it the picker's handle; the chosen label comes back through `selectReason` into
 * the form's `cause`, whose name the row shows.
 */
import { useRef } from 'react'
import { FormRow } from '@/component/row/FormRow'
import { FeeLabelPicker } from '@/component/wheel/FeeLabelPicker'
import type { FeeLabelPickerHandle } from '@/component/wheel/FeeLabelPicker'
import type { Screen } from '@/screen/useScreen'
import type { FeeLabel } from '@/service/endpoints/businessApi'
import { getBusinessFeeLabel } from '../pay/BusinessPayActions'

interface CauseRowProps {
  screen: Pick<Screen<{ cause: FeeLabel | null }>, 'state' | 'setState' | 'dispatch'>
}

/** "事由" of a form, and the labels behind it. */
export function CauseRow({ screen }: CauseRowProps) {
  const businessReason = useRef<FeeLabelPickerHandle>(null)
  // The handle is read at the tap, when the picker is mounted, and that is what justifies the `!`.
  const choose = () => screen.dispatch(getBusinessFeeLabel({ businessReason: businessReason.current! }))
  return (
    <>
      <FormRow name="事由" isRequest isArrow value={screen.state.cause?.name} edit={choose} />
      <FeeLabelPicker
        ref={businessReason}
        selectReason={(cause) => {
          // Closing the picker with no label keeps the earlier cause.
          if (cause) screen.setState({ cause })
        }}
      />
    </>
  )
}
