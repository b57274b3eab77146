import { getRunningScene } from '../../boot/base/runningScene.ts';
import { system } from '../../boot/native/system.ts';
import { loadingHooks } from '../../boot/resources/loadingHooks.ts';
import { isPlayableAdvert } from '../../boot/shortcuts.ts';
import { director } from '../../engine/Director.ts';
import { engineHooks } from '../../engine/hooks.ts';
import { host, type TimerId } from '../../engine/host.ts';
import type { Touch } from '../../engine/input/Touch.ts';
import { hover } from '../../engine/listeners.ts';
import type { Node } from '../../engine/Node.ts';
import { once } from '../../engine/util/callbacks.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import type { Rumble } from '../../levelgames/rounds/Rumble.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import { WaitWindow } from '../ui/windows/WaitWindow.ts';
import type { Step } from './ActionPlayer.ts';
import type { MainObject, MainSceneClass, PlayOptions } from './mainObject.ts';

/** Opens a window. Where its scripts are `late`, the answer does. */
export type Opener = () => unknown;

/** Shows or hides a control of the interface; at once when that is asked for. */
export type ControlListener = (isShown: boolean, immediate?: boolean) => void;
export type ControlNode = Node & { toggle: ControlListener };

/** A piece of the interface's life that nothing else may interrupt. */
export interface Flow {
  /** Its name. */
  focus: string;
  action?: Step;
  /** Run one after another, in place of `action`. */
  actions?: readonly Step[];
  /** The controls that stay visible. */
  control?: string | readonly string[];
  /** Asked before the flow starts. */
  filter?(): boolean;
}

/** A node that takes input whatever happens. */
type AlwaysOn = Node & { alwaysOn?: boolean };

const UPDATE_DELAY = 100;
/** Seconds in which a step may leave the player nothing to touch. What it waits for does not come any more. */
const LONGEST_STEP = 30;
/** Whoever waits for a network, and says so, may take so many times as long. */
const PATIENCE = 4;
/** One touch asks for every listener on its way: activity is told once for all of them. */
const ACTIVITY_PERIOD = 100;
/** Milliseconds in which the player has seen a window. */
const SEEN = 300;

/** By the number of the type: its name in the configuration, its main scene and its main object. */
const TYPES = [
  { meta: 'hose', scene: 'HoseScene', object: 'hose' },
  { meta: 'farm', scene: 'FarmScene', object: 'farm' },
  { meta: 'homefix', scene: 'HomefixScene', object: 'home' },
  { meta: 'shortmeta', scene: 'ShortMetaScene', object: 'shortmeta' },
  { meta: 'simple', scene: 'SimpleMainScene', object: 'simple' },
  { meta: 'none', scene: 'MergeScene', object: 'none' },
  { meta: 'rorodov', scene: 'RorodovScene', object: 'rorodov' },
] as const;

/** Without anything around the levels, nothing follows from having played one. */
export const NoMetha: MainObject = { gamePlayed() {} };

function listOf(names: string | readonly string[] = []): readonly string[] {
  return typeof names === 'string' ? [names] : names;
}

/**
 * Lets one flow of the interface run at a time. A flow takes the focus under a name, runs its steps and frees the
 * focus. Meanwhile no other flow starts, controls that it does not name are hidden, and only the nodes that its
 * current step allows take touches.
 */
export class Metha {
  static readonly HOSE = 0;
  static readonly FARM = 1;
  static readonly HOMEFIX = 2;
  static readonly SHORTMETA = 3;
  static readonly SIMPLE = 4;
  static readonly NONE = 5;
  static readonly RORODOV = 6;

