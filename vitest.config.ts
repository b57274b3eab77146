import { defineConfig } from 'vitest/config';

/** On a busy machine a second's work may take long. */
const PATIENCE = 180_000;

export default defineConfig({
  cacheDir: '.cache/vitest',
  test: {
    include: ['{src,content,scripts,test}/**/*.test.ts'],
    environment: 'node',
    pool: 'threads',
    // Most of a short run goes into reading the game's scripts.
    experimental: { fsModuleCache: true, fsModuleCachePath: '.cache/vitest/modules' },
    testTimeout: PATIENCE,
    hookTimeout: PATIENCE,
    expect: { poll: { timeout: PATIENCE / 2 } },
    // Unit tests run without the content.
    onConsoleLog: (log) => !log.startsWith('Nothing behind @'),
  },
});
