import { Constants } from './Constants/Constants'
import { device } from './device'
import { deviceEvents } from './events'
import { Push } from './push'
import { session } from './session'
import { sessionEnd } from './sessionEnd'
import { Tool } from './Tool'

type Check = 'isEmptyString' | 'isPhoneNumber' | 'isIdentityNumber' | 'isQQCode' | 'isWeChatCode' | 'isEmail'
/**
 * The checks named here answer true when the input is wrong, the reverse of those in `Check`; a
 * caller that mixes them up accepts bad input.
 */
type Fault = 'isRecepitCode' | 'isRecepitNum' | 'isRecepitCheckCode' | 'isRecepitTin' | 'checkBillNumberCode'

// Each row holds a check, the values for which it must answer true, and those for which it must
// answer false.
test.each<[Check | Fault | 'isImageFileType', unknown[], unknown[]]>([
  ['isEmptyString', [undefined, null, 0, NaN, false, '', ' \t\n\u00a0\u3000'], ['0', ' a ', 1, true]],
  ['isPhoneNumber', ['13800138000'], ['23800138000', '1380013800', '138001380001', undefined]],
  [
    'isIdentityNumber',
    ['1'.repeat(15), '1'.repeat(18), '1'.repeat(17) + 'x'],
    ['1'.repeat(16), '1'.repeat(14) + 'X', ''],
  ],
  ['isQQCode', ['a10000', '012345'], ['01234', '1234', null]],
  ['isWeChatCode', ['a12345', 'a' + '-_9'.repeat(10)], ['a1234', '1abcdef', 'abcdef!', undefined]],
  [
    'isEmail',
    ['li@qq.com', 'li.wei@mail.example.com', 'abc@a.b.c', 'abc@abcde'],
    ['li@qq', 'li.qq.com', '@qq.com', 'li wei@qq.com', 'li@qq com.cn', ''],
  ],
  ['isImageFileType', ['a.png', 'a.JPEG', 'png.txt'], ['a.Jpg', 'a.pdf', undefined]],
  // These answer true for what is wrong.
  ['isRecepitCode', ['123456789', '1'.repeat(13), '12345 67890', undefined], ['1234567890AB']],
  ['isRecepitNum', ['1234567', '123456789', '1234567a', null], ['12345678']],
  ['isRecepitCheckCode', ['1'.repeat(19), undefined], ['1'.repeat(20)]],
  ['isRecepitTin', ['A'.repeat(9), 'A'.repeat(26), undefined], ['91110000AB', 'a'.repeat(25)]],
  ['checkBillNumberCode', ['1'.repeat(17), undefined], ['91110000ABCDEFGH12']],
])('%s is true for %p and false for %p', (name, right, wrong) => {
  const check = Tool[name] as (value: unknown) => boolean
  // Comparing the leftovers with an empty list makes a failure name the very values that were
  // misjudged.
  expect(right.filter((value) => !check(value))).toEqual([])
  expect(wrong.filter((value) => check(value))).toEqual([])
})

test('a long text that is no WeChat id is refused at once', () => {
  // A pattern that backtracks over the long run of letters would take far longer than this second,
  // although its answer would be right.
  const start = Date.now()
  expect(Tool.isWeChatCode('a'.repeat(50_000) + '!')).toBe(false)
  expect(Date.now() - start).toBeLessThan(1000)
})

// Spaces, hyphens and the country prefix in its forms `+86`, `86` and `0086` all have to go,
// leaving eleven digits.
test.each(['138 0000 0001', '+86138 0000-0001', '+86 13800000001', '8613800000001', '008613800000001', '13800000001'])(
  'the phone number in "%s"',
  (pasted) => expect(Tool.barePhone(pasted)).toBe('13800000001'),
)

test('dates are written in local time', () => {
  // Months count from 0, so 2 is March. Built from local parts, the time gives the same texts in
  // every time zone.
  const time = new Date(2024, 2, 5, 15, 7, 9, 4).getTime()
  const written = (pattern: string) => Tool.getDate(time, pattern)
  expect(written('yyyy-MM-dd hh:mm:ss')).toBe('2024-03-05 15:07:09')
  expect(written('yyyy年MM月dd日')).toBe('2024年03月05日')
  // Single letters are not padded, and `h` runs to 23: 15:07 becomes `15:7`. `q` is the quarter, 1
  // for March, and `S` the milliseconds.
  expect(written('yy M-d h:m q S')).toBe('24 3-5 15:7 1 4')
  // A text of digits is taken as milliseconds, too.
  expect(Tool.getDate(String(time), 'yyyy/MM/dd')).toBe('2024/03/05')
  expect(Tool.getDate(undefined, 'yyyy')).toBe('')
  expect(Tool.getDate('', 'yyyy')).toBe('')
})

