/*
 * Checks that webAddress completes a relative address from its base and gives undefined for other
 * schemes than http and https.
 */
import { webAddress } from './webPage'

test.each([
  ['https://example.com/a?b=1', 'https://example.com/a?b=1'],
  ['/report', 'http://host/report'],
  ['javascript:alert(1)', undefined],
  [' java\nscript:alert(1)', undefined],
  ['data:text/html,<script>alert(1)</script>', undefined],
])('the address %p opens %p', (given, opened) => {
  expect(webAddress({ uri: given }, 'http://host/')).toBe(opened)
})
