/*
 * Loads the cart, ticks and changes its goods and leads on to an order, with all state in the
 * screen's Cart. The service reckons the total, and each total is stored with the rows and
 * quantities it was asked for, so it stops counting as soon as the choice differs. Changes of a
 * quantity are gathered in one promise, for which checkOrder waits before it asks for a price. If
 * the answer to a change or a deletion gets lost, the cart is read again to find out whether it
 * took effect.
 */
import { ask } from '@/screen/ask'
import { noNet } from '@/screen/loadPage'
import type { ListNotice } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import { isLost } from '@/service/ApiReply'
import type { ApiReply, Id } from '@/service/ApiReply'
import type { ShopCartItem } from '@/service/endpoints/shopApi'
import { add } from '@/service/money'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import { getCartProductCount } from './ShopActions'

export type CartRow = ShopCartItem & { check: boolean }

export interface Cart {
  cartList: CartRow[]
  loadingVisible: boolean
  notice: ListNotice | null
  /** What the service asks for the rows and quantities that `of` names. */
  total: { of: string; amount: number }
  /** Ends when the service has answered every change of a quantity. */
  changes: Promise<unknown> | null
}

/**
 * The empty name in total belongs to no choice of goods, so no ticked row can take the 0 for its
 * price.
 */
export const newCart: Cart = {
  cartList: [],
  loadingVisible: false,
  notice: null,
  total: { of: '', amount: 0 },
  changes: null,
}

/**
 * The thunks read state from the screen after each wait instead of keeping a copy, since other
 * actions may have changed it meanwhile.
 */
type CartScreen = Pick<Screen<Cart>, 'state' | 'setState'>

const failed = '操作失败'

export const chosenOf = ({ cartList }: Cart) => cartList.filter(({ check }) => check)
/**
 * Identifies a choice by ids and quantities in cart order: row 1 twice and row 3 once give
 * '1×2,3×1'. A changed quantity thus makes the stored total invalid just as another tick does.
 */
const nameOf = (chosen: readonly CartRow[]) => chosen.map(({ id, quantity }) => `${id}×${quantity}`).join()

/** What the chosen goods cost together; nothing as long as that is not known. */
export function totalOf(cart: Cart) {
  const chosen = chosenOf(cart)
  // Nothing chosen costs 0 and needs no request; undefined is kept for a price that is still to
  // come.
  if (!chosen.length) return 0
  return cart.total.of === nameOf(chosen) ? cart.total.amount : undefined
}

export const getShopCartList =
  (screen: CartScreen): Thunk =>
  async () => {
    screen.setState({ loadingVisible: true, notice: null })
    try {
      const { data } = await Api.getShopCartList()
      // Ticks are read after the answer has come, so those set while loading aren't lost. They are
      // carried over by id, and new rows come in unticked.
      const ticked = chosenOf(screen.state).map(({ id }) => id)
      const cartList = (data ?? []).map((row) => ({ ...row, check: ticked.includes(row.id) }))
      const notice = cartList.length ? null : ({ text: '购物车空空如也~', icon: 'no_data' } as const)
      screen.setState({ cartList, notice, loadingVisible: false })
      // An order may have taken some of what is ticked.
      if (totalOf(screen.state) === undefined) void getCartTotalPrice(screen)
    } catch (failure) {
      screen.setState({ notice: noNet(failure), loadingVisible: false })
    }
  }

/**
 * Always names the goods it was called with, whatever is ticked when the answer arrives. then gets
 * the amount even if the total is no longer stored, so an order goes on with the goods and the
 * price that belong together.
 */
const askTotal = (chosen: CartRow[], screen: CartScreen, how: { hud?: false; then?: (total: number) => void }) =>
  ask(() => Api.getCartTotalPrice(chosen.map(({ id }) => id)), {
    ...how,
    failed,
    needsData: failed,
    done(total) {
      const amount = add(total, 0)
      const of = nameOf(chosen)
      // A late answer must not wipe the total of what is chosen by now.
      if (of === nameOf(chosenOf(screen.state))) screen.setState({ total: { of, amount } })
      how.then?.(amount)
    },
  })

/** Asks what the chosen goods cost, if there are any. */
const getCartTotalPrice = (screen: CartScreen) => {
  const chosen = chosenOf(screen.state)
  if (chosen.length) return askTotal(chosen, screen, { hud: false })
}

