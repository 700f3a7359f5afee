/*
 * Covers the page with a guide to where something has moved: a copy of the bar's button at its
 * place, a drawn line, a note, and on request a second such group at the lower edge. With a
 * `listKey` it looks into the device's storage and opens by itself if nothing is kept there.
 * "我已了解" closes it and stores a value under that key. The ref gives the holder a handle on the
 * same window, apart from the storage check.
 */
import { useEffect } from 'react'
import type { ReactNode, Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/common'
import { useBottomSpace } from '@/component/base/bottomSpace'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { TextButton } from '@/component/base/TextButton'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import { device } from '@/service/device'
import { log } from '@/service/log'
import { Popup } from './Popup'
import type { PopupHandle } from './Popup'
import { popupRules } from './popupRules'
import { usePopup } from './usePopup'

interface ListMovedTipProps {
  ref?: Ref<PopupHandle>
  /**
   * The storage key under which the user's consent is remembered. Without it the tip neither opens
   * by itself nor stores anything.
   */
  listKey?: string
  /** What stands at the right end of the bar, in place of the picture of a list. */
  button?: string
  /**
   * Counts only without `button`; when both are missing, the picture of a list is drawn.
   */
  icon?: ReactNode
  /** The distance of the button from the edge. */
  right?: number
  /**
   * Stands under the line and also serves as the name of the window.
   */
  note?: string
  /** The button at the lower edge, and what has moved there. */
  bottom?: { button: string; note: string }
}

/**
 * Shows that the list of a form, or something else, has moved to the navigation bar: by itself, until the user has
 * understood it once on this device.
 */
export function ListMovedTip(props: ListMovedTipProps) {
  const { ref, listKey, button, icon, right = 15, note = '列表移到了这里', bottom } = props
  const { popup, hide } = usePopup(ref)
  useEffect(() => {
    if (!listKey) return
    // The tip stays closed for any truthy stored value, such as the '1' written below, and also
    // when reading fails: the empty handler swallows that.
    device.storage.get(listKey).then(
      (known) => {
        if (!known) popup.current?.show()
      },
      () => {},
    )
  }, [listKey, popup])
  // Closes at once without waiting for the storage. A failed write is only logged, so the tip can
  // come up again the next time the key is looked up.
  const understood = () => {
    hide()
    log('列表提示key', listKey)
    if (listKey) device.storage.set(listKey, '1').catch((failure: unknown) => log('列表提示key', failure))
  }
  const top = Constants.navMargin
  const bottomSpace = useBottomSpace()
  return (
    <Popup ref={popup} {...popupRules.ListMovedTip} name={note}>
      <View style={styles.window}>
        <View style={[styles.list, { top: top + 7, right }]}>
          {button ? (
            <Text style={styles.button}>{button}</Text>
          ) : (
            (icon ?? <Picture name="list_icon" width={30} color={Color.themeColor} />)
          )}
        </View>
        <Picture
          name="guide_line"
          width={151}
          height={165}
          style={[styles.line, { top: top + 37, right: right + 30 }]}
        />
        <View style={[styles.words, { top: Constants.navHeight + 195 }]}>
          <Text style={styles.text}>{note}</Text>
          <TextButton title="我已了解" onPress={understood} bgStyle={styles.understood} textStyle={styles.text} />
        </View>
        {bottom && (
          <View style={[styles.bottom, { paddingBottom: bottomSpace }]}>
            <Text style={styles.text}>{bottom.note}</Text>
            <Picture name="guide_line" width={82} height={90} style={styles.down} />
            <Text style={styles.add}>{bottom.button}</Text>
          </View>
        )}
      </View>
    </Popup>
  )
}

/**
 * One picture serves both lines: `down` mirrors it top to bottom for the lower edge. In
 * `understood` the radius is half the height, 45 / 2 = 22.5, which makes the ends round; a new
 * height needs a new radius.
 */
const styles = StyleSheet.create({
  window: { flex: 1 },
  list: { position: 'absolute', borderRadius: 8, backgroundColor: 'white' },
  line: { position: 'absolute' },
  words: { position: 'absolute', left: 0, right: 0, alignItems: 'center', gap: 25 },
  text: { ...bold, marginHorizontal: 30, fontSize: 18, lineHeight: 27, textAlign: 'center', color: 'white' },
  button: { ...bold, paddingHorizontal: 8, fontSize: 16, lineHeight: 30, color: Color.themeColor },
  bottom: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
  down: { marginVertical: 10, transform: [{ scaleY: -1 }] },
  add: {
    ...bold,
    alignSelf: 'stretch',
    marginHorizontal: 15,
    marginBottom: 10,
    borderRadius: 5,
    overflow: 'hidden',
    fontSize: 18,
    lineHeight: 45,
    textAlign: 'center',
    color: 'white',
    backgroundColor: Color.themeColor,
  },
  understood: { width: 170, height: 45, borderRadius: 22.5, backgroundColor: Color.themeColor },
})
