const warning = 'Non-serializable values were found in the navigation state'

/**
 * Pages hand callbacks to those that they open. The navigation library warns of that while the app is developed, for
 * the sake of states that are stored and read back: ours never is. Its own way to be told so is unknown to browsers.
 */
export function allowCallbacks() {
  if (process.env.NODE_ENV === 'production') return
  const warn = console.warn
  console.warn = (...said: unknown[]) => {
    if (!String(said[0]).startsWith(warning)) warn(...said)
  }
}
