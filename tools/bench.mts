// Measures how quick the built app is, on a machine that does nothing else: `npm run bench`, or one figure:
// `npm run bench -- typing`. It prints, it checks nothing.
import { execFileSync } from 'node:child_process'
import { readFileSync, readdirSync } from 'node:fs'
import { join } from 'node:path'
import { chromium } from '@playwright/test'
import type { Page } from '@playwright/test'
import { openApp, openPages, openRoute, shown, startService } from '../e2e/fixtures'
import type { Service } from '../e2e/fixtures'
import { chromium as executablePath } from './browser.mjs'
import buildDemo, { demoFolder } from './build.mjs'
import { expoEnvironment, root } from './packages.mjs'

/**
 * The export of tools/emptyApp, the yardstick for the first screen.
 */
const emptyFolder = join(root, 'dist/empty')
/**
 * Sorts a copy and takes the middle value, the upper one of the two for an even count: 15 values
 * give index 7, four give index 2. It needs at least one value.
 */
const middle = (values: number[]) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]!
const round = (value: number) => Math.round(value)
const print = (what: string, figure: string, limit: string) => console.log(`${what}: ${figure} (at most ${limit})`)

// The demo is rebuilt when its sources are newer, the empty app on each run. Both are production
// builds, or their start times could not be compared.
buildDemo()
execFileSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', emptyFolder], {
  cwd: join(root, 'tools/emptyApp'),
  env: { ...expoEnvironment, NODE_ENV: 'production' },
  stdio: ['ignore', 'ignore', 'inherit'],
})

const browser = await chromium.launch({ executablePath: executablePath() })
const [service, stop] = await startService(demoFolder)
const [empty, stopEmpty] = await startService(emptyFolder)
try {
  // The keys are the words for the command line and must match exactly; several may be given.
  const figures = { start: firstScreen, opening: secondOpening, typing, scrolling: longList }
  const wanted = process.argv.slice(2)
  // One after the other, since measurements side by side would take the processor from each other.
  for (const [name, measure] of Object.entries(figures)) if (!wanted.length || wanted.includes(name)) await measure()
} finally {
  // Also reached when a measurement throws, so that neither the browser nor the two services keep
  // running.
  await browser.close()
  stop()
  stopEmpty()
}

/** A window of its own, whose processor can be made slower. */
async function newPage(slower = 1) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, hasTouch: true, locale: 'zh-CN' })
  const page = await context.newPage()
  // The compiler of this file names functions with it, also those that run in the page.
  await page.addInitScript('globalThis.__name = (it) => it')
  // Called apart from the opening, so that the app loads and signs in at full speed and only the
  // measured part is slowed. A rate of 4 makes the processor four times slower.
  const slowDown = async () => {
    const session = await context.newCDPSession(page)
    await session.send('Emulation.setCPUThrottlingRate', { rate: slower })
  }
  return { page, slowDown, close: () => context.close() }
}

async function firstScreen() {
  const start = async (of: Service) => {
    const { page, close } = await newPage()
    // Runs before the page's own scripts and looks once per frame until the root element has text.
    // `performance.now()` counts from the start of the navigation, so the time is taken inside the
    // page and holds no delay from the test tool.
    await page.addInitScript(() => {
      const look = () => {
        if (document.getElementById('root')?.innerText) Object.assign(globalThis, { shownAfter: performance.now() })
        else requestAnimationFrame(look)
      }
      requestAnimationFrame(look)
    })
    await openApp(page, of, of === service ? { signedInAs: '周子昂' } : {})
    // Polls until the value is there, as `undefined` doesn't end the wait.
    const shownAfter = await page.waitForFunction(() => (globalThis as { shownAfter?: number }).shownAfter)
    const time = (await shownAfter.jsonValue())!
    await close()
    return time
  }
  const times: [number, number][] = []
  // The two apps take turns, so that a busy spell of the machine falls on both.
  for (let nth = 0; nth < 15; nth++) times.push([await start(service), await start(empty)])
  // Each side gets its own middle value, and the ratio is that of the two: 600 ms against 500 ms
  // prints 1.20.
  const [ours, theirs] = [0, 1].map((side) => middle(times.map((pair) => pair[side]!))) as [number, number]
  print(
    'First screen',
    `${(ours / theirs).toFixed(2)} times an empty app, ${round(ours)} ms to ${round(theirs)} ms`,
    '1.25',
  )
}

async function secondOpening() {
  const { page, slowDown, close } = await newPage(4)
  await openApp(page, service, { signedInAs: '陈志远' })
  await shown(page, '全部功能').waitFor()
  await slowDown()
  const times: [string, number][] = []
  for (const name of pagesWithoutParameters()) {
    const samples: number[] = []
    for (let nth = 0; nth < 4; nth++) {
      samples.push(await timeToOpen(page, name))
      await goBack(page)
    }
    // The first opening is dropped, as it also bears what happens only once. Samples of 400, 90,
    // 120 and 100 leave 90, 120 and 100, and so 100.
    times.push([name, middle(samples.slice(1))])
  }
  times.sort(([, a], [, b]) => b - a)
  const slowest = times.slice(0, 5).map(([name, time]) => `${name} ${round(time)}`)
  print(`Opening a page again, ${times.length} pages`, `${slowest.join(', ')} ms`, '150 ms')
  await close()
}

function pagesWithoutParameters() {
  const areas = readdirSync(join(root, 'src/page'))
  const routes = areas.flatMap((area) => {
    // The routes are read as text: a line counts if it has exactly two spaces, a name and `:
    // undefined`. Another layout in routes.ts would drop pages from the measurement without an
    // error.
    const text = readFileSync(join(root, 'src/page', area, 'routes.ts'), 'utf8')
    return [...text.matchAll(/^ {2}(\w+): undefined$/gm)].map(([, name]) => name!)
  })
  // Those that end the session or stand for the first page, and the table of all widgets.
  return routes.filter((name) => !/Tab$|Login|Welcome|Home|SelectCompany|TestComponent/.test(name))
}

