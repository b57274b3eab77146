import { readdirSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vite';
import { portOf } from './scripts/port.mjs';

const path = (name: string) => fileURLToPath(new URL(name, import.meta.url));
const pages = readdirSync(path('pages')).filter((name) => name.endsWith('.html'));
const port = portOf(path('.'));

export default defineConfig({
  root: path('pages'),
  base: './',
  publicDir: path('generated'),
  cacheDir: path('.cache/vite'),
  server: { port, host: 'localhost', fs: { allow: [path('.')] } },
  preview: { port, strictPort: true, host: 'localhost' },
  build: {
    outDir: path('dist'),
    emptyOutDir: true,
    target: 'es2022',
    chunkSizeWarningLimit: 4000,
    rolldownOptions: { input: pages.map((name) => path(`pages/${name}`)) },
  },
});
