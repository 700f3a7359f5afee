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

const pictures = /<img\b[^>]*>/gi
const source = /\ssrc\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))/i
// No text has these signs.
/** Stands before the address of a picture. */
const mark = '\ue000'
/** Stand around bold words. */
const [boldFrom, boldTo] = ['\ue001', '\ue002']
const boldTags = /<(\/?)(?:b|strong|th|h[1-6])\b[^>]*>/gi

interface HtmlWords {
  text: string
  isBold: boolean
}

/** A paragraph comes in pieces where some of its words are bold. */
export type HtmlParagraph = string | HtmlWords[] | { picture: string }

/** Behind the last end of a tag none can begin. Looking for one at every "<" there would take ever longer. */
function withoutLooseStarts(html: string) {
  const end = html.lastIndexOf('>') + 1
  return html.slice(0, end) + html.slice(end).replaceAll('<', '&lt;')
}

/**
 * The paragraphs and pictures of a text that somebody else wrote in HTML. Nothing of it ever reaches a page as HTML.
 * Where its lines end counts too, unless it was written as a page (`isPage`).
 */
export function htmlParagraphs(html: string, isPage = false): HtmlParagraph[] {
  const whole = withoutLooseStarts(html).replace(/[\ue000-\ue002]/g, '')
  const written = (isPage ? whole.replace(/[\r\n]+/g, '') : whole).replace(unseen, '')
  const marked = written.replace(pictures, (tag) => {
    const [, ...found] = source.exec(tag) ?? []
    return `\n${mark}${found.find((each) => each !== undefined) ?? ''}\n`
  })
  // A heading ends its line too.
  const emphasised = marked.replace(boldTags, (tag, closes) => (closes ? boldTo + tag : tag + boldFrom))
  const lines = emphasised.replace(lineEnds, '\n').replace(cellEnds, '　').replace(tags, '').split('\n')
  let isBold = false
  return lines
    .map((line) => line.replace(/&(#?\w+);/g, character).trim())
    .flatMap((line): HtmlParagraph[] => {
      if (line.startsWith(mark)) {
        const address = line.slice(1).trim()
        return /^https?:/i.test(address) ? [{ picture: address }] : []
      }
      const words: HtmlWords[] = []
      for (const text of line.split(/([\ue001\ue002])/)) {
        if (text === boldFrom || text === boldTo) isBold = text === boldFrom
        else if (text) words.push({ text, isBold })
      }
      if (words.some(({ isBold }) => isBold)) return [words]
      return words.length ? [words.map(({ text }) => text).join('')] : []
    })
}
