/*
 * Shows pages that can be swiped or picked from a bar, and keeps the index of the current one
 * itself.
 */
import { useState } from 'react'
import type { ReactNode } from 'react'
import { useWindowDimensions } from 'react-native'
import { TabBar, TabView } from 'react-native-tab-view'

export function SwipeTabs({ tabs }: { tabs: readonly (readonly [label: string, content: ReactNode])[] }) {
  const [index, setIndex] = useState(0)
  // The label is also the key by which `renderScene` finds the content, so labels must differ: of
  // two alike, only the first one's content would show.
  const routes = tabs.map(([title]) => ({ key: title, title }))
  return (
    <TabView
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      initialLayout={{ width: useWindowDimensions().width }}
      renderTabBar={(props) => <TabBar {...props} activeColor="#3d5eff" inactiveColor="#999" style={{ backgroundColor: 'white' }} />}
      renderScene={({ route }) => tabs.find(([title]) => title === route.key)?.[1]}
    />
  )
}
