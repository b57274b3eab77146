// `npm run content`: turns the sources under content/ into the bundles that the game loads.
import { fork } from 'node:child_process';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { isUpToDate } from './content/upToDate.ts';

if (isUpToDate()) console.log('Content: nothing has changed.');
else {
  // Pictures are drawn by Node's own threads. It has four, unless it is told otherwise before it starts.
  const env = { ...process.env, UV_THREADPOOL_SIZE: String(availableParallelism()) };
  const build = fork(fileURLToPath(new URL('./content/build.ts', import.meta.url)), { env });
  build.on('exit', (code) => process.exit(code ?? 1));
}
