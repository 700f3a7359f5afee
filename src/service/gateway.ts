import type { ApiReply } from './ApiReply'
import { Constants } from './Constants/Constants'
import { device } from './device'
import { HttpClient } from './HttpClient'

const ask = <Data>(what: string) =>
  HttpClient.sendRequest(`${Constants.GateWayUrl}/gateway/m/cfg/${what}`, 'GET') as Promise<ApiReply<Data | null>>

/** What everybody may ask of the host itself, where no operation answers. */
export const gateway = {
  newestVersion: () => ask<{ code?: number | string }>(`version/${device.os === 'ios' ? 'ios' : 'android'}`),
  serviceTel: () => ask<string>('tel'),
  terms: () => ask<string>('protocol'),
}
