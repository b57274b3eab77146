/*
 * Makes the player wait out a countdown in a window, or pay gold to skip it, and then calls
 * onReward; any other end calls onCancel. The level is read from storage when the window is
 * constructed, and the duration, the price and the bar all follow from it. Time run out and
 * payment meet in reward(), which stores the next level and silences both callbacks before it
 * closes the window. Closing and cleanup both pass through endUnpaid(), so a window that goes
 * without a reward cancels just once.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { json } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { host } from '../../../engine/host.ts';
import type { Node } from '../../../engine/Node.ts';
import { ONE_DAY, parseInterval } from '../../../engine/util/intervals.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { PersonsLibrary } from '../../../framework/ui/persons/PersonsLibrary.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';

const BASE_DURATION = parseInterval('12 seconds');
const LEVEL_DURATION = parseInterval('2 seconds');
/** The waiting time grows by a level with each visit, and shrinks by one after so long a pause. */
const LEVEL_INTERVAL = parseInterval('300 seconds');
/** Gold for a second. */
const SKIP_SECOND_PRICE = 1 / 7;
const SKIP_WHEN_NO_SOFT_SECOND_PRICE = 1.25;

/** Percent of the bar. */
const BEGUN = 10;
const FULL = 100;

/**
 * Takes the place of a callback that has been used up, so that it can be called again without
 * effect.
 */
function silent(): void {}

/** Who has paid a lot sees no adverts. He waits a little, longer each time, or pays to go on. */
export class VIPRewardedWindow extends Window {
  /**
   * Read once, so the countdown, the price and the level saved at the end agree even if another
   * LEVEL_INTERVAL passes while the window is open.
   */
  private readonly level = loadLevel();
  /**
   * The same role names the bundle to load and the person to show, so the two cannot differ.
   */
  private readonly role = PersonsLibrary.getPerson('king') ? 'king' : 'hero';
  private wait: CountDown | undefined;
  private bar!: ScaledProgressBar;

