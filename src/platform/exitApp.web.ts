/** Browsers close only the tabs that a page has opened: in any other the app stays open. */
export const exitApp = () => window.close()
