/*
 * Puts a client in front of the present one that answers requests for cups and leagues from local
 * data and passes the rest on. Leagues and past winners are fixed lists made once, while the state
 * of a cup comes from the caller and is worked out by the server's own rules at the time of the
 * answer. The function it returns must be called to end this.
 */
import { answerCups, type CupState } from '../../../scripts/server/clans/answerCups.ts';
import { host } from '../../engine/host.ts';
import type { CupType } from '../../levelgames/cups/CupsConfig.ts';
import { mirvane } from '../../mirvane.ts';

/**
 * Milliseconds, as host.setTimeout takes them.
 */
const ANSWER = 300;
const NAMES = ['Balthazar', 'Amelie', 'Captain Rust', 'Noor', 'Old Pete', 'Yuki', 'Thistle', 'Marta'];

/**
 * Made so that the columns order differently: the first has 12, 4 and 9 places, the eighth 5, 11
 * and 2.
 */
const winners = NAMES.map((text, index) => ({
  ...{ id: `winner${index}`, text },
  ...{ firstPlace: 12 - index, secondPlace: 4 + index, thirdPlace: 9 - index },
}));

/** The higher a league, the fewer play in it. */
const leagues = Array.from({ length: 7 }, (_, league) => ({
  leagueId: league,
  data: JSON.stringify(
    Array.from({ length: [120, 60, 40, 20, 9, 4, 1][league]! }, (_each, index) => ({
      ...{ id: `${league}-${index}`, name: `${NAMES[index % NAMES.length]} ${index + 1}` },
      rating: [30, 60, 100, 200, 500, 1000, 2000][league]! - Math.floor(index / 4),
    })),
  ),
}));

function answer(cups: Partial<Record<CupType, CupState>>, path: string, body: object): unknown {
  // Both lists of leaders are dealt with before the body is read, since only the questions after
  // them name a type of cup.
  if (path.startsWith('/leaders/')) return leagues;
  if (path.startsWith('/dailycup/leaders/'))
    return { leaders: winners, playerResult: { firstPlace: 1, secondPlace: 0, thirdPlace: 2 } };
  // The type picks the cup and the rest is the question. That type must be among the cups given.
  const { type, ...question } = body as { type: CupType; start?: number; delta?: number };
  return answerCups(cups[type]!, question, host.now());
}

/** Cups and leagues are answered in the page itself; all else is asked as before. Answers how that ends. */
export function useCupServer(cups: Partial<Record<CupType, CupState>>): () => void {
  // Whatever client is there now gets the other requests, even if it is itself a replacement.
  // Nested uses must therefore end in reverse order.
  const { flags, restClient } = mirvane;
  const { norest } = flags;
  const ask =
    (method: 'get' | 'post'): typeof restClient.post =>
    (path, data = {}, onSuccess = () => {}, ...others) => {
      if (!/^\/(dailycup|leaders)\//.test(path)) restClient[method](path, data, onSuccess, ...others);
      else host.setTimeout(() => onSuccess(answer(cups, path, data)), ANSWER);
    };
  mirvane.restClient = {
    getBase: () => restClient.getBase(),
    sendRaw: (...request) => restClient.sendRaw(...request),
    ...{ get: ask('get'), post: ask('post') },
  };
  flags.norest = false;
  // The flag returns to what it was before, which need not be true.
  return () => {
    mirvane.restClient = restClient;
    flags.norest = norest;
  };
}
