import { StyleSheet, View } from 'react-native'
import { Picture as Arrow } from '@/assets/common'
import { Picture } from '@/assets/mine'
import { PressRow } from '@/component/base/PressArea'
import { Text } from '@/component/base/Text'
import type { Screen } from '@/screen/useScreen'
import { useUserAuthes } from '@/screen/useUser'
import { AuthTool } from '@/service/AuthTool'
import { Color } from '@/service/Color'
import { getServiceTel } from './PersonalActions'

/** Ways to what is the user's; the first two need a right. */
export function MineMenu({ navigation, dispatch }: Pick<Screen, 'navigation' | 'dispatch'>) {
  const authes = useUserAuthes()
  const rows = [
    [
      '总资产',
      'total_assets',
      AuthTool.getReadAuth(authes, 'corpReport'),
      () => navigation.navigate('TotalAssetsDetail'),
    ],
    ['订单中心', 'order_center', AuthTool.getReadAuth(authes, 'order'), () => navigation.navigate('OrderCenterList')],
    ['消费记录', 'expense_record', true, () => navigation.navigate('AccountBook', { notFromCreateOrder: true })],
    ['联系客服', 'service', true, () => void dispatch(getServiceTel())],
  ] as const
  return (
    <View style={styles.menu}>
      {rows.map(
        ([name, picture, offered, open]) =>
          offered && (
            <PressRow key={name} style={styles.row} onPress={open}>
              <Picture name={picture} width={22} />
              <Text style={styles.name}>{name}</Text>
              <Arrow name="right_arrow" width={8} height={13} />
            </PressRow>
          ),
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  menu: { marginTop: 10, backgroundColor: 'white' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 54,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#eceef3',
  },
  name: { flex: 1, fontSize: 15, color: Color.text },
})
