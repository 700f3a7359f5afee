/** A page in the browser is always the newest. */
export async function updateAppLogic(_deploymentKey: string, _isInUse: () => boolean) {}
