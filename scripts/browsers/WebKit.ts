/*
 * Drives WebKitGTK's MiniBrowser over HTTP with WebDriver commands. start launches the driver,
 * which opens the browser when a session is asked for; the session's path then begins the address
 * of all later commands. Each of them goes through send, which unpacks the value of the answer or
 * throws its message.
 */
import { existsSync, readdirSync } from 'node:fs';
import { Browser, type MouseStep, mouseActions, whenReady } from './Browser.ts';

const PORT = 4461;
const BROWSER = 'webkit2gtk-4.1/MiniBrowser';

/** The engine of Safari, through the driver that comes with it. */
export class WebKit extends Browser {
  readonly name = 'webkit';
  private session = '';

  async start(): Promise<this> {
    // The folder between differs from system to system, so each one is tried and the first that
    // has the browser is taken.
    const folders = readdirSync('/usr/lib').filter((name) => existsSync(`/usr/lib/${name}/${BROWSER}`));
    const binary = `/usr/lib/${folders[0]}/${BROWSER}`;
    this.launch('WebKitWebDriver', [`--port=${PORT}`]);
    const capabilities = {
      alwaysMatch: {
        pageLoadStrategy: 'none',
        'webkitgtk:browserOptions': { binary, args: ['--automation'] },
      },
    };
    // Repeats while the driver does not listen yet, but also when it answers with an error, since
    // send throws for both.
    const { sessionId } = await whenReady(() =>
      this.send<{ sessionId: string }>('POST', '/session', { capabilities }),
    );
    this.session = `/session/${sessionId}`;
    await this.resize(1334, 800);
    return this;
  }

  async open(url: string): Promise<void> {
    await this.send('POST', `${this.session}/url`, { url });
  }

  run<T>(script: string): Promise<T> {
    return this.send('POST', `${this.session}/execute/sync`, { script, args: [] });
  }

  async moveMouse(steps: readonly MouseStep[]): Promise<void> {
    await this.send('POST', `${this.session}/actions`, { actions: mouseActions(steps) });
  }

  async resize(width: number, height: number): Promise<void> {
    await this.send('POST', `${this.session}/window/rect`, { x: 0, y: 0, width, height });
  }

  async takePicture(): Promise<Buffer> {
    return Buffer.from(await this.send<string>('GET', `${this.session}/screenshot`), 'base64');
  }

  private async send<T>(method: string, path: string, body?: object): Promise<T> {
    const url = `http://127.0.0.1:${PORT}${path}`;
    // Without a body this stays undefined, as fetch refuses a GET that has one.
    const response = await fetch(url, { method, body: body && JSON.stringify(body) });
    const { value } = (await response.json()) as { value: T & { message?: string } };
    if (!response.ok) throw new Error(value.message);
    return value;
  }
}
