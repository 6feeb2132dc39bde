/*
 * Runs the browser tests in parallel on a phone-sized touch screen, with the Chromium that a
 * project script finds; environment variables set workers, retries and the report.
 */
import { defineConfig } from '@playwright/test'
import { findChromium } from '../scripts/chromium.mjs'

/**
 * The width matters to outlives.test.ts, which clicks at x 195 as the middle.
 */
export default defineConfig({
  testDir: '.',
  testMatch: '**/*.test.ts',
  outputDir: '../test-results/browser',
  fullyParallel: true,
  workers: Number(process.env.E2E_WORKERS ?? 4),
  retries: process.env.CI ? 1 : 0,
  // They end tests that hang; a slow or busy machine is no failure.
  timeout: 240_000,
  expect: { timeout: 30_000 },
  reporter: process.env.E2E_REPORT ? [['line'], ['json', { outputFile: process.env.E2E_REPORT }]] : 'line',
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'en-US',
    actionTimeout: 30_000,
    launchOptions: { executablePath: findChromium() },
    screenshot: 'only-on-failure',
  },
})
