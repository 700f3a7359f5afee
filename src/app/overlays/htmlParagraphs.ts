const entities = new Map(
  Object.entries({
    nbsp: ' ',
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    amp: '&',
    ldquo: '“',
    rdquo: '”',
    hellip: '…',
    mdash: '—',
    middot: '·',
  }),
)

function character(whole: string, name: string) {
  const code = /^#x/i.test(name) ? parseInt(name.slice(2), 16) : name.startsWith('#') ? Number(name.slice(1)) : NaN
  if (Number.isNaN(code)) return entities.get(name) ?? whole
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : ''
}

const unseen = /<!--[^]*?-->|<(script|style|head)\b[^]*?<\/\1\s*>/gi
const lineEnds = /<(br|\/?(p|div|li|ul|ol|tr|h[1-6]))\b[^>]*>|[\r\n]+/gi
const tags = /<[/!]?[a-z][^>]*>/gi

/** The paragraphs of a text that somebody else wrote in HTML. Nothing of it ever reaches a page as HTML. */
export function htmlParagraphs(html: string): string[] {
  const plain = html.replace(unseen, '').replace(lineEnds, '\n').replace(tags, '')
  const lines = plain.split('\n').map((line) => line.replace(/&(#?\w+);/g, character).trim())
  return lines.filter(Boolean)
}