  /** The name of the flow that runs. From the beginning it is start-up. */
  focus: string | false = 'initialize';
  locked = false;
  /** Controls that stay visible in the running flow. */
  controls: string[] = [];
  controlsVisible = true;
  readonly onControlsListeners = new Map<string, ControlListener>();
  /** What each control was last told. */
  readonly lastControlsVisible = new Map<string, boolean>();
  /** The nodes that take input in the running flow. */
  eventNodes: readonly Node[] = [];
  private eventNodesTime = 0;
  inputDisabled = false;
  /** What an error in the running flow leads to, when freeing the focus would not let the player go on. */
  onFlowFailed: (() => void) | undefined;
  /** Called whenever no window is left. */
  tutorialNoWindowsListener: (() => void) | undefined;
  /** Lets the scheduled features have their turn. */
  onFocusLostListenerPlacements: () => void = () => {};

  /** A step of the running flow is at work: what it begins belongs to that flow. */
  isInStep = false;

  /** Tells a flow from an earlier one of the same name. */
  private flow = 0;
  private readonly pendingListeners: (() => void)[] = [];
  private onceUnlocked: (() => void)[] = [];
  /** Steps that end when no window is open any more. */
  private onceNoWindowsListeners: (() => void)[] = [];
  /** A window that was asked for in the running flow still waits for its scripts. */
  private isOpening = false;
  private triggerTimeout: TimerId | undefined;
  private updateTimeout: TimerId | undefined;
  private lastActive = Number.NEGATIVE_INFINITY;
  /** End the steps that are at work, each within the one before. */
  private endSteps: (() => void)[] = [];
  /** Seconds in which the step has left the player nothing to touch. */
  private closedFor = 0;

  /** From now on the running flow decides which nodes take input. */
  start(): this {
    engineHooks.mayTakeInput = (node, touch) => this.checkEventNode(node, touch);
    director.on('afterUpdate', (seconds) => this.watchStep(seconds), this);
    return this;
  }

  // ---- flows

  /** Starts the flow, unless another one runs: then it is dropped, not kept for later. */
  displayIfFree(flow: Flow): void {
    if (this.isFocused() || flow.filter?.() === false) return;
    const { focus, action, actions = action ? [action] : [] } = flow;
    this.grabFocus(focus, flow);
    this.compound(() => this.freeFocus(focus), actions);
  }

  /** Starts the flow in place of the running one, which ends before its next step. */
  distract(flow: Flow): void {
    if (!this.isFocused()) this.debugMessage(`Distract without focus! ${flow.focus}`);
    if (this.focus === flow.focus) {
      this.debugMessage(`Distract same focus!${flow.focus}`);
      return;
    }
    this.focus = false;
    this.displayIfFree(flow);
  }

  /** Starts the flow at once, whether one runs or not. What a window opens while it closes takes this way. */
  displayNow(flow: Flow): void {
    if (this.isFocused()) this.distract(flow);
    else this.displayIfFree(flow);
  }

  displayWhenFreeFocus(flow: Flow): void {
    this.whenFreeFocus(() => this.displayIfFree(flow));
  }

  whenFreeFocus(callback: () => void): void {
    if (this.isFocused()) this.pendingListeners.push(callback);
    else callback();
  }

  /**
   * The way to open a window in a flow: `action: (done) => meta.openWindow(done, () => new MapWindow().open())`.
   * The step ends when no window is left, and at once when none has opened, whatever the reason.
   */
  openWindow(done: () => void, open: Opener): void {
    const { windows } = mirvane;
    const before = [...windows.list];
    this.runOpener(open, () => {
      if (!this.isOpening && windows.list.every((window) => before.includes(window))) done();
      else this.onceNoWindowsListeners.push(done);
    });
  }

  /** Opens a window that may come at any time: in the flow that runs, or else in one of its own. */
  openAnytime(focus: string, open: Opener, control?: Flow['control']): void {
    if (this.isFocused()) this.runOpener(open, () => {});
    else this.displayIfFree({ focus, control, action: (done) => this.openWindow(done, open) });
  }

