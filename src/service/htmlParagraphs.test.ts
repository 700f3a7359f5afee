/*
 * Feeds short HTML snippets to htmlParagraphs and compares the whole result: a plain string for a
 * paragraph without bold words, a list of pieces where some are bold, an object for a picture. One
 * group checks running time instead of output.
 */
import { htmlParagraphs } from './htmlParagraphs'

test.each([
  ['plain lines', '1.修复已知bug \n 2.性能优化', ['1.修复已知bug', '2.性能优化']],
  [
    'blocks and styled words',
    '<h2>更新</h2><p class="a">新增<b>发票</b>识别</p><ul><li>更快<br/>更稳</li></ul>',
    [
      [{ text: '更新', isBold: true }],
      [
        { text: '新增', isBold: false },
        { text: '发票', isBold: true },
        { text: '识别', isBold: false },
      ],
      '更快',
      '更稳',
    ],
  ],
  [
    'entities, each read once',
    '<p>A&amp;B &lt;b&gt; &#20013;&#x6587; &amp;lt; &unknown; &#1114112;.</p>',
    ['A&B <b> 中文 &lt; &unknown; .'],
  ],
  [
    'the figures of a table',
    '<table><tr><td>一线</td><td>500</td><td>100</td></tr><tr><td>其他</td><td>300</td><td>80</td></tr></table>',
    ['一线　500　100', '其他　300　80'],
  ],
  ['what was never meant to be read', '<style>p{}</style><!-- <p>x</p> --><script>alert("</p>")</script>好', ['好']],
  ['signs that are no tags', '3 < 5，a <3 b', ['3 < 5，a <3 b']],
  ['nothing', '', []],
])('%s', (_case, html, paragraphs) => {
  expect(htmlParagraphs(html)).toEqual(paragraphs)
})

// Starts that no ">" closes would make a pattern search to the end of the text from each "<", so
// the time would grow with the square of the length.
test.each(['<img src=" ', '<img src=x alt="> ', '<b ', '<!--', '</td '])('many times "%s" is read at once', (part) => {
  const start = Date.now()
  // `repeat` drops the fraction: the first part has 11 characters and goes 9090 times.
  htmlParagraphs(part.repeat(100_000 / part.length))
  expect(Date.now() - start).toBeLessThan(1000)
})

test('pictures stand between the paragraphs, and a page breaks its lines where its blocks end', () => {
  const html = `<p>高清
投影</p><p>前<img alt="a" src="https://shop.example/1.png?a=1&amp;b=2" width="9">后</p><img src='javascript:alert(1)'>`
  const pictures = ['前', { picture: 'https://shop.example/1.png?a=1&b=2' }, '后']
  // The last image gives nothing, since only http and https addresses are kept.
  expect(htmlParagraphs(html, true)).toEqual(['高清投影', ...pictures])
  expect(htmlParagraphs(html)).toEqual(['高清', '投影', ...pictures])
})
