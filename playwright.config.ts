import { defineConfig } from '@playwright/test'
import { chromium } from './tools/browser.mjs'

export default defineConfig({
  testDir: 'e2e',
  // They open the built app of today's sources, unless they are told of another.
  globalSetup: process.env.APP_ADDRESS || process.env.SERVICE_ADDRESS ? undefined : './tools/build.mjs',
  outputDir: 'test-results',
  // Every tap on what has just appeared waits for its guard: long roads take a minute on a busy machine.
  timeout: 120_000,
  expect: { timeout: 10_000 },
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  workers: process.env.CI ? 4 : undefined,
  // A busy machine may miss a moment once; the report names such a test as flaky.
  retries: process.env.CI ? 1 : 0,
  reporter: [['list']],
  use: {
    actionTimeout: 30_000,
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: chromium(),
      args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
    },
  },
})
