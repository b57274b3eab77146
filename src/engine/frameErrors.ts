import { host } from './host.ts';

let errors: unknown[] = [];

/** What fails during a frame takes nobody else's turn, nor the drawing: its error waits for the frame's end. */
export function keepError(error: unknown): void {
  errors.push(error);
}

export function throwKeptErrors(): void {
  if (errors.length === 0) return;
  const [first, ...others] = errors;
  errors = [];
  for (const error of others)
    host.setTimeout(() => {
      throw error;
    }, 0);
  throw first;
}
