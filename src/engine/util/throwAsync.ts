import { host } from '../host.ts';

/**
 * Reports an unexpected state and lets the caller go on: the error is thrown from a timer of its own
 * and reaches the global error handler. Reports with a group read "REPORT: GROUP message".
 */
export function throwAsync(error: unknown, source?: string | Error): void {
  const message =
    typeof source === 'string' ? describe({ group: source, message: error }) : describe(error, source);
  host.setTimeout(() => {
    throw new Error(message);
  }, 0);
}

function describe(error: unknown, source?: Error): string {
  if (typeof error === 'object' && error !== null && 'group' in error && error.group) {
    const message = 'message' in error ? error.message : '';
    return `REPORT: ${String(error.group).toUpperCase()} ${message}`;
  }
  const stack = (source ?? (error instanceof Error ? error : new Error())).stack;
  return `${error} ${JSON.stringify(stack)}`;
}
