import { host, type TimerId } from '../host.ts';

type Func<T, A extends unknown[], R = void> = (this: T, ...args: A) => R;

/** The result by which a task says that it did nothing. */
export const NO_ACTION = 'no_action';

/** Only the first call runs the function. */
export function once<T, A extends unknown[], R>(func: Func<T, A, R>): Func<T, A, R | undefined> {
  let called = false;
  return function (...args) {
    if (called) return undefined;
    called = true;
    return func.apply(this, args);
  };
}

/** Joins several callbacks: the call that completes the count runs the function. */
export function wait(count: number, func: () => void): () => void {
  if (count === 0) func();
  let calls = 0;
  return () => {
    calls++;
    if (count > 0 && calls === count) func();
  };
}

/** Runs the function once: at the first call, or when the time is over. */
export function waitNoMore<T, A extends unknown[]>(
  milliseconds: number,
  func: Func<T | undefined, A | []>,
): Func<T, A | []> {
  const run = once(func);
  const timer = host.setTimeout(() => {
    console.log(`waitNoMore timeout: ${milliseconds}`);
    run.call(undefined);
  }, milliseconds);
  return function (...args) {
    host.clearTimeout(timer);
    run.apply(this, args);
  };
}

/** The function stops answering when the time is over. */
export function detach<T, A extends unknown[], R>(
  milliseconds: number,
  func: Func<T, A, R>,
): Func<T, A, R | undefined> {
  const start = host.now();
  return function (...args) {
    return host.now() - start < milliseconds ? func.apply(this, args) : undefined;
  };
}

/** At most one run in each period; calls in between are dropped. */
export function throttle<T, A extends unknown[]>(
  milliseconds: number,
  func: Func<T, A>,
  last = 0,
): Func<T, A> {
  return function (...args) {
    const now = host.now();
    // A clock that was set back must not silence the function until it has caught up.
    if (now - last <= milliseconds && now >= last) return;
    last = now;
    func.apply(this, args);
  };
}

/** At most one run in each period, and the latest call always runs. */
export function timeredThrottle<T, A extends unknown[]>(
  milliseconds: number,
  func: Func<T, A>,
  last = 0,
): Func<T, A> {
  let timer: TimerId | undefined;
  return function (...args) {
    host.clearTimeout(timer);
    const run = () => {
      last = host.now();
      func.apply(this, args);
    };
    const left = last + milliseconds - host.now();
    if (left <= 0) run();
    else timer = host.setTimeout(run, Math.min(left, milliseconds));
  };
}

/** Runs when no further call has come for the given time. */
export function postpone<T, A extends unknown[]>(milliseconds: number, func: Func<T, A>): Func<T, A> {
  let timer: TimerId | undefined;
  return function (...args) {
    host.clearTimeout(timer);
    timer = host.setTimeout(() => func.apply(this, args), milliseconds);
  };
}

/** Gathers the calls of a period into one run at its end, with the latest arguments. */
export function accumulate<T, A extends unknown[]>(milliseconds: number, func: Func<T, A>): Func<T, A> {
  let latest: (() => void) | undefined;
  return function (...args) {
    const waiting = latest !== undefined;
    latest = () => func.apply(this, args);
    if (waiting) return;
    host.setTimeout(() => {
      const run = latest!;
      latest = undefined;
      run();
    }, milliseconds);
  };
}

/** Runs after the current call has finished. */
export function async<T, A extends unknown[]>(func: Func<T, A>): Func<T, A> {
  return function (...args) {
    host.setTimeout(() => func.apply(this, args), 0);
  };
}

type Extended<T, A extends unknown[], R> = T & { _super: Func<T, A, R> };

/** A method that may call the one whose place it takes: while it runs, that is its receiver's `_super`. */
export function extendFunc<T extends object, A extends unknown[], R>(
  base: Func<T, A, R>,
  func: Func<Extended<T, A, R>, A, R>,
): Func<T, A, R> {
  return function (...args) {
    const receiver = this as Extended<T, A, R>;
    const before = Object.getOwnPropertyDescriptor(receiver, '_super');
    receiver._super = base;
    try {
      return func.apply(receiver, args);
    } finally {
      if (before) Object.defineProperty(receiver, '_super', before);
      else Reflect.deleteProperty(receiver, '_super');
    }
  };
}

export function callFunc(func: () => void): void {
  func();
}
