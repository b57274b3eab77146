import type { Database } from './openDatabase.ts';

/** What every path has at hand. */
export interface Backend {
  db: Database;
  now(): number;
  /** Older games have to be updated. */
  version: string;
}

export interface Question {
  /** What follows the path's name, decoded: mostly the player's id. */
  rest: readonly string[];
  /** What came with the question. Nothing is known of it. */
  body: Readonly<Record<string, unknown>>;
  /** The header by which a player proves who he is. */
  authorization?: string;
}

/** Answers one path; what it returns goes back as JSON. */
export type Path = (question: Question, backend: Backend) => unknown;

/** By the beginnings of the paths, which end in "/". */
export type Paths = Readonly<Record<string, Path>>;

/** The question gets this status, with the message as its answer. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** A text of the question; an empty one where there is none. */
export function textOf(value: unknown): string {
  return typeof value === 'string' ? value : '';
}

/**
 * Players whom no network knows, and those of the Windows app, have only an id that nobody can guess. No one else may be
 * told it.
 */
export const isGuest = (player: string) => /^(__|device_)/.test(player);

/** Nobody acts in another player's name: for this he would need the token that the local networks give out. */
export function checkSender(player: string, token = ''): void {
  if (!player || (!isGuest(player) && token !== `local-${player}`)) throw new Refusal(403, 'Not signed in');
}
