import { fileURLToPath } from 'node:url';
import { preview } from 'vite';

/** Serves the built game as long as its tests run: however they end, the port is free again. */
export default async function serveGame(): Promise<() => Promise<void>> {
  const server = await preview({ configFile: fileURLToPath(new URL('../vite.config.ts', import.meta.url)) });
  return () => server.close();
}
