/*
 * Sets window.onerror to a handler that joins what is known of an error into one line and posts it
 * through mirvaneSendRequest, unless the last report is less than PAUSE ago.
 */
import { mirvaneSendRequest } from './hostPage.ts';

/** Milliseconds. */
const PAUSE = 360_000;

interface Thrown {
  stack?: string;
  arguments?: unknown;
}

/** Tells the server of errors until the game does so itself. The browser deals with them, too. */
export function reportErrors(): void {
  // Zero lets the first error through at once. Dropped errors leave this as it is, so they do not
  // prolong the pause.
  let errorLastSend = 0;
  window.onerror = (message, url, line, column, thrown) => {
    const now = Date.now();
    if (now - errorLastSend < PAUSE) return false;
    errorLastSend = now;
    const error: Thrown = thrown || {};
    const report = [String(new Date(now)), 'BaseOnError'];
    if (error.arguments) report.push(`Arguments: ${error.arguments}`);
    report.push(`Message: ${message}`);
    if (!error.stack) report.push(`URL: ${url}`);
    report.push(`Line: ${line}`, `Column: ${column}`, error.stack || `Error: ${JSON.stringify(thrown)}`);
    report.push(navigator.userAgent || '???');
    mirvaneSendRequest('POST', '/log/', `${report.join(' - ').replace(/\r\n|\r|\n/g, ' - ')} `);
    return false;
  };
}
