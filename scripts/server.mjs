// `npm run server`: what the game asks of its server in local play.
import { installPackages, root } from './setup.mjs';

installPackages();
process.chdir(root);
(await import('tsx/esm/api')).register();
await import('./server/main.ts');
