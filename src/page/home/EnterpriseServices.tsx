/*
 * Shows the services for companies as tiles side by side in one card, each opening its own route.
 * Everything in a tile comes from one table, so a further service needs only a further row there.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { Picture } from '@/assets/home'
import { FitText } from '@/component/base/FitText'
import { bold } from '@/component/base/fonts'
import { PressArea } from '@/component/base/PressArea'
import type { Navigation } from '@/screen/navigation'
import { Color } from '@/service/Color'
import { HomeBlock } from './HomeBlock'

/**
 * Name, line below it, picture and route, in the order in which the tiles unpack them. `as const`
 * keeps the routes as literal types, which lets `navigate` check them; as they also serve as React
 * keys, no route may occur twice.
 */
const services = [
  ['LarkmontVarlo', '最快三天放款', 'home_icon_loan', 'VarloPage'],
  ['办公用品采购', '大牌直购免差价', 'home_icon_buy', 'BusinessBuyList'],
] as const

/**
 * The divider stands before each tile but the first. `FitText` gets the texts of all tiles as its
 * `column`, not just its own.
 */
export const EnterpriseServices = ({ navigation }: { navigation: Navigation }) => (
  <HomeBlock title="企业服务">
    <View style={styles.row}>
      {services.map(([name, line, picture, route], index) => (
        <Fragment key={route}>
          {index > 0 && <View style={styles.between} />}
          <PressArea style={styles.tile} onPress={() => navigation.navigate(route)}>
            <View style={styles.words}>
              <FitText style={styles.name} column={services.map(([name]) => name)}>
                {name}
              </FitText>
              <FitText style={styles.line} column={services.map(([, line]) => line)}>
                {line}
              </FitText>
            </View>
            <Picture name={picture} width={34} />
          </PressArea>
        </Fragment>
      ))}
    </View>
  </HomeBlock>
)

/**
 * One colour for the line above the row and the divider between the tiles.
 */
const thin = { backgroundColor: '#eceef3' }

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 14,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: thin.backgroundColor,
  },
  tile: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4, paddingVertical: 14 },
  words: { flex: 1, gap: 3 },
  name: { ...bold, fontSize: 14, lineHeight: 20, color: Color.textBlack },
  line: { fontSize: 12, lineHeight: 17, color: Color.quietGray },
  between: { ...thin, width: StyleSheet.hairlineWidth, height: 34, marginHorizontal: 10 },
})
