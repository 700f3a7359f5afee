/** A code of the service, which may leave it out. */
export type Code = string | null | undefined

/** A look-up from a code to the text that people see. Any other code gives the empty text. */
export function codeText(texts: Record<string, string>) {
  const known = new Map(Object.entries(texts))
  return (code: Code) => known.get(code ?? '') ?? ''
}
