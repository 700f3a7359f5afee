/*
 * Puts together the employee's home page from the shared blocks, with data, refreshing and reload
 * coming from `useHomePage`.
 */
import type { ScrollView } from 'react-native'
import { PersonalReportCard } from '@/page/report/PersonalReportCard'
import { BulletinBar } from './BulletinBar'
import { EnterpriseServices } from './EnterpriseServices'
import { HomeBanner } from './HomeBanner'
import { HomeFrame } from './HomeFrame'
import { HomeMessageBar } from './HomeMessageBar'
import { TravelServices } from './TravelServices'
import { useHomePage } from './useHomePage'

/** An employee's home page: nothing of the company's money. */
export function EmployeeHome() {
  // The scroller is the only part steered by handle, so that the report card can have the page
  // scrolled to its end.
  const [{ homeData, messageData, refreshing }, screen, reload] = useHomePage<{ scroller: ScrollView }>()
  const { navigation } = screen
  // Missing data and an empty list are treated alike: the whole bar is left out, so the text for
  // "no notices" does not appear here.
  const bulletins = homeData?.bulletins ?? []
  return (
    <HomeFrame ref={screen.part('scroller')} navigation={navigation} refreshing={refreshing} reload={reload}>
      <HomeBanner />
      {bulletins.length > 0 && <BulletinBar bulletins={bulletins} navigation={navigation} />}
      <HomeMessageBar data={messageData} navigation={navigation} />
      <PersonalReportCard
        navigation={navigation}
        expand
        expandReport={() => screen.later(100, () => screen.scroller.scrollToEnd({ animated: true }))}
      />
      <TravelServices navigation={navigation} />
      <EnterpriseServices navigation={navigation} />
    </HomeFrame>
  )
}
