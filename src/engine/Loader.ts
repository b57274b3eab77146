import { openPicture, takeFirstPicture } from './firstPictures.ts';
import { type Formats, LoadError, request } from './request.ts';
import { typefaces } from './text/typefaces.ts';
import { textures } from './textures.ts';

export interface LoadOptions {
  /** Called once, in a later turn; with what went wrong when anything did. */
  onDone?(errors?: LoadError[]): void;
  /** Nobody waits for the files: they make way for all that somebody waits for. */
  late?: boolean;
  /** They are read like files with this extension: addresses on the web often end with none. */
  kind?: string;
}

/** Fetches a file and turns it into what the game uses. */
export type Reader = (url: string, noCache: boolean, signal?: AbortSignal) => Promise<unknown>;

/** Files as they came. Whoever wants one opens it from here, whatever has become of the network. */
const kept = new Map<string, Blob>();

/** How much has come of the files that are on their way. */
const received = new Map<string, number>();

const WHOLE = Number.POSITIVE_INFINITY;

/** How the page opens what is kept. */
const FORMATS = { text: 'text', json: 'json', arraybuffer: 'arrayBuffer' } as const;

async function read<Format extends keyof Formats>(
  format: Format,
  url: string,
  noCache: boolean,
  signal?: AbortSignal,
): Promise<Formats[Format]> {
  const own = kept.get(url);
  if (own) {
    received.set(url, WHOLE);
    return new Response(own)[FORMATS[format]]() as Promise<Formats[Format]>;
  }
  const onProgress = (loaded: number) => void received.set(url, loaded);
  const file = await request(format, url, { noCache, signal, onProgress });
  received.set(url, WHOLE);
  return file;
}

const readText: Reader = (...file) => read('text', ...file);
const readJson: Reader = (...file) => read('json', ...file);
const readBytes: Reader = (...file) => read('arraybuffer', ...file);
const readPicture: Reader = async (url, ...how) => {
  const { file, bitmap } =
    (await takeFirstPicture(url)) ?? (await openPicture(new Blob([await read('arraybuffer', url, ...how)])));
  return textures.add(url, bitmap, undefined, file);
};

