import { ask } from '@/screen/ask'
import { loadPage, slicePage } from '@/screen/loadPage'
import type { Screen } from '@/screen/useScreen'
import { Api } from '@/service/Api'
import type { ApiReply, Id } from '@/service/ApiReply'
import { Constants } from '@/service/Constants/Constants'
import type { JoinApplication } from '@/service/endpoints/corpApi'
import { Tool } from '@/service/Tool'
import type { Corporation, UserData } from '@/service/UserData'
import type { FooterAction } from '@/store/actions'
import type { Thunk } from '@/store/createAppStore'
import type { FootState } from '@/store/pagedSlice'
import { _handleLogin } from '../UserActions'

type Opener = Pick<Screen, 'navigation'>

/** The one way into a company: with the answer the session goes on inside it, and only the main tabs stay open. */
const enterCompany =
  (call: () => Promise<ApiReply<UserData | null>>, screen: Opener, noEntry: string, failed: string): Thunk =>
  (dispatch) =>
    ask(call, {
      needsData: noEntry,
      failed,
      fault: noEntry,
      done(userData) {
        dispatch(_handleLogin(userData!, screen))
        screen.navigation.reset('MainTab')
      },
    })

export const createCompany = (
  fullName: string,
  name: string,
  userId: Id | undefined,
  logo: string,
  serviceTel: string,
  screen: Opener,
) => {
  const create = () => Api.createCompany({ fullName, logo, name, serviceTel, userId })
  return enterCompany(() => create().catch(enterFounded(fullName)), screen, '创建失败', '创建失败')
}

/** A founding whose answer got lost has made the company all the same: its founder goes on into it. */
const enterFounded = (fullName: string) => async (failure: unknown) => {
  const { data } = await Api.getJoinedCompany().catch(() => ({ data: null }))
  const founded = data?.find((company) => company.fullName?.trim() === fullName.trim())
  if (!founded) throw failure
  return enterAnother(Constants.userData?.phone ?? '', founded.id)
}

/** The first company after a login. */
export const loginWithCompany = (phone: string, corpId: Id, screen: Opener) =>
  enterCompany(() => Api.loginWithCompany({ phone, corpId }), screen, '登录失败', Constants.Net_Err)

/** Another company, from inside one. */
export const switchCompany = (phone: string, corpId: Id, screen: Opener) =>
  enterCompany(() => enterAnother(phone, corpId), screen, '登录失败', Constants.Net_Err)

const enterAnother = (phone: string, corpId: Id) =>
  Api.switchCompany(undefined, `?phone=${encodeURIComponent(phone)}&corpId=${encodeURIComponent(corpId)}`)

let searches = 0
let shownSearch = 0

/** A search that finds nothing leaves the companies shown, and an older search never replaces a newer one. */
export const searchCompany =
  (name: string, screen: Pick<Screen<{ companyList: Corporation[] }>, 'setState'>): Thunk =>
  async () => {
    const search = ++searches
    const { data } = await Api.searchCompany({ name }).catch(() => ({ data: null }))
    if (!data?.length || search < shownSearch) return
    shownSearch = search
    screen.setState({ companyList: data })
  }

export const applyJoinCompany =
  (name: string, userId: Id | undefined, corpId: Id, remark: string, screen: Pick<Screen, 'navigation'>): Thunk =>
  () =>
    ask(() => Api.applyJoinCompany({ name, userId, corpId, remark }), {
      failed: '申请失败',
      done() {
        Tool.showToast('申请已提交')
        screen.navigation.goBackAfter(1500)
      },
    })

/** The user's own applications to join a company. */
export const getCompanyApplyList =
  (page: number, held: JoinApplication[]): Thunk =>
  () =>
    loadPage({
      page,
      held,
      into: slicePage('GetCompanyApplyList'),
      ask: Api.applyHistory,
      noList: { text: '未获取到相关数据', icon: 'no_net' },
    })

export const setCompanyApplyListFooter = (showFoot: FootState): FooterAction<'companyApplyReducer'> => ({
  type: 'SetCompanyApplyListFooter',
  showFoot,
})

/** Opens the companies that the user may switch to. */
export const getJoinedCompanyList =
  (phone: string, screen: Opener): Thunk =>
  () =>
    ask(() => Api.getJoinedCompany(), {
      failed: '获取信息失败',
      done: (companies) => screen.navigation.navigate('ChooseCompany', { phone, companyList: companies ?? [] }),
    })
