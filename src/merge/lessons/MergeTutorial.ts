import { getRunningScene } from '../../boot/base/runningScene.ts';
import { runCleaners } from '../../engine/cleaners.ts';
import { EventEmitter } from '../../engine/EventEmitter.ts';
import type { Point } from '../../engine/geometry.ts';
import { host, type TimerId } from '../../engine/host.ts';
import { once } from '../../engine/util/callbacks.ts';
import { toArray } from '../../engine/util/collections.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { BaseWindow } from '../../framework/ui/windows/BaseWindow.ts';
import { Equals } from '../../map2d/unitKeys.ts';
import { boardViews } from '../../map2d/view/boardViews.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { AdviceMove } from '../advice/AdviceMove.ts';
import { UNITS_SHOP_WINDOW } from '../advice/isWindowOnTop.ts';
import { cellOf } from '../advice/logics/MergeAdviceBaseLogic.ts';
import {
  BUILD,
  BUY_FREE_UNIT,
  CLICK_UNIT,
  COMPLETE_MINING,
  ENTER_UNITS_SHOP,
  HARVEST,
  MERGE,
  MINE,
  REFILL,
  SPAWN,
  SPEED_UP,
} from '../game/events.ts';
import type { Merge } from '../game/Merge.ts';
import type { QuestEvent } from '../quests/Quest.ts';
import { type MergeLesson, MergeTutorials, type TutorialStep } from './MergeTutorials.ts';

/** The board, as a control of the interface. */
const BOARD = 'map2d';
/** A breath between two steps. */
const PAUSE = 300;
/** Milliseconds between two looks whether a step can still be done, and how many in vain end the lesson. */
const LOOK = 5000;
const LOST_LOOKS = 4;
const SHOP_STEPS = [BUY_FREE_UNIT, ENTER_UNITS_SHOP];

interface Judgement {
  /** The event has to concern the targets of the step. */
  affected: true;
  /** The events that end it, when not only its own. */
  types?: readonly string[];
}

/** Steps that end differently than with any event of their name. */
const TYPES: Readonly<Record<string, Judgement>> = {
  [MERGE]: { affected: true },
  [SPAWN]: { affected: true },
  [REFILL]: { affected: true },
  [HARVEST]: { affected: true },
  [CLICK_UNIT]: { affected: true },
  // The work may also come to its end by itself.
  [SPEED_UP]: { affected: true, types: [SPEED_UP, COMPLETE_MINING, MINE, BUILD] },
  // The closing shop ends it.
  [BUY_FREE_UNIT]: { affected: true, types: [] },
};

interface TutorialEvents {
  showTutorialStep: [step: TutorialStep, move: AdviceMove | undefined];
  finishTutorialStep: [];
}

/**
 * Leads the player through lessons, step by step: points at a move, says why, and goes on when he has done it and the
 * board is at rest.
 */
export class MergeTutorial extends EventEmitter<TutorialEvents> {
  /** How long there may be nothing to show before the lesson is given up. */
  static readonly WAIT_MOVE = '10 seconds';

  step: TutorialStep | undefined;
  /** Waiting for their turn. */
  private fresh: MergeLesson[] = [];
  private running: MergeLesson | undefined;
  /** The steps with which lessons go on that are not over. */
  private readonly nextSteps = new Map<MergeLesson, number>();
  private runningIndex = 0;
  private stepFinished = false;
  private readyForNextStep = false;
  /** The rest of the lesson is skipped. */
  private finished = false;
  private finishAllTimeout: TimerId | undefined;
  private openedWindow: BaseWindow | undefined;
  private onceStepCallback: (() => void) | undefined;
  private onceFinishTutorialStep: (() => void) | undefined;
  private onShowHintCallback: (() => void) | undefined;

  constructor(private readonly game: Merge) {
    super();
  }

  start(): this {
    this.load();
    mirvane.eventBus.on('gameEvent', (type, data) => this.onGameEvent(type, data), this);
    mirvane.windows.on('openWindow', () => this.onOpenWindow(), this);
    mirvane.windows.on('closeWindows', () => this.onCloseWindows(), this);
    mirvane.windows.on('missWindow', () => this.onMissWindow(), this);
    return this;
  }

  destructor(): void {
    runCleaners(this);
    host.clearTimeout(this.finishAllTimeout);
    if (this.isActive()) mirvane.meta.tutorialNoWindowsListener = undefined;
  }

  // ---- the record

  /** Whoever has left in the middle of a lesson learns the rest of it. */
  private load(): void {
    const { page, savedGame } = this.game;
    const stored = savedGame.lessons as Readonly<Record<string, unknown>> | undefined;
    for (const [name, lesson] of Object.entries(page.board.lessons)) {
      const next = Number(stored?.[name]);
      if (lesson.steps[next] && (next > 0 || lesson.filter?.(this.game) !== false))
        this.nextSteps.set(lesson, next);
    }
    this.fresh = [...this.nextSteps.keys()];
  }

