/*
 * Keeps the prizes that a unit shows and hands them out on a tap. The unit's components may take
 * the tap first; otherwise listed units are spawned beside it, or a resource is credited. A list
 * can be taken in parts: what finds no place stays on the unit together with its count, and by
 * that count setPrizes later cuts a full list down to the rest.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { mirvane } from '../../mirvane.ts';
import type { ResourceAmount } from '../../units/prizes/PrizeSpec.ts';
import { gameEvent, HARVEST, PRIZE_HARVESTED } from '../gameEvents.ts';
import { RADIUS_SMALL } from '../search/findEmptySlot.ts';
import type { Unit } from '../Unit.ts';
import type { Prizes, PrizeUnit } from '../UnitRecord.ts';
import { GetKey } from '../unitKeys.ts';

function isList(prizes: Prizes): prizes is readonly PrizeUnit[] {
  return Array.isArray(prizes);
}

/** Of a list, the player may have taken the first ones before the game was left. */
export function setPrizes(unit: Unit, given?: Prizes, exp?: number): void {
  // Prizes are placed from the front, so the rest is the tail: of three given with a count of 1,
  // only the last is kept.
  const prizes =
    given && isList(given) && unit.prizesCount && given.length > unit.prizesCount
      ? given.slice(-unit.prizesCount)
      : given;
  // An empty list is stored as no prizes, because takePrizes would otherwise use up a tap on it.
  if (!prizes || (isList(prizes) && prizes.length === 0)) {
    unit.prizes = undefined;
    unit.prizesCount = undefined;
    unit.prizesExp = undefined;
  } else {
    unit.prizes = prizes;
    unit.prizesCount = isList(prizes) ? prizes.length : undefined;
    unit.prizesExp = exp;
  }
  unit.onPrizeChanged();
  unit.save();
}

/** Answers whether the tap was used. */
export function takePrizes(unit: Unit): boolean {
  const { prizes } = unit;
  if (!prizes) return false;
  unit.squeeze();
  // A component that answers true has dealt with the prizes itself; nothing below is cleared or
  // counted then.
  if (unit.components.some((component) => component.handlePrizes?.())) return true;
  if (isList(prizes)) {
    takeUnits(unit, prizes);
    return true;
  }
  if ('resource' in prizes) {
    takeResource(unit, prizes);
    return true;
  }
  // A mere picture is cleared but does not use the tap, so the click goes on to whatever comes
  // next.
  if ('sprite' in prizes) {
    unit.prizes = undefined;
    unit.onPrizeChanged();
  }
  return false;
}

function takeResource(unit: Unit, { resource, amount }: ResourceAmount): void {
  if (unit.code === 'energyplant' && resource === 'energy')
    countEarned(`${EVENTS.EARNED_ENERGYPLANT}_${unit.stage}`, amount);
  unit.game.addReward(resource, amount, unit);
  unit.prizes = undefined;
  // Saved only after the prize is cleared, so that the record does not offer again what was just
  // credited.
  unit.save();
  unit.onPrizeChanged();
  unit.onPrizeHarvested();
  gameEvent(HARVEST, { affected: unit });
}

function takeUnits(unit: Unit, prizes: readonly PrizeUnit[]): void {
  const { game } = unit;
  const records = prizes.map(({ code, stage, lock }) => ({ code, stage, ...(lock && { lock }) }));
  const failed = game.spawn(records, unit, { radius: RADIUS_SMALL });
  // Once one finds no place, none of the later ones is placed.
  countPrizes(unit, prizes, prizes.slice(0, prizes.length - failed.length));
  // The experience stays on the unit as well, and is paid only when the last prize has found a
  // place.
  if (failed.length > 0) {
    unit.prizes = failed;
    unit.prizesCount = failed.length;
    unit.save();
    unit.onPrizeChanged(true);
    unit.onPrizeNotHarvested();
    return;
  }
  const exp = unit.prizesExp;
  unit.prizes = undefined;
  unit.prizesCount = undefined;
  unit.prizesExp = undefined;
  // The delay grows with the number of units placed by this tap: three give 800.
  if (exp) game.addReward('exp', exp, unit, { delay: 100 * prizes.length + 500 });
  unit.save();
  unit.onPrizeChanged();
  unit.onPrizeHarvested();
  gameEvent(PRIZE_HARVESTED, { affected: unit, prizes });
}

function countPrizes(unit: Unit, listed: readonly PrizeUnit[], placed: readonly PrizeUnit[]): void {
  // Adds up the placed prizes of one code: two coins worth 5 and 10 give 15, while each crystal
  // counts as 1.
  const sum = (code: string, amountOf: (prize: PrizeUnit) => number) =>
    placed.reduce((total, prize) => (prize.code === code ? total + amountOf(prize) : total), 0);
  const worthOf = ({ code, stage }: PrizeUnit) => mirvane.families.getStage(code, stage)?.value ?? 0;
  switch (unit.code) {
    case 'coinsplant':
      countEarned(`${EVENTS.EARNED_COINSPLANT}_${unit.stage}`, sum('coins', worthOf));
      break;
    case 'rubiesplant':
      countEarned(`${EVENTS.EARNED_RUBIESPLANT}_${unit.stage}`, sum('rubies', worthOf));
      break;
    case 'magicplant':
      countEarned(
        EVENTS.EARNED_MAGICPLANT,
        sum('crystal', () => 1),
      );
      break;
    default:
      if (unit.getType() === 'resource' && unit.isLast()) countCastlePrizes(listed);
  }
}

function countEarned(key: string, amount: number): void {
  // A zero amount leaves no entry in the session.
  if (amount > 0) mirvane.playSession.inc(key, amount, String(mirvane.progress.playerLevel()));
}

function countCastlePrizes(prizes: readonly PrizeUnit[]): void {
  const { playSession } = mirvane;
  // Both levels of the record are copied before counting, so the object that the session answered
  // is not changed. A key that stood at 1 and occurs twice in the list ends at 3; a new level
  // starts from nothing.
  const byLevel = { ...(playSession.get(EVENTS.CASTLE_PRIZES) as Record<string, Record<string, number>>) };
  const level = String(mirvane.progress.playerLevel());
  const counts = { ...byLevel[level] };
  for (const prize of prizes) counts[GetKey(prize)] = (counts[GetKey(prize)] ?? 0) + 1;
  playSession.set(EVENTS.CASTLE_PRIZES, { ...byLevel, [level]: counts });
}
