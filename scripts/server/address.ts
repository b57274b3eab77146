import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { operator } from '../../src/boot/config/operator.ts';

const file = fileURLToPath(new URL('../../operator.json', import.meta.url));

/** Where the local server listens, and the development server finds it. */
export function getServerAddress(): URL {
  const own = existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
  return new URL(own.fakeRestApiURL || operator.fakeRestApiURL);
}
