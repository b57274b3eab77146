// What the scripts weigh that a player waits for.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

const KILOBYTE = 1024;
const BUDGET = 435;

/** Answers how many budgets were missed. */
export function measureScripts(_browser, _address, folder) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const files = [...new Set(page.match(/assets\/[\w-]+\.js/g))];
  const bytes = files.reduce((sum, file) => sum + gzipSync(readFileSync(join(folder, file))).length, 0);
  const size = Math.round(bytes / KILOBYTE);
  const isMissed = size > BUDGET;
  console.log(`scripts of the start, packed  ${size} KB  budget ${BUDGET} KB${isMissed ? '  MISSED' : ''}`);
  return Number(isMissed);
}
