/** A table of names that hold themselves as text. */
export function named<const Name extends string>(...names: Name[]) {
  return Object.fromEntries(names.map((name) => [name, name])) as { readonly [Each in Name]: Each }
}