  /** A window whose scripts are still to come holds the game until then. */
  private runOpener(open: Opener, onOpened: () => void): void {
    let late: unknown;
    try {
      late = open();
    } catch (error) {
      throwAsync(error);
    }
    if (!(late instanceof Promise)) {
      onOpened();
      return;
    }
    const { flow } = this;
    const isAskedFor = mirvane.windows.isAskedFor();
    const wait = loadingHooks.openWaitWindow();
    this.isOpening = true;
    const goOn = (next: Opener) => {
      wait?.close();
      if (!this.isFocused() || this.flow !== flow) return;
      this.isOpening = false;
      this.runOpener(next, onOpened);
      mirvane.windows.notifyLater();
    };
    late.then(goOn, (error) => {
      if (mirvane.bundleLoader.isCutOff) {
        goOn(() => mirvane.windows.miss(isAskedFor));
        return;
      }
      throwAsync(error);
      goOn(() => loadingHooks.openRestartWindow({ canGoOn: true }));
    });
  }

  /** The windows have gone. Who opened one from another goes on first, and may open the next. */
  onNoWindows(): void {
    if (this.isOpening) return;
    while (!mirvane.windows.isActive()) {
      const goOn = this.onceNoWindowsListeners.pop();
      if (!goOn) break;
      goOn();
    }
    this.tutorialNoWindowsListener?.();
  }

  /** Runs steps for as long as the focus stays where it is. An error in one of them ends their flow. */
  compound(
    onDone: () => void,
    steps: readonly Step[],
    index = 0,
    focus: string | false = this.focus,
    flow = this.flow,
  ): void {
    // Steps that began outside of any flow belong to the one that runs by now.
    const owner = focus || this.focus;
    const ownFlow = focus ? flow : this.flow;
    if (this.focus !== owner || this.flow !== ownFlow) return;
    if (this.locked) {
      this.onceUnlocked.push(() => this.compound(onDone, steps, index, owner, ownFlow));
      return;
    }
    const step = steps[index];
    let isOver = false;
    const goOn: () => void = once(() => {
      isOver = true;
      const { endSteps } = this;
      if (endSteps.includes(goOn)) endSteps.length = endSteps.indexOf(goOn);
      this.compound(onDone, steps, index + 1, owner, ownFlow);
    });
    try {
      if (step) {
        this.setEventNodes([]);
        this.closedFor = 0;
        // One that takes no callback never ends.
        if (step.length > 0) this.endSteps.push(goOn);
        else this.endSteps = [];
        this.runStep(() => step(goOn));
      } else onDone();
    } catch (error) {
      throwAsync(error);
      if (!isOver && this.focus === owner && this.flow === ownFlow) this.endFailedFlow(owner);
    }
  }

  private runStep(step: () => void): void {
    const before = this.isInStep;
    this.isInStep = true;
    try {
      step();
    } finally {
      this.isInStep = before;
    }
  }

  /** Nobody is stuck behind something that was lost on its way: the flow goes on without it. */
  private watchStep(seconds: number): void {
    const window = mirvane.windows?.currentWindow();
    const isOpen = this.eventNodes.length > 0 || (window && !window.closed) || hover.disabled;
    const passed = WaitWindow.isShown() ? seconds / PATIENCE : seconds;
    // The start and a change of scenes have their own way out.
    const endStep = this.endSteps.at(-1);
    const isWatched = endStep && !this.onFlowFailed && !this.locked && !isOpen;
    this.closedFor = isWatched ? this.closedFor + passed : 0;
    if (this.closedFor < LONGEST_STEP) return;
    this.closedFor = 0;
    throwAsync(`A step of ${this.focus} did not end`);
    if (window) window.deleteSelf();
    else endStep!();
  }

  private endFailedFlow(focus: string | false): void {
    // Whoever has begun it rests as if its window had not come.
    mirvane.windows?.trigger('missWindow');
    if (this.onFlowFailed) this.onFlowFailed();
    else if (focus) this.freeFocus(focus);
  }

  /** Sequences stop before their next step. */
  lock(): void {
    if (this.locked) this.debugMessage('metha already locked');
    this.locked = true;
  }

  unlock(): void {
    if (!this.locked) this.debugMessage('metha was not locked');
    this.locked = false;
    const waiting = this.onceUnlocked;
    this.onceUnlocked = [];
    // One of them may lock again: the others then wait anew.
    for (const goOn of waiting) goOn();
  }

