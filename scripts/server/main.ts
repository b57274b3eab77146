import { getServerAddress } from './address.ts';
import { startServer } from './startServer.ts';

const { port } = getServerAddress();
const folder = '.cache/server';
try {
  await startServer({ port: Number(port), folder, version: process.argv[2] });
} catch (error) {
  console.error(`The local server could not start: ${error instanceof Error ? error.message : error}`);
  process.exit(1);
}
console.log(`This server stands in for the game's own, in local play and in tests; never let players use it.
It listens at port ${port}, for pages of this machine alone, and keeps what it learns in ${folder}.
Play at /dev.html?source=android of the address that "npm start" shows.`);
