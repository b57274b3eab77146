// `npm start`: gets the clone ready, builds the content and serves the game.
import { spawnSync } from 'node:child_process';
import { installPackages, root } from './setup.mjs';

installPackages();
process.chdir(root);
const content = spawnSync(process.execPath, ['--import', 'tsx', 'scripts/content.ts'], {
  stdio: 'inherit',
});
if (content.status !== 0) process.exit(1);

const { createServer } = await import('vite');
const hasDisplay = process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
const server = await createServer({ server: { open: Boolean(hasDisplay) && !process.env.CI } });
await server.listen();
server.printUrls();
