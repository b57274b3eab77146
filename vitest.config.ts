import { defineConfig } from 'vitest/config';

export default defineConfig({
  cacheDir: '.cache/vitest',
  test: {
    include: ['{src,content,scripts,test}/**/*.test.ts'],
    environment: 'node',
    pool: 'threads',
  },
});
