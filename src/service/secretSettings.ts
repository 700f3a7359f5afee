import { TransportFailure } from './ApiReply'
import { Constants } from './Constants/Constants'
import { HttpClient } from './HttpClient'

interface SecretSettings {
  weChatAppId?: string
  weChatAppSecret?: string
}

/**
 * Secrets of the installation. They are no part of the program: the API host hands them to a signed-in user at the
 * moment of use. A host without them gives an empty record; no connection rejects as every call does.
 */
export async function secretSettings(): Promise<SecretSettings> {
  try {
    const reply = await HttpClient.sendRequest(`${Constants.GateWayUrl}/deployment/settings`, 'GET')
    return reply.data ?? {}
  } catch (failure) {
    const reached = !(failure instanceof TransportFailure) || failure.kind === 'unreadable' || failure.status === 404
    if (reached) return {}
    throw failure
  }
}