  isLocked(): boolean {
    return this.locked;
  }

  isFocused(): boolean {
    return this.focus !== false;
  }

  grabFocus(name: string, { control }: Pick<Flow, 'control'> = {}): void {
    if (this.isFocused())
      this.debugMessage(`Want to grab focus: ${name} focus is already given: ${this.focus}`);
    console.log(`Grab focus: ${name}`);
    host.clearTimeout(this.triggerTimeout);
    this.focus = name;
    this.endSteps = [];
    this.flow++;
    this.onFlowFailed = undefined;
    this.onceNoWindowsListeners = [];
    this.isOpening = false;
    this.controls = [...listOf(control)];
    this.setControlsVisible(false);
    mirvane.restoreProgress?.update();
  }

  freeFocus(name: string): void {
    if (!this.isFocused()) this.debugMessage(`Want to free focus: ${name} focus is already free!`);
    if (this.focus !== name) {
      console.log(`Wrong focus clearing: ${this.focus} > ${name}`);
      return;
    }
    console.log(`Focus freed: ${name}`);
    this.focus = false;
    this.endSteps = [];
    this.setControlsVisible(true);
    host.clearTimeout(this.triggerTimeout);
    this.triggerTimeout = host.setTimeout(() => this.trigger(), 0);
    mirvane.restoreProgress?.update();
    mirvane.bundleLoader.clearUnusedResources();
  }

  /** Whoever waited for the focus has it now, in order, and then the scheduled features. */
  trigger(): void {
    while (!this.isFocused()) {
      const next = this.pendingListeners.shift();
      if (!next) {
        this.onFocusLostListenerPlacements();
        return;
      }
      try {
        next();
      } catch (error) {
        throwAsync(error);
      }
    }
  }

  /** Somebody did not keep to the rules of the focus. */
  debugMessage(message: string): void {
    if (mirvane.config.debugMode && !system.isNative) throw new Error(message);
    throwAsync(message);
  }

  // ---- controls

  registerControl(name: string, control: ControlListener | ControlNode): void {
    const listener: ControlListener =
      typeof control === 'function' ? control : control.createListener(control.toggle);
    if (mirvane.gameModes.noControls) {
      host.setTimeout(() => listener(false), 0);
      return;
    }
    this.onControlsListeners.set(name, listener);
    this.lastControlsVisible.set(name, false);
    listener(false, true);
    if (this.isControlWanted(name)) this.tellControl(name, true);
  }

  removeControl(name: string): void {
    this.onControlsListeners.delete(name);
    this.lastControlsVisible.delete(name);
  }

  /** Short flows do not make the controls flicker. */
  setControlsVisible(value: boolean): void {
    this.controlsVisible = value;
    host.clearTimeout(this.updateTimeout);
    this.updateTimeout = host.setTimeout(() => this.updateControlsVisibility(), UPDATE_DELAY);
  }

  updateControlsVisibility(): void {
    for (const name of [...this.onControlsListeners.keys()]) {
      const wanted = this.isControlWanted(name);
      if (wanted !== this.lastControlsVisible.get(name)) this.tellControl(name, wanted);
    }
  }

  showControlsWhileFocused(names: string | readonly string[], immediate?: boolean): void {
    for (const name of listOf(names)) {
      if (this.isFocused() && !this.controls.includes(name)) {
        this.controls.push(name);
        if (!this.lastControlsVisible.get(name)) this.tellControl(name, true, immediate);
      } else if (immediate) this.onControlsListeners.get(name)?.(true, true);
    }
  }

  hideControlsWhileFocused(names: string | readonly string[]): void {
    if (!this.isFocused()) return;
    for (const name of listOf(names)) {
      if (!this.controls.includes(name)) continue;
      this.controls = this.controls.filter((other) => other !== name);
      if (this.lastControlsVisible.get(name) !== false) this.tellControl(name, false);
    }
  }

  hideAllControls(): void {
    const names = this.controls;
    this.controls = [];
    if (!this.isFocused()) return;
    for (const name of names) if (this.lastControlsVisible.get(name) !== false) this.tellControl(name, false);
  }

