import type { AuthEntry } from './UserData'

export type RightsKey =
  'employee' | 'order' | 'corpReport' | 'corpDoc' | 'stampManage' | 'project' | 'contract' | 'invoice'
/** The rights of the signed-in user by their key; the service may grant others that no screen asks for. */
export type UserAuthes = Readonly<Record<string, AuthEntry | undefined>>

type Held = UserAuthes | null | undefined

/** What the signed-in user may see and change. No right is ever assumed. */
export const AuthTool = {
  getReadAuth: (userAuthes: Held, key: RightsKey) => userAuthes?.[key]?.readable === true,
  getWriteAuth: (userAuthes: Held, key: RightsKey) => userAuthes?.[key]?.writable === true,
}
