/*
 * Draws apps in a grid that can be reordered by dragging when useGestures supplies the gesture
 * components, and in a fixed grid otherwise. It keeps no order itself: the new order goes out
 * through moved, and the parent must pass it back as apps.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useGestures } from '@/platform/useGestures'
import type { WorkAppTile } from '@/service/workApps'

interface DragGridProps {
  apps: WorkAppTile[]
  draw: (app: WorkAppTile) => ReactNode
  /** A tile was lifted or let go. */
  dragging: (now: boolean) => void
  moved: (apps: WorkAppTile[]) => void
}

/**
 * Name and id together form the key, which must be unique and must not depend on position, since
 * tiles change places.
 */
const keyOf = ({ name, id }: WorkAppTile) => `${name} ${id}`

/** Apps, five in a row, that change places when they are held and dragged. */
export function DragGrid({ apps, draw, dragging, moved }: DragGridProps) {
  const gestures = useGestures()
  if (!gestures) {
    return (
      <View style={styles.grid}>
        {apps.map((app) => (
          <View key={keyOf(app)} style={styles.place}>
            {draw(app)}
          </View>
        ))}
      </View>
    )
  }
  const { GestureHandlerRootView, Sortable } = gestures
  return (
    <GestureHandlerRootView>
      <Sortable.Grid
        data={apps}
        keyExtractor={keyOf}
        renderItem={({ item }) => draw(item)}
        columns={5}
        rowGap={rowGap}
        onDragStart={() => dragging(true)}
        onDragEnd={({ data }) => {
          // The end of the drag is told before the new order.
          dragging(false)
          moved(data)
        }}
      />
    </GestureHandlerRootView>
  )
}

/**
 * Shared by both grids so that rows sit equally far apart; it must be declared before styles,
 * which reads it at once.
 */
const rowGap = 5

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap },
  place: { width: '20%' },
})
