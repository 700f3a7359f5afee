import { pinyin } from 'pinyin-pro'

/** The letter under which an index lists a name; what begins with no letter stands under "#". */
function initial(name: string): string {
  const [first = ''] = pinyin(name, { pattern: 'first', toneType: 'none', surname: 'head', type: 'array' })
  const letter = first.toUpperCase()
  return /^[A-Z]$/.test(letter) ? letter : '#'
}

/** People and counterparties as contact lists show them: by initial letter, "#" last. */
export function sections<Row extends { name: string }>(rows: readonly Row[]) {
  const byLetter = new Map<string, (Row & { sort: string })[]>()
  for (const row of rows) {
    const sort = initial(row.name)
    byLetter.set(sort, [...(byLetter.get(sort) ?? []), { ...row, sort }])
  }
  return [...byLetter]
    .sort(([one], [other]) => (one === '#' ? 1 : other === '#' ? -1 : one.localeCompare(other)))
    .map(([key, data]) => ({ key, data }))
}
