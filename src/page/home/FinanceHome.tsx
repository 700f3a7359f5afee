/*
 * Puts together the finance home page: notices and the app grid come first, the banner further
 * down. `useHomePage` supplies the data for notices and messages; the other blocks get at most the
 * navigation.
 */
import { WorkAppGrid } from './apps/WorkAppGrid'
import { BarEnd } from './BarEnd'
import { BulletinBar } from './BulletinBar'
import { EnterpriseServices } from './EnterpriseServices'
import { FrequentReportsBlock } from './FrequentReportsBlock'
import { HomeBanner } from './HomeBanner'
import { HomeFrame } from './HomeFrame'
import { HomeMessageBar } from './HomeMessageBar'
import { TravelServices } from './TravelServices'
import { useHomePage } from './useHomePage'

/** The home page of finance staff. Its grid holds only the apps that the user has chosen. */
export function FinanceHome() {
  // Nothing here is steered by handle, so only `navigation` is taken from the screen.
  const [{ homeData, messageData, refreshing }, { navigation }, reload] = useHomePage()
  // The notice bar stays even when loaded data holds no notices: it then gets an empty list and
  // says so.
  return (
    <HomeFrame navigation={navigation} refreshing={refreshing} reload={reload}>
      <BarEnd />
      <BulletinBar bulletins={homeData && (homeData.bulletins ?? [])} navigation={navigation} />
      <WorkAppGrid />
      <HomeMessageBar data={messageData} navigation={navigation} />
      <FrequentReportsBlock navigation={navigation} />
      <HomeBanner />
      <TravelServices navigation={navigation} />
      <EnterpriseServices navigation={navigation} />
    </HomeFrame>
  )
}
