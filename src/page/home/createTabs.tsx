import { BottomTabBar, createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import type { ComponentType, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/tab'
import { bold } from '@/component/base/fonts'
import { outOfReach } from '@/component/base/outOfReach'
import { guardedPage } from '@/component/page/guardedPage'
import type { TabName } from '@/screen/navigation'
import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'

const looks = {
  Home: { label: 'Fenva', icon: 'home' },
  Approval: { label: '审批', icon: 'approval' },
  Report: { label: '报表', icon: 'work' },
  Work: { label: '工作', icon: 'work' },
  Contacts: { label: '联系人', icon: 'contacts' },
  Mine: { label: '我的', icon: 'mine' },
} as const

/** The pages of a tab bar in their order. */
type TabPages = Partial<Record<TabName, ComponentType>>

/** Makes a page that holds others behind a bar of tabs. All but the first are created when their tab is first shown. */
export function createTabs(pages: TabPages, tint: string): ComponentType {
  const { Navigator, Screen } = createBottomTabNavigator()
  const screens = Object.entries(pages) as [TabName, ComponentType][]

  return function Tabs() {
    const waiting = useWaitingApprovals()
    return (
      <Navigator
        // The back key belongs to the stack that the tab bar lies on.
        backBehavior="none"
        screenLayout={({ children }) => guardedPage({ children: <TabPage>{children}</TabPage> })}
        tabBar={(bar) => (
          <View role="navigation">
            <BottomTabBar {...bar} />
          </View>
        )}
        screenOptions={{ ...options, tabBarActiveTintColor: tint }}
        screenListeners={({ route }) => ({
          // Heard before the switch: the page that is left tells the service where the user went.
          tabPress: () => {
            Constants.tabName = route.name
          },
        })}
      >
        {screens.map(([tab, page]) => (
          <Screen
            key={tab}
            name={tab}
            component={page}
            options={{
              // The home page answers notifications, also when the bar opens on another tab.
              lazy: tab !== 'Home',
              title: looks[tab].label,
              tabBarIcon: ({ focused }) => (
                <Picture
                  name={`tab_${looks[tab].icon}_${focused ? 'sel' : 'unsel'}`}
                  width={22}
                  color={focused ? tint : undefined}
                />
              ),
              tabBarBadge: tab === 'Approval' && waiting > 0 ? (waiting > 99 ? '99+' : waiting) : undefined,
            }}
          />
        ))}
      </Navigator>
    )
  }
}

/** The pages of all tabs lie one over the other. */
const TabPage = ({ children }: { children: ReactNode }) => (
  <View ref={outOfReach(!useIsFocused())} style={styles.page}>
    {children}
  </View>
)

/** How many approvals wait for the user, as far as this tab bar has heard. */
function useWaitingApprovals() {
  const [count, setCount] = useState(0)
  useEffect(() => deviceEvents.listen('Notify_MineApproval_Count', setCount), [])
  return count
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { borderColor: '#eceef3', backgroundColor: 'white' },
  icon: { width: 22, height: 22 },
  // The library has a face of its own for the browser.
  label: { fontFamily: 'System', fontSize: 10, lineHeight: 13 },
  badge: {
    ...bold,
    top: -5,
    start: 17,
    end: 'auto',
    minWidth: 20,
    maxWidth: 40,
    height: 20,
    paddingHorizontal: 3,
    borderRadius: 10,
    fontFamily: 'System',
    fontSize: 11,
    lineHeight: 20,
    color: 'white',
    backgroundColor: '#ff3b30',
  },
})

const options = {
  headerShown: false,
  tabBarStyle: styles.bar,
  tabBarLabelPosition: 'below-icon',
  tabBarLabelStyle: styles.label,
  tabBarIconSize: 22,
  tabBarIconStyle: styles.icon,
  tabBarBadgeStyle: styles.badge,
  tabBarInactiveTintColor: '#9E9E9E',
} as const
