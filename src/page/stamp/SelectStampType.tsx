/*
 * Lets the user tick seals on a page of their own, and hands the choice to the route's
 * `selectType` on the way back.
 */
import { Page } from '@/component/page/Page'
import { useScreen } from '@/screen/useScreen'
import type { StampRoutes } from './routes'
import { SealRows } from './SealRows'
import { sealNames } from './seals'

/** The choice of seals as a page: who leaves it has chosen. */
export function SelectStampType() {
  // Filtering `sealNames` puts the ticks in that list's order and drops names it doesn't know.
  const [{ ticked }, screen] = useScreen<{ ticked: string[] }, StampRoutes['SelectStampType']>(({ selectedTypes }) => ({
    ticked: sealNames.filter((name) => selectedTypes.includes(name)),
  }))
  const leave = () => {
    // Takes the ticks as they stand when leaving.
    const { ticked } = screen.state
    screen.navigation.goBack()
    screen.params.selectType(ticked)
  }
  return (
    <Page title="印章类型" back={leave}>
      <SealRows ticked={ticked} change={(ticked) => screen.setState({ ticked })} height={45} />
    </Page>
  )
}
