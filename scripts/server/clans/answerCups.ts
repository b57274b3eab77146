import { ONE_MINUTE } from '../../../src/engine/util/intervals.ts';

/** Plays for the script; his stars grow with the time. */
export interface ScriptedRival {
  id: string;
  name: string;
  avatar?: string;
  /** Stars a minute. */
  pace: number;
}

/** One cup follows the other. */
export interface CupState {
  /** When the first one began. */
  begin: number;
  duration: number;
  pause: number;
  rivals: readonly ScriptedRival[];
  /** Under which the player takes part. */
  playerId: string;
  /** His stars, by the names of the cups. */
  stars: Record<number, number>;
}

/** What the server would say. It goes on counting for a cup that the player knows, even when it is over. */
export function answerCups(
  state: CupState,
  question: { start?: number; delta?: number },
  now: number,
): object {
  const { begin, duration, pause, rivals, playerId, stars } = state;
  const period = duration + pause;
  const current = 1 + Math.floor((now - begin) / period);
  // The player may know one of an earlier visit.
  const start = Math.min(question.start ?? current, current);
  const passed = now - begin - (start - 1) * period;
  if (question.start === undefined && passed >= duration) return {};
  stars[start] = (stars[start] ?? 0) + (question.delta ?? 0);
  const minutes = Math.min(passed, duration) / ONE_MINUTE;
  const participants = [
    ...rivals.map(({ id, name, avatar, pace }) => ({ id, name, avatar, amount: Math.floor(pace * minutes) })),
    { id: playerId, amount: stars[start]! },
  ].sort((a, b) => b.amount - a.amount);
  return {
    ...{ start, participantId: playerId, time: Math.max(0, duration - passed) },
    ...{ stars: stars[start], participants },
  };
}
