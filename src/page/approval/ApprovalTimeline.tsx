/*
 * Draws a run as a vertical list of steps. `stepsOf` turns the run into steps, and `stepTexts`
 * gives each its title, colour, picture and lines. A step with a signature shows it as a picture
 * that can be pressed; the press goes up through `enlarge` to the one image viewer that all steps
 * share.
 */
import { useMemo, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/approval'
import { PublicImageViewer } from '@/attachment/PublicImageViewer'
import type { PublicImageViewerHandle } from '@/attachment/PublicImageViewer'
import { medium } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import { PublicImage } from '@/component/picture/PublicImage'
import { Color } from '@/service/Color'
import type { ApprovalProcess, ApprovalStep } from '@/service/endpoints/approvalApi'
import { stepsOf, stepTexts } from './timeline'

/** The course of an approval: who decided what, when and why. */
export function ApprovalTimeline({ detail }: { detail?: ApprovalProcess | null }) {
  // `detail` may be missing, and the result is mapped straight away, so `stepsOf` has to return a
  // list even then. It is worked out again only when another `detail` object comes in.
  const steps = useMemo(() => stepsOf(detail), [detail])
  const viewer = useRef<PublicImageViewerHandle>(null)
  return (
    <>
      <ScrollView style={styles.page} contentContainerStyle={styles.list}>
        {steps.map((step, index) => (
          <Step
            key={index}
            step={step}
            isLast={index === steps.length - 1}
            enlarge={(key) => viewer.current?.showViewer([key])}
          />
        ))}
      </ScrollView>
      <PublicImageViewer ref={viewer} />
    </>
  )
}

interface StepProps {
  step: ApprovalStep
  /**
   * Leaves out the connecting line: of three steps, those at index 0 and 1 draw it and index 2
   * does not.
   */
  isLast: boolean
  enlarge: (signature: string) => void
}

function Step({ step, isLast, enlarge }: StepProps) {
  const { title, color, picture, lines } = stepTexts(step)
  // The signature takes the place of the auditor's name, which then lives on only in the
  // accessibility label. A missing or empty key falls back to the name as text.
  const { signUri } = step
  return (
    <View style={styles.step}>
      <View style={styles.mark}>
        <Picture name={picture} width={50} />
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.texts}>
        <Text style={[styles.title, { color }]}>{title}</Text>
        {lines.map((line, index) => (
          <Text key={index} style={styles.text}>
            {line}
          </Text>
        ))}
      </View>
      {signUri ? (
        <PressArea style={styles.side} aria-label={`${step.auditor ?? ''}的签名`} onPress={() => enlarge(signUri)}>
          <PublicImage resource={signUri} resizeMode="contain" style={styles.signature} />
        </PressArea>
      ) : (
        <Text style={[styles.side, styles.auditor]}>{step.auditor}</Text>
      )}
    </View>
  )
}

/**
 * The gap between steps is the bottom padding of `texts`, not a gap in `list`. The row grows with
 * it and `line` fills the height left, so the line runs on to the next picture. `side` has a fixed
 * width, which keeps the texts aligned whether a name or a signature stands there.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  list: { paddingVertical: 20, paddingHorizontal: 15 },
  step: { flexDirection: 'row' },
  mark: { width: 50, alignItems: 'center' },
  line: { flex: 1, width: 1, minHeight: 30, backgroundColor: '#dadada' },
  texts: { flex: 1, marginHorizontal: 12, paddingTop: 3, paddingBottom: 18 },
  title: { ...medium, fontSize: 16, lineHeight: 23 },
  text: { fontSize: 13, lineHeight: 20, color: Color.quietGray },
  side: { width: 90 },
  signature: { width: '100%', height: 80 },
  auditor: { paddingTop: 14, fontSize: 15, lineHeight: 22, textAlign: 'center', color: Color.rowText },
})
