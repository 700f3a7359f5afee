/*
 * Shows a card with a sentence and a sample picture of the wanted pages. The owner opens it
 * through the ref that usePopup connects with the Popup, and the card closes it with hide.
 */
import type { Ref } from 'react'
import { StyleSheet, useWindowDimensions } from 'react-native'
import { Picture } from '@/assets/loan'
import { bold } from '@/component/base/fonts'
import { Text } from '@/component/base/Text'
import { ClosableCard } from '@/component/popup/ClosableCard'
import { Popup } from '@/component/popup/Popup'
import type { PopupHandle } from '@/component/popup/Popup'
import { popupRules } from '@/component/popup/popupRules'
import { usePopup } from '@/component/popup/usePopup'
import { Color } from '@/service/Color'

/** Shows which pages of a property certificate are wanted. */
export function PropertyPageTipPopup({ ref }: { ref?: Ref<PopupHandle> }) {
  const { popup, hide } = usePopup(ref)
  // The card is 80 narrower than the window, the picture 40 narrower than the card and 5/8 as high
  // as it is wide. A window of 400 gives a card of 320 and a picture of 280 by 175.
  const width = useWindowDimensions().width - 80
  return (
    <Popup ref={popup} {...popupRules.PropertyPageTipPopup}>
      <ClosableCard width={width} close={hide}>
        <Text style={styles.title}>请上传含有权利人信息和抵押信息的对开页</Text>
        <Picture name="property_pages" width={width - 40} height={((width - 40) * 5) / 8} style={styles.pages} />
      </ClosableCard>
    </Popup>
  )
}

const styles = StyleSheet.create({
  title: { ...bold, margin: 20, fontSize: 16, lineHeight: 23, textAlign: 'center', color: Color.text },
  pages: { marginBottom: 24 },
})
