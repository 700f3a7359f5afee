/*
 * Draws the gradient band at the top of a home screen: the company name, which starts the switch
 * to another company, the contacts button and a row of shortcuts. Some presses go straight to
 * navigation, others dispatch an action that takes navigation along. The invoice check goes a
 * longer way: its shortcut opens the photo popup, and the invoices recognised there come back
 * through check into the store.
 */
import { useRoute } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { useRef } from 'react'
import { StatusBar, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Picture as Back } from '@/assets/common'
import { Picture } from '@/assets/home'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import type { PopupHandle } from '@/component/popup/Popup'
import { InvoicePhoto } from '@/page/invoice/photo/InvoicePhoto'
import { readInvoices } from '@/page/invoice/photo/recognition'
import { getJoinedCompanyList } from '@/page/login/company/CompanyActions'
import { checkFolderReceiptBatch } from '@/page/receipt/InvoiceFolderActions'
import type { Navigation, TabName } from '@/screen/navigation'
import { useUser } from '@/screen/useUser'
import { Color } from '@/service/Color'
import { Constants } from '@/service/Constants/Constants'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import type { Dispatch } from '@/store/createAppStore'
import { Shortcut } from './Shortcut'

/** The colour in which the bar ends below. */
export const bandEnd = '#5b7bff'

/** The company with the way into another one, and the tools for invoices. */
export function HomeTopBar({ navigation }: { navigation: Navigation }) {
  // Without a phone the company list is asked for with an empty string. The company may be missing
  // too, which leaves the name blank but the button in place.
  const { corp, phone = '' } = useUser()
  const dispatch = useDispatch<Dispatch>()
  const route = useRoute()
  // The satisfies check ties the literal to the known tab names, so renaming the tab fails at
  // compile time instead of making the back button appear on it.
  const isTab = route.name === ('Home' satisfies TabName)
  const photo = useRef<PopupHandle>(null)
  // The route name goes along because this bar can stand on more than one route.
  const check = (invoices: ReceiptData[]) =>
    dispatch(checkFolderReceiptBatch(invoices, route.name, false, Constants.Invoice_Source_DISTINGUISH, { navigation }))
  // The popup's ref is read inside the handler, at the press: it is still null while the first
  // render builds this list. The const assertion keeps every picture a literal name, as Shortcut
  // requires.
  const tools = [
    ['查发票', 'home_blue_search', () => photo.current?.show()],
    ['去开票', 'home_blue_invoice', () => navigation.navigate('InvoiceInfoList')],
    ['发票夹', 'home_blue_clip', () => navigation.navigate('MineReceipt')],
    ['消费记录', 'home_blue_consumer', () => navigation.navigate('AccountBook', { notFromCreateOrder: true })],
  ] as const
  // The status bar is translucent, so the gradient runs beneath it and the top padding keeps the
  // row clear of it.
  return (
    <LinearGradient
      colors={[Color.themeColor, bandEnd]}
      style={[styles.band, { paddingTop: Constants.statusBarHeight }]}
    >
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <View style={styles.row}>
        {!isTab && (
          <PressArea aria-label="返回" hitSlop={{ right: 8 }} style={styles.back} onPress={navigation.goBack}>
            <Back name="nav_back" width={10} height={18} />
          </PressArea>
        )}
        <PressArea
          aria-label={`切换企业，当前：${corp?.name ?? ''}`}
          style={styles.company}
          onPress={() => dispatch(getJoinedCompanyList(phone, { navigation }))}
        >
          <Text style={styles.name} numberOfLines={1}>
            {corp?.name}
          </Text>
          <Picture name="lower_arrow" width={12} height={7} />
        </PressArea>
        <PressArea aria-label="联系人" style={styles.contacts} onPress={() => navigation.navigate('Contacts')}>
          <Picture name="home_blue_contacts" width={24} />
        </PressArea>
      </View>
      <View style={styles.tools}>
        {tools.map(([label, picture, open]) => (
          <Shortcut key={label} label={label} picture={picture} colour="white" onPress={open} />
        ))}
      </View>
      <InvoicePhoto ref={photo} read={readInvoices} recognised={check} />
    </LinearGradient>
  )
}

/**
 * The back button is 32 wide and its hitSlop reaches 8 further, over the left edge of the company
 * button. Its zIndex lets it win the taps there; the company's padding of 16 keeps the name itself
 * out of that overlap.
 */
const styles = StyleSheet.create({
  band: { paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', height: 44 },
  back: { zIndex: 1, width: 32, height: 44, justifyContent: 'center', paddingLeft: 15 },
  company: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 7, height: 44, paddingLeft: 16 },
  name: { ...bold, flexShrink: 1, fontSize: 18, color: 'white' },
  contacts: { width: 56, height: 44, alignItems: 'center', justifyContent: 'center' },
  tools: { flexDirection: 'row' },
})
