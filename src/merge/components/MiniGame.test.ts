/*
 * Checks that a started mini game is not lost when the page closes early, and that a win is paid
 * even if its mine has moved or vanished. The player's reopen hook installs a game door whose open
 * does nothing, so results reach ProcessRewardsStage only through the saver.
 */
import { expect, it } from 'vitest';
import type { MergeBoard } from '../../../test/mergeGame.ts';
import { TestPlayer } from '../../../test/TestPlayer.ts';
import { GameDataSaver } from '../../levels/game/GameDataSaver.ts';
import { mirvane } from '../../mirvane.ts';
import { baseFamilies } from '../../units/families/tables/base.ts';
import { showUp } from '../game/opening.ts';
import { enterComponents } from './ComponentsFactory.ts';
import { MiniGame } from './MiniGame.ts';

const valley = (mine: string): MergeBoard => ({
  rows: [`d${mine}`, '......', '......', '......'],
  legend: { d: 'dwarf_1', m: 'dragonmine_0' },
});

/** Somebody with a mine, who looks at his board whenever it opens. */
function makePlayer(): TestPlayer {
  enterComponents({ MiniGame });
  const player = new TestPlayer(valley('.....'));
  mirvane.families.overrideFamilies({ dragonmine: baseFamilies.dragonmine });
  player.travel(valley('.m...'));
  player.onReopen = (game) => {
    mirvane.miniGames = { open: () => {}, giveRewards: MiniGame.ProcessRewardsStage };
    showUp(game, () => {});
  };
  player.reopen();
  player.pass(5);
  return player;
}
const mineOf = ({ game }: TestPlayer) => game.map.listAvailableUnits({ code: 'dragonmine' })[0]!;

it('lets a player back into his mine when the page closes before he is there', () => {
  const player = makePlayer();
  mineOf(player).takePrizes();
  player.pass(0.1);
  // The tap has already emptied the mine; what brings the game back is the canceled mark saved in
  // the same step.
  expect(mineOf(player).prizes).toBeUndefined();
  player.reopen();
  player.pass(5);
  expect(mineOf(player).prizes).toEqual({ minigame: true });
});

it.each([
  ['stands elsewhere by now', 'moved'],
  ['is gone', 'gone'],
])('gives what was won in a mine that %s', (_name, fate) => {
  const player = makePlayer();
  const mine = mineOf(player);
  mine.takePrizes();
  // Read before the mine moves or goes, so the record names the cell where the game was begun.
  const { x, y } = mine;
  GameDataSaver.Create('minigame').save({ x, y, reward: { gold: 7 } });
  if (fate === 'moved') mine.move(3, 2);
  else mine.remove();
  const { gold } = mirvane.user;
  MiniGame.ProcessRewardsStage(player.game, () => {});
  // The record's gold is paid out as rubies, which mirvane.user.gold counts.
  expect(mirvane.user.gold - gold).toBe(7);
});