  constructor(
    private onReward: () => void,
    private onCancel: () => void,
  ) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['vip_window', `person_${this.role}`];
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'VIPRewardedWindow',
      title: 'VIPRewardedWindow.title',
      content: this.createContent(),
      noBackground: true,
      person: { role: this.role, emotion: 'happy' },
    });
    mirvane.meta.showControlsWhileFocused('MenuBarGoldItem');
  }

  private calcDuration(): number {
    return BASE_DURATION + LEVEL_DURATION * this.level;
  }

  private calcPrice(): number {
    const isMerge = mirvane.config.type === 'merge';
    const price = isMerge ? SKIP_SECOND_PRICE : SKIP_WHEN_NO_SOFT_SECOND_PRICE;
    // The duration is in milliseconds, the price is for a second. At level 0 a merge game asks
    // round(12 / 7) = 2 and another game round(12 * 1.25) = 15; at level 4 the wait is 20 seconds
    // and the prices are 3 and 25.
    return Math.round((this.calcDuration() / 1000) * price);
  }

  private createContent(): Node {
    const { margin, description, noteWidth } = styles.VIPRewardedWindow;
    const { VIPREWARDEDWINDOW_DESCRIPTION_TEXT, VIPREWARDEDWINDOW_NOTE_TEXT } = styles.FONTS;
    const icon = new Spine(json('vip_window', 'vip_icon_json'));
    icon.setIdle('animation');
    const text = generateOnlyText('VIPRewardedWindow.description', VIPREWARDEDWINDOW_DESCRIPTION_TEXT);
    text.setHorizontalAlignment('center');
    text.setWrapWidth(
      mirvane.wideMode.mode === WideMode.VERTICAL ? description.verticalWidth : description.width,
    );
    const { paymentsHistory } = mirvane;
    // With 36 hours left the note says 2 days; it does not go above 30.
    const left = (paymentsHistory.getVIPExpireDate() ?? host.now()) - host.now();
    const note = generateOnlyText('VIPRewardedWindow.note', VIPREWARDEDWINDOW_NOTE_TEXT, {
      price: paymentsHistory.calculateMinimalVipSum(),
      remaining: Math.min(30, Math.ceil(left / ONE_DAY)),
    });
    note.setHorizontalAlignment('center');
    note.setWrapWidth(noteWidth);
    return Layout.create([icon, text, this.createProgress(), this.createButtons(), note], {
      direction: VERTICAL,
      margin,
      x: 0,
    });
  }

  private createProgress(): Node {
    // Building the content again keeps the countdown that is already running; only the bar and the
    // timer view are new.
    this.wait ??= new CountDown(this.calcDuration(), { owner: this, onFinish: () => this.finish() });
    const bar = ScaledProgressBar.Types.vip.create();
    this.bar = bar;
    bar.setLength(styles.VIPRewardedWindow.bar.width);
    const timer = CountDownView.create(this.wait, { font: styles.FONTS.VIPREWARDEDWINDOW_TIMER_TEXT });
    bar.addChild(timer, 1);
    timer.setPositionRound({ x: { align: 'center' }, y: { align: 'center' } });
    return bar;
  }

  /** The bar goes on from where the time has come. */
  override onShow(): void {
    super.onShow();
    const left = this.wait!.getTimeLeft();
    // With 3 of 12 seconds left this is 100 - 90 * 3000 / 12000 = 77.5. A full wait begins at
    // BEGUN, so the bar does not look empty. The countdown and the bar must exist by now, which
    // createProgress() sees to.
    this.bar.setPercentage(FULL - ((FULL - BEGUN) * left) / this.calcDuration());
    // The bar moves for just the time that is left, without easing, so it is full when the
    // countdown ends.
    this.bar.animatedChange(FULL, { time: left / 1000, easing: false });
  }

  private createButtons(): Node {
    const { button_red: red } = styles.UI.Button.Images;
    const { width, height, margin } = styles.VIPRewardedWindow.buttons;
    const price = this.calcPrice();
    const skip = Button.create({
      ...{ width, height },
      text: `${Messages.get(textKey('Skip'))} $$${price}`,
      disabled: !mirvane.user.canTakeHard(price),
      onClicked: () => this.skip(price),
    });
    const cancel = Button.create({
      ...{ width, height },
      type: red,
      text: textKey('Cancel'),
      onClicked: () => this.close(),
    });
    return Layout.create([skip, cancel], { direction: HORIZONTAL, margin, y: 0 });
  }

  private skip(price: number): void {
    // When the payment does not go through, the window stays and the countdown goes on.
    if (mirvane.user.spendHard(EVENTS.SPENT.SKIP_VIP, price)) this.reward();
  }

  private finish(): void {
    // Time that runs out on a closed window neither counts as watched nor pays.
    if (this.closed) return;
    mirvane.playSession.inc(EVENTS.STATS.VIP_REWARDED_WATCHED);
    this.reward();
  }

  private reward(): void {
    // Kept aside because the fields are silenced before the call. Whatever onReward() does to the
    // window, and the close() after it, then finds no cancel left to run.
    const { onReward } = this;
    // Paying gold raises the level just as waiting does. A cancelled wait does not come here and
    // leaves the level and its time alone.
    DataLoader.save(DataLoaderTypes.VIP_LEVEL, { l: this.level + 1, t: host.now() });
    this.onReward = silent;
    this.onCancel = silent;
    onReward();
    this.close();
  }

  override onClose(): void {
    this.endUnpaid();
  }

  /** It may also go with its scene. */
  override cleanup(): void {
    super.cleanup();
    this.endUnpaid();
  }

  private endUnpaid(): void {
    const { onCancel } = this;
    this.onCancel = silent;
    onCancel();
  }
}

/**
 * A level is lost for every whole LEVEL_INTERVAL since the last reward. Level 3 saved 11 minutes
 * ago gives 3 - floor(660 / 300) = 1, and the result does not fall below 0.
 */
function loadLevel(): number {
  const stored = DataLoader.loadFields(DataLoaderTypes.VIP_LEVEL);
  // A saved time that lies ahead of the clock counts as no pause; a negative one would raise the
  // level. With nothing stored the level is 0 anyway.
  const passed = Math.max(0, host.now() - (stored?.number('t') ?? 0));
  return Math.max(0, (stored?.number('l') ?? 0) - Math.floor(passed / LEVEL_INTERVAL));
}
