/*
 * Checks what the app does when its token expires, its session ends or the connection fails. The
 * tests change the session at the service and then make a call, either through the Api object that
 * the app exposes or by using its pages. They judge the outcome by the number of refresh requests,
 * the token kept in localStorage and the stack of open pages. A half-filled company form serves as
 * a witness: its text must outlast a renewal and a failed request.
 */
import type { Page } from '@playwright/test'
import { expect, fromAlbum, holdAnswer, openApp, openPages, openRoute, pullDown, shown, test } from './fixtures'
import type { Service } from './fixtures'

/**
 * The parts of the app's global objects that the tests reach from inside the page. They exist only
 * in the browser, so they are used within evaluate.
 */
interface AppGlobals {
  Api: Record<string, () => Promise<{ code: number }>>
  Tool: { resetNavigate(screen: object): void }
  deviceEvents: { emit(name: string, payload: string): void }
}

const phone = '13800000001'
/**
 * The refresh token follows as the last part of the path, so requests are matched by this prefix.
 */
const refresh = '/v1/pub/token/'

/** Calls the service so many times at once and tells how each call ended. */
const call = (page: Page, times = 1) =>
  page.evaluate(async (count) => {
    const { Api } = globalThis as unknown as AppGlobals
    // With allSettled one failed call doesn't hide how the others ended.
    const calls = await Promise.allSettled(Array.from({ length: count }, () => Api.getJoinedCompany?.()))
    return calls.map((each) => {
      // A call that succeeds yields the code of its answer. A failed one yields the HTTP status if
      // it got one, and otherwise the kind of failure, such as 'unreachable'.
      if (each.status === 'fulfilled') return each.value?.code
      const { kind, status } = each.reason as { kind?: string; status?: number }
      return kind === 'status' ? status : kind
    })
  }, times)

const seen = async (service: Service, path: string) =>
  (await service.requests()).filter((request) => request.path.startsWith(path))
/**
 * Logging out leaves an empty string in storage, which JSON.parse would reject. The || turns it,
 * like a missing entry, into an empty object and so into an undefined token.
 */
const keptToken = (page: Page) =>
  page.evaluate(() => (JSON.parse(localStorage.getItem('user_data') || '{}') as { token?: object }).token)

const inputs = (page: Page) => page.getByPlaceholder('请输入企业名称')
/**
 * Two fields share the placeholder, so they are told apart as first and last. The form isn't sent
 * here.
 */
async function typeIntoForm(page: Page, service: Service) {
  await openApp(page, service, { signedInAs: phone, route: 'NewCompany' })
  await inputs(page).first().fill('苏州远景建材有限公司')
  await inputs(page).last().fill('远景建材')
}
const formIsKept = (page: Page) => expect(inputs(page).first()).toHaveValue('苏州远景建材有限公司')

test('an expired token is renewed once, and a half-filled form stays', async ({ page, service }) => {
  await typeIntoForm(page, service)
  const before = await keptToken(page)
  await service.session(phone, 'expired')
  // All three calls start with the expired token, are turned away and go out again after one
  // shared refresh: three times two makes the six requests counted below.
  expect(await call(page, 3)).toEqual([200, 200, 200])
  await expect.poll(() => keptToken(page)).not.toEqual(before)
  expect(await seen(service, refresh)).toHaveLength(1)
  // The service has seen each twice, and listened once.
  expect(await seen(service, '/v1/corp/joined')).toHaveLength(6)
  await formIsKept(page)
  expect(await openPages(page)).toEqual(['MainTab', 'NewCompany'])
})

