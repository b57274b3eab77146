import { throwAsync } from '../../engine/util/throwAsync.ts';
import { Random } from '../../framework/core/Random.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../families/StageRecord.ts';
import type { PrizeEntry, PrizeItem, PrizeSpec, ResourceAmount, UnitEntry } from './PrizeSpec.ts';

export interface UnitPrize extends UnitReference {
  /** The unit arrives locked. */
  lock?: true;
}

export type Prize = UnitPrize | ResourceAmount;

export interface GenerateOptions {
  /** What could come out, each entry once, instead of a draw. */
  listOnly?: boolean;
}

/**
 * Turns prize specs into units for this player. All chance comes from the shared generator, draw by draw in a
 * fixed order: whoever seeds it alike gets the same prizes again.
 */
export const Prizes = {
  Generate(spec: PrizeSpec, { listOnly = false }: GenerateOptions = {}): Prize[] {
    const drawn = spec.flatMap((item) => (listOnly ? item.units : draw(item)));
    return drawn
      .map(resolve)
      .filter((prize) => prize !== undefined)
      .filter((prize) => 'resource' in prize || isAllowed(prize));
  },

  /** Keeps a prize within what the player has met, and never gives a finished hero or castle away. */
  decreasePrizeStageIfNeeded({ code, stage }: UnitReference): UnitReference {
    const family = mirvane.families.get(code);
    if (!family) {
      throwAsync(`Prizes.decreasePrizeStageIfNeeded wrong code - ${code}`);
      return { code, stage };
    }
    const { type = '', units } = family;
    let lowered = stage;
    if (lowered > 0) {
      if (fullHeroTypes.has(type)) lowered = Math.min(lowered, units.length - 2);
      if (type === 'resource') lowered = Math.min(lowered, units.length - 3);
      if (type === 'resource' || type === 'hero') {
        while (lowered > 0 && !mirvane.unitsLibrary.isOpened({ code, stage: lowered })) lowered--;
      }
      while (lowered > 0 && units[lowered]?.deleted) lowered--;
    }
    return { code, stage: Math.max(lowered, 0) };
  },
};

/** Types whose last stage is the hero in person. */
const fullHeroTypes: ReadonlySet<string> = new Set(['hero', 'xmhero', 'drhero', 'seahero', 'fmhero']);

function draw({ units, amount, probabilities = [] }: PrizeItem): PrizeEntry[] {
  return Random.probability(amount || 1, [...probabilities], units);
}

function resolve(entry: PrizeEntry): Prize | undefined {
  if ('resource' in entry) return entry;
  if (entry.lock) return { code: entry.code!, stage: entry.stage!, lock: true };
  const chosen = chooseCode(entry);
  const code = chosen ?? 'coins';
  const cap = chosen ? Number.POSITIVE_INFINITY : 3;
  const family = mirvane.families.get(code);
  const stage = chooseStage(entry, cap, (family?.units.length ?? 1) - 1);
  if (!family) return undefined;
  return Prizes.decreasePrizeStageIfNeeded({
    code,
    stage: mirvane.families.RepairDeletedStages(code, stage),
  });
}

function chooseCode({ code, type, currentType }: UnitEntry): string | undefined {
  if (currentType) {
    const current = mirvane.unitsLibrary.getCurrentOfType(currentType);
    const isBareHero =
      current && currentType.includes('hero') && mirvane.families.get(current)?.units.length === 1;
    return isBareHero ? undefined : current;
  }
  return type ? Random.choose(mirvane.unitsLibrary.listAvailableByType(type)) : code;
}

function chooseStage({ stage, maxStage = 1 }: UnitEntry, cap: number, last: number): number {
  if (stage !== undefined) return Math.min(stage, cap);
  return Math.min(Math.floor(Random.nextDouble() * Math.min(maxStage, cap)), last);
}

function isAllowed({ code }: UnitPrize): boolean {
  const { progress } = mirvane;
  const { type, feast } = mirvane.families.get(code) ?? {};
  if (type === 'hero' && progress.gameLevel() < 3) return false;
  if (code === 'magicplant' && progress.gameLevel() < 6) return false;
  if (code === 'cinema') return isCinemaWanted();
  return !feast || progress.isMissionRunning(feast);
}

/** Parts of the cinema are of use until it stands, to players who may see adverts. */
export function isCinemaWanted(): boolean {
  const { progress } = mirvane;
  return (
    progress.hasRewardedAdverts() && progress.playerLevel() >= 7 && !progress.hasUnitOnBoard('cinema', 3)
  );
}
