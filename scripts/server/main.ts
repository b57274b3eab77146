/*
 * Starts the local server, prints how to use it and passes what is typed to the help desk. Lines
 * are read only after startServer has succeeded, so the handler at the end can rely on server
 * being set.
 */
import { createInterface } from 'node:readline';
import { getServerAddress } from './address.ts';
import { type LocalServer, startServer } from './startServer.ts';

const { port } = getServerAddress();
const folder = '.cache/server';
/**
 * Declared outside the try because the line handler needs it. The exit in the catch is what lets
 * TypeScript treat it as assigned afterwards.
 */
let server: LocalServer;
try {
  server = await startServer({ port: Number(port), folder, version: process.argv[2] });
} catch (error) {
  console.error(`The local server could not start: ${error instanceof Error ? error.message : error}`);
  process.exit(1);
}
console.log(`This server stands in for the game's own, in local play and in tests; never let players use it.
It listens at port ${port}, for pages of this machine alone, and keeps what it learns in ${folder}.
Play at /dev.html?source=android of the address that "npm start" shows.

At /dev.html?source=portal the game's settings lead to a chat with the help desk, which is you. A line that you type
here goes to whoever looked into his conversation last, {"presents":[{"type":"gold","amount":20}]} as a gift;
"resolved" ends the conversation.`);
createInterface({ input: process.stdin }).on('line', (line) => server.answerAsDesk(line));
