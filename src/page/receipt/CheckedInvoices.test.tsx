/*
 * Renders the page of checked invoices with one usable ticket and one that carries a `validMsg`,
 * then presses its buttons as a user would. The two callbacks are mocks that leave the list alone,
 * so the ticks carry over from one press to the next.
 */
import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, fireEvent, render, screen as shown } from '@testing-library/react-native'
import type { Screen } from '@/screen/useScreen'
import type { ReceiptData } from '@/service/endpoints/invoiceApi'
import { Tool } from '@/service/Tool'
import { CheckedInvoices } from './CheckedInvoices'

const Stack = createNativeStackNavigator()

test('what can’t be used is ticked with all others and can be removed, but is not saved', async () => {
  const toast = jest.spyOn(Tool, 'showToast')
  const receiptList: ReceiptData[] = [
    { type: 'TAXI', total: 38 },
    { type: 'TRAIN', total: 73, validMsg: '该发票已使用' },
  ]
  const [save, remove] = [jest.fn(), jest.fn()]
  const screen = { state: { receiptList }, setState: () => {} } as unknown as Screen<{ receiptList: ReceiptData[] }>
  const List = () => <CheckedInvoices screen={screen} main={['保存', save]} other={['移除', remove]} />
  await render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="ReceiptAddList" component={List} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  const press = (name: string) => act(async () => fireEvent.press(shown.getByText(name)))
  await press('全选')
  await press('保存')
  await press('移除')
  // Both are ticked, but only the taxi ticket reaches `save`; `remove` gets the two of them.
  expect(save.mock.calls).toEqual([[[receiptList[0]]]])
  expect(remove.mock.calls).toEqual([[receiptList]])
  // Unticks the taxi ticket. What remains ticked can't be used, so the page asks for a choice and
  // `save` keeps its single call.
  await act(async () => fireEvent.press(shown.getByRole('checkbox', { name: '出租车票' })))
  await press('保存')
  expect(save).toHaveBeenCalledTimes(1)
  expect(toast.mock.calls).toEqual([['请选择发票']])
})
