/*
 * Replaces console.log and console.error while a copying period runs, and sends what they are
 * given to the server. The stored start time decides whether the period still lasts, so start()
 * can take it up again after a reload, and disable() forgets it. The console's own functions wait
 * in restoreConsole, whose presence is also the sign that copying is on.
 */
import { isLocalhost } from '../../../boot/address.ts';
import { operator } from '../../../boot/config/operator.ts';
import { isAppleApp } from '../../../boot/native/system.ts';
import { host } from '../../../engine/host.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { mirvane } from '../../../mirvane.ts';
import { DataLoader } from '../storage/DataLoader.ts';
import { DataLoaderTypes } from '../storage/DataLoaderTypes.ts';
import { LOG_ERROR_URL } from './ErrorHandler.ts';
import { formatMessage } from './formatMessage.ts';
import { serialize } from './serialize.ts';

/** Copies what the game writes on the console to the server, for accounts of the makers and whoever they help. */
export class ConsoleStream {
  CONSOLE_STREAM_MAX_DURATION = '3 day';
  private messages: string[] = [];
  private restoreConsole: (() => void) | undefined;
  private readonly permanent = operator.debugUsers.includes(mirvane.user.id);

  get enabled(): boolean {
    return this.restoreConsole !== undefined;
  }

  start(): this {
    if (this.permanent || this.startTime) this.enable();
    return this;
  }

  /**
   * A missing time and one that is no number both become 0, which means that no period has begun.
   */
  private get startTime(): number {
    return Number(DataLoader.load(DataLoaderTypes.CONSOLE_STREAM_START_TIME, { raw: true })) || 0;
  }

  /** For three days from the first time on. */
  enable(onExpired?: () => void): void {
    const now = host.now();
    const started = this.startTime || now;
    if (!this.startTime) DataLoader.save(DataLoaderTypes.CONSOLE_STREAM_START_TIME, now, { raw: true });
    // Exactly 72 hours after the start is already too late. The stored time stays, so later calls
    // find the period over as well, until disable() removes it.
    const isOver = !this.permanent && started + parseInterval(this.CONSOLE_STREAM_MAX_DURATION) <= now;
    if (isOver) onExpired?.();
    else if (!this.enabled) this.overrideConsole();
  }

  disable(): void {
    if (this.permanent) return;
    DataLoader.remove(DataLoaderTypes.CONSOLE_STREAM_START_TIME);
    this.restoreConsole?.();
    this.restoreConsole = undefined;
  }

  private overrideConsole(): void {
    const { log, error } = console;
    this.restoreConsole = () => void Object.assign(console, { log, error });
    const capture = (...values: unknown[]) => {
      // Node is the page's own class here, and it need not exist. Such a call is neither sent nor
      // printed.
      if (isAppleApp() && values.some((value) => globalThis.Node && value instanceof globalThis.Node)) return;
      this.messages.push(values.map(serialize).join('\n'));
      this.sendMessages(log);
      log(...values);
    };
    Object.assign(console, { log: capture, error: capture });
  }

  private sendMessages(log: typeof console.log): void {
    const { messages } = this;
    this.messages = [];
    const report = formatMessage(['CONSOLE OUTPUT REDIRECT', ...messages]);
    if (!isLocalhost()) mirvane.restClient.sendRaw('POST', LOG_ERROR_URL, report);
    // It needs the console's own log: console.log is the capture by now and would send this line
    // too, without end.
    log(`sended console ${messages.length} messages`);
  }
}
