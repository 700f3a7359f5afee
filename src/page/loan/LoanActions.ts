/*
 * Holds what the loan pages dispatch to reach the server, and two helpers that label a loan type
 * and shape a paper for sending. Replies go through loadPage or ask, and end up in a slice, in a
 * screen's state, in a route param or in a popup. Filing an application takes the longest path:
 * submitOnce sends it, the detail is fetched for the one that arrived, and the form then shows
 * that detail.
 */
import type { UploadItem } from '@/attachment/files'
import { toAttachment } from '@/attachment/files'
import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import { newest, submitOnce } from '@/screen/submitOnce'
import type { Screen } from '@/screen/useScreen'
import { ActionTypes } from '@/service/ActionTypes'
import { isLike } from '@/service/alike'
import { Api } from '@/service/Api'
import { Constants } from '@/service/Constants/Constants'
import type { LoanApplication, SentLoan, ShareCard } from '@/service/endpoints/loanApi'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'

/**
 * Whatever is not LOAN_MORTGAGE, undefined included, gets the label of a credit loan, so a page
 * can ask for it before its data are there.
 */
export const loanType = (type: string | undefined) => (type === Constants.LOAN_MORTGAGE ? '房抵贷' : '信用贷')

/** Loads the user's applications. */
export const getVarloPage =
  (page: number, held: LoanApplication[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetVarloList'),
      ask: (paging) => Api.getVarloPage(paging),
      empty: { text: '您还没有任何贷款记录，贷一笔试试？' },
      noList: { text: '未获取到相关数据', icon: 'no_net' },
    })

export const setVarloListFooter = (showFoot: FootState) => ({ type: ActionTypes.SetVarloListFooter, showFoot })

export const getVarloBannar =
  (screen: Pick<Screen<{ bannerList: { image: string }[] }>, 'setState'>): Thunk =>
  () =>
    ask(() => Api.getVarloBannar(), {
      hud: false,
      done(data) {
        // A reply without a bannerList leaves the state untouched, so banners already on screen
        // stay.
        if (data?.bannerList) screen.setState({ bannerList: data.bannerList })
      },
    })

/** A paper as it is sent. Its type is that of the upload: names of photos often have no ending. */
export const toPaper = ({ response }: UploadItem) => ({
  ...toAttachment(response),
  fileType: response.fileType ?? toAttachment(response).fileType,
})

interface LoanForm {
  params: { refreshList?: () => void }
  setState(patch: { data: LoanApplication }): void
  submitSucMenu: { show(text: string): void }
}

/**
 * A row of the list is compared with the sent application by type and phone alone.
 */
const listOf = ({ params }: LoanForm, sent: SentLoan) => ({
  name: '贷款记录',
  watch: newest(Api.getVarloPage, (row) => isLike(row, sent, 'type', 'phone')),
  refresh: () => params.refreshList?.(),
})

export const applyLoan =
  (application: SentLoan, form: LoanForm): Thunk =>
  () => {
    const apply = async () => {
      const reply = await submitOnce(form, listOf(form, application), Api.applyLoan, application)
      // The value of arrived serves as the id: with 42 the detail is asked for as '42', and done
      // gets that detail. Without it the reply itself goes on to ask.
      return reply.arrived ? Api.getApplyDetail(undefined, String(reply.arrived)) : reply
    }
    return ask(apply, {
      done(data) {
        // Without data nothing below happens: no new state, no refreshed list and no message of
        // success.
        if (!data) return
        form.setState({ data })
        form.params.refreshList?.()
        form.submitSucMenu.show('申请成功，请耐心等待审批')
      },
    })
  }

export const getLoanCreditList =
  ({ navigation }: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.getLoanCreditList(), {
      done(listData) {
        // An empty array is truthy and still opens the page; only a reply without a list doesn't.
        if (listData) navigation.push('CreditList', { listData })
      },
    })

export const getVarloShare =
  ({ sharePopup }: { sharePopup: { show(card: ShareCard): void } }): Thunk =>
  () =>
    ask(() => Api.getVarloShare(), {
      done(card) {
        if (card) sharePopup.show(card)
      },
    })
