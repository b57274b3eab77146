/*
 * Lets the player shorten a worker's job, and picks its contents by two questions: whether time
 * can be paid for in coins, and whether the worker's speed-up bonus is active. The unit is
 * remembered at construction, and isAtWork compares it with the worker's present one before a
 * payment or any other action. The buttons end in finish, which acts only while the job still runs
 * and then closes the window. A countdown made along with the timer row closes it when the time is
 * up.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { Button, type ButtonType } from '../../../framework/ui/Button.ts';
import { UseGoldButton } from '../../../framework/ui/buttons/UseGoldButton.ts';
import { wrapWithPadding } from '../../../framework/ui/kit/arrange.ts';
import { ALIGN_START, HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { type Items, Layout } from '../../../framework/ui/Layout.ts';
import { fitLines } from '../../../framework/ui/text/fitLines.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { createMessage } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { calcSpeedUpPrice } from '../../game/speedUpPrice.ts';
import { SPEEDUP_BONUS_TIME, type Worker } from '../../workers/Worker.ts';
import { createTimer } from './createTimer.ts';

/** What the window asks of a worker. */
export type BusyWorker = Pick<
  Worker,
  | 'unit'
  | 'getTimeLeft'
  | 'getFullJobTime'
  | 'isSpeedUpBonusActive'
  | 'speedUp'
  | 'speedUpForVideo'
  | 'completeAssignment'
>;

/** Shortens a worker's job for gold, coins or an advert; at a building site he can also be called off. */
export class SpeedUpWindow extends Window {
  /**
   * Kept apart from worker.unit, which may change while the window is open; isAtWork compares the
   * two.
   */
  private readonly unit: BusyWorker['unit'];
  /** Time can be paid for in coins; this is what the window is about then. */
  private readonly inCoins = mirvane.missionManager.hasBoostTime();

  constructor(private readonly worker: BusyWorker) {
    super();
    this.unit = worker.unit;
  }

  protected override onWindowLoaded(): void {
    const { inCoins } = this;
    mirvane.meta.showControlsWhileFocused(inCoins ? 'MenuBarCoinsItem' : 'MenuBarGoldItem');
    super.onWindowLoaded({
      name: 'SpeedUpWindow',
      title: 'SpeedUpWindow.title',
      person: { role: 'worker', skin: mirvane.skins.getSlot('bonusWorkerPersonSkin') },
      content: Layout.create(this.createItems(), {
        direction: VERTICAL,
        margin: styles.SpeedUpWindow.margin,
        x: 0,
      }),
      closeButton: !inCoins,
      notCloseByTouchInShadow: inCoins,
    });
    // The job may be over by the time the window has loaded, and then it closes again at once.
    if (!this.isAtWork()) this.close();
  }

  /** The job may end, or begin anew at another unit, while the player thinks. */
  private isAtWork(): boolean {
    const { worker, unit } = this;
    // The test for undefined matters: without it, a worker who had no unit at the start and has
    // none now would pass as the same.
    return unit !== undefined && worker.unit === unit && worker.getTimeLeft() > 0;
  }

  private createItems(): Items {
    const { button_blue, button_green } = styles.UI.Button.Images;
    const { worker } = this;
    if (this.inCoins) {
      // In coins mode the window has neither a close button nor closing by a touch beside it, so
      // this button is the way to decline. Its action is empty because finish closes the window
      // anyway.
      const refusal = this.createButton('SpeedUpWindow.nothanks', () => {});
      const buttons = createRow([this.createPriceButton(button_green), refusal]);
      return [this.createTimerRow(), createText('SpeedUpWindow.coinsText'), buttons];
    }
    if (!worker.isSpeedUpBonusActive())
      return [createText('SpeedUpWindow.text'), this.createTimerRow(), this.createPriceButton(button_blue)];
    // With less time left, either button ends the job, and there is nothing to explain.
    const isLong = worker.getTimeLeft() > parseInterval(SPEEDUP_BONUS_TIME);
    const watch = this.createButton(`##${textKey('Watch')}`, () => worker.speedUpForVideo());
    // With much time left each button has its own hint. Otherwise the hints are false, the columns
    // hold just the buttons, and the general text stands at the top instead.
    const choice = createRow([
      createColumn(this.createPriceButton(button_blue), isLong && 'SpeedUpWindow.rubyHint'),
      createOr(),
      createColumn(watch, isLong && 'SpeedUpWindow.watchHint'),
    ]);
    return [!isLong && createText('SpeedUpWindow.text'), this.createTimerRow(), choice];
  }

