/*
 * Draws the title, timer, table and buttons of one cup and keeps them in step with it. All that
 * depends on the cup's state goes through updateState, which runs after building, when the
 * countdown ends, when the cup reports a change and after a press. The main button has one handler
 * for playing, claiming and moving on; the cup's state at that moment decides which. While such an
 * action runs, updates are held back, and one is made at its end.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json } from '../../boot/resources/links.ts';
import { composed, textKey } from '../../boot/resources/names.ts';
import type { Size } from '../../engine/geometry.ts';
import { applyHover, onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { CupTableView } from '../../features/hud/tables/CupTableView.ts';
import { createTableView } from '../../features/hud/tables/createTableView.ts';
import { DailyCupRow } from '../../features/hud/tables/DailyCupRow.ts';
import type { Opener } from '../../framework/core/Metha.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HelpButton } from '../../framework/ui/buttons/HelpButton.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, SCALE_ANIMATION, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { CountDown } from '../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../framework/ui/views/CountDownView.ts';
import { makeHideable } from '../../framework/ui/views/HideHandler.ts';
import { GuideWindow } from '../../merge/ui/guides/GuideWindow.ts';
import { mirvane } from '../../mirvane.ts';
import type { Cup } from './Cup.ts';
import { DailyCupLeadersWindow } from './DailyCupLeadersWindow.ts';

const RULES = 'DailyCupRulesWindow';
// The window of guides puts these together.
composed(['title', 'description', 'firstStage', 'secondStage', 'thirdStage'], (part) => `${RULES}.${part}`);
composed([RULES.toLowerCase()], (bundle) => json(bundle, 'guide_stages'));

/**
 * Gives back a click handler; nothing is created until the click, and the window opens through
 * displayIfFree rather than directly.
 */
const openInFlow = (focus: string, open: Opener) => () =>
  mirvane.meta.displayIfFree({ focus, action: (done) => mirvane.meta.openWindow(done, open) });

/** How the cup stands, and the one thing that the player can do about it now. */
export class DailyCupView extends Node {
  private readonly countDown = new CountDown(undefined, { onFinish: () => this.updateState() });
  private timer!: CountDownView;
  private finishedText!: Node;
  private playButton!: Button;
  private noConnectionInfo!: Node;
  /** What the button has begun goes on. */
  private animationRunning = false;

  constructor(private readonly cup: Cup) {
    super();
  }

  override build(): void {
    const { cup } = this;
    const { margin, topMargin } = styles.DailyCupView;
    const top = Layout.create([this.createTitle(), this.createTimer(), this.createTable()], {
      ...{ direction: VERTICAL, margin: topMargin, x: 0 },
    });
    const buttons = this.createButtons();
    const column = Layout.create([top, buttons], { direction: VERTICAL, margin, x: 0 });
    this.setContentSize(column.getContentSize());
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(column).setPosition(this.width / 2, this.height / 2);
    // Read after the layout has placed the buttons, since the hidden position is counted from the
    // shown one: y of 60 in a view 800 high gives -340.
    Object.assign(buttons, { hidePosition: { x: buttons.x, y: buttons.y - this.height / 2 } });
    this.addControl('dailyCupTop', makeHideable<Node>(top, SCALE_ANIMATION));
    this.addControl('dailyCupButtons', makeHideable<Node>(buttons, VERTICAL));
    // Needed before the first updateState, which sets its visibility. It is added with 1 so that
    // it lies over the column.
    this.noConnectionInfo = this.createNotice('InternetConnectionError', styles.DailyCupView.connection);
    this.addChild(this.noConnectionInfo, 1).setPosition(this.width / 2, this.height / 2);
    this.updateState();
    // Not forced, so the cup asks the server just where its config names the current scene, and
    // not while another question is open.
    cup.reload();
    // The cup has a single slot for this listener: a newer view of the same cup takes it over from
    // the older one.
    cup.onChangedView = this.createListener(() => this.updateState());
    this.addCleaner(() => this.countDown.remove());
  }

  /**
   * Registering and removing are paired here, so that a control does not stay registered after its
   * view is gone.
   */
  private addControl(name: string, control: ReturnType<typeof makeHideable<Node>>): void {
    mirvane.meta.registerControl(name, control);
    this.addCleaner(() => mirvane.meta.removeControl(name));
  }

  // ---- its parts