/** The family under which labels name a typeface's file: "fonts/round-0123456789.ttf" is "round". */
export function fontFamily(url: string): string {
  return url.replace(/^.*\//, '').replace(/(-[0-9a-f]{10})?\.\w+$/, '');
}

/** Typefaces that the browser did not open. */
const refused = new Set<string>();

/** Some browsers open none but their own: then the game is written in those. */
const readFont: Reader = async (url, ...how) => {
  const family = fontFamily(url);
  if (typefaces.isLoaded(family)) return family;
  const font = new FontFace(family, await read('arraybuffer', url, ...how));
  try {
    document.fonts.add(await font.load());
  } catch (error) {
    // The file may have been damaged on its way.
    if (!refused.has(family)) {
      refused.add(family);
      throw error;
    }
  }
  typefaces.add(family);
  return family;
};

/** So many sounds are fetched at once while nobody waits for them. */
const SOUNDS_AT_ONCE = 2;
const extensionOf = (url: string) => /\.(\w+)(?:\?.*)?$/.exec(url)?.[1] ?? '';
const isSound = ({ url }: Wanted) => url.endsWith('.mp3');

/** A file that has been asked for and is not there yet. */
interface Wanted {
  url: string;
  noCache: boolean;
  late: boolean;
  kind: string;
  /** Its end. */
  promise: Promise<void>;
  settle: (error?: unknown) => void;
  /** Ends the request that is under way. */
  request?: AbortController;
}

/** Files by their address. What is loaded stays until it is released. */
export class Loader {
  /** Requests go past the browser's cache. */
  noCache = false;
  /** Bytes by the names of the files. */
  sizes: Readonly<Record<string, number>> = {};
  /** By extension; other files are read as text. */
  readers: Record<string, Reader> = {
    json: readJson,
    png: readPicture,
    jpg: readPicture,
    webp: readPicture,
    mp3: readBytes,
    ttf: readFont,
    woff2: readFont,
  };
  private cache = new Map<string, unknown>();
  private wanted = new Map<string, Wanted>();
  /** The request for a file that is only to be kept. */
  private keeping: AbortController | undefined;

  load(urls: readonly string[], { onDone, late = false, kind }: LoadOptions): void {
    const errors: LoadError[] = [];
    const files = urls.map((url) =>
      this.want(url, late, kind ?? extensionOf(url)).catch((error) => {
        errors.push(error instanceof LoadError ? error : new LoadError(url, 0, error));
      }),
    );
    // In a task of its own, so that an error in the callback reaches the page's error handler.
    const answer = () => onDone?.(errors.length > 0 ? errors : undefined);
    this.proceed();
    Promise.all(files).then(() => queueMicrotask(answer));
  }

  /** Somebody waits by now for files that were to come late. */
  hurry(urls: readonly string[]): void {
    for (const url of urls) {
      const file = this.wanted.get(url);
      if (file) file.late = false;
    }
    this.proceed();
  }

  /** Somebody waits for files. */
  isAwaited(): boolean {
    for (const { late } of this.wanted.values()) if (!late) return true;
    return false;
  }

  has(url: string): boolean {
    return this.cache.has(url);
  }

  /** Whether the file can be had without a network. */
  isAtHand(url: string): boolean {
    return this.cache.has(url) || kept.has(url);
  }

  /** Files are on their way that the player waits for, or misses on the screen. Sounds go beside anything. */
  isMissing(): boolean {
    for (const file of this.wanted.values()) if (!file.late || !isSound(file)) return true;
    return false;
  }

  /**
   * Fetches a file for later, and does not open it: a picture takes thirty times the room then. Fails also when another one
   * is missing meanwhile.
   */
  async keep(url: string): Promise<void> {
    if (this.isAtHand(url)) return;
    const keeping = new AbortController();
    if (this.isMissing()) keeping.abort();
    else this.keeping = keeping;
    kept.set(url, new Blob([await request('arraybuffer', url, { signal: keeping.signal })]));
  }

  /** How much of the files is there, from 0 to 1. */
  getProgress(urls: readonly string[]): number {
    let there = 0;
    let total = 0;
    for (const url of urls) {
      const size = this.sizeOf(url);
      total += size;
      there += this.cache.has(url) ? size : Math.min(received.get(url) ?? 0, size);
    }
    return total === 0 ? 1 : there / total;
  }

  private sizeOf(url: string): number {
    return this.sizes[url.replace(/^.*\//, '')] ?? 1;
  }

  get<T>(url: string): T | undefined {
    return this.cache.get(url) as T | undefined;
  }

  put(url: string, value: unknown): void {
    this.cache.set(url, value);
  }

  release(url: string): void {
    this.cache.delete(url);
  }

  private want(url: string, late: boolean, kind: string): Promise<void> {
    if (this.cache.has(url)) return Promise.resolve();
    const known = this.wanted.get(url);
    if (known) {
      known.late &&= late;
      return known.promise;
    }
    let settle: Wanted['settle'] = () => {};
    const promise = new Promise<void>((resolve, reject) => {
      settle = (error) => (error === undefined ? resolve() : reject(error));
    });
    this.wanted.set(url, { url, noCache: this.noCache, late, kind, promise, settle });
    return promise;
  }

  /** What the player waits for comes first, with nothing beside it. Sounds come few at a time, and music last. */
  private proceed(): void {
    if (this.isMissing()) {
      this.keeping?.abort();
      // It remembers who gave it up, and with him a board that the player may have left since.
      this.keeping = undefined;
    }
    const files = [...this.wanted.values()];
    const urgent = files.filter((file) => !file.late);
    for (const file of urgent) this.request(file);
    const late = files.filter((file) => file.late);
    if (urgent.length > 0) {
      for (const file of late) this.putOff(file);
      return;
    }
    const sounds = late.filter(isSound).sort((a, b) => this.sizeOf(a.url) - this.sizeOf(b.url));
    for (const file of late) if (!isSound(file)) this.request(file);
    const free = SOUNDS_AT_ONCE - sounds.filter(({ request }) => request).length;
    for (const file of sounds.filter(({ request }) => !request).slice(0, Math.max(0, free)))
      this.request(file);
  }

  private putOff(file: Wanted): void {
    // It is only being unpacked.
    if (received.get(file.url) === WHOLE) return;
    const { request } = file;
    file.request = undefined;
    request?.abort();
  }

  private request(file: Wanted): void {
    if (file.request) return;
    const { url, noCache, kind } = file;
    const request = new AbortController();
    file.request = request;
    const read = this.readers[kind] ?? readText;
    const finish = (error?: unknown) => {
      this.wanted.delete(url);
      received.delete(url);
      file.settle(error);
      this.proceed();
    };
    read(url, noCache, request.signal).then(
      (value) => {
        // It may have been put off when it had already come.
        if (this.wanted.get(url) !== file) return;
        this.put(url, value);
        finish();
      },
      (error) => {
        // It may have been damaged on its way.
        kept.delete(url);
        if (file.request === request) finish(error);
      },
    );
  }
}

export const loader = new Loader();
