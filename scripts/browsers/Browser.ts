import { type ChildProcess, spawn } from 'node:child_process';
import { setTimeout as pause } from 'node:timers/promises';

/** A step of the mouse: where it goes in how many milliseconds, that it is pressed or let go, or a wait. */
export type MouseStep =
  | { type: 'pointerMove'; x: number; y: number; duration: number }
  | { type: 'pointerDown' | 'pointerUp'; button: 0 }
  | { type: 'pause'; duration: number };

/** A real browser, driven through the commands that all of them share. */
export abstract class Browser {
  abstract readonly name: string;
  private process: ChildProcess | undefined;

  /** Runs a program on a screen that nobody sees. */
  protected launch(program: string, args: string[]): void {
    const screen = ['-a', '-s', '-screen 0 1400x900x24'];
    this.process = spawn('xvfb-run', [...screen, program, ...args], { detached: true, stdio: 'ignore' });
  }

  abstract start(): Promise<this>;
  /** Does not wait for the page. */
  abstract open(url: string): Promise<void>;
  /** Runs the text of a function in the page. */
  abstract run<T>(script: string): Promise<T>;
  abstract moveMouse(steps: readonly MouseStep[]): Promise<void>;
  /** A phone that is turned, or a bar of the browser that slides in. */
  abstract resize(width: number, height: number): Promise<void>;
  /** What is seen of the page, as PNG. */
  abstract takePicture(): Promise<Buffer>;

  /** Repeats the script until it answers with something. */
  async until<T>(script: string, seconds = 60): Promise<T> {
    for (const end = Date.now() + seconds * 1000; Date.now() < end; await pause(200)) {
      const answer = await this.run<T>(script).catch(() => undefined);
      if (answer) return answer;
    }
    throw new Error(`In vain: ${script}`);
  }

  /** Ends the browser and its screen. */
  close(): void {
    const { pid } = this.process ?? {};
    if (pid) process.kill(-pid);
  }
}

/** The mouse's steps as both protocols want them. */
export function mouseActions(steps: readonly MouseStep[]) {
  return [{ type: 'pointer', id: 'mouse', parameters: { pointerType: 'mouse' }, actions: steps }];
}

/** Repeats what fails while a program is not ready yet. */
export async function whenReady<T>(attempt: () => Promise<T>, seconds = 30): Promise<T> {
  for (const end = Date.now() + seconds * 1000; ; await pause(200))
    try {
      return await attempt();
    } catch (error) {
      if (Date.now() > end) throw error;
    }
}