  private createTitle(): Node {
    const { title } = styles.DailyCupView;
    const plate = createScale9Sprite(frame('daily_cup', 'daily_cup_title_bg_png'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(title.width, title.height);
    const text = plate.addChild(generateOnlyText('Cups.daily.title', styles.FONTS.DAILY_CUP_TITLE_TEXT));
    text.fitTo(title.text.width);
    text.setPositionRound(title.text);
    return plate;
  }

  private createNotice(text: string, { width, height, padding }: Size & { padding: number }): Node {
    const plate = createScale9Sprite(frame('daily_cup', 'timer_bg_png'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(width, height);
    const label = plate.addChild(generateOnlyText(text, styles.FONTS.WHITE_TEXT));
    label.setHorizontalAlignment('center');
    // The padding counts on both sides in width but once in height: a plate of 300 by 80 with
    // padding 20 leaves the text 260 by 60.
    label.setWrapWidth(width - 2 * padding);
    label.fitTo(width - 2 * padding, height - padding);
    label.setPosition(width / 2, height / 2);
    return plate;
  }

  /** The time left, and at the same place that there is none. */
  private createTimer(): Node {
    const { timer, finished } = styles.DailyCupView;
    const box = new Node();
    box.setContentSize(timer.width, timer.height);
    box.setAnchorPoint(0.5, 0.5);
    this.timer = CountDownView.create(this.countDown, {
      font: styles.FONTS.DAILY_CUP_TIMER_TEXT,
      background: { frame: frame('daily_cup', 'timer_bg_png'), ...timer.background },
    });
    this.finishedText = this.createNotice('Cups.daily.finished', {
      ...finished,
      padding: finished.padding.x,
    });
    // Both lie at the same centre, and updateState shows exactly one of them.
    for (const node of [this.timer, this.finishedText])
      box.addChild(node).setPosition(box.width / 2, box.height / 2);
    return box;
  }

  private createTable(): Node {
    const { cup } = this;
    // The rows are listed inside the callback, so each table made by it has the stars and places
    // of that moment.
    return CupTableView.create(cup, () =>
      createTableView(mirvane.cupsTopTable!, cup.type, cup.listParticipants(), {
        height: styles.DailyCupView.tableHeight,
        createRow: (record, clickableArea) => DailyCupRow.create(record, { clickableArea }, cup),
      }),
    );
  }

  private createButtons(): Node {
    const { button, buttonsMargin, leaders } = styles.DailyCupView;
    const help = HelpButton.create(
      openInFlow(RULES, () => new GuideWindow({ name: RULES, title: 'DailyCupRulesWindow.title' }).open()),
    );
    this.playButton = Button.create({ ...button, text: textKey('Play'), onClicked: () => this.press() });
    const icon = new Sprite(frame('daily_cup', 'daily_cup_leaders_icon_png'));
    fitToBox(icon, leaders);
    applyHover(icon);
    onClick(
      icon,
      openInFlow('DailyCupLeadersWindow', () => new DailyCupLeadersWindow().open()),
    );
    return Layout.create([help, this.playButton, icon], {
      direction: HORIZONTAL,
      margin: buttonsMargin,
      y: 0,
    });
  }

  // ---- how it stands

  updateState(): void {
    const { cup, playButton } = this;
    // A cup changes state in the middle of an action, for instance when a reward is received.
    // Without this the button would change its text too early; the end of the press makes up for
    // the skipped update.
    if (this.animationRunning) return;
    const isRunning = cup.isRunning();
    // A reward is looked for once the cup no longer runs, so Claim and Play cannot both apply.
    const isDue = !isRunning && cup.getReward() !== undefined;
    // isFinished is also true for a pending cup, hence isActive. If the time is up but the state
    // is still running, none of the three holds: the button reads Play and stays disabled until
    // the server's answer changes the state.
    const isOver = !isRunning && !isDue && cup.isActive() && cup.isFinished();
    this.timer.visible = isRunning;
    this.finishedText.visible = !isRunning;
    if (isRunning) {
      // Set anew from the cup at each update, since every answer of the server may move the end.
      this.countDown.resetTimeLeft(cup.getTimeLeft());
      this.timer.refresh();
    }
    playButton.setString(isDue ? textKey('Claim') : isOver ? textKey('Next') : textKey('Play'));
    const isConnected = cup.hasConnection();
    this.noConnectionInfo.visible = !isConnected;
    // Without a connection the button is off even while the cup runs.
    if (isConnected && (isRunning || isDue || isOver)) playButton.enable();
    else playButton.disable();
  }

  private press(): void {
    if (this.animationRunning) return;
    // Clears the flag before updating, as updateState would otherwise return at once.
    const end = this.createListener(() => {
      this.animationRunning = false;
      this.updateState();
    });
    // The steps run in order: the second waits until act calls next, then frees the button. The
    // flag is raised in act and not here, so a press whose steps never start does not block the
    // view.
    mirvane.meta.displayIfFree({
      focus: 'PlayDailyCup',
      actions: [
        (next) => this.act(next),
        (next) => {
          end();
          next();
        },
      ],
    });
  }

  private act(done: () => void): void {
    const { cup } = this;
    this.animationRunning = true;
    // Asks the cup again instead of relying on the button's text, in the same order as
    // updateState: playing, then the reward, then the next cup.
    if (cup.isRunning()) cup.wantsToPlay(done);
    else if (cup.getReward()) cup.receiveReward(done);
    else {
      // For a finished cup whose participants are not yet known, next asks the server again, as a
      // reward may be due. Otherwise the cup becomes pending, and the button stays disabled until
      // a new one is known.
      if (cup.isActive() && cup.isFinished()) cup.next();
      // Does not wait for the server; its answer reaches the view later through onChangedView.
      done();
    }
  }
}
