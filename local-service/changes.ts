import { newId } from './memory'

interface Changed {
  id?: number | '' | null
  deleted?: boolean
}

/**
 * What an edit sends of a list: rows with an id replace the stored ones or delete them, the others are new. What it
 * leaves out stays.
 */
export function withChanges<Kept extends object>(
  stored: readonly Kept[],
  sent: readonly (Kept & Changed)[] = [],
): Kept[] {
  const idOf = (row: Changed) => row.id || undefined
  const changes = new Map(sent.filter(idOf).map(({ deleted, ...row }) => [idOf(row as Changed), deleted ? null : row]))
  const kept = stored.flatMap((row) => {
    const change = changes.get(idOf(row as Changed))
    return change === undefined ? [row] : change === null ? [] : [{ ...row, ...change } as Kept]
  })
  const added = sent
    .filter((row) => !idOf(row) && !row.deleted)
    .map(({ deleted: _, ...row }) => ({ ...row, id: newId() }))
  return [...kept, ...(added as unknown as Kept[])]
}
