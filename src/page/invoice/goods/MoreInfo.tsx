/*
 * Edits the parties and goods lines of an invoice in screen state and reports to the caller when
 * the user leaves. `start` parts the visible lines from the deleted ones, changes to the visible
 * ones go through `put`, which renews the sums, and `leave` joins both groups again. Handlers read
 * `screen.state` rather than the rendered `state`, because they run later, for instance when
 * another page returns a line.
 */
import { StyleSheet, View } from 'react-native'
import { afterEditing } from '@/component/base/editing'
import { TextButton } from '@/component/base/TextButton'
import { SwipeRow } from '@/component/list/SwipeRow'
import { Page } from '@/component/page/Page'
import { TextInputRow } from '@/component/row/TextInputRow'
import { confirm } from '@/screen/forms'
import { useScreen } from '@/screen/useScreen'
import { Color } from '@/service/Color'
import type { InvoiceProduct } from '@/service/receiptItem'
import { Tool } from '@/service/Tool'
import type { InvoiceRoutes } from '../routes'
import { GoodsHead, GoodsLine, SumRows } from './goodsRows'
import { moreInfoOf, sumsOf } from './moreInfo'
import type { InvoiceMoreInfo } from './moreInfo'

interface State extends InvoiceMoreInfo {
  /** Stored lines that are gone from `items`. */
  removed: InvoiceProduct[]
}

const mostLines = 8

/**
 * Without `moreInfo` the page starts with blank parties, no lines and sums of 0. Sums that were
 * passed in stay as they are until a line changes.
 */
function start({ moreInfo = moreInfoOf() }: InvoiceRoutes['MoreInfo']): State {
  const { items, ...rest } = moreInfo
  return { ...rest, items: items.filter(({ deleted }) => !deleted), removed: items.filter(({ deleted }) => deleted) }
}

/** The parties and the goods lines of an invoice. What was changed goes back with the user. */
export function MoreInfo() {
  const [state, screen] = useScreen<State, InvoiceRoutes['MoreInfo']>(start)
  const { items } = state
  const leave = () => {
    // `removed` exists on this page alone, so it is taken out of the answer and its lines go to
    // the end of `items`: visible A and C with B removed go back as A, C, B.
    const { removed, ...info } = screen.state
    screen.navigation.goBack()
    screen.params.getMoreInfo?.({ ...info, items: [...info.items, ...removed] })
  }
  // Only visible lines count. Lines of 100 with 13 tax and 50 with 6.5 tax come to 150, 19.5 and
  // 169.5.
  const put = (items: InvoiceProduct[]) => screen.setState({ items, ...sumsOf(items) })
  const edit = (place: number) =>
    screen.navigation.push('AddInvoiceProduct', {
      item: screen.state.items[place],
      // The line is swapped by its place, since a new one may have no id to match. An answer
      // without a line changes nothing.
      getProduct: (line) => {
        if (line) put(screen.state.items.map((held, index) => (index === place ? line : held)))
      },
    })
  const add = () => {
    // Removed lines don't count here: with 8 lines, removing one makes room for another.
    if (screen.state.items.length >= mostLines) return Tool.showToast(`最多添加${mostLines}条`)
    screen.navigation.push('AddInvoiceProduct', {
      getProduct: (line) => {
        if (line) put([...screen.state.items, line])
      },
    })
  }
  const remove = (line: InvoiceProduct) =>
    confirm('确定删除该条目吗？', () => {
      // A line with an id must go back marked `deleted`, while one without an id simply
      // disappears. The marked copy is a new object, so the filter below compares with the
      // original `line`.
      if (line.id) screen.setState({ removed: [...screen.state.removed, { ...line, deleted: true }] })
      put(screen.state.items.filter((held) => held !== line))
    })
  const party = (name: string, field: 'buyer' | 'buyerTin' | 'seller' | 'sellerTin') => (
    <TextInputRow
      name={name}
      words={field === 'buyer' || field === 'seller'}
      placeHolder="请输入"
      defaultValue={state[field]}
      onChangeText={(text) => screen.setState({ [field]: text })}
    />
  )
  return (
    <Page title="更多信息" scrolls back={afterEditing(leave)}>
      {party('购买方名称', 'buyer')}
      {party('纳税人识别号', 'buyerTin')}
      <View style={styles.gap} />
      {party('销售方名称', 'seller')}
      {party('纳税人识别号', 'sellerTin')}
      <GoodsHead>
        <TextButton title="新增" onPress={afterEditing(add)} bgStyle={styles.add} textStyle={styles.addText} />
      </GoodsHead>
      {items.map((line, place) => (
        <SwipeRow
          key={line.id || `new ${place}`}
          name={line.name || `第${place + 1}项`}
          actions={[{ title: '删除', press: () => remove(line) }]}
          onPress={afterEditing(() => edit(place))}
        >
          <GoodsLine line={line} />
        </SwipeRow>
      ))}
      <SumRows {...state} />
    </Page>
  )
}

const styles = StyleSheet.create({
  gap: { height: 5 },
  add: { height: 28, paddingHorizontal: 14, borderRadius: 14, borderWidth: 1, borderColor: Color.themeColor },
  addText: { fontSize: 13, color: Color.themeColor },
})
