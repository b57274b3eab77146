import type { Spine } from '../../framework/ui/views/Spine.ts';

export interface ComicsStage {
  /** Played once when the stage begins. */
  showAnimation?: string;
  /** Repeated after it. */
  idleAnimation?: string;
  /** For how many phrases the stage lasts; one when not given. */
  dialogueStages?: number;
}

/** Leads one skeleton from stage to stage while persons talk. */
export class ComicsPlayer {
  private stage = -1;
  private comics: ComicsStage | undefined;
  /** Phrases that are left in the stage. */
  private dialogueStages = 0;
  private inAnimation = false;

  constructor(
    private readonly stages: readonly ComicsStage[],
    private readonly animation: Pick<Spine, 'setAnimation' | 'setCompleteListener'>,
  ) {}

  /** Somebody says the next phrase. After the last stage its picture stays. */
  onChangeStage(): void {
    if (this.dialogueStages < 1) {
      this.next();
      this.dialogueStages = this.comics?.dialogueStages ?? 1;
    }
    this.dialogueStages--;
  }

  private next(): void {
    this.stage++;
    const comics = this.stages[this.stage];
    if (!comics) return;
    this.comics = comics;
    this.runAnimation(comics);
  }

  private runAnimation({ showAnimation, idleAnimation }: ComicsStage): void {
    this.inAnimation = showAnimation !== undefined;
    if (showAnimation) {
      this.animation.setAnimation(0, showAnimation);
      this.animation.setCompleteListener(() => this.completeShowAnimation());
    } else if (idleAnimation) this.animation.setAnimation(0, idleAnimation, true);
  }

  private completeShowAnimation(): void {
    const idle = this.comics?.idleAnimation;
    if (!this.inAnimation || !idle) return;
    this.inAnimation = false;
    this.animation.setCompleteListener();
    this.animation.setAnimation(0, idle, true);
  }
}
