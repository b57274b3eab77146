import { logEvent } from '../../boot/logEvent.ts';

/** Lists the steps of a game type's tutorial. */
export interface TutorialSteps<Game> {
  setGame(game: Game): void;
  /** Each step calls `nextStep` when the player has done it. */
  listSteps(nextStep: () => void): ((game: Game) => void)[];
}

function nothing(): void {}

/** Leads the player through the steps of a tutorial, one after another. */
export class Tutorial<Game> {
  onStartedListener: () => void = nothing;
  onFinishedListener: () => void = nothing;
  private readonly steps: ((game: Game) => void)[];
  private step = 0;
  private running = false;
  private game: Game | undefined;

  constructor(private readonly tutorialSteps: TutorialSteps<Game>) {
    this.steps = tutorialSteps.listSteps(() => this.nextStep());
  }

  setGame(game: Game): void {
    this.game = game;
    this.tutorialSteps.setGame(game);
  }

  start(): void {
    this.running = true;
    this.setStep(0);
    this.onStartedListener();
  }

  stop(): void {
    this.running = false;
    this.step = this.steps.length;
  }

  isRunning(): boolean {
    return this.running;
  }

  setStep(index: number): void {
    this.step = index;
    if (index >= this.steps.length) this.running = false;
    if (this.running) {
      logEvent(`tutorial_step_${index + 1}`, { step: index });
      if (index === 0) logEvent('tutorial_begin');
    } else {
      this.onFinishedListener();
      logEvent('tutorial_complete', { step: index });
    }
    this.remindStep();
  }

  nextStep(): void {
    if (this.running) this.setStep(this.step + 1);
  }

  /** Runs the current step again. */
  remindStep(): void {
    if (this.running) this.steps[this.step]!(this.game!);
  }
}
