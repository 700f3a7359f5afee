/**
 * Holds the expressions for typed text and pairs them with tests that also take null or undefined.
 * This piece is shared by both halves of the identityNo expression. It reads 11010519491231002X as
 * area 110105, year 1949, month 12, day 31, serial 002 and check character X.
 */
const identityNo = '[1-9]\\d{5}(18|19|[23]\\d)\\d{2}(0[1-9]|10|11|12)([0-2][1-9]|10|20|30|31)\\d{3}[0-9Xx]'

const expressions = {
  phone: /^1[3456789]\d{9}$/,
  bankAccount: /^([0-9])(\d{4,25})$/,
  tel: /^([0-9]{3,4}-)?[0-9]{7,8}$|^1[3456789][0-9]{9}$/,
  identityNo: new RegExp(`^${identityNo}|${identityNo}$`),
  email: /^[a-zA-Z0-9_.-]+@[a-zA-Z0-9-]+(\.[a-zA-Z0-9-]+)*\.[a-zA-Z0-9]{2,6}$/,
  password: /^[a-zA-Z0-9]{6,30}$/,
  chinese: /[\u4E00-\u9FA5]/,
  qq: /^[1-9][0-9]{4,}$/,
  wechat: /^[a-zA-Z]{1}[-_a-zA-Z0-9]{5,19}$/,
  money: /((^[1-9]\d*)|^0)(\.\d{0,2}){0,1}$/,
  zh_en_name: /^[\u4E00-\u9FA5A-Za-z\s]+(\xb7[\u4E00-\u9FA5A-Za-z]+)*$/,
}

/**
 * Missing text is tested as '', which none of the expressions match. They carry no g flag, so a
 * shared expression keeps no position between calls.
 */
const test = (expression: RegExp) => (text: string | null | undefined) => expression.test(text ?? '')

/** What people may type, each expression with its test. */
export const pattern = {
  ...expressions,
  validPhone: test(expressions.phone),
  validBankAccount: test(expressions.bankAccount),
  validTel: test(expressions.tel),
  validIdentityNo: test(expressions.identityNo),
  validEmail: test(expressions.email),
  validPassword: test(expressions.password),
  validChinese: test(expressions.chinese),
  validQQ: test(expressions.qq),
  validWechat: test(expressions.wechat),
  validMoney: test(expressions.money),
  validName: test(expressions.zh_en_name),
}
