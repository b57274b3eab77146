/*
 * Plays whole stories on small boards to check how landmarks are earned, greeted and built. Heroes
 * finished on a journey board must open a landmark at once, even if the greeting comes later or
 * the game crashes before it. The last test works on the island alone and checks which place is
 * taken and what happens to units standing there. Rewards are replaced by a mock, so a greeting is
 * recognised by the call to openRewards.
 */
import { expect, it, vi } from 'vitest';
import { listUnits, type MergeBoard } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { openRewards } from '../../framework/rewards/openRewards.ts';
import { mirvane } from '../../mirvane.ts';
import { LandmarkDonor } from '../components/LandmarkDonor.ts';

// Vitest lifts this above the imports, so the game gets the mock too. Its calls add up over the
// tests, hence the mockClear where they are counted.
vi.mock('../../framework/rewards/openRewards.ts', () => ({ openRewards: vi.fn() }));

const landmark = (stage: number) => ({ code: 'landmark', stage });
const places = (...cells: readonly [x: number, y: number][]) => ({
  landmarks: { positions: cells.map(([x, y]) => ({ x, y })) },
});
/**
 * Three rows of cells, counted row by row: block(4, 5) gives 15 cells with x from 4 to 8 and y
 * from 0 to 2.
 */
const block = (x: number, width: number) => ({
  positions: Array.from({ length: 3 * width }, (_, i) => ({ x: x + (i % width), y: Math.floor(i / width) })),
  head: { x, y: 0 },
});
/**
 * The two spots in the rows lie exactly on the two landmark places, 2,0 and 5,0.
 */
const island: MergeBoard = {
  rows: ['d.s..s...', '.........', '.........'],
  legend: { d: 'dwarf_1', s: 'landmarkspot_0' },
  content: { regions: { fog0: block(0, 9), ...places([2, 0], [5, 0]) } },
};
const abroad: MergeBoard = {
  page: 'dragonia',
  rows: ['yyy...', '......'],
  legend: { y: 'dryeti_6' },
};

it('brings a landmark home in the turn in which its hero is finished', () => {
  const player = new TestPlayer(island);
  vi.mocked(openRewards).mockClear();
  player.travel(abroad);
  expect(LandmarkDonor.GetCurrentDonorUnits()).toEqual([{ code: 'dryeti', stage: 7 }]);
  // Three heroes of stage 6 stand side by side, so this drag merges them into the finished stage
  // 7.
  player.drag(player.unitAt(0, 0), 1, 0);
  // Nobody sees how he is greeted.
  mirvane.meta.focus = 'elsewhere';
  player.clock.advance(2000);
  expect(mirvane.unitsLibrary.isOpened(landmark(6))).toBe(true);
  // The landmark and the emptied donor list must survive this, which shows that they do not depend
  // on the greeting.
  player.crash();
  expect([mirvane.unitsLibrary.listOpened('landmark'), LandmarkDonor.GetCurrentDonorUnits()]).toEqual([
    [landmark(6)],
    [],
  ]);
  // Now he hears of it, and only once.
  player.reopen();
  expect(openRewards).toHaveBeenCalledExactlyOnceWith({ units: [landmark(6)] }, { toMainWorld: true });
  player.travel(island);
  // The first one rises by itself.
  expect(listUnits(player.game)).toEqual(['0_0: dwarf_1', '2_0: landmark_6', '5_0: landmarkspot_0']);
  // A second start must neither build the landmark again nor put another spot on a place already
  // taken.
  player.reopen();
  expect(listUnits(player.game)).toEqual(['0_0: dwarf_1', '2_0: landmark_6', '5_0: landmarkspot_0']);
});

it('shows the landmark also of a hero who has left the board before he was greeted', () => {
  const player = new TestPlayer(abroad);
  const { meta } = mirvane;
  vi.mocked(openRewards).mockClear();
  meta.focus = 'elsewhere';
  const hero = player.game.put({ code: 'dryeti', stage: 7 }, { x: 4, y: 0 });
  player.game.onUnitAvailable(hero);
  // The hero goes while the focus is still held elsewhere, so the greeting cannot rely on finding
  // him on the board.
  hero.remove();
  meta.freeFocus('elsewhere');
  player.pass(2);
  expect(openRewards).toHaveBeenCalledExactlyOnceWith({ units: [landmark(6)] }, { toMainWorld: true });
});

it('knows each of two heroes who bring landmarks from one board', () => {
  const winter = { page: 'xmas', rows: ['e...', '....'], legend: { e: 'xmelf_0' } };
  const player = new TestPlayer(winter);
  const [elf, penguin] = LandmarkDonor.GetCurrentDonorUnits();
  expect([elf?.code, penguin?.code]).toEqual(['xmelf', 'xmpenguin']);
  // Only the second donor is finished. His landmark must be opened and the first must remain in
  // the list, though both belong to the same board.
  player.game.onUnitAvailable(player.game.put({ ...penguin! }, { x: 2, y: 0 }));
  expect(mirvane.unitsLibrary.listOpened('landmark')).toEqual([landmark(4)]);
  expect(LandmarkDonor.GetCurrentDonorUnits()).toEqual([elf]);
});

// The second place, 5,0, lies in the closed block fog6 (x from 4 to 8), so only 2,0 can be chosen
// throughout.
it('finds a place for a landmark, and leaves whole what stands there', () => {
  const player = new TestPlayer({
    ...island,
    content: { regions: { fog0: block(0, 4), fog6: block(4, 5), ...places([2, 0], [5, 0]) } },
  });
  const { game } = player;
  const { landmarks, map } = game;
  expect(landmarks.findLocation()).toEqual({ x: 2, y: 0 });
  player.unitAt(2, 0).remove();
  game.put({ code: 'worker', stage: 2 }, { x: 3, y: 1 });
  // The only visible place now holds neither a spot nor a gap, so findLocation falls back to its
  // last choice. The crystal there has to move aside and must still be counted afterwards.
  game.put({ code: 'crystal', stage: 1 }, { x: 2, y: 0 });
  mirvane.unitsLibrary.openUnit(landmark(1));
  expect([landmarks.canDeploy(landmark(1)), landmarks.canDeploy(landmark(2))]).toEqual([true, false]);
  const first = landmarks.construct(landmark(1));
  expect([
    map.listAvailableUnits({ code: 'worker' }),
    map.listAvailableUnits({ code: 'crystal' }),
  ]).toMatchObject([{ length: 1 }, { length: 1 }]);
  // The place of another landmark is the only one left.
  mirvane.unitsLibrary.openUnit(landmark(2));
  // A landmark is replaced, not pushed aside: the first leaves the board and can be deployed
  // again.
  landmarks.construct(landmark(2));
  expect([first.isOnBoard(), landmarks.listDeployable()]).toEqual([false, [landmark(1)]]);
  player.reopen();
  expect(player.unitAt(2, 0).getKey()).toBe('landmark_2');
});
