import { useRef, useState } from 'react'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScrollView } from 'react-native'
import { CollapsibleCard } from '@/component/fold/CollapsibleCard'
import { Page } from '@/component/page/Page'
import { FormRow } from '@/component/row/FormRow'

interface StatementPageProps {
  title?: string
  /** The heading of the rows. */
  caption: string
  /** One card for each row of the statement. */
  cards: readonly ReactNode[]
  /** Once opened, the cards stay in sight. */
  stays?: boolean
  children: ReactNode
}

/** The frame of every page that shows a settlement statement: its fields, then its rows. */
export function StatementPage({ title, caption, cards, stays, children }: StatementPageProps) {
  const scroller = useRef<ScrollView>(null)
  const [opened, setOpened] = useState(false)
  const opening = () => {
    setOpened(true)
    setTimeout(() => scroller.current?.scrollTo({ y: 100 }), 200)
  }
  return (
    <Page white title={title} scrolls scroller={scroller}>
      {children}
      {!cards.length && <FormRow name={caption} value="无" marginTop={8} />}
      {cards.length > 0 && (
        <View style={styles.list}>
          <CollapsibleCard title={caption} onExpanded={stays ? opening : undefined}>
            {!stays && cards}
          </CollapsibleCard>
          {stays && opened && <View style={styles.cards}>{cards}</View>}
        </View>
      )}
    </Page>
  )
}

const styles = StyleSheet.create({
  list: { marginTop: 8 },
  cards: { backgroundColor: 'white' },
})