/** Chooses the rows that are marked, and no others. */
export const choose =
  (isMarked: (row: CartRow) => boolean, screen: CartScreen): Thunk =>
  () => {
    // The ticks change at once, before any answer; from then until the new total arrives totalOf
    // gives undefined, unless the choice is the one already priced.
    screen.setState({ cartList: screen.state.cartList.map((row) => ({ ...row, check: isMarked(row) })) })
    return getCartTotalPrice(screen)
  }

/** Changes the cart. When the answer gets lost, the cart itself tells whether the change was made. */
const change = (send: () => Promise<ApiReply>, isMade: (rows: ShopCartItem[]) => boolean) =>
  send().catch(async (failure: unknown) => {
    // A refusal by the service is final and passed on. Only a lost answer leaves open what
    // happened.
    if (!isLost(failure)) throw failure
    const cart = await Api.getShopCartList().catch(() => null)
    // If the cart can't be read either, or doesn't show the change, the first failure is thrown
    // and not that of the second request. Otherwise a plain success is returned, so the caller's
    // done runs as usual.
    if (!cart || !isMade(cart.data ?? [])) throw failure
    return { code: 200, data: null }
  })

export const modifyProductInfo =
  (id: Id, quantity: number, screen: CartScreen): Thunk =>
  (dispatch) => {
    const isMade = (rows: ShopCartItem[]) => rows.some((row) => row.id === id && row.quantity === quantity)
    const changed = ask(() => change(() => Api.modifyProductInfo({ id, quantity }), isMade), {
      hud: false,
      failed,
      done() {
        // The quantity enters the cart only after success, and before the total is asked for,
        // since the stored name is made from it.
        const cartList = screen.state.cartList.map((row) => (row.id === id ? { ...row, quantity } : row))
        screen.setState({ cartList })
        void getCartTotalPrice(screen)
        void dispatch(getCartProductCount())
      },
    }).then(async (outcome) => {
      // After a lost answer the rows on the screen may be outdated, so they are read anew before
      // this change counts as finished.
      if (outcome === 'lost') await dispatch(getShopCartList(screen))
    })
    // Takes in the promise of earlier changes, so waiting for the newest one waits for them all.
    // With two changes under way, the first to end finds another promise in the state and leaves
    // it there; only the latest clears it.
    const changes = Promise.all([screen.state.changes, changed])
    screen.setState({ changes })
    return changes.then(() => {
      if (screen.state.changes === changes) screen.setState({ changes: null })
    })
  }

export const deleteProduct =
  (screen: CartScreen): Thunk =>
  async (dispatch) => {
    // The ids are fixed before sending, so a tick set during the request doesn't remove a row that
    // was never sent. An empty cart read after a lost answer also counts as done.
    const ids = chosenOf(screen.state).map(({ id }) => id)
    const areGone = (rows: ShopCartItem[]) => rows.every(({ id }) => !ids.includes(id))
    const outcome = await ask(() => change(() => Api.deleteProduct(ids), areGone), {
      hud: false,
      failed,
      done() {
        Tool.showToast('删除成功')
        void dispatch(getCartProductCount())
        const cartList = screen.state.cartList.filter(({ id }) => !ids.includes(id))
        const notice = cartList.length ? null : ({ text: '暂无数据', icon: 'no_data' } as const)
        screen.setState({ cartList, notice })
        void getCartTotalPrice(screen)
      },
    })
    if (outcome === 'lost') void dispatch(getShopCartList(screen))
  }

/** Goes on to the order, once it is known what these goods cost. */
export const checkOrder =
  (screen: CartScreen & Pick<Screen, 'navigation'>): Thunk =>
  async () => {
    // Binds the goods to the price that will be asked for them, and drops check, which only
    // matters in the cart.
    const goOn = (chosen: CartRow[]) => (totalPrice: number) =>
      screen.navigation.push('CheckOrderPage', {
        productArray: chosen.map(({ check: _, ...good }) => good),
        totalPrice,
      })
    const { changes } = screen.state
    const known = totalOf(screen.state)
    // The quick way: with no change under way and the total known, the order opens without a
    // request.
    if (!changes && known !== undefined) return goOn(chosenOf(screen.state))(known)
    // ask expects a reply, so the end of the changes is turned into one with code 200 and no data.
    if (changes) await ask(() => changes.then(() => ({ code: 200, data: null })), { done: () => {} })
    // Chosen again after the wait, because the quantities may be different now. The price is then
    // asked for even if one was known before.
    const chosen = chosenOf(screen.state)
    if (chosen.length) await askTotal(chosen, screen, { then: goOn(chosen) })
  }
