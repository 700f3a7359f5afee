import { ask } from '@/screen/ask'
import type { Asking } from '@/screen/ask'
import type { Screen } from '@/screen/useScreen'
import { TransportFailure } from '@/service/ApiReply'
import type { ApiReply } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import { device } from '@/service/device'

/** A page that a login starts from: the answer opens the next one. */
export type LoginScreen = Pick<Screen, 'navigation'>

/** How a request ended. Of a lost one nobody knows whether the service got it. */
export type Outcome = 'done' | 'refused' | 'lost'

export const codeSent = '验证码已发送，请查收'

/** `ask` for the pages that have to know how it ended. */
export async function askOutcome<Data>(call: () => Promise<ApiReply<Data>>, how: Asking<Data>): Promise<Outcome> {
  let outcome: Outcome = 'done'
  const watched = () =>
    call().catch((failure: unknown) => {
      outcome = failure instanceof TransportFailure ? 'lost' : 'refused'
      throw failure
    })
  await ask(watched, { failed: Constants.Net_Err, ...how })
  return outcome
}

/** What every login tells of the device. */
export const deviceFields = () =>
  new Promise<{ device: string; deviceInfo: string }>((resolve) =>
    device.native.getDeviceId((deviceInfo) => resolve({ device: device.os.toUpperCase(), deviceInfo })),
  )