  private createTimerRow(): Node {
    const { worker, unit } = this;
    const { timer, stop } = styles.SpeedUpWindow;
    // Starts from the time left at this moment and runs on its own, so a later change to the
    // worker's job does not move it; the checks in isAtWork ask the worker himself.
    const countdown = new CountDown(worker.getTimeLeft(), {
      onFinish: this.createListener(() => this.close()),
    });
    const callOff = Button.create({
      ...stop,
      type: styles.UI.Button.Images.button_red,
      content: new Sprite(frame('buttons', 'stop_icon_png')),
      onClicked: () => this.finish(() => worker.completeAssignment()),
    });
    const clock = createTimer(countdown, timer.width, worker.getFullJobTime());
    // Calling off is offered only where the unit has a Buildable component; elsewhere the clock
    // stands alone in the row.
    return Layout.create([clock, unit?.findComponent('Buildable') && callOff], {
      direction: HORIZONTAL,
      margin: timer.margin,
      y: 0,
    });
  }

  /**
   * The price is taken from the time left when the button is made and stays the same while the
   * window is open.
   */
  private createPriceButton(type: ButtonType): Node {
    const { worker, unit } = this;
    return UseGoldButton.create({
      ...styles.SpeedUpWindow.button,
      type,
      price: calcSpeedUpPrice(worker.getTimeLeft()),
      canCoins: true,
      eventName: EVENTS.SPENT.SPEED_UP,
      source: unit,
      // The job may have ended a moment ago: then there is nothing left to pay for.
      filter: () => !this.closed && this.isAtWork(),
      onClicked: () => this.finish(() => worker.speedUp()),
    });
  }

  private createButton(text: string, action: () => void): Node {
    return Button.create({
      ...styles.SpeedUpWindow.button,
      type: styles.UI.Button.Images.button_blue,
      text,
      onClicked: () => this.finish(action),
    });
  }

  /**
   * The common end of the buttons. A second press after closing does nothing, and a press after
   * the job has ended skips the action but still closes. The action runs before the closing, so it
   * finds the window open.
   */
  private finish(action: () => void): void {
    if (this.closed) return;
    if (this.isAtWork()) action();
    this.close();
  }
}

function createText(key: string): Node {
  const { width, height } = styles.SpeedUpWindow.text;
  const text = createMessage(key, width);
  text.fitTo(width, height);
  return text;
}

function createRow(items: Items): Node {
  const { margin } = styles.SpeedUpWindow.buttons;
  return Layout.create(items, { direction: HORIZONTAL, margin, align: ALIGN_START });
}

/** A button, and above it what it does. */
function createColumn(button: Node, hint: string | false): Node {
  // The margin is for the layout; what is left, 340 by 100, is the box into which the hint must
  // fit.
  const { margin, ...box } = styles.SpeedUpWindow.hint;
  const text = hint ? generateOnlyText(hint, styles.FONTS.WINDOW_SMALL_TEXT) : undefined;
  if (text) fitLines(text, box);
  return Layout.create([text, button], { direction: VERTICAL, margin, x: 0 });
}

/** As high as the buttons on its sides. */
function createOr(): Node {
  const { height } = styles.SpeedUpWindow.button;
  const text = generateOnlyText(textKey('or'), styles.FONTS.WINDOW_TEXT);
  // Half of the spare height goes above and half below: a text 50 high beside buttons of 110 gets
  // 30 on each side. A text higher than the buttons gets 0, never a negative padding.
  const room = Math.max(0, height - text.height) / 2;
  return wrapWithPadding(text, { top: room, bottom: room });
}
