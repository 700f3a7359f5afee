import { Api } from '@/service/Api'
import { deviceEvents } from '@/service/events'
import type { Thunk } from '@/store/createAppStore'

/** Counts who waits to join the company. A failure leaves the old count. */
export const getEmpApplyNum = (): Thunk => (dispatch) =>
  Api.getEmpApplyNum().then(
    ({ data: empApplyNum }) => {
      if (typeof empApplyNum !== 'number') return
      dispatch({ type: 'EmpApplyNum', empApplyNum })
      deviceEvents.emit('empApplyNumRequest', empApplyNum)
    },
    () => {},
  )
