/*
 * Checks the rules that change a form's payee and accounts, without any screen. The first table
 * lays a change over a form holding one account of each type and compares what paidTo would send
 * for either way of paying. The second test goes to the user and back, and the last table asks
 * whether default accounts that arrive late may still be filled in.
 */
import type { PayeeAccount } from '@/service/endpoints/myAccountApi'
import {
  accountChanged,
  awaitsDefaults,
  newPayee,
  paidTo,
  payAgain,
  payContact,
  payShop,
  payUser,
  toAlipay,
  toCard,
} from './payee'
import type { PayeePick } from './payee'

const place = { bank: '招商银行', subBranch: '城西支行', province: '浙江省', city: '杭州市' }
const card: PayeeAccount = { id: 7, accountType: 'BANK', accountNo: '6222', accountName: '周子昂', ...place }
const alipay: PayeeAccount = { id: 8, accountType: 'ALIPAY', accountNo: '13800000003', accountName: '周子昂' }
const contact = { id: 3, name: '丁浩' }

/**
 * Both accounts are held at once although newPayee pays in cash, so a change to one type can be
 * seen to leave the other alone.
 */
const holding: PayeePick = { ...newPayee, contactItem: contact, ...toAlipay(alipay), ...toCard(card) }
/**
 * Without an id the card is recognised by its number: the edit below is matched because its was,
 * 6222, equals the held bankAccount.
 */
const saved: PayeePick = { ...holding, bankAccountId: '' }
/** What documents would carry if the account were asked for now. */
const sent = (pick: PayeePick) =>
  (['ALIPAY', 'BANK'] as const).map((payType) =>
    Object.values(paidTo({ ...pick, payType }))
      .slice(1)
      .join(' ')
      .trim(),
  )
/**
 * The values of paidTo in their order, with the tradeType cut off and the rest joined by spaces.
 * Reordering the fields there breaks this text.
 */
const cardSent = '6222 招商银行 城西支行 浙江省 杭州市'

// Another card is edited under id 8, which is also the id of the held Alipay account. The held
// card has id 7, so the change must give an empty patch.
test.each<[what: string, change: Partial<PayeePick>, alipay: string, card: string]>([
  ['somebody else is paid', payContact(contact), '', ''],
  ['the user is paid', payUser(), '', ''],
  [
    'the card is edited',
    accountChanged('BANK', holding, { ...card, accountNo: '6333' }),
    '13800000003',
    cardSent.replace('6222', '6333'),
  ],
  ['the card is deleted', accountChanged('BANK', holding, { delete: true, id: 7 }), '13800000003', ''],
  [
    'the Alipay account is edited',
    accountChanged('ALIPAY', holding, { ...alipay, accountNo: 'a@b.cn' }),
    'a@b.cn',
    cardSent,
  ],
  ['the Alipay account is deleted', accountChanged('ALIPAY', holding, { delete: true, id: 8 }), '', cardSent],
  ['another card is edited', accountChanged('BANK', holding, { ...card, id: 8 }), '13800000003', cardSent],
  [
    'the service writes the id as a text',
    accountChanged('BANK', holding, { delete: true, id: '7' as never }),
    '13800000003',
    '',
  ],
  [
    'the card of a saved document is edited',
    { ...saved, ...accountChanged('BANK', saved, { ...card, accountNo: '6333', was: '6222' }) },
    '13800000003',
    cardSent.replace('6222', '6333'),
  ],
  ['a shop takes cards', payShop({ ...card, accountNo: '6444' }), '', cardSent.replace('6222', '6444')],
  ['a shop takes Alipay', payShop({ ...alipay, accountNo: 'shop@b.cn' }), 'shop@b.cn', ''],
])('when %s, the form holds the right accounts', (_, change, ...accounts) => {
  expect(sent({ ...holding, ...change })).toEqual(accounts)
})

test('the way back from the user brings the contact without accounts, and all of somebody known by name alone', () => {
  const back = (before: PayeePick) => {
    // payUser empties the accounts but leaves name and contactItem, and payAgain decides by that
    // contactItem.
    const self = { ...before, ...payUser() }
    return { ...self, ...payAgain(self, before) }
  }
  expect(sent(back(holding))).toEqual(['', ''])
  // No contactItem means nothing to look up, so the whole form has to come back equal, accounts
  // included.
  const stranger = { ...holding, selectSelf: false, contactItem: null, name: '王师傅' }
  expect(back(stranger)).toEqual(stranger)
})

const asked = { ...newPayee, ...payContact(contact) }
// The way of paying is not among the compared fields, so changing it still counts. The other
// contact has the same name but is another object, which is enough to turn the accounts away.
test.each<[what: string, meanwhile: Partial<PayeePick>, counts: boolean]>([
  ['nothing happens', {}, true],
  ['another way of paying is chosen', { payType: 'BANK' }, true],
  ['the user is chosen', payUser(), false],
  ['another contact is chosen', payContact({ id: 4, name: '丁浩' }), false],
  ['a shop order brings its payee', payShop(card), false],
  ['an account is picked', toCard(card), false],
])('default accounts count or not when %s meanwhile', (_, meanwhile, counts) => {
  expect(awaitsDefaults(asked, { ...asked, ...meanwhile })).toBe(counts)
})
