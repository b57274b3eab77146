/**
 * For kits that tell how a dialogue has ended, and not which one. While an older one may still be answered, nobody can be
 * sure whose answer it is.
 */
export class DialogueAnswers<Answer extends unknown[]> {
  private unanswered = 0;
  private onAnswer: (...answer: Answer) => void = () => {};

  /** A dialogue opens. */
  expect(onAnswer: (isSure: boolean, ...answer: Answer) => void): void {
    const isSure = this.unanswered === 0;
    this.unanswered++;
    this.onAnswer = (...answer) => onAnswer(isSure, ...answer);
  }

  /** It has ended. */
  take(...answer: Answer): void {
    this.unanswered = Math.max(0, this.unanswered - 1);
    this.onAnswer(...answer);
  }

  /** Something is told of it beside its end, if at all. */
  hear(...answer: Answer): void {
    this.onAnswer(...answer);
  }
}
