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
