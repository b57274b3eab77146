/*
 * Feeds two small sources to `findUnusedMethods` as text and checks which methods of the class it
 * reports.
 */
import { expect, it } from 'vitest';
import { findUnusedMethods } from './unusedMethods.ts';

it('finds methods that nobody calls, not even by a text, and those that only they call', () => {
  const board = `
    export class Board {
      onTap = () => {};
      isFull = () => this.count() > 9;
      count() { return 1; }
      open({ quick }: { quick?: boolean } = {}) { this.show(quick); }
      show(quick?: boolean) {}
      close(): void;
      close(quick?: boolean): void { this.hide(); }
      hide() {}
      get width() { return 1; }
      toString() { return ''; }
      ['shake']() {}
    }`;
  const scene = `import { Board } from './Board.ts'; new Board().open(); bindHooks(board, ['onTap']); const { width } = board;`;
  const unused = findUnusedMethods(
    new Map(Object.entries({ 'Board.ts': board, 'Scene.ts': scene })),
    new Set(),
  );
  // `close` comes twice because its overload signature is a method of its own, and `count` and
  // `hide` are named only by methods that are unused themselves.
  const names = unused.get('Board.ts')!.map(({ name }) => name);
  expect(names).toEqual(['isFull', 'count', 'close', 'close', 'hide']);
});
