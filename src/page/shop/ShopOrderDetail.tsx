import { StyleSheet, View } from 'react-native'
import { FormRow } from '@/component/row/FormRow'
import { bold } from '@/component/base/fonts'
import { NetImage } from '@/component/picture/NetImage'
import { Page } from '@/component/page/Page'
import { Text } from '@/component/base/Text'
import { WrapFormRow } from '@/component/row/WrapFormRow'
import { useScreen } from '@/screen/useScreen'
import { ComputeUtils } from '@/service/ComputeUtils'
import type { OrderedProduct } from '@/service/endpoints/shopApi'
import { Tool } from '@/service/Tool'
import type { ShopRoutes } from './routes'
import { Color } from '@/service/Color'

const { toDecimal2 } = ComputeUtils

/** An order of the shop, as it was loaded. */
export function ShopOrderDetail() {
  const [, { params }] = useScreen<object, ShopRoutes['ShopOrderDetail']>({})
  const { orderId, total, mstatusDesc, orderTime, remark, products } = params.orderDetail
  return (
    <Page title="预订单详情" white scrolls>
      {products?.map((product) => (
        <Product key={product.id} {...product} />
      ))}
      <FormRow name="总金额" value={`￥${toDecimal2(total)}`} valueColor="#f0373c" marginTop={8} />
      <FormRow name="订单编号" value={orderId} marginTop={8} />
      <FormRow name="订单状态" value={mstatusDesc} />
      <FormRow name="预定时间" value={Tool.getDate(orderTime, 'yyyy-MM-dd hh:mm:ss')} />
      <WrapFormRow name="备注" value={remark} marginTop={8} />
    </Page>
  )
}

const Product = ({ name, cover, price, quantity, unit }: OrderedProduct) => (
  <View style={styles.product}>
    {cover && <NetImage imageUrl={cover} style={styles.cover} />}
    <View style={styles.facts}>
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
      <Text style={styles.fact}>单价：￥{toDecimal2(price)}</Text>
      <Text style={styles.fact}>数量：{quantity}</Text>
      <Text style={styles.fact}>单位：{unit}</Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  product: {
    flexDirection: 'row',
    gap: 12,
    padding: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#e8eaef',
    backgroundColor: 'white',
  },
  cover: { width: 84, height: 84, borderRadius: 6 },
  facts: { flex: 1, gap: 2 },
  name: { ...bold, fontSize: 15, lineHeight: 21, color: '#333333' },
  fact: { fontSize: 13, lineHeight: 19, color: Color.quietGray },
})
