/*
 * Draws the user's own tab and keeps its figures fresh. The profile and the unread count load when
 * the screen starts, the waiting amounts whenever the tab gains focus, and events reload the part
 * that they concern. The profile reaches the page through the store, while the amounts are put
 * into the screen's own state by getPersonalTodo.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture as Arrow } from '@/assets/common'
import { bold, medium } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { NavBarButton } from '@/component/page/NavBarButton'
import { Page } from '@/component/page/Page'
import { getUnReadMessageCount } from '@/page/home/MessageActions'
import { usePageStay } from '@/page/home/usePageStay'
import { getUserInfo } from '@/page/login/UserActions'
import { useScreen } from '@/screen/useScreen'
import { useUser } from '@/screen/useUser'
import { Color } from '@/service/Color'
import { deviceEvents } from '@/service/events'
import { MineMenu } from './MineMenu'
import { getPersonalTodo } from './PersonalActions'
import type { Todo } from './PersonalActions'
import { TodoTile } from './TodoTile'
import { UserAvatar } from './UserAvatar'

/** The user's own tab: who they are, what waits for them, what is theirs, and the way to the settings. */
export function MinePage() {
  // The state starts empty, so both figures are undefined until the first answer. They are not
  // asked for in this callback, because the focus effect below also runs on the first focus.
  const [{ repaymentAmount, printCount }, screen] = useScreen<Partial<Todo>>({}, (page) => {
    const loadUser = () => void page.dispatch(getUserInfo())
    const loadUnread = () => void page.dispatch(getUnReadMessageCount())
    loadUnread()
    loadUser()
    page.listen('Notify_Refresh_Avatar', loadUser)
    // loadTodo is a const declared further down. Reading it inside the arrow puts that off until
    // an event arrives, when it has its value; naming it directly in this callback could read it
    // too early.
    page.listen('Notify_Refresh_MinePage', () => {
      loadTodo()
      loadUnread()
    })
    // Both repayment events change what is owed, so they reload the figures but neither the
    // profile nor the unread count.
    page.listen('Repayment_New', () => loadTodo())
    page.listen('Repayment_Status_Changed', () => loadTodo())
  })
  const { navigation } = screen
  // The focus effect depends on this function. A new identity would run that effect again while
  // the tab is focused, so it is made anew only when screen changes.
  const loadTodo = useCallback(() => void screen.dispatch(getPersonalTodo(screen)), [screen])
  usePageStay('Mine')
  useFocusEffect(
    useCallback(() => {
      // Sent on every focus, before the figures are asked for.
      deviceEvents.emit('Notify_Hide_Approval_Selecter')
      loadTodo()
    }, [loadTodo]),
  )
  // The head waits for an id, so no blank person is drawn before the profile is known. The default
  // '' lets masked read a length; 13800000001 comes out as 138****0001.
  const { id, name, phone = '' } = useUser()
  return (
    <Page
      title="我的"
      back={false}
      scrolls
      right={<NavBarButton rightFunc={() => navigation.push('SettingPage')}>设置</NavBarButton>}
    >
      {id !== undefined && (
        <View style={styles.head}>
          <UserAvatar width={60} ringed />
          <View style={styles.person}>
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            <Text style={styles.phone}>{masked(phone)}</Text>
          </View>
          <PressArea aria-label="个人中心" style={styles.more} onPress={() => navigation.push('UserInfo')}>
            <Arrow name="right_arrow" width={9} height={15} color="white" />
          </PressArea>
        </View>
      )}
      <View style={styles.tiles}>
        <TodoTile
          icon="repayment"
          name="等待还款"
          value={repaymentAmount}
          isAmount
          onPress={() => navigation.push('BorrowList')}
        />
        <View style={styles.between} />
        <TodoTile
          icon="printing"
          name="等待打印"
          value={printCount}
          onPress={() => navigation.push('WaitingPrintList')}
        />
      </View>
      <MineMenu {...screen} />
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
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
  },
  more: { width: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  tiles: { flexDirection: 'row', alignItems: 'center', backgroundColor: 'white' },
  between: { width: StyleSheet.hairlineWidth, height: 34, backgroundColor: '#dcdfe6' },
})
