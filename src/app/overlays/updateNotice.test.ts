/*
 * Runs updateNotice for an installed code of 104 against several offered codes and codes of the
 * last start, and checks which notice comes back.
 */
import { updateNotice } from './updateNotice'

const newest = { major: 2, minor: 0, revision: 5, description: '<p>更快</p>', downloadUrl: 'https://x/a.apk' }
const found = { title: '发现新版本', version: 'V 2.0.5', notes: '<p>更快</p>', download: 'https://x/a.apk' }
const brought = { title: '新版本功能', version: 'V 1.4.0' }

// As texts, '1000' would sort before '104'. A null last start counts as 0, which is below 104, and
// an undefined code parses to NaN, which is never greater.
test.each([
  ['a newer one, its code as text', '105', '104', found],
  ['compared as numbers, not as texts', '1000', '104', found],
  ['a newer one wins over the notes of this one', 105, '103', found],
  ['the first start of this one', 104, '103', brought],
  ['the first start of all', 104, null, brought],
  ['a later start', 104, '104', null],
  ['an older one on offer', 99, '104', null],
  ['no code in the reply', undefined, '104', null],
])('%s', (_case, code, codeAtLastStart, notice) => {
  const told = updateNotice({ ...newest, code }, { code: 104, version: '1.4.0' }, codeAtLastStart)
  if (notice) expect(told).toMatchObject(notice)
  else expect(told).toBeNull()
})
