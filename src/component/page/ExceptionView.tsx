/*
 * Lays a picture, a text and an optional button over the whole parent while showException is set,
 * and draws nothing otherwise. The two ways to call exceptionFunc exclude each other: with the
 * button shown, scrolling and pulling are off; without it, pulling is the way. Nothing is kept
 * here, so the caller has to change the props to take the cover away.
 */
import { useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Picture } from '@/assets/common'
import type { PictureName } from '@/assets/common'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'
import { log } from '@/service/log'
import { Tool } from '@/service/Tool'
import { PullToRefresh } from './PullToRefresh'

interface ExceptionViewProps {
  showException?: boolean
  exceptionInfo?: string
  /**
   * Null or left out, no picture is drawn and the text stands alone.
   */
  exceptionIcon?: PictureName | null
  showReloadButton?: boolean
  /** Loads again, by the button or by pulling the view down. */
  exceptionFunc?: () => void
  /**
   * Goes only to the pull mark; the button looks the same while loading.
   */
  refreshing?: boolean
  /**
   * Keeps the top of the parent uncovered: 50 starts the cover 50 below its upper edge.
   */
  marginTop?: number
}

/** Covers content that is empty or did not come, and says so. */
export function ExceptionView({
  showException = false,
  exceptionInfo,
  exceptionIcon,
  showReloadButton = false,
  exceptionFunc,
  refreshing = false,
  marginTop = 0,
}: ExceptionViewProps) {
  // Without a dependency list this runs after every render, so a cover that stays is logged again
  // each time.
  useEffect(() => {
    if (showException) log('显示异常页面')
  })
  // Has to come after the effect, because hooks must run on every render in the same order.
  if (!showException) return null
  return (
    <ScrollView
      style={[styles.cover, { top: marginTop }]}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEnabled={!showReloadButton}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={exceptionFunc} enabled={!showReloadButton} />}
    >
      {exceptionIcon && <Picture name={exceptionIcon} width={187} height={155} />}
      <Text style={styles.info}>{exceptionInfo}</Text>
      {showReloadButton && (
        <TextButton
          title="重新加载"
          onPress={() => exceptionFunc?.()}
          bgStyle={[styles.button, { width: Tool.pxToDp(274), height: Tool.pxToDp(64), borderRadius: Tool.pxToDp(32) }]}
          textStyle={styles.label}
        />
      )}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: Color.pageBgColor },
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center', paddingBottom: 50 },
  info: {
    marginHorizontal: 30,
    marginVertical: 5,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: Color.grayText,
  },
  button: { marginTop: 10, backgroundColor: Color.themeColor },
  label: { fontSize: 14, color: Color.whiteColor },
})
