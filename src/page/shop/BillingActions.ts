/*
 * Reads, files, changes and deletes invoicing details through Api, as thunks for the list and the
 * form. The list's pages go into the GetProductBillList slice. Saving reports back by the event
 * productBillListChanged, on which the list reloads, whereas deleting and choosing a default call
 * the reload they were given.
 */
import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import { newest, submitOnce } from '@/screen/submitOnce'
import { ActionTypes } from '@/service/ActionTypes'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import type { Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { BillingInfo } from '@/service/endpoints/shopApi'
import { deviceEvents } from '@/service/events'
import { Tool } from '@/service/Tool'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'

const { Net_Err } = Constants

export const getProductBillList =
  (page: number, held: BillingInfo[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetProductBillList'),
      ask: (paging) => Api.getProductBillList(paging),
      noList: { icon: 'no_net', reload: true },
    })

export const setProductBillListFooter = (showFoot: FootState) => ({
  type: ActionTypes.SetProductBillListFooter,
  showFoot,
})

/**
 * Tells submitOnce how to recognise an entry that was filed: the newest row counts as the sent one
 * if type, title, taxNo and accountNo are alike. Bank, phone and address take no part in that
 * comparison.
 */
const listWith = (sent: Omit<BillingInfo, 'id'>) => ({
  name: '开票信息',
  watch: newest(Api.getProductBillList, (row) => isLike(row, sent, 'type', 'title', 'taxNo', 'accountNo')),
  refresh: () => deviceEvents.emit('productBillListChanged'),
})

/** Files invoicing details, or changes those with this id. */
export const saveBilling =
  (sent: Omit<BillingInfo, 'id'>, form: { submitSucMenu: { show(text: string): void } }, id?: Id): Thunk =>
  () => {
    // Only adding goes through submitOnce. A change carries an id, so sending it again names the
    // same entry instead of filing a second one.
    const add = () => submitOnce(form, listWith(sent), Api.addProductBill, sent)
    return ask(() => (id === undefined ? add() : Api.editProductBill({ id, ...sent })), {
      failed: Net_Err,
      done() {
        // The list hears of the change half a second after the answer, while the success popup is
        // shown at once.
        setTimeout(() => deviceEvents.emit('productBillListChanged', sent), 500)
        form.submitSucMenu.show(id === undefined ? '提交成功' : '修改保存成功')
      },
    })
  }

export const deleteBilling =
  (id: Id, reload: () => void): Thunk =>
  () =>
    ask(() => Api.deleteProductBill(undefined, id), {
      failed: Net_Err,
      toast: (text) => Tool.showToast(`服务器异常:${text ?? ''}`),
      done() {
        reload()
        Tool.showToast('删除成功')
      },
    })

export const makeBillingDefault =
  (id: Id, reload: () => void): Thunk =>
  () =>
    ask(() => Api.setBillIsDefault(undefined, `${id}/default`), {
      done() {
        reload()
        Tool.showToast('设置默认成功')
      },
    })