  isControlEnabled(names?: string | readonly string[]): boolean {
    if (!this.isFocused() && !mirvane.gameModes.noControls) return true;
    return listOf(names).some((name) => this.controls.includes(name));
  }

  private isControlWanted(name: string): boolean {
    return this.controlsVisible || this.controls.includes(name);
  }

  private tellControl(name: string, isShown: boolean, immediate?: boolean): void {
    this.lastControlsVisible.set(name, isShown);
    this.onControlsListeners.get(name)?.(isShown, immediate);
  }

  // ---- input

  /** Whether the node may take a touch now. Asking counts as activity of the player. */
  checkEventNode(node: Node, touch?: Touch): boolean {
    this.notifyActive();
    if ((node as AlwaysOn).alwaysOn) return true;
    if (this.inputDisabled) return false;
    if (!this.isFocused()) return true;
    const [first] = this.eventNodes;
    if (!first) return false;
    const scene = getRunningScene();
    if (first === scene) return true;
    if (touch && this.isTooEarly(touch)) return false;
    for (let each: Node | null = node; each; each = each.parent)
      if (this.eventNodes.includes(each) || each === scene?.toolMenu || each === scene?.snapshotBar)
        return true;
    return false;
  }

  /**
   * Nobody means a window that he has not seen yet: the second tap of a double tap neither buys in what the first one has
   * opened, nor closes it. Somebody who taps on steadily has seen it by then.
   */
  private isTooEarly({ firstTapTime, startTime }: Touch): boolean {
    const since = this.eventNodesTime;
    const isClockSetBack = since > host.now();
    return !isClockSetBack && firstTapTime < since && startTime < since + SEEN;
  }

  private notifyActive(): void {
    const now = host.now();
    if (Math.abs(now - this.lastActive) < ACTIVITY_PERIOD) return;
    this.lastActive = now;
    mirvane.playSession.notifyActive();
    mirvane.eventBus.trigger('notifyActive');
  }

  setEventNodes(nodes: readonly Node[]): void {
    this.eventNodes = nodes;
    this.eventNodesTime = host.now();
  }

  disableInput(value: boolean): void {
    this.inputDisabled = value;
  }

  // ---- what is around the levels

  getType(): number {
    const { meta } = mirvane.config;
    if (isPlayableAdvert()) return Metha.NONE;
    return Math.max(
      TYPES.findIndex((type) => type.meta === meta),
      Metha.HOSE,
    );
  }

  getMainScene(): MainSceneClass {
    const name = isPlayableAdvert() ? 'PlayableAdsScene' : TYPES[this.getType()]!.scene;
    const scene = mirvane.mainScenes[name];
    if (!scene) throw new Error(`No main scene ${name}`);
    return scene;
  }

  getMainObject(): MainObject {
    return mirvane.mainObjects?.[TYPES[this.getType()]!.object] ?? NoMetha;
  }

  /** Starts the next level from the main screen, or leads to new energy. */
  wantsToPlay(done: () => void, options: PlayOptions = {}): void {
    const { levelDoors } = mirvane;
    const main = this.getMainObject();
    if (!levelDoors) done();
    else if (levelDoors.lacksLife()) this.openWindow(done, () => levelDoors.openLivesShop());
    else if (main.knockoutGame?.wantsToPlay) main.knockoutGame.wantsToPlay(done, options);
    else levelDoors.start(done, main.chooseLevel?.(options) ?? {});
  }

  wantsToReplay(done: () => void, options: PlayOptions & { level: Level }): void {
    const { levelDoors } = mirvane;
    if (!levelDoors?.hasBoostersBefore()) options.level.play(done, options);
    else if (options.building) this.getMainObject().wantsToReplay?.(done, options);
    else this.openWindow(done, () => levelDoors.openLevelStart(options));
  }

  getRumble(): Rumble | undefined {
    return mirvane.knockout;
  }

  stopRumble(): void {
    mirvane.knockout = undefined;
  }
}
