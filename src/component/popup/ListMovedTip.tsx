import { useEffect, useImperativeHandle, useRef } from 'react'
import type { Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { device } from '@/service/device'
import { log } from '@/service/log'
import { bold } from '@/component/base/fonts'
import { Popup } from './Popup'
import type { PopupHandle } from './Popup'
import { popupRules } from './popupRules'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'

/**
 * Shows that the list of a form now opens from its navigation bar: by itself, until the user has understood it once
 * on this device.
 */
export function ListMovedTip({ ref, listKey }: { ref?: Ref<PopupHandle>; listKey?: string }) {
  const popup = useRef<PopupHandle>(null)
  useImperativeHandle(ref, () => ({ show: () => popup.current?.show(), hide: () => popup.current?.hide() }), [])
  useEffect(() => {
    if (!listKey) return
    device.storage.get(listKey).then(
      (known) => void (known || popup.current?.show()),
      () => {},
    )
  }, [listKey])
  const understood = () => {
    popup.current?.hide()
    log('列表提示key', listKey)
    if (listKey) device.storage.set(listKey, '1').catch((failure: unknown) => log('列表提示key', failure))
  }
  const top = Constants.navMargin
  return (
    <Popup ref={popup} {...popupRules.ListMovedTip}>
      <View style={styles.window}>
        <View style={[styles.list, { top: top + 7 }]}>
          <Picture name="list_icon" width={30} color={Color.themeColor} />
        </View>
        <Picture name="guide_line" width={151} height={165} style={[styles.line, { top: top + 37 }]} />
        <View style={[styles.words, { top: Constants.navHeight + 195 }]}>
          <Text style={styles.text}>列表移到了这里</Text>
          <TextButton title="我已了解" onPress={understood} bgStyle={styles.button} textStyle={styles.text} />
        </View>
      </View>
    </Popup>
  )
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  list: { position: 'absolute', right: 15, borderRadius: 8, backgroundColor: 'white' },
  line: { position: 'absolute', right: 45 },
  words: { position: 'absolute', left: 0, right: 0, alignItems: 'center', gap: 25 },
  text: { ...bold, fontSize: 18, color: 'white' },
  button: { width: 170, height: 45, borderRadius: 22.5, backgroundColor: Color.themeColor },
})
