/*
 * Runs `importScript` against a faked `XMLHttpRequest` that plays prepared answers by file name,
 * and a test clock that lets pauses pass. The one test follows a script whose requests fail, hang
 * and then succeed, together with its imports, and compares the requests made with the expected
 * list.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { settled } from '../../../test/settled.ts';
import { installImports } from './importScript.ts';
import { retryPause } from './retryPause.ts';

const FIRST = './retryPause.ts';
/** What becomes of one request after another: an error, no answer at all, or the script. */
const answers: Record<string, (string | undefined)[]> = {
  'retryPause.ts': ['error', undefined, 'import{a}from"./other.js";import"./there.js"'],
  'other.js': ['error', 'import"./other.js"'],
};
const asked: string[] = [];

class Request {
  status = 0;
  response: unknown = null;
  onload = () => {};
  onerror = () => {};
  onabort = () => {};
  private url = '';

  open(_method: string, url: string) {
    this.url = url;
  }

  send() {
    const name = this.url.replace(/^.*\/|\?.*$/g, '');
    asked.push(name);
    // `undefined`, listed or from a used-up list, leaves the request hanging; a file without a
    // list, such as there.js, throws here.
    const answer = answers[name]!.shift();
    if (answer === 'error') queueMicrotask(() => this.onerror());
    else if (answer !== undefined) {
      Object.assign(this, { status: 200, response: answer });
      queueMicrotask(() => this.onload());
    }
  }

  abort() {
    this.onabort();
  }
}

afterEach(() => vi.unstubAllGlobals());

it('imports a script when it and those that it needs can be had, however often they were lost', async () => {
  const clock = useTestClock();
  vi.stubGlobal('XMLHttpRequest', Request);
  const there = new URL('./there.js', import.meta.url).href;
  // `installImports` counts this script as present, so it is not requested although the first
  // script imports it.
  vi.stubGlobal('document', { querySelectorAll: () => [{ src: there, remove() {} }] });
  installImports();
  const { importScript } = globalThis as unknown as { importScript(file: string): Promise<unknown> };
  const onLoaded = vi.fn();
  const loading = importScript(FIRST).then(onLoaded);
  // Promises settle first in each turn, so that the next timer is set before the clock moves a
  // second.
  for (let second = 0; second < 15; second++) {
    await settled();
    clock.advance(1000);
  }
  await loading;
  expect(onLoaded).toHaveBeenCalledWith(expect.objectContaining({ retryPause }));
  // The second import finds the kept promise and adds no request.
  await importScript(FIRST);
  expect(asked).toEqual([...Array(3).fill('retryPause.ts'), 'other.js', 'other.js']);
});
