/*
 * Draws the menu of the user's own tab from a list of rows. Rights from useUserAuthes decide
 * whether the assets and the order rows appear, while the other two are offered to everybody.
 * Pressing a row either navigates or dispatches the call to the service number; both functions
 * come from the page that holds the menu.
 */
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
  // Built on each render, so a change of rights shows at once. A row whose offered is false draws
  // nothing. As const keeps the picture names literal, as a plain string would lose the exact
  // name. The name is also the React key, so two rows must not share one.
  const rows = [
    {
      name: '总资产',
      picture: 'total_assets',
      offered: AuthTool.getReadAuth(authes, 'corpReport'),
      open: () => navigation.navigate('TotalAssetsDetail'),
    },
    {
      name: '订单中心',
      picture: 'order_center',
      offered: AuthTool.getReadAuth(authes, 'order'),
      open: () => navigation.navigate('OrderCenterList'),
    },
    {
      name: '消费记录',
      picture: 'expense_record',
      offered: true,
      open: () => navigation.navigate('AccountBook', { notFromCreateOrder: true }),
    },
    { name: '联系客服', picture: 'service', offered: true, open: () => void dispatch(getServiceTel()) },
  ] as const
  return (
    <View style={styles.menu}>
      {rows.map(
        ({ name, picture, offered, open }) =>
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
