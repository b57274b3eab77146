/*
 * Defines the quests that can begin repeatedly and how each finds its unit, title, icon and places
 * to look. Quests.runRepeatedQuests shuffles these entries, and generateConfig calls getUnit on
 * those that have one. The choosing functions read the opened families or the current map at that
 * moment, so the same entry can be about something else each time. When they find nothing they
 * return undefined, and the entry is passed over for this round.
 */
import { frame } from '../../boot/resources/links.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { Random } from '../../framework/core/Random.ts';
import { Game } from '../../levels/Game.ts';
import type { UnitPattern } from '../../map2d/unitPatterns.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { BUILD, COMPLETE_MINING, HARVEST, MERGE, PRIZE_HARVESTED, SPAWN } from '../game/events.ts';
import type { QuestTable } from './QuestEntry.ts';

const FRUIT_STAGE = { ripe: 4, bush: 3 };
/** Chests that quests ask for; beside them stands where they come from. */
const CHESTS = [
  ...['sacks', 'woodchest', 'stonechest', 'wagonchest', 'bamboochest'],
  ...['sapphirechest', 'snowchest', 'lavachest', 'sandchest', 'asiachest'],
];

const familyName = (unit: UnitPattern | undefined) => ({
  name: mirvane.unitsLibrary.getFamilyName(unit?.code ?? ''),
});

/**
 * Stages count from 0, so a family of 7 units ends with stage 6. The code must belong to a known
 * family, as the lookup has no fallback.
 */
function lastOf({ code = '' }: UnitPattern = {}): UnitReference {
  return { code, stage: mirvane.families.get(code)!.units.length - 1 };
}

/**
 * Draws among the opened families of a type and leaves the stage out, so the quest is about the
 * family as a whole. The optional test narrows the choice further.
 */
function chooseFamily(type: string, isWanted = (_code: string) => true): { code: string } | undefined {
  const code = Random.choose(mirvane.unitsLibrary.listOpenedOfType(type).filter(isWanted));
  return code === undefined ? undefined : { code };
}

function chooseFruit(stage: number): UnitReference | undefined {
  const family = chooseFamily('fruit');
  return family && { ...family, stage };
}

/** A finished castle of a material that the player knows. */
function chooseCastle(): UnitReference | undefined {
  const codes = mirvane.unitsLibrary.listOpenedOfType('resource');
  // Only castles that are available on the map can be drawn, and without a current game there are
  // none. The draw is among units, not families: with three castles of one material and one of
  // another, the first material stands in the list three times.
  const castles = Game.currentGame?.map.listAvailableUnits(
    (unit) => codes.includes(unit.code) && unit.isLast(),
  );
  const castle = Random.choose(castles ?? []);
  return castle && { code: castle.code, stage: castle.stage };
}

function chooseGenerator(): { code: string } | undefined {
  const generator = Random.choose(Game.currentGame?.map.listAvailableUnits({ type: 'generator' }) ?? []);
  // The stage is dropped on purpose of the quest: any generator of this family is meant, not just
  // the one drawn.
  return generator && { code: generator.code };
}

/** From time to time two of these begin on the main island. What most of them are about is drawn then. */
export const RepeatedQuests: QuestTable = {
  r_collectfruit: {
    dynamic: {
      // Both fruit quests draw a family in the same way and differ in the stage: ripe fruit is
      // harvested, while bushes are to be created.
      getUnit: () => chooseFruit(FRUIT_STAGE.ripe),
      getTitle: (unit) => Messages.get('Quest.r_collectfruit.title', familyName(unit)),
    },
    quest: { type: HARVEST },
  },
  r_createfruit: {
    dynamic: {
      getUnit: () => chooseFruit(FRUIT_STAGE.bush),
      getTitle: (unit) => Messages.get('Quest.r_createfruit.title', familyName(unit)),
    },
    quest: { type: SPAWN },
  },
  r_bonusmerge: {
    dynamic: {
      getTitle: () => Messages.get('Quest.r_bonusmerge.title'),
      getIcon: () => frame('quests', 'bonus_merge'),
    },
    quest: { type: MERGE, minUnits: 5 },
  },
  r_open_freechest: {
    dynamic: {
      // Shares its text with the hero chest; the family name put into it tells the two apart. The
      // unit is fixed in the entry, so generateConfig draws none.
      getTitle: (unit) => Messages.get('Quest.r_open_chest.title', familyName(unit)),
      getIcon: lastOf,
      getFindTargets: () => ['freechest', 'discountshop'],
    },
    quest: { type: PRIZE_HARVESTED, unit: { code: 'freechest' } },
  },
  r_open_herochest: {
    dynamic: {
      // Without a current hero the quest is not drawn, and applyDynamicFilter removes a running
      // one that is not reached.
      filter: () => mirvane.unitsLibrary.getCurrentHero() !== undefined,
      getTitle: (unit) => Messages.get('Quest.r_open_chest.title', familyName(unit)),
      getIcon: lastOf,
      getFindTargets: () => ['herochest', 'discountshop'],
    },
    quest: { type: PRIZE_HARVESTED, unit: { code: 'herochest' } },
  },
  r_open_randomchest: {
    dynamic: {
      // Other opened chest families are left out, because the search below derives its targets
      // from the names in CHESTS.
      getUnit: () => chooseFamily('chest', (code) => CHESTS.includes(code)),
      getTitle: (unit) => Messages.get('Quest.r_open_randomchest.title', familyName(unit)),
      getIcon: lastOf,
      getFindTargets({ code = '' }) {
        if (code === 'sacks') return ['fruitshop'];
        // Only the ending is cut off: 'woodchest' gives 'wood', and the targets are 'woodchest',
        // 'woodsource' and 'woodgenerator'. Sacks do not follow this pattern and are handled
        // before.
        const material = code.replace(/chest$/, '');
        return [code, `${material}source`, `${material}generator`];
      },
    },
    quest: { type: PRIZE_HARVESTED },
  },
  r_use_randomcastle: {
    dynamic: {
      getUnit: chooseCastle,
      getTitle: (unit) =>
        Messages.get('Quest.r_use_randomcastle.title', {
          name: mirvane.unitsLibrary.getUnitName(unit as UnitReference),
        }),
      getIcon: lastOf,
    },
    quest: { type: PRIZE_HARVESTED },
  },
  r_use_randommine: {
    dynamic: {
      getUnit: chooseGenerator,
      getTitle: (unit) => Messages.get('Quest.r_use_randommine.title', familyName(unit)),
      // The quest has no stage of its own, so the icon shows the highest one opened in the family,
      // or stage 0 if there is none.
      getIcon: ({ code = '' } = {}) => ({ code, stage: mirvane.unitsLibrary.getLastOpenStage(code) ?? 0 }),
    },
    quest: { type: COMPLETE_MINING },
  },
  r_builditems: {
    dynamic: {
      getTitle: () => Messages.get('Quest.r_builditems.title'),
      getIcon: () => frame('quests', 'build_object'),
    },
    quest: { type: BUILD, unit: { type: 'resource' } },
  },
};
