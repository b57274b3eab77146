/*
 * Runs a clan rule directly on the given state, finding rule and sender from path and body as a
 * server would.
 */
import type { ClansState } from './ClansState.ts';
import { clanRules, findSender } from './clanRules.ts';
import type { World } from './describe.ts';

/** What the server would answer, without a network between. Nobody checks who asks. */
export function answerAtOnce(state: ClansState, path: string, body: object, world: World): unknown {
  // "/clans/claninfo/7" is no key itself, so it is cut to "/clans/claninfo/" and "7" becomes
  // `rest`.
  const name = path in clanRules ? path : path.slice(0, path.lastIndexOf('/') + 1);
  const rule = clanRules[name];
  if (!rule) return {};
  const question = { rest: [decodeURIComponent(path.slice(name.length))], body: { ...body } };
  const answer = rule(state, { sender: findSender(name, question) ?? '', ...question }, world);
  return JSON.parse(JSON.stringify(answer ?? {}));
}
