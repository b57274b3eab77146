/*
 * Plays the stories of units on a small board under a test clock. In place of the scene, onTell
 * notes the first line and the number of units, and keeps the callback that ends the story, so a
 * story goes on until a test calls goOn. The tests check the order of telling, what outlasts a
 * closed page, and that stories, units and texts match each other.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { jsons } from '../../../content/data/unitStories.ts';
import { texts as lines } from '../../../content/texts/en/stories.ts';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { useManifest } from '../../boot/resources/bundles.ts';
import type { BuildConfig } from '../../boot/resources/formats.ts';
import { loader } from '../../engine/Loader.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import type { DialogueStage } from '../../framework/ui/dialogues/Dialogue.ts';
import { mirvane } from '../../mirvane.ts';
import type { Merge } from '../game/Merge.ts';

let clock: TestClock;
let game: Merge;
let told: unknown[];
/** Ends the story that is being told. */
let goOn: (() => void) | undefined;

const stories: Record<string, { default: { dialogue: unknown } }> = jsons.unitStories_json.unitStories;
/**
 * The fog fog4_0 covers columns 1 to 4, which hold four t, one w and two a. The four t are the
 * group its story is about, hence the 4 expected below.
 */
const rows = ['.tttt', 'wwaa.', 'd....'];

function open(): void {
  const positions = (x: number) => [0, 1, 2].map((y) => ({ x, y }));
  game = openMergeGame({
    rows,
    legend: { t: 'wood_0', w: 'stone_0', a: 'snow_0', d: 'dwarf_1' },
    content: {
      regions: {
        fog0: { positions: positions(0) },
        fog4_0: { positions: [1, 2, 3, 4].flatMap(positions) },
      },
    },
  });
  mirvane.meta.onFocusLostListenerPlacements = () => game.counter.trigger();
  game.unitStories.onTell = (dialogue, units, done) => {
    told.push([(dialogue as DialogueStage[])[0]!.text, units.length]);
    goOn = done;
  };
}

beforeEach(() => {
  clock = useTestClock();
  usePageStorage();
  useManifest({ unit_stories_data: { urls: {}, jsons: { unitStories_json: 'stories.json' } } }, {
    resolutions: {},
  } as BuildConfig);
  // The stories have to be in the loader before the game opens, because UnitStories reads them
  // when it starts.
  loader.put('stories.json', jsons.unitStories_json);
  told = [];
  open();
});

afterEach(() => {
  game.stop();
  useManifest({}, { resolutions: {} } as BuildConfig);
  vi.unstubAllGlobals();
});

it('tells one story after another, and those of the fog about its largest group', () => {
  clock.advance(3000);
  expect(told).toEqual([['Story.dwarf_1.1', 1]]);
  game.setWands(5);
  game.fogs.getBlockById('fog4_0')!.open();
  clock.advance(3000);
  // The fog has opened, but its story waits: processFresh does nothing while the first one holds
  // the focus.
  expect(told).toHaveLength(1);
  goOn!();
  clock.advance(3000);
  expect(told.slice(1)).toEqual([['Story.fog_fog4_0.1', 4]]);
  goOn!();
  clock.advance(1000);
  // The lesson about merging five has too few units here, and is over.
  expect(mirvane.meta.focus).not.toBe('StartUnitDialogue');
});

it('tells at the next visit what the player has not heard to its end', () => {
  const leave = () => {
    // Pending saves are flushed before the next game opens, so that it starts from what this one
    // left.
    game.stop();
    DataLoader.flushAll();
    open();
    clock.advance(5000);
  };
  // The page closes in the middle of the sentence.
  clock.advance(3000);
  leave();
  expect(told).toEqual(Array(2).fill(['Story.dwarf_1.1', 1]));
  game.setWands(5);
  game.fogs.getBlockById('fog4_0')!.open();
  clock.advance(100);
  // The dwarf's story ends here, while that of the fog is still waiting in the list. It is told
  // once, after the reopening.
  goOn!();
  leave();
  expect(told.slice(2)).toEqual([['Story.fog_fog4_0.1', 4]]);
  goOn!();
  clock.advance(1000);
  leave();
  expect(told).toHaveLength(3);
});

it('speaks of units that there are, in lines that there are', () => {
  const { families } = mirvane;
  const keys = Object.keys(stories).map((key) => key.split('_') as [string, string]);
  // A key such as "dwarf_1" splits into code and stage; keys of fog name a block and are left out.
  expect(keys.filter(([code, stage]) => code !== 'fog' && !families.getStage(code, Number(stage)))).toEqual(
    [],
  );
  const spoken = Object.values(stories).flatMap(({ default: { dialogue } }) =>
    (dialogue as DialogueStage[]).map(({ text }) => text),
  );
  // Sorted lists must be equal, so a line without a text fails as much as a text that no story
  // speaks.
  expect(spoken.sort()).toEqual(Object.keys(lines).sort());
});
