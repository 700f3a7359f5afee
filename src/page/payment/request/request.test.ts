import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
import { newRequest, renamePayee } from './request'

const card = { accountNo: '6222' } as PayeeAccount

test.each([
  ['picked from those of the payee before', { bankAccount: '6222', bankAccountArray: [card] }, undefined, ''],
  ['saved for the payee before, whose accounts have not come yet', { bankAccount: '6222' }, '6222', ''],
  ['typed by hand', { bankAccount: '7000', bankAccountArray: [card] }, '6222', '7000'],
])('with another name, an account %s', (_, form, saved, bankAccount) => {
  expect(renamePayee('李四', { ...newRequest, ...form }, saved)).toMatchObject({ name: '李四', bankAccount })
})
