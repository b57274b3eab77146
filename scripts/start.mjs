// `npm start`: gets the clone ready, builds the content and serves the game.
import { buildContent, installPackages, root } from './setup.mjs';

installPackages();
process.chdir(root);
buildContent();

const { createServer } = await import('vite');
const hasDisplay = process.platform !== 'linux' || process.env.DISPLAY || process.env.WAYLAND_DISPLAY;
const server = await createServer({ server: { open: Boolean(hasDisplay) && !process.env.CI } });
await server.listen();
server.printUrls();
