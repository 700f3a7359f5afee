import { LinearGradient } from 'expo-linear-gradient'
import { StatusBar, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Picture } from '@/assets/home'
import { bold } from '@/component/fonts'
import { PressArea } from '@/component/PressArea'
import { Text } from '@/component/Text'
import { getJoinedCompanyList } from '@/page/login/CompanyActions'
import type { Navigation } from '@/screen/navigation'
import { useUser } from '@/screen/useUser'
import { Constants } from '@/service/Constants/Constants'
import type { Dispatch } from '@/store/createAppStore'
import { Shortcut } from './Shortcut'

/** The company with the way into another one, and the tools for invoices. */
export function HomeTopBar({ navigation }: { navigation: Navigation }) {
  const { corp, phone = '' } = useUser()
  const dispatch = useDispatch<Dispatch>()
  const tools = [
    ['查发票', 'home_blue_search', () => {}],
    ['去开票', 'home_blue_invoice', () => navigation.navigate('InvoiceInfoList')],
    ['发票夹', 'home_blue_clip', () => navigation.navigate('MineReceipt')],
    ['消费记录', 'home_blue_consumer', () => navigation.navigate('AccountBook', { notFromCreateOrder: true })],
  ] as const
  return (
    <LinearGradient colors={['#3d5eff', '#5878ff']} style={[styles.band, { paddingTop: Constants.statusBarHeight }]}>
      <StatusBar translucent backgroundColor="transparent" barStyle="light-content" />
      <View style={styles.row}>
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
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  band: { paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', height: 44 },
  company: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 7, height: 44, paddingLeft: 16 },
  name: { ...bold, flexShrink: 1, fontSize: 18, color: 'white' },
  contacts: { width: 56, height: 44, alignItems: 'center', justifyContent: 'center' },
  tools: { flexDirection: 'row' },
})
