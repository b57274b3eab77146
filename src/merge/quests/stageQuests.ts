import { parseInterval } from '../../engine/util/intervals.ts';
import { mirvane } from '../../mirvane.ts';
import type { Families } from '../../units/families/Families.ts';
import type { StageRecord } from '../../units/families/StageRecord.ts';
import { BUILD, SPAWN } from '../game/events.ts';
import type { QuestTable } from './QuestEntry.ts';

const TYPES = ['hero', 'resource', 'magicplant'];
/** The first one has a lesson instead. */
const TAUGHT_HERO = 'dwarf';
/** These come from elsewhere before the player can merge them. */
const UNTRIGGERED = ['magicplant_1', 'magicplant_9', 'crystal_1', 'crystal_2', 'crystal_3'];

const isListed = ({ temporary, deleted }: StageRecord) => !temporary && !deleted;
const isBuildable = ({ buildable }: StageRecord) => !!buildable && parseInterval(buildable) > 0;

/** "Make the next one" for every stage of the main families that has no quest of its own. */
export function makeStageQuests(families: Families, page: string, written: QuestTable): QuestTable {
  const quests: QuestTable = {};
  for (const code of families.codes) {
    const { type = '', expeditions, units } = families.get(code)!;
    const isMain = TYPES.includes(type) || code === 'crystal';
    if (!isMain || code === TAUGHT_HERO || !expeditions.some((id) => id === page)) continue;
    for (const [stage, data] of units.entries()) {
      const id = `${code}_${stage}`;
      const lower = units.slice(0, stage);
      if (id in written || !isListed(data) || !lower.some(isListed)) continue;
      const isBuilt = isBuildable(data);
      const isHero = type === 'hero' && !isBuilt && stage === units.length - 1;
      const before = isHero ? 0 : lower.map(({ deleted }) => !deleted).lastIndexOf(true);
      quests[id] = {
        ...(!UNTRIGGERED.includes(id) && { trigger: { unit: { code, stage: before } } }),
        dynamic: {
          // Whoever has had a better one is not asked for this one any more. Building sites are found, not made.
          filter: ({ create }) =>
            !create || !mirvane.unitsLibrary.listOpened(code).some((unit) => unit.stage >= stage),
        },
        quest: { type: isBuilt ? BUILD : SPAWN, unit: { code, stage } },
      };
    }
  }
  return quests;
}
