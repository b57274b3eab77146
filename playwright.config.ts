import { fileURLToPath } from 'node:url';
import { defineConfig } from '@playwright/test';
import { portOf } from './scripts/port.mjs';
import { findBrowser } from './scripts/setup.mjs';

const port = portOf(fileURLToPath(new URL('.', import.meta.url)));
/** On a busy machine a second's work may take long. */
const PATIENCE = 180_000;

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/serveGame.ts',
  outputDir: 'test-results/browser',
  workers: 4,
  projects: [
    // What watches the clock has no other like it beside it.
    { name: 'journeys', testIgnore: 'gallery*.spec.ts', workers: 1 },
    { name: 'gallery', testMatch: 'gallery*.spec.ts' },
  ],
  // Longer than what it waits for, so that it can say what that was.
  timeout: PATIENCE + 60_000,
  // One that passes the second time is named as flaky.
  retries: 1,
  expect: { timeout: PATIENCE },
  reporter: [['list'], ['json', { outputFile: 'test-results/browser.json' }]],
  use: {
    baseURL: `http://localhost:${port}/`,
    viewport: { width: 1334, height: 750 },
    launchOptions: {
      executablePath: findBrowser(),
      args: ['--no-sandbox', '--use-gl=angle', '--use-angle=swiftshader', '--enable-unsafe-swiftshader'],
    },
  },
});
