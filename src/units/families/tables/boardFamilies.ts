/*
 * Supplies the building blocks that the tables of the event boards are written with.
 * `boardFamilies` binds a board's prefix once and returns builders that fill in the type and other
 * defaults before handing over to the shared expedition builders. A table then collects the
 * results under its own codes and passes them through `livingOn`, which adds the page, before they
 * are defined.
 */
import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { prize } from '../../prizes/prize.ts';
import {
  ExpeditionChestFamily,
  ExpeditionGeneratorFamily,
  type ExpeditionGeneratorOptions,
  ExpeditionHeroFamily,
  type ExpeditionHeroOptions,
  ExpeditionMagicPlantFamily,
  ExpeditionResourceFamily,
  ExpeditionSourceFamily,
  type ExpeditionSourceOptions,
  FeedableHeroFamily,
  type FeedableHeroOptions,
  MissionWindowOpener,
} from '../boardBuilders.ts';
import type { FamilyDefinitions, FamilyOptions, PageId } from '../Family.ts';
import { type Prices, SpecialUnitFamily } from '../mainBuilders.ts';
import { ShapeSquare } from '../shapes.ts';

/** Settles the families on the page, all but those that name their pages themselves. */
export function livingOn(expeditions: PageId, families: FamilyDefinitions): FamilyDefinitions {
  // The page comes before the spread, so a family's own `expeditions` key replaces it, even one
  // whose value is undefined. The result is a new object with shallow copies, and the codes keep
  // their order.
  return Object.fromEntries(
    Object.entries(families).map(([code, family]) => [code, { expeditions, ...family }]),
  );
}

/** The families that the event boards have in common; their kinds begin with the prefix of the board's codes. */
export function boardFamilies(prefix: 'hl' | 'xm' | 'dr' | 'sea') {
  // Position around the spread decides who wins: what stands before `...options` is a default,
  // what stands after it is fixed. So `hero(4, { type: 'drrubyhero' })` changes the type, but no
  // option can change the total.
  return {
    hero: (total: number, options: Partial<ExpeditionHeroOptions> = {}) =>
      ExpeditionHeroFamily({ type: `${prefix}hero`, ...options, total }),

    feedableHero: (total: number, options: Partial<FeedableHeroOptions> = {}) =>
      FeedableHeroFamily({ type: `${prefix}hero`, ...options, total }),

    resource: (total: number, startBpPoints: number, options: FamilyOptions = {}) =>
      ExpeditionResourceFamily({
        type: `${prefix}resource`,
        prize: `${prefix}magicplant`,
        ...options,
        total,
        startBpPoints,
      }),

    // The options type leaves out `type` and `resource`, so callers are held to the prefixed type
    // and to the resource given first.
    source: (resource: string, options: Omit<ExpeditionSourceOptions, 'type' | 'resource'>) =>
      ExpeditionSourceFamily({ type: `${prefix}source`, ...options, resource }),

    // The chest's own code is passed on as its `resource`, so callers give the same string as the
    // key in their table.
    chest: (code: string, options: FamilyOptions & { price?: Prices } = {}) =>
      ExpeditionChestFamily({ type: `${prefix}chest`, ...options, resource: code }),

    generator: (resource: string, options: Partial<ExpeditionGeneratorOptions> = {}) =>
      ExpeditionGeneratorFamily({ type: `${prefix}generator`, ...options, resource }),

    // `crystalStage` is used only in the default prize; an option named `prize` replaces that list
    // and the argument then has no effect.
    magicPlant: (total: number, crystalStage: number, options: FamilyOptions = {}) =>
      ExpeditionMagicPlantFamily({
        type: `${prefix}magicplant`,
        timeout: '6 hours',
        prize: [prize('crystal', crystalStage)],
        ...options,
        total,
      }),

    /** Grows with the levels of the board's pass. */
    battlePass: (options: FamilyOptions = {}) =>
      MissionWindowOpener({
        type: `${prefix}battlepass`,
        total: 26,
        mission: missionTypes.TYPE_EXPEDITION_PASS,
        multicell: ShapeSquare,
        ...options,
      }),

    // The options go in as a separate second argument here, not merged into the first as in the
    // builders above.
    portal: (options: FamilyOptions = {}) =>
      SpecialUnitFamily(
        { important: true, pointOfInterest: true, unmergeable: true, multicell: ShapeSquare, portal: true },
        options,
      ),
  };
}
