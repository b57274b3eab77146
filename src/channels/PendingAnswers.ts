/**
 * What the game has asked the app or page around it and waits for, by the kind of the question. Each question is
 * answered once, and an answer that nobody waits for is dropped.
 */
export class PendingAnswers<Answers extends Record<string, unknown[]>> {
  private readonly callbacks: { [Kind in keyof Answers]?: (...answer: Answers[Kind]) => void } = {};

  /** A newer question takes the place of an older one of its kind, which nobody answers any more. */
  expect<Kind extends keyof Answers>(kind: Kind, callback: (...answer: Answers[Kind]) => void): void {
    this.callbacks[kind] = callback;
  }

  answer<Kind extends keyof Answers>(kind: Kind, ...answer: Answers[Kind]): void {
    const callback = this.callbacks[kind];
    delete this.callbacks[kind];
    callback?.(...answer);
  }
}
