/*
 * Runs the valid… tests of pattern against a table of samples, one row per test. The first list of
 * a row must pass and the second must fail, with lengths picked at the limits.
 */
import { pattern } from './pattern'

/**
 * Takes the keys that begin with valid, so a row cannot name a bare expression, which is not
 * callable.
 */
type Test = Extract<keyof typeof pattern, `valid${string}`>

test.each<[Test, string[], string[]]>([
  ['validPhone', ['13800138000'], ['12800138000', '138001380001']],
  ['validBankAccount', ['1'.repeat(5), '1'.repeat(26)], ['1'.repeat(4), '1'.repeat(27), '6222 0212']],
  ['validTel', ['0571-88886666', '8888666', '13800138000'], ['05711-8888666', '12800138000']],
  [
    'validIdentityNo',
    ['11010519491231002X', '110105194912310021 and more', 'before 110105194912310021'],
    ['110105194913310021', '110105174912310021', '110105194912320021', '11010519491231002'],
  ],
  ['validEmail', ['li@qq.com', 'a.b-c@mail.example.com'], ['li@qq', 'li@qq.c', 'li wei@qq.com']],
  [
    'validPassword',
    ['123456', 'abcdef', 'a1'.repeat(15)],
    ['12345', 'a'.repeat(31), 'abc def', 'abc_def', '密码123456'],
  ],
  ['validChinese', ['a中b'], ['abc']],
  ['validQQ', ['10000'], ['01234', '1234', 'a10000']],
  ['validWechat', ['a12345', 'a'.repeat(20)], ['a1234', 'a'.repeat(21), '1abcde']],
  ['validMoney', ['0', '0.5', '12.', '12.34'], ['012', '12.345', '.5', '-1', '']],
  ['validName', ['李伟', 'Anna·Maria', '阿卜杜拉·热合曼'], ['Anna·', 'Anna1', '']],
])('%s accepts %p and refuses %p', (name, right, wrong) => {
  // Comparing the leftovers with an empty list makes a failure print the very texts that were
  // judged wrongly.
  expect(right.filter((text) => !pattern[name](text))).toEqual([])
  expect(wrong.filter((text) => pattern[name](text))).toEqual([])
})
