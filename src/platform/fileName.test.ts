/*
 * Checks how file names are cut down to their last path part, and how pictures are named.
 */
import { pictureNameAt, safeFileName } from './fileName'

test('a file name from other people stays in its folder and keeps its type', () => {
  // The long name keeps its last 80 characters: 75 signs and the five of `.docx`.
  const names = [
    ['施工 合同.pdf', '施工 合同.pdf'],
    ['../../data/user.db', 'user.db'],
    ['C:\\Windows\\明细.xlsx', '明细.xlsx'],
    ['a\u0000b\u202ecod.exe', 'a_b_cod.exe'],
    ['.hidden', 'hidden'],
    [`${'长'.repeat(300)}.docx`, `${'长'.repeat(75)}.docx`],
  ]
  expect(names.map(([name]) => safeFileName(name))).toEqual(names.map(([, safe]) => safe))
  for (const nameless of ['', '..', 'folder/', undefined, null]) expect(safeFileName(nameless)).toMatch(/^\w{5}$/)
})

test('a picture to save is named after its address, or by chance', () => {
  // The name ends at the `?`, so the slash in the query starts no new one.
  expect(pictureNameAt('https://store.example/hengyu/9f27.jpg?sign=a/b.c')).toBe('9f27.jpg')
  expect(pictureNameAt('https://store.example/9f27?sign=1')).toMatch(/^\w{5}\.png$/)
  expect(pictureNameAt('data:image/png;base64,AAAA/a.png')).toMatch(/^\w{5}\.png$/)
})
