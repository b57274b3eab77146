/*
 * Opens a tiny board for each case, fixes which hero is current, and compares what the player is
 * told and where he is led. The answer may arrive through the callback or through the central
 * hint, so both are watched and read as one request.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import type { HintItem } from '../../map2d/BoardGame.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';
import { explainHero } from './explainHero.ts';

let game: Merge;
afterEach(() => game.stop());

const listPictures = (items: readonly HintItem[] = []) =>
  items.flatMap((item) => ('unit' in item ? `${item.unit.code}_${item.unit.stage}` : []));

/** The letter of the units to which the player is led, or the stage of those that are too few. */
interface Shown {
  led?: string;
  stage?: number;
}

// In the first case three b rank 1 + 100 = 101, ahead of 100 for the a and 2 for the two c.
it.each<[string, string, string, string[], Shown]>([
  ['pieces that merge', 'aaabbbcc', 'king', ['king_1', 'king_2'], { led: 'b' }],
  ['the dearest where none merge', 'aab....c', 'king', ['king_2', 'king_3'], { stage: 2 }],
  ['his last pieces where there are none', '........', 'king', ['king_2', 'king_3'], { stage: 2 }],
  ['what his pieces become today', 'kk......', 'knight', ['knight_0', 'knight_2'], { stage: 0 }],
  ['the last pieces of a hero who comes later', 'eee.....', 'elf', ['elf_5', 'elf_6'], {}],
])('tells of %s', (_, row, hero, pictures, shown) => {
  const clock = useTestClock();
  usePageStorage();
  const legend = { a: 'king_0', b: 'king_1', c: 'king_2', e: 'elf_0', k: 'knight_0' };
  game = openMergeGame({ rows: [row, '........'], legend });
  clock.advance(3000);
  // The elf is asked about while the king is current, so his three mergeable pieces must be
  // ignored.
  vi.spyOn(mirvane.unitsLibrary, 'getCurrentHero').mockReturnValue(hero === 'elf' ? 'king' : hero);
  const say = vi.spyOn(game.centerHint, 'create');
  const led = vi.fn();
  const find = vi.fn();
  game.map.onAddTarget = led;
  explainHero(game, hero, find);
  // The hint is read only if the callback was not used.
  const [request = say.mock.lastCall![0]] = find.mock.lastCall ?? [];
  expect(listPictures(request.items)).toEqual(pictures);
  // A missing target gives undefined, which toEqual treats like an absent key.
  expect({ led: row[led.mock.lastCall?.[0]], stage: request.itemStage }).toEqual(shown);
});
