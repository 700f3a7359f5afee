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
/** The cells of a table's row stay apart. */
const cellEnds = /<\/t[dh]\s*>/gi
const tags = /<[/!]?[a-z][^>]*>/gi

const pictures = /<img\b[^>]*?\ssrc\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))[^>]*>/gi
/** Stands before the address of a picture. No text has this sign. */
const mark = '\ue000'

export type HtmlParagraph = string | { picture: string }

/**
 * The paragraphs and pictures of a text that somebody else wrote in HTML. Nothing of it ever reaches a page as HTML.
 * Where its lines end counts too, unless it was written as a page (`isPage`).
 */
export function htmlParagraphs(html: string, isPage = false): HtmlParagraph[] {
  const source = (isPage ? html.replace(/[\r\n]+/g, '') : html).replaceAll(mark, '').replace(unseen, '')
  const marked = source.replace(pictures, (_tag, ...found: (string | undefined)[]) => {
    const address = found.slice(0, 3).find((each) => each !== undefined)
    return `\n${mark}${address}\n`
  })
  const lines = marked.replace(lineEnds, '\n').replace(cellEnds, '　').replace(tags, '').split('\n')
  return lines
    .map((line) => line.replace(/&(#?\w+);/g, character).trim())
    .filter(Boolean)
    .flatMap((line) => {
      if (!line.startsWith(mark)) return line
      const address = line.slice(1).trim()
      return /^https?:/i.test(address) ? { picture: address } : []
    })
}
