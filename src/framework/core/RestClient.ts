import { system } from '../../boot/native/system.ts';
import { host, type TimerId } from '../../engine/host.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { mirvane } from '../../mirvane.ts';

const TIMEOUT = 10_000;

export type Method = 'GET' | 'POST';

/** What came back, or why nothing did. */
export interface RestReply {
  /** 0 when there was no answer. */
  status: number;
  statusText: string;
  responseText: string;
  /** The first line of what the server said. */
  errorMessage?: string;
}

export interface RestOptions {
  /** Asks even where the game has no server. */
  ignoreNoRest?: boolean;
  /** Milliseconds until the request is given up. */
  timeout?: number;
  /** The path is the whole address. */
  fullPath?: boolean;
  /** By this the server knows who asks. */
  authorization?: string;
  /** The page may close before there is an answer. Browsers promise to send only what is small. */
  outlivesPage?: boolean;
}

/** By it the server knows the player. Whoever knows him by his device answers for him, else his network. */
export function getAccessToken(): string | undefined {
  const { platform, social, user } = mirvane;
  return user.haveDeviceId() ? platform.getAccessToken() : social.getAccessToken();
}

/** For questions that name the player by his id: they prove that he asks them himself. */
export const asPlayer = (): RestOptions => ({ authorization: getAccessToken() });

/** Texts stand there as they are, everything else as JSON. */
export const createQueryString = (record: Readonly<Record<string, unknown>>): string =>
  Object.entries(record)
    .map(([key, value]) => `${key}=${typeof value === 'string' ? value : JSON.stringify(value)}`)
    .join('&');

/** One of the two is called, once, after the request: with the server's answer, or with what went wrong. */
type OnSuccess = (answer: unknown) => void;
type OnFailure = (reply: RestReply) => void;

/**
 * Asks the game's server, with JSON both ways. Where there is no server nothing is sent and nobody is called back.
 * Whoever wants to ask again does so himself.
 */
export class RestClient {
  /** Some pages do not come from the game's server, and those of an app never do. */
  getBase(): string {
    const { config, platform } = mirvane;
    const isElsewhere = system.isNative || ['deployment', 'reports'].includes(platform.traits.server);
    return isElsewhere ? (config.deployment ?? '') : '';
  }

  get(
    path: string,
    data?: object,
    onSuccess?: OnSuccess,
    onFailure?: OnFailure,
    options?: RestOptions,
  ): void {
    void send(this, 'GET', path, data, onSuccess, onFailure, options);
  }

  post(
    path: string,
    data?: object,
    onSuccess?: OnSuccess,
    onFailure?: OnFailure,
    options?: RestOptions,
  ): void {
    void send(this, 'POST', path, data, onSuccess, onFailure, options);
  }

  /**
   * For reports, which go out even where the game asks no server, if its operator has named one: whoever hosts the
   * page has no use for them. Nobody hears of the answer.
   */
  sendRaw(method: Method, path: string, body: string): void {
    if (mirvane.flags.norest && !this.getBase()) return;
    void exchange(this.getBase() + path, { method, body }, TIMEOUT);
  }
}

async function send(
  client: RestClient,
  method: Method,
  path: string,
  data: object = {},
  onSuccess: OnSuccess = () => {},
  onFailure: OnFailure = () => {},
  { timeout = TIMEOUT, fullPath, authorization, ignoreNoRest, outlivesPage }: RestOptions = {},
): Promise<void> {
  if (mirvane.flags.norest && !ignoreNoRest) return;
  const isAddress = fullPath || path.startsWith('http');
  const address = isAddress ? path : client.getBase() + mirvane.config.restApiURL + path;
  const headers: Record<string, string> = authorization ? { authorization } : { 'Cache-Control': 'no-cache' };
  const request = {
    method,
    headers: { 'Content-Type': 'application/json', ...headers },
    ...(method === 'POST' && { body: JSON.stringify(data) }),
  };
  const reply = await (outlivesPage ? exchangeLast : exchange)(address, request, timeout);
  const answer = reply.status >= 200 && reply.status < 300 ? parse(reply.responseText, path) : undefined;
  try {
    if (answer) onSuccess(answer.value);
    else onFailure(explain(reply, path));
  } catch (error) {
    throwAsync(error);
  }
}

/** Writes a line to the server's log. */
export function serverLog(text: string): void {
  const { config, restClient } = mirvane;
  restClient.post('/console/log/', { message: `${config.version} - ${text}` });
}

/** Bytes that may be on their way when a page closes, all requests together. */
const LAST_BYTES = 64 * 1024;
let lastBytes = 0;

/** What is too large goes as always, and arrives if the page lives long enough. */
async function exchangeLast(
  address: string,
  request: RequestInit & { body?: string },
  timeout: number,
): Promise<RestReply> {
  const size = new TextEncoder().encode(request.body).length;
  const keepalive = lastBytes + size <= LAST_BYTES;
  if (!keepalive) return exchange(address, request, timeout);
  lastBytes += size;
  const reply = await exchange(address, { ...request, keepalive }, timeout);
  lastBytes -= size;
  return reply;
}

/** Always comes to an end. */
async function exchange(address: string, request: RequestInit, timeout: number): Promise<RestReply> {
  const none = (statusText: string) => ({ status: 0, statusText, responseText: '' });
  const abort = new AbortController();
  let timer: TimerId | undefined;
  const silence = new Promise<RestReply>((done) => {
    timer = host.setTimeout(() => {
      done(none('timeout'));
      abort.abort();
    }, timeout);
  });
  const answer = fetch(address, { ...request, signal: abort.signal }).then(async (response) => ({
    status: response.status,
    statusText: response.statusText,
    responseText: await response.text(),
  }));
  const reply = await Promise.race([answer.catch((error) => none(String(error))), silence]);
  host.clearTimeout(timer);
  return reply;
}

/** Later parts of a path may name players and hold their access tokens. */
const nameOf = (path: string) => (/^https?:/.test(path) ? new URL(path).host : `/${path.split(/[/?]/)[1]}`);

/** A network's sign-in page, for instance, comes in place of the answer and says that all is well. */
function parse(text: string, path: string): { value: unknown } | undefined {
  try {
    return { value: text && JSON.parse(text) };
  } catch {
    throwAsync(`No JSON from ${nameOf(path)}`);
    return undefined;
  }
}

function explain(reply: RestReply, path: string): RestReply {
  const errorMessage = reply.responseText.split('\n', 1)[0]?.trim();
  console.log(`Request ${nameOf(path)} failed:`, reply.status || '', reply.statusText);
  return errorMessage ? { ...reply, errorMessage } : reply;
}
