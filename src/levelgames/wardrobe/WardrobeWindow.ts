/*
 * Shows the wardrobe mission as a scrolling table of costumes under a banner with the hero and the
 * time left. The content is built once on loading from the mission logic's current stage, and that
 * stage decides whether a row shows a tick, a progress bar with an offer to buy, or a task still
 * to come. Building the table also remembers the row to look at, and onShow uses it up for one
 * slow scroll from the top. Help, play and a successful purchase close the window first, so the
 * rows are not redrawn in place.
 */
import { getRunningScene } from '../../boot/base/runningScene.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame, json } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { Button } from '../../framework/ui/Button.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { ScaledProgressBar } from '../../framework/ui/ScaledProgressBar.ts';
import { DIR_VERTICAL, SCROLLS, ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { Timer } from '../../framework/ui/views/Timer.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { costumeIcon, prices, prizes, stages } from './costumes.ts';
import { createHeroBox } from './createHeroBox.ts';
import type { WardRobeMissionLogic } from './WardRobeMissionLogic.ts';
import { WardrobeRulesWindow } from './WardrobeRulesWindow.ts';

/** Seconds for each row on the way to the one that counts. */
const PER_ROW = 0.5;
/**
 * Seconds for which the top of the table stays in view before the scroll begins.
 */
const LOOK = 0.2;
const FUTURE = 80;

/** All costumes, the last one at the top, and how far the hero is. */
export class WardrobeWindow extends Window {
  static readonly stages = stages;
  static readonly prices = prices;
  static readonly prizes = prizes;

  private readonly banner = new Node();
  private stagesScroll!: ScrollView;
  /** The row that the player is to see; none once he has. */
  private needScroll: Node | undefined;

  constructor(private readonly mission: Mission) {
    super();
  }

  /**
   * The cast is not checked at run time: the window must be given a mission whose logic is that of
   * the wardrobe.
   */
  private get logic(): WardRobeMissionLogic {
    return this.mission.logic as WardRobeMissionLogic;
  }

  override listBundles(): readonly string[] {
    return ['wardrobe_window', 'minigame'];
  }

  protected override onWindowLoaded(): void {
    // Inside a running game there is no level to start, so the button says OK and only closes the
    // window.
    const isGame = getRunningScene()?.isGame === true;
    const { button_red: type } = styles.UI.Button.Images;
    const text = isGame ? 'OK' : textKey('Play');
    super.onWindowLoaded({
      name: 'wardrobewindow',
      content: this.generateContent(),
      help: () => this.openRules(),
      button: { ...styles.WardrobeWindow.button, type, text, onPressed: () => this.play(isGame) },
    });
  }

  private play(isGame: boolean): void {
    const { meta } = mirvane;
    this.close();
    if (isGame) return;
    meta.distract({ focus: 'WardrobePlayButtonPressed', action: (done) => meta.wantsToPlay(done) });
  }

  private openRules(): void {
    this.close();
    // The rules window opens the record's view when it closes, so the player comes back from it to
    // a new window rather than to this one.
    const open = () => new WardrobeRulesWindow(this.mission).open();
    mirvane.meta.openAnytime('WardrobeRulesWindow', open);
  }

  // ---- its parts

  generateContent(): Node {
    const { margin, text } = styles.WardrobeWindow;
    const description = generateOnlyText(textKey('WardrobeDescText'), styles.FONTS.WINDOW_TEXT);
    description.setHorizontalAlignment('center');
    description.setWrapWidth(text.width);
    description.fitTo(text.width, text.height);
    return Layout.create([this.generateUpperBanner(), this.refreshStagesScroll(), description], {
      ...{ direction: VERTICAL, margin, x: 0 },
    });
  }

  generateUpperBanner(): Node {
    const { banner } = this;
    const picture = new Sprite(
      mirvane.skins.getSlot('wardrobeWindowBanner') ?? frame('wardrobe_window', 'window_bg'),
    );
    // The banner is made higher than its picture so that the hero can rise above it. The size must
    // be set before refreshPerson and addTimer, which place their nodes by it.
    banner.setContentSize(picture.width, picture.height + styles.WardrobeWindow.banner.above);
    banner.setAnchorPoint(0.5, 0.5);
    banner.addChild(picture).setPosition(banner.width / 2, picture.height / 2);
    this.refreshPerson();
    this.addTimer();
    return banner;
  }

  refreshPerson(): void {
    const { x, ...box } = styles.WardrobeWindow.person;
    // The box starts at box.y and ends at the banner's upper edge. With a banner 384 high and y 8
    // it is 376 high, and its middle lies at 8 + 188 = 196.
    const hero = this.banner.addChild(createHeroBox({ ...box, height: this.banner.height - box.y }));
    hero.setPosition(this.banner.width / 2 + x, box.y + hero.height / 2);
  }

  addTimer(): void {
    const left = this.mission.getTimeLeft();
    // An event that has stopped or has no time left gets no timer at all, so its window stays open
    // until something else closes it.
    if (!this.mission.isRunning() || left <= 0) return;
    const { timer } = styles.WardrobeWindow;
    const onFinish = this.createListener(() => {
      // The player may have closed the window before the time ran out; it must not be closed
      // twice.
      if (!this.closed) this.close();
    });
    const view = this.banner.addChild(Timer.create(left, onFinish, { width: timer.width }), 1);
    view.setPosition(this.banner.width / 2 + timer.x, timer.y);
  }

  refreshStagesScroll(): Node {
    const { width, height, padding, margin } = styles.WardrobeWindow.stages;
    const panel = createScale9Sprite(frame('wardrobe_window', 'window_table_bg'), Scale9Rect.TwoPixelXY);
    panel.setContentSize(width, height);
    const rows = stages.map((_, index) => this.generateStageContent(index));
    // Once everything is finished the stage is 12, one past the last row, so it is held at index
    // 11.
    this.needScroll = rows[Math.min(this.logic.getCurrentStage().stage, stages.length - 1)];
    // Rows are made in the order of their index, which needScroll relies on, and only a copy is
    // turned round for display, since reverse changes the array it is called on.
    const column = Layout.create([...rows].reverse(), { direction: VERTICAL, margin, x: 0 });
    this.stagesScroll = ScrollView.create(column, { direction: DIR_VERTICAL });
    this.stagesScroll.setContentSize(width, height - 2 * padding);
    panel.addChild(this.stagesScroll, 1).setPosition(width / 2, height / 2);
    // Starts at the last costume without any animation; scrollToNeedStage later travels down from
    // here.
    this.stagesScroll.scrollTo(SCROLLS.UPPER_LEFT, 0);
    return panel;
  }

  // ---- a costume

  generateStageContent(index: number): Node {
    const { width, height, icon, check, text } = styles.WardrobeWindow.row;
    const current = this.logic.getCurrentStage();
    // The stage is the number of finished costumes and also the index of the one in progress. At
    // stage 3, rows 0 to 2 are passed, row 3 shows progress and the rows from 4 on are still to
    // come.
    const isPassed = index < current.stage;
    const row = createScale9Sprite(frame('table', 'row_player_png'), Scale9Rect.TwoPixelXY);
    row.setContentSize(width, height);
    const picture = row.addChild(new Sprite(costumeIcon(index)), 1);
    picture.setPosition(icon.x, height / 2);
    if (isPassed)
      row
        .addChild(new Sprite(frame('checkbox', 'check_mark_png')), 2)
        .setPosition(icon.x + check.x, height / 2 + check.y);
    // When all is finished the stage is 12, which no row has as its index, so each row takes the
    // other branch as passed.
    if (index === current.stage && !current.finished) this.addProgress(row, index, current.progress);
    else {
      const key = isPassed ? textKey('WardrobeCompleteText') : textKey('WardrobeStageTaskText');
      const label = generateOnlyText(key, styles.FONTS.ROW_TEXT, { amount: stages[index]! });
      label.fitTo(text.width, height);
      // Rows still to come are paler: 80 * 2 gives 160 of 255.
      label.opacity = isPassed ? 255 : FUTURE * 2;
      row.addChild(label, 1).setPosition(text.x, height / 2);
    }
    // A passed row has no present any more, since its gift belongs to a costume that is already
    // finished.
    if (!isPassed) this.addGift(row, index);
    return row;
  }

  private addProgress(row: Node, index: number, progress: number): void {
    const { height, progress: look, buy } = styles.WardrobeWindow.row;
    const { ROW_TEXT, SMALL_WHITE_TEXT } = styles.FONTS;
    const needed = stages[index]!;
    const bar = ScaledProgressBar.Types.green.create({
      barText: { text: `${progress}/${needed}`, font: SMALL_WHITE_TEXT },
    });
    bar.setLength(look.width);
    // Each entry in stages is at least 1, so this never divides by zero. With 7 points, 6 went
    // into the first three costumes, so the fourth shows 1/4 and 25 percent.
    bar.setPercentage((100 * progress) / needed);
    const caption = generateOnlyText(textKey('WardrobeCurrentText'), ROW_TEXT);
    caption.fitTo(look.width);
    const column = Layout.create([caption, bar], { direction: VERTICAL, margin: look.margin, x: 0 });
    row.addChild(column, 1).setPosition(look.x, height / 2);
    // After the event the bar remains as a record, but the button to buy the rest is left out.
    if (!this.mission.isRunning()) return;
    const price = prices[index]!;
    const button = Button.create({
      ...{ width: buy.width, height: buy.height, text: `$$${price}`, swallowTouches: false },
      type: styles.UI.Button.Images.small_button_green,
      onClicked: () => this.buyDecoration(price),
    });
    const offer = generateOnlyText(textKey('WardrobeBuyText'), SMALL_WHITE_TEXT);
    offer.fitTo(buy.width);
    const block = Layout.create([button, offer], { direction: VERTICAL, margin: buy.margin, x: 0 });
    row.addChild(block, 1).setPosition(buy.x, height / 2);
  }

  private addGift(row: Node, index: number): void {
    // Prizes are keyed by how many costumes are finished, which is one more than the row's index:
    // row 3 finds the prize under 4. Only rows 3, 7 and 11 have one.
    const gift = prizes[index + 1];
    if (!gift) return;
    const { x, y, scale } = styles.WardrobeWindow.row.gift;
    const present = new Spine(json('minigame', 'minigame_json'));
    present.setSkin(gift.skin);
    present.setAnimation(0, 'animation', true);
    present.setScale(scale);
    row.addChild(present, 3).setPosition(x, y);
    mirvane.tooltipManager.create(present, {
      text: textKey('WardrobePrizeRewardTitle'),
      rewards: gift.prize,
      position: styles.UI.Tooltip.LOCATION.above,
      clickableArea: row,
      swallowTouches: false,
    });
  }

  // ---- to the row that counts

  override onShow(): void {
    super.onShow();
    this.scrollToNeedStage(LOOK);
  }

  scrollToNeedStage(wait: number): void {
    const { stage } = this.logic.getCurrentStage();
    const last = stages.length - 1;
    // From stage 11 on the wanted row is the topmost one, which is in view already.
    if (!this.needScroll || stage >= last) return;
    const row = this.needScroll;
    // Cleared at once, so that showing the window again does not scroll again. The scheduled call
    // therefore uses the local row and not the field.
    this.needScroll = undefined;
    // The time grows with the distance, which keeps the speed about even: from row 11 down to row
    // 3 it takes 0.5 * 8 = 4 seconds.
    this.scheduleOnce(() => this.stagesScroll.scrollTo(row, PER_ROW * (last - stage)), wait);
  }

  buyDecoration(price: number): void {
    // A purchase that fails while the event runs leaves the window open; one that fails because
    // the event has ended closes it, as its offers no longer hold.
    if (this.logic.buyRest(price) || !this.mission.isRunning()) this.close();
  }
}
