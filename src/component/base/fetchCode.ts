import { Constants } from '@/service/Constants/Constants'
import { Tool } from '@/service/Tool'

/**
 * Code that a button needs before it can do its work. In the browser it can take a while or fail: the user sees both.
 */
export async function fetchCode<Code>(load: () => Promise<Code>): Promise<Code | null> {
  Tool.showHud()
  const code = await load().catch(() => null)
  Tool.hideHud()
  if (!code) Tool.showToast(Constants.Net_Err)
  return code
}
