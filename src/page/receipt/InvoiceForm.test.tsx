/*
 * Drives the page for correcting an invoice inside a real navigator and store, with the service
 * replaced by stubs. `edit` renders the page from a base invoice plus overrides and returns
 * helpers to press and save. The stubs record what they are sent and answer with the same invoice,
 * so the tests can judge a save by `sent` and by the toasts. The last test renders the face of an
 * invoice alone.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { PopupHost } from '@/component/popup/popupLayer'
import { Api } from '@/service/Api'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { Tool } from '@/service/Tool'
import { createAppStore } from '@/store/createAppStore'
import { EditMineReceipt } from './EditMineReceipt'
import { InvoiceFaceForm } from './InvoiceFaceForm'

jest.mock('@/service/log')

const Stack = createNativeStackNavigator()
const toast = jest.spyOn(Tool, 'showToast')
// Callbacks are no serializable parameters.
jest.spyOn(console, 'warn').mockImplementation()
/**
 * Both stubs push here, so one save may leave more than one entry; `sent[0]` is the first body
 * that went out.
 */
const sent: ReceiptData[] = []
const check = (invoice: object) => {
  sent.push(invoice as ReceiptData)
  return Promise.resolve({ code: 200, data: invoice })
}
jest.spyOn(Api, 'checkReallyInvoiceSimple').mockImplementation(check as never)
jest.spyOn(Api, 'checkFolderReceipt').mockImplementation(check as never)

/**
 * Passes the form's own checks as it stands, so a test needs to override only what it is about.
 */
const invoice: ReceiptData = {
  type: 'GENERAL',
  code: '033002400211',
  number: '61820347',
  checkCode: '70412856339012845627',
  billDate: 1_700_000_000_000,
  amount: 100,
  total: 113,
  source: 'DISTINGUISH',
  property: 'IN',
  seller: '甲',
  sellerTin: '1',
  buyer: '乙',
  buyerTin: '2',
  documents: [{ id: 1, fileName: 'a.png', filePath: 'key', fileType: 'png', cover: false }],
}

async function edit(more: Partial<ReceiptData>) {
  const refreshItem = jest.fn()
  const receiptData = { ...invoice, ...more }
  await render(
    <Provider store={createAppStore()}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            name="EditMineReceipt"
            component={EditMineReceipt}
            initialParams={{ receiptData, refreshItem }}
          />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
    { wrapper: PopupHost },
  )
  // The async `act` lets promises started by the press settle before the next expectation runs.
  const press = (name: string | RegExp) => act(async () => fireEvent.press(screen.getByText(name)))
  return { press, save: () => press('保存') }
}
beforeEach(() => {
  // Clearing forgets recorded calls but keeps the stubbed implementations. `sent` is a plain array
  // that it does not touch, so it is emptied separately, in place because the stubs hold on to it.
  jest.clearAllMocks()
  sent.length = 0
})

test('a line of goods with an amount needs its name; a blank one is not sent, and the last one stays', async () => {
  const { press, save } = await edit({ items: [{ spec: '5#' }, { totalPrice: '12' }] })
  await save()
  // The line with only a `spec` is dropped as blank, so the one with the amount 12 moves up and is
  // named as the first.
  expect(toast.mock.calls).toEqual([['第1个商品，货物或应税劳务名称为空']])
  expect(screen.queryByText('商品2')).toBeNull()
  await act(async () => fireEvent.changeText(screen.getByLabelText('金额（元）'), ''))
  await save()
  expect(sent[0]).toMatchObject({ items: [], number: invoice.number })
  // No filled line is left, so `items` goes out empty, yet the form does not write that back and
  // the line stays on screen.
  expect(screen.getByText('商品1')).toBeTruthy()
  await press('新增商品')
  expect(screen.getAllByText('移除商品')).toHaveLength(2)
})

test('another type begins blank, keeps where the invoice belongs and its pictures, and has no goods', async () => {
  const { press, save } = await edit({ items: [{ name: '水泥', totalPrice: 100 }] })
  await press('发票类型')
  await press('过路费')
  expect(screen.queryByText('销售方')).toBeNull()
  await save()
  const documents = [{ fileName: 'a.png', filePath: 'key', fileType: 'png' }]
  // `toMatchObject` also compares the length of arrays, so this proves that exactly one body was
  // sent.
  expect(sent).toMatchObject([
    { type: 'ROADFEE', number: '', seller: '', items: [], source: 'DISTINGUISH', property: 'IN', documents },
  ])
})

test('the day of a journey is shown, and an invoice that is only read has no inputs', async () => {
  // `billDate` is 5 ms after the start of 1970, so the expected day can come only from `useDate`.
  // That moment is 22:13 UTC on 14 November 2023, which is already the 15th in China.
  const air = { type: 'AIR', total: 1280, useDate: 1_700_000_000_000, billDate: 5, seatRank: '经济舱', readonly: true }
  await render(<InvoiceFaceForm data={air} change={() => {}} />)
  for (const text of ['2023-11-15', '座位等级', '1280.00', '壹仟贰佰捌拾元整'])
    expect(screen.getByText(text)).toBeTruthy()
  // The pattern matches any non-empty placeholder, so a single input with a hint would fail the
  // test.
  expect(screen.queryAllByPlaceholderText(/./)).toEqual([])
})
