import { createServer, request, type Server, type ServerResponse } from 'node:http';

export const FAULTS = ['lost', 'hangs', 'late'] as const;
export type Fault = (typeof FAULTS)[number];

/** Milliseconds. */
const LATE = 20_000;

/** What has a name of its own for each content is kept by the browser, as real hosts allow. */
const HASHED = /^(assets|res\/packed)\//;
const KEPT = { 'cache-control': 'max-age=31536000, immutable', vary: 'Accept-Encoding' };

/**
 * Passes on what another server answers, but the first answers to what `fails` names go wrong. A slow network stays so:
 * there all of them are late.
 */
export class FaultyHost {
  /** All files that were asked for, in their order. */
  readonly files = new Set<string>();
  fault: Fault = 'lost';
  fails: (file: string) => boolean = () => false;
  private readonly server: Server;
  private readonly failed = new Set<string>();

  constructor(port: number) {
    this.server = createServer(({ url = '/', headers }, response) => {
      const file = url.replace(/^\/|\?.*$/g, '');
      const pass = () =>
        request({ port, path: url, headers, host: 'localhost' }, (answer) => {
          response.writeHead(answer.statusCode!, { ...answer.headers, ...(HASHED.test(file) && KEPT) });
          answer.pipe(response);
        })
          .on('error', () => response.destroy())
          .end();
      this.files.add(file);
      if (!this.fails(file) || (this.failed.has(file) && this.fault !== 'late')) return void pass();
      this.failed.add(file);
      if (this.fault === 'late') setTimeout(pass, LATE);
      else if (this.fault === 'lost') lose(response);
    });
  }

  listen(port: number): Promise<this> {
    return new Promise((resolve) => this.server.listen(port, 'localhost', () => resolve(this)));
  }

  /** For the next who comes. */
  forget(): void {
    this.files.clear();
    this.failed.clear();
  }

  close(): void {
    this.server.closeAllConnections();
    this.server.close();
  }
}

/** Browsers ask by themselves again for what has not even begun. */
function lose(response: ServerResponse): void {
  response.writeHead(200);
  response.write(' ');
  setTimeout(() => response.destroy(), 20);
}
