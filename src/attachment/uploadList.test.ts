/*
 * Tests how the list of a form's files changes as files are placed, removed and made the main
 * picture. Each step returns a new list that feeds the next one, and the results are compared as
 * joined names, so order counts too.
 */
import { nameOf } from './files'
import type { UploadItem } from './files'
import { changed, cover, emptyList, place, remove, setStored } from './uploadList'

const stored = (name: string, more?: Partial<UploadItem>): UploadItem => ({
  base64: null,
  // The detail page holds the same record: writing into it must fail.
  response: Object.freeze({ id: name, filePath: `old/${name}`, fileName: name, fileType: 'png', cover: false }),
  ...more,
})
const uploaded = (name: string, isInvoice = false): UploadItem => ({
  isInvoice,
  response: { resource: name, filename: name },
})
const names = (items: readonly UploadItem[]) => items.map(({ response }) => nameOf(response)).join()
const covers = (items: readonly UploadItem[]) => names(items.filter(({ response }) => response.cover))
/**
 * Placing "a" finds no main picture and marks the first file, "x"; the later ones leave that mark
 * alone.
 */
const three = ['a', 'b', 'c']
  .map((name) => uploaded(name))
  .reduce(place, setStored(emptyList, [stored('x'), stored('y')]))

test('files arrive at the end; removed ones are dropped or, when the record holds them, told', () => {
  expect([names(three.files), names(three.added)]).toEqual(['x,y,a,b,c', 'a,b,c'])
  // Place 3 is "b", an upload without an id, so it vanishes; "x" has an id and moves to the
  // deleted files.
  const less = remove(remove(three, 3), 0)
  expect([names(less.files), names(less.added), names(less.deleted)]).toEqual(['y,a,c', 'a,c', 'x'])
  expect(changed(less).map(({ response }) => response.deleted ?? false)).toEqual([false, false, true])
})

test('the first file becomes the main picture, another one when it is tapped, none when that is removed', () => {
  expect(covers(three.files)).toBe('x')
  const tapped = cover(three, 3)
  // The added files must hold the same marked copy as the shown ones, or the form would send "b"
  // without its mark.
  expect([covers(tapped.files), covers(tapped.added)]).toEqual(['b', 'b'])
  const without = remove(tapped, 3)
  expect(covers(without.files)).toBe('')
  expect(covers(place(without, uploaded('d')).files)).toBe('x')
})

test('a second invoice picture takes the place of the first, also in what the form sends', () => {
  const invoice = place(place(place(emptyList, uploaded('a')), uploaded('first', true)), uploaded('b'))
  const again = place(invoice, uploaded('second', true))
  // The new invoice picture takes over place 1 among the shown files but joins the added ones
  // last. The first had no id, so nothing counts as deleted.
  expect([names(again.files), names(again.added), names(again.deleted)]).toEqual(['a,second,b', 'a,b,second', ''])

  const edited = place(setStored(emptyList, [stored('old', { isInvoice: true })]), uploaded('new', true))
  // Here the replaced picture has an id, so the changes carry it after the new one.
  expect([names(edited.files), names(changed(edited))]).toEqual(['new', 'new,old'])
})
