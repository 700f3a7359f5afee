import { useSelector } from 'react-redux'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/mine'
import { bold, medium } from '@/component/base/fonts'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { PublicImage } from '@/component/picture/PublicImage'
import { Text } from '@/component/base/Text'
import { usePageStay } from '@/page/home/usePageStay'
import { getUserInfo } from '@/page/login/UserActions'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Color } from '@/service/Color'
import type { RootState } from '@/store/createAppStore'
import { MineMenu } from './MineMenu'

/** The user's own tab: who they are, what is theirs, and the way to the settings. */
export function MinePage() {
  const [, { navigation }] = useScreen({}, (page) => void page.dispatch(getUserInfo()))
  usePageStay('Mine')
  const { name, phone = '' } = useUser()
  const avatar = useSelector(({ userReducer }: RootState) => userReducer.userInfo?.avatar)
  return (
    <Page
      title="我的"
      back={false}
      scrolls
      right={<NavBarButton rightFunc={() => navigation.navigate('SettingPage')}>设置</NavBarButton>}
    >
      <View style={styles.head}>
        {avatar ? (
          <PublicImage resource={avatar} style={styles.avatar} />
        ) : (
          <Picture name="default_avatar" width={60} style={styles.avatar} />
        )}
        <View style={styles.person}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.phone}>{masked(phone)}</Text>
        </View>
      </View>
      <MineMenu navigation={navigation} />
    </Page>
  )
}

/** Hides the middle of a mobile number; any other number is shown as it is. */
const masked = (phone: string) => (phone.length === 11 ? phone.replace(/^(.{3}).{4}/, '$1****') : phone)

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 20,
    paddingTop: 12,
    backgroundColor: Color.themeColor,
  },
  avatar: { width: 60, height: 60, borderRadius: 30, borderWidth: 2, borderColor: 'rgba(255, 255, 255, 0.6)' },
  person: { flex: 1, alignItems: 'flex-start', gap: 8 },
  name: { ...bold, fontSize: 19, color: 'white' },
  phone: {
    ...medium,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 12,
    color: 'white',
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
})
