import { useSelector } from 'react-redux'
import type { UserData } from '@/service/UserData'
import type { RootState } from '@/store/createAppStore'

const nobody: Partial<UserData> = {}

/** The signed-in user. A page that is still open when the session ends reads an empty record. */
export const useUser = () => useSelector(({ userReducer }: RootState) => userReducer.userData ?? nobody)

/** The user's rights, for `AuthTool`. */
export const useUserAuthes = () => useSelector(({ userReducer }: RootState) => userReducer.userAuthes)

/** Whether the user has to set a pay password before paying with it. */
export const useLacksPayPassword = () =>
  useSelector(({ userReducer }: RootState) => userReducer.userInfo?.tradePassEmpty === true)
