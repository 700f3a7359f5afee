import * as Updates from 'expo-updates'

/**
 * Fetches newer app logic in the background and restarts the app with it, unless the user has begun something by then:
 * what is being typed or sent would be lost. The update service tells our Android and iOS packages apart by the
 * deployment key. Finding nothing or failing has no effect.
 */
export async function updateAppLogic(deploymentKey: string, isInUse: () => boolean) {
  if (!Updates.isEnabled) return
  try {
    await Updates.setExtraParamAsync('deployment-key', deploymentKey)
    const { isAvailable } = await Updates.checkForUpdateAsync()
    if (!isAvailable) return
    await Updates.fetchUpdateAsync()
    // The next start takes what has been fetched by itself.
    if (!isInUse()) await Updates.reloadAsync()
  } catch {
    // The next start asks again.
  }
}
