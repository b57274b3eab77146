/*
 * Gives rewards to the player as the window opens, shows them, and lets the counters follow when
 * it closes. The grant and the request to save come before the window loads, so neither depends on
 * it. isWaiting covers the time from the grant to the landing: the flight, onClose or deleteSelf
 * ends it, whichever comes first, and the others then leave the follow-ups alone. A doubling may
 * arrive on either side of that moment and is handled differently for each.
 */
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import { composed, textKey } from '../../boot/resources/names.ts';
import { mirvane } from '../../mirvane.ts';
import { DoubleRewardButton } from '../ui/buttons/DoubleRewardButton.ts';
import { fitToBox } from '../ui/kit/arrange.ts';
import { VERTICAL } from '../ui/kit/constants.ts';
import { getSafeArea } from '../ui/kit/scene.ts';
import { generateOnlyText } from '../ui/kit/texts.ts';
import { type Items, Layout, reshapeAround } from '../ui/Layout.ts';
import { runPendingChangeSize } from '../ui/windows/runPendingChangeSize.ts';
import { Window } from '../ui/windows/Window.ts';
import type { TitleText } from '../ui/windows/WindowTitle.ts';
import type { RewardOptions } from './Reward.ts';
import { type RewardMap, RewardsList } from './RewardsList.ts';
import { RewardsListComponent } from './RewardsListComponent.ts';
import { saveSoon } from './saveSoon.ts';

/**
 * One record serves both sides: the window reads its texts and sound from it, and a list built
 * from a map gets it as the options of its rewards.
 */
export interface RewardWindowOptions extends RewardOptions {
  title?: string | TitleText;
  name?: string;
  /** Above the rewards. */
  text?: string;
  /** What the player can share. */
  shareId?: string;
  sound?: string;
  /** An advert doubles them. */
  canDouble?: boolean;
}

export type CupKind = 'daily' | 'weekly' | 'clan';
const CUPS = ['daily', 'weekly', 'clan'] as const;
const cupTitle = composed(CUPS, (cup) => `Cups.${cup}.title`);
const cupText = composed(CUPS, (cup) => `Cups.${cup}.reward`);

/** Milliseconds that the player has for each reward before he may go on. */
const LOOK = 300;

/**
 * Gives rewards as it opens, if the player has not got them yet, shows them one after another, and lets them fly to
 * their counters as it closes.
 */
export class RewardWindow extends Window {
  readonly reward: RewardsList;
  /** They are in the player's record, and the counters do not show it yet. */
  private isWaiting = true;
  /**
   * Keeps getButtons from offering the advert again if the doubling came before the buttons were
   * made.
   */
  private isDoubled = false;
  private rewardsList!: RewardsListComponent;
  private content!: Layout;

  constructor(
    rewards: RewardMap | RewardsList,
    private readonly options: RewardWindowOptions = {},
  ) {
    super();
    // A ready list keeps the options it was made with, so an onFinish passed here reaches the
    // rewards only when they come as a map.
    this.reward = rewards instanceof RewardsList ? rewards : new RewardsList(rewards, options);
  }

  static createStarChestWindow(map: RewardMap): RewardWindow {
    return new RewardWindow(map, { title: 'StarChestRewardWindow.title', name: 'starchestrewardwindow' });
  }

  static createCupsWindow(map: RewardMap, cup: CupKind): RewardWindow {
    return new RewardWindow(map, { title: cupTitle(cup), name: 'cupsrewardwindow', text: cupText(cup) });
  }

  static createMiniGameWindow(map: RewardMap): RewardWindow {
    return new RewardWindow(map, {
      title: 'MiniGameRewardWindow.title',
      name: 'minigamerewardwindow',
      text: 'MiniGameRewardWindow.text',
      canDouble: true,
    });
  }

  static createWardRobeWindow(map: RewardMap): RewardWindow {
    return new RewardWindow(map, { title: { text: textKey('WardrobePrizeRewardTitle') } });
  }

  override open(): this {
    // Has to come before super.open, which may still have scripts and pictures to wait for. The
    // player owns the rewards from this line on.
    this.reward.receiveRewards();
    // Asked for in the same turn as the grant, so that a claim saved by the caller in that turn is
    // stored along with the rewards.
    saveSoon();
    return super.open();
  }

  override listBundles(): readonly string[] {
    return this.reward.listBundles();
  }

