/*
 * Tests the pure helpers that tell a file's kind, shape it for requests and pick out pictures for
 * the viewer.
 */
import { changeOf, fileKind, picturesAt, storedItems, toAttachment, toDocument, uploadBody } from './files'

// Only the part after the last dot counts, so "doc.pdf" is a pdf; the match minds case, so "PDF"
// is not.
test.each([
  ['docx', 'doc'],
  ['xls', 'xls'],
  ['doc.pdf', 'pdf'],
  ['doc.apk', 'other'],
  ['pdf', 'pdf'],
  ['PDF', 'other'],
  ['b.png', 'picture'],
  ['HEIC', 'picture'],
  ['zip', 'other'],
  [undefined, 'other'],
])('a file of type %s is shown as %s', (type, kind) => expect(fileKind({ fileType: type })).toBe(kind))

test('the name of a file counts, whatever it is said to be', () => {
  // The last name has no dot, so only there does the given type decide.
  const kinds = ['报价单.doc.apk', '合同v1.2.docx', '照片'].map((fileName) => fileKind({ fileName, fileType: 'png' }))
  expect(kinds).toEqual(['other', 'doc', 'picture'])
})

test('requests carry uploaded and stored files alike', () => {
  const uploaded = { resource: 'key', filename: 'a.b.png', fileName: 'other', fileType: 'png' }
  // The type is all that follows the first dot, hence "b.png"; a name without a dot is repeated
  // whole, as with the stored file below.
  expect(toAttachment(uploaded)).toEqual({ fileName: 'a.b.png', filePath: 'key', fileType: 'b.png', cover: false })
  const stored = { id: 7, fileName: '合同', filePath: 'path', fileType: 'pdf', cover: true, deleted: true }
  expect(toAttachment(stored)).toEqual({ fileName: '合同', filePath: 'path', fileType: '合同', cover: true })
  expect([changeOf(uploaded), changeOf(stored)]).toEqual([
    { id: null, deleted: false },
    { id: 7, deleted: true },
  ])
  expect(toDocument(stored)).not.toHaveProperty('cover')
})

test('a picture without a name is sent under a random one', () => {
  expect(uploadBody({ data: 'x', filename: ' ', size: 1 }).originalFilename).toMatch(/^[0-9A-Za-z]{5}\.png$/)
})

test('the viewer gets the pictures alone and opens on the tapped one', () => {
  const files = storedItems(
    ['a.png', 'b.pdf', 'c.jpg', 'c.jpg'].map((name) => ({ fileName: name, filePath: name, fileType: name.slice(2) })),
  )
  // Two pictures stand before place 3, so the index is 2. Counting them keeps the two files of the
  // same name apart.
  expect(picturesAt(files, 3)).toEqual([[files[0], files[2], files[3]], 2])
})
