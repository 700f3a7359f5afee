/*
 * Builds one page per scene for `GuidePager` and ends the guide through `enter`. A scene shows a
 * title, a subtitle and a picture sized to the window. Leaving stores a flag and resets the
 * navigation by an event, so `enter` needs no screen and can live outside the component.
 */
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Picture } from '@/assets/login'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { deviceEvents } from '@/service/events'
import { keep } from '@/service/storage'
import { GuidePager } from './GuidePager'

const scenes = [
  { title: '费用管理', subtitle: '借支、报销、付款，随手提交', picture: 'guide_expense' },
  { title: '报表分析', subtitle: '收支、往来、资产，一目了然', picture: 'guide_report' },
  { title: '支付直连', subtitle: '审批通过，款项直达对方账户', picture: 'guide_pay' },
] as const

/**
 * The flag is handed to storage before the event goes out, but nothing waits for the write.
 */
const enter = () => {
  keep(Constants.Key_First_EntryAPP, '1')
  // Leaves the login alone on the stack.
  deviceEvents.emit(Constants.Notify_Reset_Nav, 'LoginIndex')
}

/** Introduces the app at its first start. */
export const WelcomeGuide = () => (
  <>
    <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
    <GuidePager
      pages={scenes.map((scene) => (
        <Scene key={scene.title} {...scene} />
      ))}
      enter={enter}
    />
  </>
)

function Scene({ title, subtitle, picture }: (typeof scenes)[number]) {
  const { width, height } = useWindowDimensions()
  // The tighter side decides, which leaves room for the titles. A window of 400 by 800 gives
  // min(384, 416) = 384; one of 800 by 600 gives min(768, 312) = 312.
  const size = Math.min(width * 0.96, height * 0.52)
  return (
    <View style={[styles.scene, { paddingTop: height * 0.12 }]}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.subtitle}>{subtitle}</Text>
      <View style={styles.picture}>
        <Picture name={picture} width={size} height={size * 0.9} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  scene: { flex: 1, alignItems: 'center' },
  title: { ...bold, fontSize: 30, letterSpacing: 2, color: Color.textBlack },
  picture: { flex: 1, justifyContent: 'center', paddingBottom: 120 },
  subtitle: { marginTop: 14, fontSize: 16, color: Color.quietGray },
})