function timeToOpen(page: Page, name: string) {
  // Everything happens inside the page, so the way to the browser and back isn't counted. The
  // observer must be in place before the route opens, or it could miss the change. The clock stops
  // after the frame of the first change, which may come before the page has all its data.
  return page.evaluate(async (name) => {
    const began = performance.now()
    const drawn = new Promise<void>((done) => {
      const changes = new MutationObserver(() => {
        changes.disconnect()
        // The message is taken once the frame has been drawn.
        requestAnimationFrame(() => {
          const { port1, port2 } = new MessageChannel()
          port1.onmessage = () => done()
          port2.postMessage('')
        })
      })
      changes.observe(document.body, { childList: true, subtree: true })
    })
    ;(globalThis as unknown as { openRoute(name: string): void }).openRoute(name)
    await drawn
    return performance.now() - began
  }, name)
}

async function goBack(page: Page) {
  const answer = page.getByRole('dialog').getByRole('button', { name: /^(确定|确认|离开|我已了解)$/ })
  // Each pass first gives the last answer time to take effect, then looks whether only the first
  // page is left. A dialog that vanishes before the click is no failure: the next pass looks
  // again.
  for (let tries = 0; tries < 8; tries++) {
    await page.waitForTimeout(450)
    if ((await openPages(page))?.length === 1) return
    // A form asks first; a page opened for the first time may have something to tell.
    if (await answer.count())
      await answer
        .first()
        .click({ timeout: 1000 })
        .catch(() => {})
    else await page.keyboard.press('Escape')
  }
  throw new Error(`${(await openPages(page))?.at(-1)} does not close`)
}

async function typing() {
  const { page, slowDown, close } = await newPage(4)
  await openApp(page, service, { signedInAs: '周子昂' })
  await shown(page, '材料采购').first().tap()
  // Four taps, as the new document already has one entry.
  for (let entries = 1; entries < 5; entries++) await page.getByRole('button', { name: '新增条目' }).tap()
  await slowDown()
  const times: number[] = []
  const remark = page.getByRole('textbox', { name: '金额(元)' }).last()
  await remark.tap()
  for (const key of '12345678.90') {
    // Not awaited here: the promise ends only after the key that is pressed below, so waiting now
    // would never end.
    const typed = page.evaluate(
      () =>
        new Promise<number>((done) =>
          window.addEventListener(
            'keydown',
            ({ timeStamp }) =>
              requestAnimationFrame(() => {
                // `timeStamp` runs on the same clock as `performance.now()`, so the difference
                // reaches from the key press to the drawn frame. `capture` puts this listener
                // ahead of those further down the tree, and `once` leaves none behind for the next
                // key.
                const { port1, port2 } = new MessageChannel()
                port1.onmessage = () => done(performance.now() - timeStamp)
                port2.postMessage('')
              }),
            { capture: true, once: true },
          ),
        ),
    )
    // Lets the listener get into the page and the work of the previous key finish.
    await page.waitForTimeout(200)
    await page.keyboard.press(key)
    times.push(await typed)
  }
  print('A key typed into a document with five entries', `${round(middle(times))} ms`, '50 ms')
  await close()
}

async function longList() {
  const { page, slowDown, close } = await newPage(4)
  const rows = Array.from({ length: 1000 }, (_, nth) => ({
    id: nth + 1,
    title: `第${nth + 1}行`,
    amount: nth + 0.5,
    creator: '周子昂',
    status: 'AUDIT',
    createTime: Date.now(),
    templateId: 1,
    overlimit: false,
    currOperator: '林晓雯',
    left: true,
  }))
  // Set before the app opens, so that the list already finds these rows when it asks.
  await service.data('/v1/sheet/trade/instance/page/emp', { list: rows, total: rows.length })
  await openApp(page, service, { signedInAs: '周子昂' })
  await openRoute(page, 'MineBillList')
  await shown(page, '第1行').waitFor()
  await slowDown()
  // The wheel acts on what lies under the mouse, so it has to be over the list.
  await page.mouse.move(180, 400)
  const row = /第\d+行/
  let blank = 0
  let mounted = 0
  let frames = 0
  // Ends when the last row is mounted. The cap of 400 steps keeps a list that doesn't move from
  // holding up the run.
  while (!(await shown(page, '第1000行').count()) && frames < 400) {
    await page.mouse.wheel(0, 400)
    const state = await page.evaluate(
      (pattern) =>
        new Promise<[boolean, number]>((done) =>
          requestAnimationFrame(() => {
            // The containers around the rows contain their text as well, so only elements lower
            // than 200 pixels count as a row.
            const holds = (y: number) =>
              document
                .elementsFromPoint(180, y)
                .some((it) => it.clientHeight < 200 && new RegExp(pattern).test(it.textContent ?? ''))
            const count = Array.from(document.querySelectorAll('[role=button]')).filter((it) =>
              new RegExp(pattern).test(it.textContent ?? ''),
            ).length
            // A frame is blank if even one of the three heights shows no row.
            done([!holds(200) || !holds(450) || !holds(700), count])
          }),
        ),
      row.source,
    )
    frames++
    blank += Number(state[0])
    mounted = Math.max(mounted, state[1])
  }
  print('1,000 rows scrolled', `${blank} of ${frames} frames with blank rows, ${mounted} rows mounted`, '0 frames')
  await close()
}
