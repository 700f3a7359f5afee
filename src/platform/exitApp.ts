import { BackHandler } from 'react-native'

/** Ends the app. iOS lets no app do that by itself: there it stays open. */
export const exitApp = () => BackHandler.exitApp()