test('nobody notices that a token has expired', async ({ page, service }) => {
  // The stored choices are filed under the user's id, so it has to be known before the app opens.
  const { id } = JSON.parse(await service.login('周子昂')) as { id: number }
  const progress = { id: 1, name: '备案', auditors: [] }
  const choices = {
    title: '差旅费',
    feeId: 1,
    isSelf: false,
    client: '',
    contactId: '',
    auditors: [],
    copy: [],
    progress,
  }
  const stored = { [`New_BusinessPay_Data${id}`]: JSON.stringify(choices), Key_Business_List_Changeborrow: '1' }
  await openApp(page, service, { signedInAs: '周子昂', stored })
  await expect(shown(page, '项目付款')).toBeVisible()

  /** A call on its way would meet two expiries in a row. */
  const calm = async () => {
    // No count can be -1, so calm is reached only when two counts half a second apart agree.
    let before = -1
    const count = async () => {
      const asked = (await service.requests()).length
      const isCalm = asked === before
      before = asked
      return isCalm
    }
    await expect.poll(count, { intervals: [500] }).toBe(true)
  }
  let expiries = 0
  // Waits for quiet, lets the token expire, then acts. The number of refreshes is compared with
  // all expiries so far, so each step must cause exactly one and none may be skipped.
  const expired = async (what: string, act: () => Promise<void>) =>
    test.step(what, async () => {
      await calm()
      await service.session('13800000003', 'expired')
      expiries += 1
      await act()
      await expect(page.getByText('网络')).toHaveCount(0)
      await expect.poll(() => seen(service, refresh)).toHaveLength(expiries)
    })
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).filter({ visible: true })
  const mine = page.getByRole('tab', { name: '我的申请' })

  await expired('start', async () => {
    await page.reload()
    await expect(shown(page, '项目付款')).toBeVisible()
  })
  await expired('recognise a photo', async () => {
    await shown(page, '查发票').tap()
    await fromAlbum(page, 'invoice.png')
    await expect.poll(() => openPages(page)).toEqual(['MainTab', 'ReceiptCheckList'])
  })
  await button('返回').tap()
  await page.getByRole('tab', { name: /^\d+ 审批$/ }).tap()
  await mine.tap()
  await expired('pull down', () => pullDown(page))
  await expired('choose a filter', async () => {
    await button('状态').tap()
    await page.getByRole('radio', { name: '已撤回' }).tap()
    await expect(button(/审批中/)).toHaveCount(0)
  })
  await expired('open a document', async () => {
    await button(/已撤回/)
      .nth(1)
      .tap()
    await expect(shown(page, '申请人')).toBeVisible()
  })
  await page.keyboard.press('Escape')
  // Leaving the document must bring back the same tab with its filter still set.
  await expect(mine).toHaveAttribute('aria-selected', 'true')
  await expect(button('已撤回')).toBeVisible()

  await openRoute(page, 'NewBusinessPay', { label: 'borrow' })
  await page.getByRole('textbox', { name: '金额' }).fill('12')
  await expired('file a payment', async () => {
    await button('提交审批').tap()
    await button(/返回\(/).tap()
  })
  await expect(mine).toHaveAttribute('aria-selected', 'true')
  // The path prefix also covers reads, so only POST requests are counted. The payment must reach
  // the service once in spite of the expiry.
  const filed = (await seen(service, '/v1/scattered/pay/v2')).filter(({ method }) => method === 'POST')
  expect(filed).toHaveLength(1)
})

test('a log-out during a refresh wins', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: phone })
  // The hold has to be in place before the token expires, or the refresh could be answered before
  // the log-out.
  const answer = await holdAnswer(page, `${refresh}.+`)
  await service.session(phone, 'expired')
  // Not awaited here, because the call can't end until the held refresh is released.
  const asked = call(page)
  await expect.poll(() => seen(service, refresh)).toHaveLength(1)
  await page.evaluate(() => {
    const { Tool, deviceEvents } = globalThis as unknown as AppGlobals
    const reset = () => deviceEvents.emit('Notify_Reset_Nav', 'LoginIndex')
    Tool.resetNavigate({ navigation: { reset } })
  })
  // The new token arrives after the log-out. It must not be stored, and the waiting call must end
  // as signed out.
  await answer()
  expect(await asked).toEqual(['signedOut'])
  expect(await page.evaluate(() => localStorage.getItem('user_data'))).toBe('')
  expect(await openPages(page)).toEqual(['LoginIndex'])
  // A reload starts from storage alone, so it shows that nothing was left there to sign in with.
  await page.reload()
  await expect.poll(() => openPages(page)).toEqual(['LoginIndex'])
})

