import { typefaces } from './text/typefaces.ts';
import { textures } from './textures.ts';

/** Why a file did not come. `errorMessage.status` is the server's answer, 0 when there was none. */
export class LoadError extends Error {
  errorMessage: { status: number };

  constructor(
    readonly url: string,
    status: number,
    cause?: unknown,
  ) {
    super(`${url}: ${status || cause}`, { cause });
    this.errorMessage = { status };
  }

  toJSON() {
    return { url: this.url, status: this.errorMessage.status };
  }
}

export interface LoadOptions {
  /** Called once, in a later turn; with what went wrong when anything did. */
  onDone?(errors?: LoadError[]): void;
}

/** Fetches a file and turns it into what the game uses. */
export type Reader = (url: string, noCache: boolean) => Promise<unknown>;

async function request(url: string, noCache: boolean): Promise<Response> {
  let response: Response;
  try {
    response = await fetch(url, noCache ? { cache: 'reload' } : undefined);
  } catch (error) {
    throw new LoadError(url, 0, error);
  }
  if (!response.ok) throw new LoadError(url, response.status);
  return countBytes(url, response);
}

/** How much has come of the files that are on their way. */
const received = new Map<string, number>();

function countBytes(url: string, response: Response): Response {
  if (!response.body || typeof TransformStream === 'undefined') return response;
  let bytes = 0;
  const counter = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform(chunk, stream) {
      bytes += chunk.length;
      received.set(url, bytes);
      stream.enqueue(chunk);
    },
  });
  return new Response(response.body.pipeThrough(counter), response);
}

const readText: Reader = async (url, noCache) => (await request(url, noCache)).text();
const readJson: Reader = async (url, noCache) => (await request(url, noCache)).json();
const readBytes: Reader = async (url, noCache) => (await request(url, noCache)).arrayBuffer();
const readPicture: Reader = async (url, noCache) => {
  const file = await (await request(url, noCache)).blob();
  return textures.add(url, await createImageBitmap(file), undefined, file);
};

/** The family under which labels name a typeface's file: "fonts/round-0123456789.ttf" is "round". */
export function fontFamily(url: string): string {
  return url.replace(/^.*\//, '').replace(/(-[0-9a-f]{10})?\.\w+$/, '');
}

const readFont: Reader = async (url, noCache) => {
  const family = fontFamily(url);
  if (typefaces.isLoaded(family)) return family;
  const font = new FontFace(family, await (await request(url, noCache)).arrayBuffer());
  document.fonts.add(await font.load());
  typefaces.add(family);
  return family;
};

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
  private running = new Map<string, Promise<void>>();

  load(urls: readonly string[], { onDone }: LoadOptions): void {
    const errors: LoadError[] = [];
    const files = urls.map((url) =>
      this.fetch(url).catch((error) => {
        errors.push(error instanceof LoadError ? error : new LoadError(url, 0, error));
      }),
    );
    // In a task of its own, so that an error in the callback reaches the page's error handler.
    const answer = () => onDone?.(errors.length > 0 ? errors : undefined);
    Promise.all(files).then(() => queueMicrotask(answer));
  }

  has(url: string): boolean {
    return this.cache.has(url);
  }

  /** How much of the files is there, from 0 to 1. */
  getProgress(urls: readonly string[]): number {
    let there = 0;
    let total = 0;
    for (const url of urls) {
      const size = this.sizes[url.replace(/^.*\//, '')] ?? 1;
      total += size;
      there += this.cache.has(url) ? size : Math.min(received.get(url) ?? 0, size);
    }
    return total === 0 ? 1 : there / total;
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

  private fetch(url: string): Promise<void> {
    if (this.cache.has(url)) return Promise.resolve();
    const running = this.running.get(url);
    if (running) return running;
    const extension = /\.(\w+)(?:\?.*)?$/.exec(url)?.[1] ?? '';
    const read = this.readers[extension] ?? readText;
    const file = read(url, this.noCache)
      .then((value) => this.put(url, value))
      .finally(() => {
        this.running.delete(url);
        received.delete(url);
      });
    this.running.set(url, file);
    return file;
  }
}

export const loader = new Loader();
