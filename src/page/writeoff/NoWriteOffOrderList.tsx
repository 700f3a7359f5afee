import { useEffect } from 'react'
import { RefreshListView } from '@/component/list/RefreshListView'
import { TickBar } from '@/component/list/TickBar'
import { useTicks } from '@/component/list/useTicks'
import { Page } from '@/component/page/Page'
import { ImportRow } from '@/page/notebook/ImportRow'
import { passes } from '@/screen/forms'
import { useSliceList } from '@/screen/lists'
import { useScreen } from '@/screen/useScreen'
import type { OpenOrder } from '@/service/endpoints/orderApi'
import { toDecimal2 } from '@/service/money'
import type { Thunk } from '@/store/createAppStore'
import type { WriteOffRoutes } from './routes'
import { orderIdOf } from './writeOff'
import { getNoWriteOffOrderList, setNoWriteOffOrderFooter, updateNoWriteOffOrder } from './WriteOffActions'

const mostOrders = 10

/** Ticks the orders that an invoice covers, and hands them to the form with the amounts that stand there already. */
export function NoWriteOffOrderList() {
  const [, screen] = useScreen<object, WriteOffRoutes['NoWriteOffOrderList']>({})
  const { dispatch, navigation, params } = screen
  const { receiptProperty, hasSelectOrder, selectOrder } = params
  const wanted = hasSelectOrder.map(orderIdOf)
  const ticks = useTicks<Pick<OpenOrder, 'id'>>(({ id }) => id, wanted)
  useEffect(() => {
    // Orders of the other side that a late answer has left there must not be offered.
    const empty = () => void dispatch(updateNoWriteOffOrder([]))
    empty()
    return empty
  }, [dispatch])
  const load =
    (page: number, held: OpenOrder[]): Thunk =>
    (dispatch, getState) =>
      dispatch(
        getNoWriteOffOrderList(page, held, receiptProperty, (all) => {
          const state = getState().noWriteOffOrderReducer
          // What the form holds already has to be in the list, or it would get lost.
          if (screen.isGone || state.showFoot !== 0 || !missing(all).length) return
          dispatch(setNoWriteOffOrderFooter(2))
          dispatch(load(state.page, all))
        }),
      )
  const missing = (rows: readonly OpenOrder[]) =>
    hasSelectOrder.filter((held) => !rows.some(({ id }) => id === orderIdOf(held)))
  const { list, rows } = useSliceList('noWriteOffOrderReducer', { load, footer: setNoWriteOffOrderFooter })
  const refresh = () => {
    ticks.set(wanted.map((id) => ({ id })))
    list.onRefresh?.()
  }
  const confirm = (ticked: OpenOrder[]) => {
    // Of those that are still to come nobody has taken the tick off in the list.
    const awaited = list.showFoot === 1 ? [] : missing(rows).filter((held) => ticks.isTicked({ id: orderIdOf(held) }))
    const chosen = ticked.map((order) => {
      const held = hasSelectOrder.find((each) => orderIdOf(each) === order.id)
      return { ...order, inputVerifiedAmount: held ? held.inputVerifiedAmount : order.waitVerifiedAmount }
    })
    if (!passes([[chosen.length + awaited.length > mostOrders, `最多选择${mostOrders}个订单`]])) return
    selectOrder([...chosen, ...awaited])
    navigation.goBack()
  }
  return (
    <Page title="添加单据" bottom={<TickBar rows={rows} ticks={ticks} single main={['确认', confirm]} />}>
      <RefreshListView
        {...list}
        onRefresh={refresh}
        renderItem={(row) => {
          const { objectTitle = '', amount = 0, waitVerifiedAmount, remark, createTime: time } = row
          const note = `待核销金额：${toDecimal2(waitVerifiedAmount)}`
          const tick = () => ticks.tick(row)
          return (
            <ImportRow
              facts={{ title: objectTitle, amount, note, remark, time }}
              ticked={ticks.isTicked(row)}
              tick={tick}
              open={tick}
            />
          )
        }}
      />
    </Page>
  )
}
