import { isRecord, RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { readAvatar } from '../../../framework/ui/avatars.ts';

export type CompetitorId = string | number;

/** Somebody who competes, as he is stored. */
export interface Competitor {
  id: CompetitorId;
  name?: string;
  avatar?: string;
  amount: number;
  player?: true;
  /** A placeholder, until a real player's profile takes its place. */
  fake?: true;
  /** A rival's strength, from 0 to 10. */
  force?: number;
  /** Meanwhile a rival scores nothing. */
  sleep?: { s: number; f: number };
  /** When the amount last changed. */
  event?: number;
}

/** Numbers and texts are different ids. */
export function readId(value: unknown): CompetitorId | undefined {
  return typeof value === 'string' || typeof value === 'number' ? value : undefined;
}

export function readCompetitor(entry: unknown): Competitor | undefined {
  if (!isRecord(entry)) return undefined;
  const fields = new RecordFields(entry);
  const id = readId(entry.id);
  if (id === undefined) return undefined;
  const sleep = isRecord(entry.sleep) ? new RecordFields(entry.sleep) : undefined;
  const [s, f] = [sleep?.number('s'), sleep?.number('f')];
  return {
    id,
    name: fields.text('name'),
    avatar: readAvatar(entry.avatar),
    amount: fields.number('amount') ?? 0,
    player: fields.flag('player') || undefined,
    fake: fields.flag('fake') || undefined,
    force: fields.number('force'),
    sleep: s === undefined || f === undefined ? undefined : { s, f },
    event: fields.number('event'),
  };
}

/** The best first; of equals the player, then whoever had as much earlier. */
export function compareCompetitors(a: Competitor, b: Competitor): number {
  if (a.amount !== b.amount) return b.amount - a.amount;
  if (a.player || b.player) return a.player ? -1 : 1;
  return (a.event ?? 0) - (b.event ?? 0);
}
