import { host, type TimerId } from '../../../engine/host.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { Alarm } from '../../../framework/core/Alarm.ts';
import { mirvane } from '../../../mirvane.ts';
import type { LevelGame } from '../../game/LevelGame.ts';
import { BaseBooster } from '../BaseBooster.ts';

const STOP_ALARM = parseInterval('5 seconds');
const HINT = 'hint';

/** A booster that is used from a button while the level is played. Its hooks belong to that button. */
export abstract class Booster extends BaseBooster {
  /** Points the booster out to the player; answers whether it could. */
  onForceListener: () => boolean | undefined = () => false;
  onToggleArrowListener: (on: boolean) => void = () => {};
  onToggleTintListener: (on: boolean) => void = () => {};
  onExecuteListener: () => void = () => {};
  onDisableListener: () => void = () => {};
  onEnableListener: () => void = () => {};
  private readonly alarm = this.createAlarm();
  /** Somebody else has asked for the hint, and ends it. */
  protected isManual = false;
  private stopping: TimerId | undefined;

  /** What it does to the game. */
  protected abstract apply(target?: unknown): void;

  private createAlarm(): Alarm {
    const alarm = new Alarm();
    alarm.onChangeListeners.set('tint', (priority) => this.onToggleTintListener(priority > 0));
    alarm.onChangeListeners.set('arrow', (priority) => this.onToggleArrowListener(priority >= 1));
    return alarm;
  }

  override onGameStarted(game: LevelGame): void {
    super.onGameStarted(game);
    this.clear();
    this.watch(game);
  }

  /** Tells the player about the booster when he does not get on. */
  protected watch({ userStatus }: LevelGame): void {
    if (this.settings.disableForceOnInactive || !this.isForceAvailable()) return;
    userStatus.on('inactive_long', () => this.showForce());
  }

  showForce(): boolean {
    return this.isForceAvailable() && this.onForceListener() === true;
  }

  // ---- the hint that shines on the button

  startHint(isManual = false): void {
    host.clearTimeout(this.stopping);
    this.isManual ||= isManual;
    this.alarm.start(HINT);
  }

  stopHint(): void {
    host.clearTimeout(this.stopping);
    this.isManual = false;
    this.alarm.stop(HINT);
  }

  clear(): void {
    this.stopHint();
    this.alarm.clear();
  }

  protected onUserInactive(): void {
    if (this.isManual) return;
    this.startHint();
    this.stopping = host.setTimeout(() => this.stopHint(), STOP_ALARM);
  }

  protected onUserActive(): void {
    this.stopHint();
  }

  // ---- a press

  /** Whoever is being taught gets it for nothing. The press is over when `done` is called. */
  onPressed(done: () => void, isTaught = false): void {
    const { game } = this;
    if (game.outcome || game.counter.isActive()) {
      done();
      return;
    }
    if (isTaught && this.getAmount() === 0) this.setAmount(1);
    if (this.canExecute() || (mirvane.user.canTakeHard(this.getPrice()) && this.buy())) {
      this.execute();
      done();
      return;
    }
    done();
    // Opens the shop.
    this.buy();
  }

  execute(target?: unknown): void {
    this.apply(target);
    this.use();
    this.onExecuteListener();
  }
}
