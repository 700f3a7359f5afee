import type { ReactNode, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScrollView } from 'react-native'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { foot } from '@/component/base/card'
import { confirmLeave } from '@/screen/forms'
import { FormScroll } from './FormScroll'
import { Page } from './Page'
import { SwipeTabs } from './SwipeTabs'
import type { SwipeTabsHandle } from './SwipeTabs'

interface WizardPageProps {
  ref?: Ref<SwipeTabsHandle>
  title: string
  steps: readonly (readonly [label: string, content: ReactNode])[]
  /** Closes the wizard: the user has agreed to lose what was entered. */
  leave: () => void
  /** The labels lead to their steps too. */
  free?: boolean
  /** A button over the right end of the bar. */
  right?: ReactNode
  /** Pop-ups of the whole wizard. */
  children?: ReactNode
}

/** Steps side by side, all of them there from the start. Their own buttons lead from one to the next: `goTo`. */
export const WizardPage = ({ ref, title, steps, leave, free = false, right, children }: WizardPageProps) => (
  <Page title={title} right={right} back={() => confirmLeave(leave)} toEdge>
    <SwipeTabs ref={ref} tabs={steps} fixed={!free} swipes={false} />
    {children}
  </Page>
)

interface WizardStepProps {
  scroller?: Ref<ScrollView>
  /** Stands above what scrolls. */
  head?: ReactNode
  bottom: ReactNode
  children: ReactNode
}

/** The content of one step over its buttons. */
export const WizardStep = ({ scroller, head, bottom, children }: WizardStepProps) => (
  <View style={styles.step}>
    {head}
    <FormScroll ref={scroller}>{children}</FormScroll>
    <View style={[styles.bottom, { paddingBottom: useBottomSpace() }]}>{bottom}</View>
  </View>
)

const styles = StyleSheet.create({
  step: { flex: 1 },
  bottom: foot,
})