  protected override onWindowLoaded(): void {
    const { options, reward } = this;
    // The list comes first: createContent puts it into the layout, and the close button's delay is
    // counted from it, 900 milliseconds for three rewards.
    this.rewardsList = this.createList();
    this.content = this.createContent();
    super.onWindowLoaded({
      title: options.title ?? 'RewardWindow.title',
      name: options.name ?? 'rewardwindow',
      content: this.content,
      noBackground: true,
      tapToContinue: true,
      closeButtonDelay: LOOK * this.rewardsList.getRewardsAmount(),
      shareId: options.shareId ?? (reward.isBigReward() ? 'reward' : undefined),
      showSound: options.sound ?? url('main', 'reward_window_effect'),
      buttons: this.getButtons(),
    });
    // Starts once the base class has received the content that holds the list.
    this.rewardsList.showUp();
  }

  private createList(): RewardsListComponent {
    const { iconDimensions, unitHeight, margin, textMargin } = styles.RewardWindow;
    const list = RewardsListComponent.create(this.reward, {
      font: styles.FONTS.REWARD_WINDOW_AMOUNT_TEXT,
      iconDimensions,
      iconWrap: { height: unitHeight },
      margin,
      textMargin,
      shine: true,
    });
    // A long row of rewards is fitted to the safe width, so it does not run off a narrow screen.
    fitToBox(list, { width: getSafeArea().width });
    return list;
  }

  private createContent(): Layout {
    const { text } = this.options;
    const { width, margin } = styles.RewardWindow.text;
    const label = text ? generateOnlyText(text, styles.FONTS.REWARD_WINDOW_TEXT) : undefined;
    label?.setHorizontalAlignment('center');
    // Wraps at the width from the styles, or at the safe area's where the screen is narrower.
    label?.setWrapWidth(Math.min(width, getSafeArea().width));
    // What comes last is drawn over the light of the rewards.
    return Layout.create([this.rewardsList, label], { direction: VERTICAL, reversed: true, margin, x: 0 });
  }

  private getButtons(): Items {
    const isReady =
      this.options.canDouble && !this.isDoubled && mirvane.adsLimits.state('DOUBLE_MINI_GAME') === 'ready';
    // An empty list means no button. The limits are asked when the buttons are made, so an advert
    // that becomes ready later does not add one.
    return isReady ? [DoubleRewardButton.create(() => this.doubleReward())] : [];
  }

  /** An advert was watched for it, perhaps until after the window had closed. */
  doubleReward(): void {
    // Gives again what its type allows to double and raises the shown values: 30 gold become 60,
    // while 20 coins stay 20.
    this.reward.doubleRewards();
    this.isDoubled = true;
    mirvane.adsLimits.watch('DOUBLE_MINI_GAME');
    saveSoon();
    // The counters have already been set going, so no later closing will tell them of the second
    // grant. It has to be done here.
    if (!this.isWaiting) {
      this.reward.onAnimationFinished();
      return;
    }
    // Another advert would bring nothing.
    if (this.buttons) this.buttons.visible = false;
    // The list shows the values from before the doubling. A new one takes its position among the
    // items, and the text beside it stays the same node.
    const before = this.rewardsList;
    this.rewardsList = this.createList();
    this.content.setItems(this.content.children.map((item) => (item === before ? this.rewardsList : item)));
    reshapeAround(this.rewardsList);
  }

  // ---- closing

  override beforeCloseAnimation(done: () => void): void {
    // Out of a window that is not seen nothing can fly.
    if (!this.isWaiting || !this.isCurrent()) {
      // isWaiting is still set when nothing has flown, so finish lets the counters follow once
      // onClose or deleteSelf is reached.
      done();
      return;
    }
    // Cleared before the flight, because each landing reward runs its own follow-up. Otherwise
    // finish would run them all again when the window closes.
    this.isWaiting = false;
    this.pointsAtBars = true;
    // `done` is handed to the flight, so the window goes on closing after the last picture has
    // arrived.
    this.rewardsList.receiveRewardsAnimation(done);
  }

  override onClose(): void {
    this.finish();
    runPendingChangeSize();
  }

  override deleteSelf(): void {
    // Covers a window that is removed without being closed. After onClose, or after a flight, this
    // does nothing.
    this.finish();
    super.deleteSelf();
  }

  /** Nothing flies: the counters follow at once. */
  private finish(): void {
    if (!this.isWaiting) return;
    // Cleared before the follow-ups run, so that one of them closing or deleting this window
    // cannot start them a second time.
    this.isWaiting = false;
    this.reward.onAnimationFinished();
  }
}
