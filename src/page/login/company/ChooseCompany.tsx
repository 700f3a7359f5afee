/*
 * Lists the companies handed over with the route and enters the one that is pressed. The user's
 * current company decides how the rows look, the loaded profile decides which request a press
 * sends. Either request ends in the main tabs, with its answer as the new login.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { medium } from '@/component/base/fonts'
import { TextButton } from '@/component/base/TextButton'
import { RefreshListView } from '@/component/list/RefreshListView'
import { Page } from '@/component/page/Page'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Color } from '@/service/Color'
import { Tool } from '@/service/Tool'
import type { Corporation } from '@/service/UserData'
import type { RootState } from '@/store/createAppStore'
import type { LoginRoutes } from '../routes'
import { loginWithCompany, switchCompany } from './CompanyActions'
import { CompanyRow } from './CompanyRow'

/** The user's companies: after a login to enter one, inside a company to switch. */
export function ChooseCompany() {
  const [{ phone, companyList }, screen] = useScreen(({ phone = '', companyList = [] }: Partial<Given>) => ({
    phone,
    companyList,
  }))
  // Only entering a company makes one the user's current one: a login alone leaves it open.
  const { corp } = useUser()
  // Turns true when a profile reaches the store. `setUserData` starts that request without waiting
  // for it, so the value can change while this page is open.
  const isKnown = useSelector(({ userReducer }: RootState) => Boolean(userReducer.userInfo))
  const enter = ({ id }: Corporation) => {
    // With no current company `corp?.id` is undefined and no listed id is held back. Otherwise a
    // press on the current one ends here, without a request or a reset of the navigation.
    if (id === corp?.id) return Tool.showToast('已登录该企业')
    const go = isKnown ? switchCompany : loginWithCompany
    screen.dispatch(go(phone, id, screen))
  }

  const { navigate } = screen.navigation
  // `as const` keeps each entry a pair of title and handler for the destructuring below. The
  // titles serve as keys too, so they must differ.
  const ways = [
    ['加入其它企业', () => navigate('SearchCompany', { phone })],
    ['创建一个企业', () => navigate('NewCompany')],
    ['历史加入申请', () => navigate('ApplyJoinHistory')],
  ] as const
  return (
    <Page
      title="选择进入的企业"
      white
      bottom={ways.map(([title, open], index) => (
        <Fragment key={title}>
          {index > 0 && <View style={styles.between} />}
          <TextButton title={title} onPress={open} bgStyle={styles.way} textStyle={styles.wayText} />
        </Fragment>
      ))}
    >
      <RefreshListView
        data={companyList}
        renderItem={(company) => (
          <CompanyRow
            company={company}
            isCurrent={company.id === corp?.id}
            isArrow={!corp}
            onPress={() => enter(company)}
          />
        )}
      />
    </Page>
  )
}

type Given = LoginRoutes['ChooseCompany']

/**
 * `flex: 1` gives the three ways equal widths, with a thin line before the second and the third.
 */
const styles = StyleSheet.create({
  way: { flex: 1, height: 50 },
  wayText: { ...medium, fontSize: 14, color: Color.themeColor },
  between: { alignSelf: 'center', width: 1, height: 16, backgroundColor: '#dfe2ea' },
})