  /** Those that begin anew with their quest need no record. */
  save(): object | undefined {
    let unfinished: object | undefined;
    for (const [name, lesson] of Object.entries(this.game.page.board.lessons)) {
      const next = this.nextSteps.get(lesson)!;
      if (lesson.steps[next] && !lesson.replayOnReload) unfinished = { ...unfinished, [name]: next };
    }
    return unfinished;
  }

  private goOnWith(lesson: MergeLesson, step: number): void {
    this.nextSteps.set(lesson, step);
    this.game.storeSave();
  }

  // ---- what others ask

  isActive(): readonly TutorialStep[] | undefined {
    return this.running?.steps;
  }

  getCurrentStepType(): string | undefined {
    return this.step?.type;
  }

  isFirstStep(): boolean {
    return this.runningIndex === 0;
  }

  isLastStep(): boolean {
    return this.runningIndex === (this.running?.steps.length ?? 0) - 1;
  }

  checkTypes(types: readonly string[]): boolean {
    return this.step !== undefined && types.includes(this.step.type);
  }

  /** Whether the step is about one of these units. */
  checkTargets(units: unknown): boolean {
    const targets = toArray(this.step?.targets) ?? [];
    return [units]
      .flat()
      .some((unit) =>
        targets.some(
          (target) => typeof target === 'object' && Equals(target, unit as Partial<UnitReference>),
        ),
      );
  }

  /** What the player can do now to go on. */
  findMove(): AdviceMove | undefined {
    return this.game.advice.findMove();
  }

  /** All units that the step still asks for. */
  listAsked(): Point[] {
    return this.game.advice.logics.flatMap((logic) => logic.listAvailableUnits()).map(cellOf);
  }

  /** During a lesson only the unit that it points at tells about itself. */
  isInfoAvailable({ x, y }: Point): boolean {
    if (!this.isActive()) return true;
    const cell = this.findMove()?.cells?.[0];
    return cell?.x === x && cell.y === y;
  }

  // ---- lessons that wait

  triggerTutorial(lesson: MergeLesson | undefined): void {
    if (!lesson || this.nextSteps.has(lesson)) return;
    this.fresh.push(lesson);
    this.goOnWith(lesson, 0);
    this.game.counter.trigger();
  }

  /** The first large building site is explained. */
  triggerBuildTutorial(unit: Parameters<Merge['workers']['findAssigned']>[0]): void {
    const isFirst = Equals(unit, { code: 'wood', stage: 2 }) && !mirvane.unitsLibrary.isOpened(unit);
    if (isFirst && !this.game.workers.findAssigned(unit)) this.triggerTutorial(MergeTutorials.build_wood_2);
  }

  processFresh(): void {
    if (mirvane.meta.isFocused() || this.game.map.dragging) return;
    const lesson = this.fresh.shift();
    if (lesson)
      mirvane.meta.displayIfFree({
        focus: 'StartTutorial',
        action: (done) => this.showTutorial(lesson, done),
      });
  }

  // ---- a lesson

  /** Where there is nothing to teach it goes on at once. */
  showTutorial(taught: MergeLesson | readonly TutorialStep[] | undefined, done: () => void): void {
    if (!taught) {
      done();
      return;
    }
    const lesson = 'steps' in taught ? taught : { steps: taught };
    const first = this.nextSteps.get(lesson) ?? 0;
    this.fresh = this.fresh.filter((other) => other !== lesson);
    this.finished = false;
    this.running = lesson;
    this.game.advice.stopHint();
    boardViews.info.close();
    const finish = () => {
      this.running = undefined;
      this.nextSteps.delete(lesson);
      this.game.storeSave();
      done();
    };
    const play = lesson.steps.map((step, index) => (next: () => void) => {
      if (this.finished || index < first) next();
      else this.showTutorialStep(step, index, next);
    });
    mirvane.meta.compound(finish, play);
  }

  showTutorialStep(step: TutorialStep, index: number, done: () => void): void {
    const { advice } = this.game;
    const { meta } = mirvane;
    meta.tutorialNoWindowsListener = () => {
      const scene = getRunningScene();
      if (scene) meta.setEventNodes([scene]);
    };
    meta.tutorialNoWindowsListener();
    this.step = step;
    this.runningIndex = index;
    this.goOnWith(this.running!, index);
    this.onceStepCallback = once(done);
    this.onceFinishTutorialStep = once(() => this.finishTutorialStep());
    meta.hideAllControls();
    meta.showControlsWhileFocused([BOARD, ...(toArray<string>(step.controls) ?? [])]);
    advice.setLogic(step.type, step);

    const show = once(() => this.showStep(step));
    const mayCome = step.wait !== undefined || !step.targets || advice.findMove() !== undefined;
    if (!advice.hasHints() || !mayCome) {
      show();
      return;
    }
    this.giveUpAfter(parseInterval(step.wait ?? MergeTutorial.WAIT_MOVE));
    this.onShowHintCallback = show;
    advice.startHint();
  }

