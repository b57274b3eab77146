import { host, type TimerId } from '../host.ts';
import { parseInterval } from './intervals.ts';

/** Reads a query or hash text with its leading "?" or "#"; a later part of the same name wins. */
export function getRequestParameters(text = location.search, raw = false): Record<string, string> {
  const parameters: Record<string, string> = {};
  for (const part of parts(text)) {
    const [name, value = ''] = part.split('=') as [string, string?];
    parameters[name] = raw ? value : decode(value);
  }
  return parameters;
}

function parts(text: string): string[] {
  return text
    .slice(1)
    .split('&')
    .filter((part) => part !== '');
}

function decode(value: string): string {
  const text = value.replaceAll('+', ' ');
  try {
    return decodeURIComponent(text);
  } catch {
    console.log(`getRequestParameters decodeURIComponent - ${value}`);
    return text;
  }
}

/** Sets the given parameters of the address's hash and removes those without a value; the others stay untouched. */
export function setUrlHash(changes: Record<string, string | number | undefined>): void {
  const pending = new Map(Object.entries(changes));
  const kept: string[] = [];
  const write = (name: string) => {
    const value = pending.get(name);
    pending.delete(name);
    if (value !== undefined && value !== null) kept.push(`${name}=${encodeURIComponent(value)}`);
  };
  for (const part of parts(location.hash)) {
    const name = part.split('=')[0]!;
    if (pending.has(name)) write(name);
    else if (!Object.hasOwn(changes, name)) kept.push(part);
  }
  for (const name of [...pending.keys()]) write(name);
  location.hash = kept.join('&');
}

export function decodeWebViewData(text: string): string;
export function decodeWebViewData(text: string | undefined): string | undefined;
export function decodeWebViewData(text: string | undefined): string | undefined {
  if (text === undefined) return text;
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

export interface SdkOptions {
  crossorigin?: boolean;
  /** Further attributes of the script element. */
  attrs?: Record<string, string>;
  /** How often to try. */
  attempt?: number;
  onSuccess?(): void;
  onFailure?(): void;
}

const SDK_TIMEOUT = parseInterval('30 seconds');

/** Loads a kit's script into the page, trying again when it fails. Gives one answer. */
export function loadSdk(url: string, options: SdkOptions = {}): void {
  let answered = false;
  let timer: TimerId | undefined;

  const answer = (callback?: () => void) => {
    if (answered) return;
    answered = true;
    host.clearTimeout(timer);
    callback?.();
  };

  const load = (attempts: number) => {
    const script = document.createElement('script');
    script.type = 'text/javascript';
    if (options.crossorigin) script.setAttribute('crossorigin', 'anonymous');
    for (const [name, value] of Object.entries(options.attrs ?? {})) script.setAttribute(name, value);

    let failed = false;
    const fail = () => {
      if (failed || answered) return;
      failed = true;
      host.clearTimeout(timer);
      if (attempts <= 1) return answer(options.onFailure);
      script.remove();
      load(attempts - 1);
    };
    // A script that arrives after its time still ends the search while a later attempt is under way.
    script.onload = () => answer(options.onSuccess);
    script.onerror = fail;
    timer = host.setTimeout(fail, SDK_TIMEOUT);
    script.src = url;
    document.body.appendChild(script);
  };
  load(options.attempt ?? 3);
}
