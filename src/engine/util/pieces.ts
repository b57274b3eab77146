/** Work that stops after each piece, so that frames can be drawn between them. */
export type Pieces<Result = void> = Generator<undefined, Result>;

/** Does all that is left of it. */
export function finish<Result>(work: Pieces<Result>): Result {
  let piece = work.next();
  while (!piece.done) piece = work.next();
  return piece.value;
}
