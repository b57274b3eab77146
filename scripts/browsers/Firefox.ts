/*
 * Starts Firefox with a profile of its own and speaks the Marionette protocol with it over a local
 * socket. Each command goes through send, which numbers it and leaves a callback in waiting; read
 * cuts the incoming bytes into messages and hands each answer to the callback of its number. start
 * has to finish before other commands, because it opens both the socket and the session.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { type AddressInfo, connect, createServer, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Browser, type MouseStep, mouseActions, whenReady } from './Browser.ts';

/** The height of what surrounds the page. */
const BARS = 100;

/** Through the socket that Firefox itself offers to drivers: each message is its length, ":" and JSON. */
export class Firefox extends Browser {
  readonly name = 'firefox';
  private readonly profile = mkdtempSync(join(tmpdir(), 'firefox-'));
  private port = 0;
  private socket!: Socket;
  private received = Buffer.alloc(0);
  private count = 0;
  private readonly waiting = new Map<number, (error: { message: string } | null, result: unknown) => void>();

  async start(): Promise<this> {
    this.port = await findPort();
    const settings = {
      'marionette.port': this.port,
      'webgl.force-enabled': true,
      'datareporting.policy.dataSubmissionEnabled': false,
    };
    // Values are written without quotes, which suits numbers and booleans; a text would need its
    // own.
    const lines = Object.entries(settings).map(([key, value]) => `user_pref("${key}", ${value});`);
    writeFileSync(join(this.profile, 'user.js'), lines.join('\n'));
    this.launch('firefox-esr', ['--marionette', '--no-remote', '--profile', this.profile]);
    // Firefox takes a while to open its port, so each refused attempt is followed by another with
    // a new socket.
    this.socket = await whenReady(
      () =>
        new Promise<Socket>((resolve, reject) => {
          const socket = connect(this.port, '127.0.0.1', () => resolve(socket)).on('error', reject);
        }),
    );
    this.socket.on('data', (data) => this.read(data));
    // With "none" a navigation answers without waiting for the page to load, as open promises.
    await this.send('WebDriver:NewSession', { capabilities: { alwaysMatch: { pageLoadStrategy: 'none' } } });
    await this.resize(1334, 750);
    return this;
  }

  async open(url: string): Promise<void> {
    await this.send('WebDriver:Navigate', { url });
  }

  async run<T>(script: string): Promise<T> {
    return (await this.send<{ value: T }>('WebDriver:ExecuteScript', { script, args: [] })).value;
  }

  async moveMouse(steps: readonly MouseStep[]): Promise<void> {
    await this.send('WebDriver:PerformActions', { actions: mouseActions(steps) });
  }

  async resize(width: number, height: number): Promise<void> {
    // The command sizes the whole window, so a page of 750 asks for 850.
    await this.send('WebDriver:SetWindowRect', { x: 0, y: 0, width, height: height + BARS });
  }

  async takePicture(): Promise<Buffer> {
    const { value } = await this.send<{ value: string }>('WebDriver:TakeScreenshot', { full: false });
    return Buffer.from(value, 'base64');
  }

  override close(): void {
    this.socket?.destroy();
    super.close();
    // Comes after the browser is killed; the retries cover files that it still holds or writes
    // while it ends.
    rmSync(this.profile, { recursive: true, force: true, maxRetries: 10 });
  }

  private send<T>(command: string, parameters: object): Promise<T> {
    const id = ++this.count;
    const message = JSON.stringify([0, id, command, parameters]);
    // The length counts bytes, not characters: "é" counts as two.
    this.socket.write(`${Buffer.byteLength(message)}:${message}`);
    return new Promise((resolve, reject) => {
      // Set after writing, yet in time: the answer can only be read in a later turn of the event
      // loop.
      this.waiting.set(id, (error, result) =>
        error ? reject(new Error(error.message)) : resolve(result as T),
      );
    });
  }

  private read(data: Buffer): void {
    this.received = Buffer.concat([this.received, data]);
    for (;;) {
      // Data may bring half a message or several. For 5:[1,2] the colon is at 1 and the end at 7;
      // with fewer bytes the rest is awaited.
      const colon = this.received.indexOf(':');
      const end = colon + 1 + Number(this.received.subarray(0, colon).toString());
      if (colon < 0 || this.received.length < end) return;
      const message = JSON.parse(this.received.subarray(colon + 1, end).toString());
      this.received = this.received.subarray(end);
      // The first message only greets.
      if (!Array.isArray(message)) continue;
      const [, id, error, result] = message;
      this.waiting.get(id)?.(error, result);
      this.waiting.delete(id);
    }
  }
}

/** One that nobody listens to: others may drive a Firefox of their own. */
function findPort(): Promise<number> {
  return new Promise((resolve) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address() as AddressInfo;
      // The port is passed on only once it is free again, so that Firefox can take it.
      server.close(() => resolve(port));
    });
  });
}