// A single minute is never written: 100 seconds are still "just now", and a day, an hour and a
// minute lose the minute. 150 seconds round down to 2 minutes. With days and minutes, the hours
// are written even when they are 0. A negative span gives an empty text.
test.each([
  [0, '刚刚'],
  [100, '刚刚'],
  [150, '2分钟'],
  [3600, '1小时'],
  [86400 + 3600 + 60, '1天1小时'],
  [2 * 86400 + 5 * 60, '2天0小时5分钟'],
  [-1, ''],
  [-90_000, ''],
])('%p seconds are written as %p', (seconds, text) => {
  // The table is in seconds, while `getDateStr` takes milliseconds.
  expect(Tool.getDateStr(seconds * 1000)).toBe(text)
})

test('texts', () => {
  expect(Tool.formatBankNo('6222021234567890123')).toBe('6222 0212 3456 7890 123')
  expect(Tool.formatBankNo('62220212')).toBe('6222 0212')
  expect(Tool.getStringValue(0)).toBe('')
  expect(Tool.getProjectFeature('OTHE')).toBe('其他')
  expect(Tool.getProjectFeature('OTHER')).toBe('')
  // Every plain object inherits a `constructor`, so a look-up by bare property access would find
  // something here.
  expect(Tool.getProjectStatus('constructor')).toBe('')
  expect(Tool.getInvoiceType('OTHER')).toBe('其他发票')
  expect(Tool.getJobRankStyle(undefined)).toBe('')
  expect(Tool.pxToDp(750)).toBe(device.width)
  // With 500 characters, one from outside the alphabet is likely to show up if the generator can
  // produce it.
  expect(Tool.randomstring(500)).toMatch(/^[0-9A-Za-z]{500}$/)
  expect(Tool.generateMixed(500)).toMatch(/^[0-9A-Z]{500}$/)
})

describe('the session ends', () => {
  const done: string[] = []
  const stopped = [deviceEvents.listen('Set_Base_URL', (address) => done.push(`address ${address}`))]
  afterAll(() => stopped.forEach((stop) => stop()))

  beforeEach(async () => {
    // The list is emptied in place, because the listener and the spies hold on to this same array.
    done.length = 0
    Object.assign(session, { accessToken: 'a', refreshToken: 'r', userId: '42' })
    jest.spyOn(Push, 'deletePushAlias').mockImplementation(() => void done.push('alias'))
    jest.spyOn(sessionEnd, 'clear').mockImplementation(() => void done.push('store'))
    await device.storage.set('user_data', '{}')
  })

  test('on the way to the login pages', async () => {
    Tool.resetNavigate({ navigation: { reset: (...names) => void done.push(names.join(' ')) } })
    // The login pages come first, then the store is cleared, the base address is set back and the
    // push alias is deleted.
    expect(done).toEqual(['LoginIndex LoginWithAccount', 'store', `address ${Constants.HeadUrl}`, 'alias'])
    // Both tokens go, but the user's id stays.
    expect(session).toMatchObject({ accessToken: '', refreshToken: '', userId: '42' })
    expect(await device.storage.get('user_data')).toBe('')
  })

  test('under the open pages, which keep their token until the user answers', async () => {
    // No page is reset and the store is not cleared, yet the saved user data is emptied at once.
    Tool.forceLoginOut()
    expect(done).toEqual([`address ${Constants.HeadUrl}`, 'alias'])
    expect(session.accessToken).toBe('a')
    expect(await device.storage.get('user_data')).toBe('')
  })
})

test('the installed version is kept for the next start', async () => {
  const answers = jest.spyOn(device.native, 'getVersion')
  // This is the Android form of the answer, a record as JSON text.
  answers.mockImplementation((answer) => answer('{"code":104,"version":"1.0.4"}'))
  await expect(Tool.getVersionCode()).resolves.toEqual({ code: 104, version: '1.0.4' })
  expect(await device.storage.get('before_version')).toBe('104')
  // `'null'` is valid JSON but yields no record, so it must be refused like no answer at all.
  for (const nothing of [undefined, '', 'null']) {
    answers.mockImplementation((answer) => answer(nothing))
    await expect(Tool.getVersionCode()).rejects.toBeUndefined()
  }
})
