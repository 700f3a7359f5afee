/** How to undo what the present call has done so far; nothing while no call writes. */
let steps: (() => void)[] | undefined
const seen = new Set<object[]>()

/** Does all of it. When it is refused or breaks, the records are again what they were. */
export function wholly<Result>(act: () => Result): Result {
  steps = []
  seen.clear()
  try {
    return act()
  } catch (fault) {
    for (const undo of steps.reverse()) undo()
    throw fault
  } finally {
    steps = undefined
  }
}

export const whenUndone = (undo: () => void) => void steps?.push(undo)

/** Remembers records before the present call may change them. */
export function remember(rows: object[]) {
  if (!steps || seen.has(rows)) return
  seen.add(rows)
  const before = rows.map((row) => [row, JSON.stringify(row)] as const)
  whenUndone(() => {
    rows.splice(0, rows.length, ...before.map(([row]) => row))
    for (const [row, text] of before) if (JSON.stringify(row) !== text) restore(row, text)
  })
}

function restore(row: object, text: string) {
  for (const field of Object.keys(row)) Reflect.deleteProperty(row, field)
  Object.assign(row, JSON.parse(text))
}
