import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';

/** Somebody who takes part, or his clan. */
export interface Participant {
  id: string;
  name?: string;
  /** A picture, or the number of a clan's emblem. */
  avatar?: string;
  amount: number;
}

/** How the server sees the cup. */
export interface CupReply {
  /** Names the cup. */
  start: number;
  /** The player among the participants. */
  participantId?: string;
  /** Milliseconds until it ends. */
  time: number;
  /** Those of the player that are counted. */
  stars: number;
  /** The best first. */
  participants: readonly Participant[];
}

/** Nothing when there is no cup for the player now. */
export function readCupReply(reply: unknown): CupReply | undefined {
  if (!isRecord(reply)) return undefined;
  const fields = new RecordFields(reply);
  const start = fields.number('start');
  if (!start) return undefined;
  return {
    start,
    participantId: fields.text('participantId'),
    time: Math.max(0, fields.number('time') ?? 0),
    stars: fields.number('stars') ?? 0,
    participants: (fields.records('participants') ?? []).flatMap((record) => readParticipant(record) ?? []),
  };
}

function readParticipant(record: Record<string, unknown>): Participant | undefined {
  const fields = new RecordFields(record);
  const id = fields.text('id');
  if (id === undefined) return undefined;
  return {
    id,
    name: fields.text('name'),
    avatar: fields.text('avatar'),
    amount: fields.number('amount') ?? 0,
  };
}
