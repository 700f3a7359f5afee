import { useEffect, useMemo, useRef } from 'react'
import type { ReactElement } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import type { RefreshControlProps } from 'react-native'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import type { Id } from '@/service/ApiReply'
import { Color } from '@/service/Color'

export interface Section<Row> {
  key: string
  data: readonly Row[]
}

interface IndexedListProps<Row> {
  sections: readonly Section<Row>[]
  renderRow(row: Row): ReactElement
  /** All rows are as high as this. */
  rowHeight?: number
  /** `false` leaves out the letters at the right edge. */
  letters?: boolean
  refreshControl?: ReactElement<RefreshControlProps>
  /** Stands above the first letter and scrolls with the rows. */
  head?: { height: number; content: ReactElement }
  /** Rows of two kinds can have the same id. */
  keyOf?: (row: Row) => string
  /** With another number the list shows its first rows. */
  starts?: number
}

const headHeight = 35

/** Rows under index letters. Tapping a letter at the right edge scrolls to its rows. */
export function IndexedList<Row extends { id: Id }>({
  sections,
  renderRow,
  rowHeight = 60,
  letters = true,
  refreshControl,
  head,
  keyOf = ({ id }) => String(id),
  starts,
}: IndexedListProps<Row>) {
  const list = useRef<FlatList>(null)
  const above = head?.height ?? 0
  const { lines, heads } = useMemo(() => linesOf(sections, rowHeight, above), [sections, rowHeight, above])
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [starts])
  return (
    <View style={styles.area}>
      <FlatList
        ref={list}
        data={lines}
        initialNumToRender={20}
        refreshControl={refreshControl}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ key, row }) => (row ? keyOf(row) : key)}
        getItemLayout={(_, index) => ({ index, offset: lines[index]?.offset ?? 0, length: lines[index]?.height ?? 0 })}
        renderItem={({ item: { key, row, height } }) => {
          if (row) return <View style={{ height }}>{renderRow(row)}</View>
          if (key === top) return <View style={{ height }}>{head?.content}</View>
          return (
            <View style={styles.head}>
              <Text style={styles.key}>{key}</Text>
            </View>
          )
        }}
      />
      <View style={styles.index}>
        {(letters ? heads : []).map(({ key, offset }) => (
          <PressArea
            key={key}
            hitSlop={{ left: 8, right: 2 }}
            style={styles.cell}
            onPress={() => list.current?.scrollToOffset({ offset, animated: true })}
          >
            <Text style={styles.letter}>{key}</Text>
          </PressArea>
        ))}
      </View>
    </View>
  )
}

interface Line<Row> {
  key: string
  /** Nothing for the head of a section. */
  row?: Row
  height: number
  offset: number
}

/** The line of what stands above all sections. */
const top = 'top'

/** Heads and rows one below the other, each with its place. */
function linesOf<Row>(sections: readonly Section<Row>[], rowHeight: number, above: number) {
  const lines: Line<Row>[] = []
  let offset = 0
  const add = (key: string, height: number, row?: Row) => {
    lines.push({ key, row, height, offset })
    offset += height
  }
  if (above) add(top, above)
  for (const { key, data } of sections) {
    add(key, headHeight)
    for (const row of data) add(key, rowHeight, row)
  }
  return { lines, heads: lines.filter(({ key, row }) => !row && key !== top) }
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  head: { height: headHeight, justifyContent: 'center', paddingHorizontal: 15, backgroundColor: '#f2f3f4' },
  key: { fontSize: 14, color: Color.quietGray },
  index: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 20,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  cell: { width: 16, height: 16, alignItems: 'center', justifyContent: 'center' },
  letter: { fontSize: 11, color: '#808080' },
})