  /** Nothing is shown to a player who drags something or has put the phone away: that time does not count. */
  private giveUpAfter(wait: number): void {
    this.finishAllTimeout = host.setTimeout(() => {
      if (this.game.advice.isHeldBack()) this.giveUpAfter(wait);
      else this.finishAll();
    }, wait);
  }

  /** What has nothing to point at is over. */
  private showStep(step: TutorialStep): void {
    const { advice } = this.game;
    host.clearTimeout(this.finishAllTimeout);
    const move = advice.findMove();
    if (!advice.hasHints() || (step.targets && !move)) this.runOnceFinishTutorialStep();
    else {
      this.trigger('showTutorialStep', step, move);
      this.watchMove();
    }
  }

  /** What the step is about may be sold or merged away: then nothing that the player does would end it. */
  private watchMove(lostLooks = 0): void {
    const { advice, counter } = this.game;
    this.finishAllTimeout = host.setTimeout(() => {
      const isLost =
        !advice.isHeldBack() && !counter.isActive() && !mirvane.windows.isActive() && !advice.findMove();
      if (isLost && lostLooks + 1 === LOST_LOOKS) this.finishAll();
      else this.watchMove(isLost ? lostLooks + 1 : 0);
    }, LOOK);
  }

  /** A hint is seen. */
  onShowHint(): void {
    if (this.isActive()) this.onShowHintCallback?.();
  }

  // ---- the end of a step

  private onGameEvent(type: string, { affected, unit }: QuestEvent = {}): void {
    const { step } = this;
    if (!this.isActive() || !step || this.stepFinished) return;
    const judgement = TYPES[step.type];
    if (!(judgement?.types ?? [step.type]).includes(type)) return;
    if (step.allMoves && this.game.advice.findMove()) return;
    const concerned = affected ?? (type === COMPLETE_MINING ? unit : undefined);
    if (judgement && concerned && !this.checkTargets(concerned)) return;
    this.wantNextStep();
  }

  private wantNextStep(): void {
    this.stepFinished = true;
    this.goOnWith(this.running!, this.runningIndex + 1);
    if (this.game.counter.isActive()) this.readyForNextStep = true;
    else this.runOnceFinishTutorialStep();
  }

  /** The board is at rest. */
  nextStep(): void {
    if (!this.readyForNextStep) return;
    this.readyForNextStep = false;
    this.runOnceFinishTutorialStep();
  }

  runOnceFinishTutorialStep(): void {
    this.onceFinishTutorialStep?.();
  }

  private finishTutorialStep(): void {
    const { advice, counter } = this.game;
    const { meta } = mirvane;
    meta.tutorialNoWindowsListener = undefined;
    advice.stopHint();
    meta.hideControlsWhileFocused(BOARD);
    if (this.finished || this.isLastStep()) this.runNextStep();
    else counter.setTimeout(() => this.runNextStep(), PAUSE);
  }

  finishAll(): void {
    this.finished = true;
    this.runOnceFinishTutorialStep();
  }

  private runNextStep(): void {
    const { step, onceStepCallback } = this;
    this.trigger('finishTutorialStep');
    if (!this.isLastStep() && step?.controls) mirvane.meta.hideControlsWhileFocused(step.controls);
    host.clearTimeout(this.finishAllTimeout);
    this.step = undefined;
    this.stepFinished = false;
    this.readyForNextStep = false;
    this.runningIndex = 0;
    this.onShowHintCallback = undefined;
    this.onceStepCallback = undefined;
    onceStepCallback?.();
  }

  // ---- the shop on the board

  private onOpenWindow(): void {
    if (this.checkTypes(SHOP_STEPS)) this.openedWindow = mirvane.windows.currentWindow();
  }

  /** Without a network a lesson about a window would never end. */
  private onMissWindow(): void {
    if (this.isActive() && mirvane.bundleLoader.isCutOff) this.finishAll();
  }

  /** What the player wanted there, he knows by now. */
  private onCloseWindows(): void {
    const name = this.openedWindow?.name.toLowerCase();
    this.openedWindow = undefined;
    if (name === UNITS_SHOP_WINDOW && this.checkTypes(SHOP_STEPS)) this.finishAll();
  }
}
