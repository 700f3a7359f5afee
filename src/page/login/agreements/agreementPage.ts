/**
 * Turns a plain text into one self-contained HTML page. Each line that isn't blank becomes a
 * heading or a paragraph, and the style is written into the page.
 */
const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' }
/**
 * A single pass, so the `&` of an inserted entity isn't escaped again. Quotes stay as they are, so
 * the result fits between tags but not into an attribute.
 */
const escaped = (text: string) => text.replace(/[&<>]/g, (sign) => entities[sign] ?? sign)

const style = `
  body { margin: 0; padding: 8px 20px 40px; color: #4a4d57; font: 15px/1.8 -apple-system, "PingFang SC", sans-serif }
  h1 { margin: 20px 0 16px; color: #1f2330; font-size: 21px; line-height: 1.4 }
  h2 { margin: 26px 0 8px; color: #1f2330; font-size: 16px }
  p { margin: 0 0 8px; white-space: pre-wrap; overflow-wrap: anywhere }`

/**
 * `十二、` at the very start counts; after a space it doesn't, as lines aren't trimmed.
 */
const isHeading = (line: string) => /^[一二三四五六七八九十]+、/.test(line)

/** Lays a plain text out as a page for `NavWebView`: a line each paragraph, "一、…" being headings. */
export function agreementPage(title: string, text: string): { html: string } {
  const lines = text.split('\n').filter((line) => line.trim())
  const content = lines.map((line) => (isHeading(line) ? `<h2>${escaped(line)}</h2>` : `<p>${escaped(line)}</p>`))
  const viewport = '<meta name="viewport" content="width=device-width, initial-scale=1">'
  return {
    html: `<!doctype html><html lang="zh-CN"><head><meta charset="utf-8">${viewport}<title>${escaped(title)}</title><style>${style}</style></head><body><h1>${escaped(title)}</h1>${content.join('')}</body></html>`,
  }
}
