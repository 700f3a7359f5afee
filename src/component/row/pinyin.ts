interface Read {
  /** Found as it is written; a record without a name is never found. */
  name?: string | null
  /** The syllables of the text that is read aloud, without tones, and all of them in one. */
  pinyinArr?: string[]
  pinyinArrStr?: string
}

/**
 * Adds to each record how one of its texts is read: "张三" is "zhangsan", "吕布" is "lvbu". The dictionary is too large
 * for the start of the app: until it has come, and without it, records are found by their names alone.
 */
export async function addPinyin<Row extends Read>(rows: readonly Row[], field: keyof Row) {
  const dictionary = await import('pinyin-pro').catch(() => null)
  if (!dictionary) return
  // Some characters are read differently when they are surnames: "单国强" is "shanguoqiang".
  const surname = field === 'name' ? 'head' : 'off'
  for (const row of rows) {
    const text = String(row[field] ?? '')
    row.pinyinArr = dictionary.pinyin(text, { toneType: 'none', type: 'array', v: true, surname })
    row.pinyinArrStr = row.pinyinArr.join('')
  }
}

/** Whether the name or the pinyin holds what was typed, blanks included. */
export function matchesNameOrPinyin({ name, pinyinArrStr = '' }: Read, typed: string) {
  const sought = typed.toLowerCase()
  return !!name && [name, pinyinArrStr].some((text) => text.toLowerCase().includes(sought))
}
