import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import type { UnitPattern } from '../../map2d/unitPatterns.ts';

export interface QuestInfo {
  id: string;
  goal?: number;
  progress?: number;
  /** The player has not been told of it yet. */
  fresh?: 1;
  /** Only when it differs from that of the quest's entry. */
  unit?: UnitPattern;
}

export interface QuestsRecord {
  quests: readonly QuestInfo[];
  /** Records of old say here which one the player follows. */
  selected: number | undefined;
}

/** Where one id stood for several quests, an index told them apart. */
const OLD_IDS = new Map<string, (index: number | undefined) => string>([
  ['woodsource_1', (index) => (index === 1 ? 'woodsource_1_1' : 'woodsource_1_0')],
  ['wood_9', (index) => (index === 1 ? 'wheat_4' : 'wood_9')],
]);

/** Each of the stored quests once. */
export function readQuests(stored: unknown): QuestsRecord {
  if (!isRecord(stored)) return { quests: [], selected: undefined };
  const infos = Array.isArray(stored.quests) ? stored.quests.flatMap(readQuest) : [];
  const isFirst = ({ id }: QuestInfo, index: number) => infos.findIndex((other) => other.id === id) === index;
  return { quests: infos.filter(isFirst), selected: new RecordFields(stored).number('selected') };
}

function readQuest(stored: unknown): QuestInfo[] {
  if (!isRecord(stored)) return [];
  const fields = new RecordFields(stored);
  const id = fields.text('id');
  if (!id) return [];
  const unit = isRecord(stored.unit) ? readPattern(new RecordFields(stored.unit)) : undefined;
  return [
    {
      id: OLD_IDS.get(id)?.(fields.number('configIndex')) ?? id,
      goal: fields.number('goal') ?? fields.number('amount'),
      progress: fields.number('progress'),
      ...(fields.flag('fresh') && { fresh: 1 }),
      ...(unit && { unit }),
    },
  ];
}

function readPattern(fields: RecordFields): UnitPattern | undefined {
  const type = fields.text('type');
  const code = fields.text('code');
  const stage = fields.number('stage');
  if (!type && !code) return undefined;
  return { ...(type && { type }), ...(code && { code }), ...(stage !== undefined && { stage }) };
}
