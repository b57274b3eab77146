import { expect, it } from 'vitest';
import { seededChance } from '../../../test/chance.ts';
import { Newcomer } from '../../../test/Newcomer.ts';
import { pressFirstButton } from '../../../test/pressFirstButton.ts';
import type { Point } from '../../engine/geometry.ts';
import { ONE_DAY, ONE_MINUTE } from '../../engine/util/intervals.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import type { PageId } from '../../units/families/Family.ts';
import type { AdviceMove } from './AdviceMove.ts';

/**
 * `HINTS=undersea2 DAYS=12 npx vitest run pauses` plays that board for so many days with somebody who does only what he
 * is shown after a pause, and with somebody who thinks for himself, and tells how far both have come. SEED is theirs.
 */
const { DAYS = '4', HINTS, SEED = '1' } = process.env;
const VISITS = 8;
const VISIT = 10 * ONE_MINUTE;
/** From one move to the next, and until he looks again when nothing was to be done. */
const THINKING = 3000;
const WAITING = 30_000;

/** After a pause; nothing when there is nothing to do. */
function askForHint({ game }: Newcomer): AdviceMove | undefined {
  const { advice, map } = game;
  // He sees the whole board.
  map.setScreenRect({ x: -map.width, y: map.width, width: 2 * map.width, height: 2 * map.width });
  let move: AdviceMove | undefined;
  const subscription = advice.on('showHint', (shown) => {
    move = shown;
  });
  advice.startInactiveHint({});
  subscription.clear();
  advice.stopHint();
  return move;
}

function drag(unit: Unit, { x, y }: Point): void {
  unit.handleDragStart();
  unit.handleDragMove(x, y);
  unit.handleDragEnd();
}

function tap(unit: Unit): void {
  const { feed } = unit.getInfo()?.buttons ?? {};
  if (feed) feed();
  else if (!unit.onTouchBeginEvent() && !unit.handleClick()) pressFirstButton(unit);
}

function follow(player: Newcomer, { cells, fogView, mergeCluster = [] }: AdviceMove): void {
  const { fogs, map } = player.game;
  const [{ x, y }, drop] = cells as [Point, Point?];
  const lit = mergeCluster.map((cell) => map.getUnit(cell.x, cell.y)!);
  const areApart = () => lit.every((each) => each.isOnBoard());
  // Where there is little room the first drags only bring them together.
  for (let tries = 0; tries < 3 && lit.length > 0 && areApart(); tries++) player.gather(lit);
  if (fogView) [...fogs.blocks.values()].find((block) => block.findTile(x, y))!.open();
  else if (!drop) tap(map.getUnitWithHead(x, y)!);
  else if (areApart()) drag(map.getUnit(x, y)!, drop);
}

/** Answers how many blocks of fog he has opened, and how many wands he has earned. */
function play(page: PageId, days: number, isLed: boolean): { blocks: number; wands: number } {
  const player = new Newcomer(Number(SEED), { page });
  const chance = seededChance(Number(SEED));
  const closed = player.game.fogs.blocks.size;
  const now = () => player.minutes * ONE_MINUTE;
  let earned = 0;
  const move = () => {
    const { game } = player;
    if (!isLed || game.tutorial.isActive() || mirvane.meta.isFocused()) {
      player.play();
      return;
    }
    mirvane.openConfirmSpeedUpWindow = () => {};
    game.windows.openCustomers = (guest) => guest?.exchange();
    const hint = askForHint(player);
    if (hint) follow(player, hint);
    player.rest(hint ? THINKING * (0.5 + chance()) : WAITING);
  };
  for (let visit = 0; visit < days * VISITS; visit++) {
    const start = (visit * ONE_DAY) / VISITS;
    if (visit > 0) player.reopen(start - now());
    while (now() < start + VISIT) {
      const { wands } = player.game;
      move();
      earned += Math.max(0, player.game.wands - wands);
    }
  }
  const blocks = closed - player.game.fogs.blocks.size;
  player.leave();
  return { blocks, wands: earned };
}

it('leads whoever does nothing else from one block of fog to the next', () => {
  expect(play('undersea2', 1, true).blocks).toBeGreaterThan(8);
});

it.runIf(HINTS)(
  'tells how far hints lead',
  () => {
    const tell = (isLed: boolean) => {
      const { blocks, wands } = play(HINTS as PageId, Number(DAYS), isLed);
      return `${blocks} blocks, ${wands} wands`;
    };
    process.stdout.write(`${HINTS}, ${SEED}: led ${tell(true)}; by himself ${tell(false)}\n`);
  },
  60 * ONE_MINUTE,
);