test('a session that can not be renewed ends on the login page', async ({ page, service }) => {
  await openApp(page, service, { signedInAs: phone, route: 'NewCompany' })
  const { refreshToken } = (await keptToken(page)) as { refreshToken: string }
  // The refusal is set for the path of this very refresh token, so the token is read first.
  await service.next(refresh + refreshToken, { reply: { code: 'E10001', msg: '请重新登录', data: null } })
  await service.session(phone, 'expired')
  await call(page)
  await expect(page.getByText('请重新登录')).toBeVisible()
  await expect.poll(() => openPages(page)).toEqual(['LoginIndex'])
})

test('a session that was ended elsewhere leads to the login pages, also after a refresh on another tab', async ({
  page,
  service,
}) => {
  await openApp(page, service, { signedInAs: phone })
  await page.getByRole('tab', { name: '我的' }).tap()
  const before = await keptToken(page)
  await service.session(phone, 'expired')
  await call(page)
  // The new token must be in place before the session is revoked, so that the second call tests a
  // session that was already renewed.
  await expect.poll(() => keptToken(page)).not.toEqual(before)
  await service.session(phone, 'revoked')
  await call(page)
  await expect.poll(() => openPages(page)).toEqual(['LoginIndex', 'LoginWithAccount'])
})

test('so does one that ends before a company is entered', async ({ page, service }) => {
  await openApp(page, service)
  await shown(page, '账号密码登录').tap()
  await page.getByLabel('账号').fill('13800000004')
  await page.getByLabel('密码').fill('fenvora123')
  await shown(page, '进入Fenvora').tap()
  await expect.poll(() => openPages(page)).toContain('ChooseCompany')
  await service.session('13800000004', 'revoked')
  // No company has been entered yet, but the call must lead to the login pages all the same.
  await call(page)
  await expect.poll(() => openPages(page)).toEqual(['LoginIndex', 'LoginWithAccount'])
})

test('a lost connection is told, and the app goes on when it is back', async ({ page, context, service }) => {
  await typeIntoForm(page, service)
  await context.setOffline(true)
  await expect(page.getByText('网络连接异常，请检查')).toBeVisible()
  expect(await call(page)).toEqual(['unreachable'])
  await context.setOffline(false)
  // The same page goes on without a reload, so the form can still be compared.
  expect(await call(page)).toEqual([200])
  await formIsKept(page)
})

test('a silent, a broken and a garbled answer are told, lose nothing, and the app goes on', async ({
  page,
  service,
}) => {
  await page.clock.install()
  await typeIntoForm(page, service)
  const create = '/v1/corp'
  const send = () => page.getByText('进入Fenvora').tap()
  // Page time is moved on until the message has gone. Otherwise the next round could take the old
  // message for its own.
  const toldAndKept = async () => {
    await expect(page.getByText('创建失败')).toBeVisible()
    await page.clock.fastForward(5000)
    await expect(page.getByText('创建失败')).toBeHidden()
    await formIsKept(page)
  }
  await service.next(create, { drop: true })
  await send()
  await toldAndKept()

  await service.next(create, { reply: '<html>Bad gateway</html>' })
  await send()
  await toldAndKept()

  // The answer would take 60 seconds, but page time is advanced by only 45, so the app has to give
  // up by itself.
  await service.next(create, { status: 500, delay: 60_000 })
  // Listening starts before the tap so that the request can't be missed. The clock is moved only
  // after it has gone out.
  const sent = page.waitForRequest(`**${create}`)
  await send()
  await sent
  await page.clock.fastForward(45_000)
  await toldAndKept()

  // The fourth try meets no failure and sends the form as it was first filled in.
  await send()
  await expect.poll(() => openPages(page)).toEqual(['MainTab'])
})
