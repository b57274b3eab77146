/*
 * Shows the month's collection: a countdown, a scrolling list with one SeasonStage for each stage,
 * and a plate on top with a button to the shop. All state belongs to the Season, which the window
 * only reads. Shortly after it is built, the list scrolls to the stage that matters and the fresh
 * rows celebrate. The window gives out no rewards: Season.processFresh opens it, waits until it is
 * done and then hands them out one by one.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { backInOut } from '../../engine/actions/index.ts';
import { onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { inReadingOrder } from '../../engine/text/direction.ts';
import type { Opener } from '../../framework/core/Metha.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { listClick } from '../../framework/ui/scroll/listClick.ts';
import { DIR_VERTICAL, ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { CountDown } from '../../framework/ui/time/CountDown.ts';
import { CountDownView } from '../../framework/ui/views/CountDownView.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { shopTabs } from '../../units/families/names.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { openGuide } from '../ui/guides/openGuide.ts';
import type { Season } from './Season.ts';
import { SeasonStage } from './SeasonStage.ts';
import { getSeasonStyles } from './styles.ts';

/**
 * Counted from 0 as getMonth() does, so the titles run from season0 for January to season11 for
 * December.
 */
const MONTHS = Array.from({ length: 12 }, (_, month) => month);
const titleOf = composed(MONTHS, (month) => `SeasonWindow.title.season${month}`);

/** Seconds until the list goes to the player's newest stage, and on its way. */
const SCROLL = { delay: 0.5, duration: 0.8 };

/** The collection of the month: how far the player has come, and what he gets for each stage. */
export class SeasonWindow extends Window {
  /**
   * Kept as a field because addTimer() hangs a new countdown on it when the old one ends, long
   * after createContent() has returned.
   */
  private content!: Node;
  private timerNode: Node | undefined;
  /**
   * Used with the stage number as its index, so getSeasonItems() has to list the stages in order
   * from 0 and without gaps.
   */
  private stages: readonly SeasonStage[] = [];
  private scroll!: ScrollView;

  constructor(private readonly season: Season) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['season_window'];
  }

  override listLatePictures(): readonly (UnitReference | string)[] {
    const { season } = this;
    // A stage without a reward contributes an empty array, which flat() removes: stage 0 yields
    // just its unit, stage 3 its unit and the sacks.
    return season.getSeasonItems().flatMap((unit) => [unit, season.getReward(unit.stage)?.unit ?? []].flat());
  }

  override listNext(): readonly Opener[] {
    return [() => openGuide('SeasonGuideWindow')];
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'seasonwindow',
      title: titleOf(this.season.getCurrentSeason()),
      foreground: frame('windows', 'window_foreground_png'),
      noPadding: true,
      help: () => mirvane.meta.openAnytime('SeasonGuideWindow', () => openGuide('SeasonGuideWindow')),
      content: this.createContent(),
    });
  }

  private createContent(): Node {
    const { width, height } = getSeasonStyles();
    // The content must exist and have its size before the parts are added: each of them is hung on
    // it, and addTimer() also measures its width.
    this.content = new Node();
    this.content.setContentSize(width, height);
    this.content.setAnchorPoint(0.5, 0.5);
    this.addTimer();
    this.addStages();
    this.addTop();
    return this.content;
  }

  /** With the month, its countdown begins anew. */
  private addTimer(): void {
    const { timer: place } = getSeasonStyles();
    const { SEASON_TIMER_TEXT: font } = styles.FONTS;
    // On a second run the old countdown is still there and would stand in the same place as the
    // new one.
    this.timerNode?.removeFromParent();
    // This is 0 when the season is not running, either because the player's level is too low or
    // because the month has no item; then the line says that it is finished.
    const left = this.season.getTimeLeft();
    if (left > 0) {
      const substrate = createScale9Sprite(frame('season_window', 'timer_substrate'), Scale9Rect.TwoPixelXY);
      substrate.setContentSize(place.width, place.height);
      const countDown = new CountDown(left, { onFinish: this.createListener(() => this.addTimer()) });
      const time = CountDownView.create(countDown, {
        font: styles.FONTS.SEASONAL_TIMER_TEXT,
        background_content: substrate,
        icon: frame('season_window', 'timer_icon'),
      });
      time.fitTo(place.text.width);
      const text = generateOnlyText('SeasonWindow.timer', font);
      // The text gets what the clock leaves, so the clock has to be fitted first. In the wide
      // layout, with a clock 270 wide, that is 1080 - 270 - 24 - 2 * 24 = 738.
      text.fitTo(this.content.width - time.width - place.margin - 2 * place.inset);
      this.timerNode = Layout.create(inReadingOrder([text, time], text.getString()), {
        direction: HORIZONTAL,
        margin: place.margin,
      });
    } else this.timerNode = generateOnlyText('SeasonWindow.finished', font);
    this.content.addChild(this.timerNode).setPositionRound(place);
  }

  private addStages(): void {
    const { season } = this;
    const { rows, scroll } = getSeasonStyles();
    this.stages = season.getSeasonItems().map((unit) => SeasonStage.create(season, unit));
    // What follows are the rewards.
    for (const stage of season.getFreshStages()) onClick(this.stages[stage]!, () => this.close(), listClick);
    const list = Layout.create([...this.stages], { direction: VERTICAL, ...rows });
    this.scroll = ScrollView.create(list, { direction: DIR_VERTICAL, scrollBarEnabled: false });
    this.scroll.setContentSize(scroll.width, scroll.height);
    this.scroll.scrollToDefault();
    this.content.addChild(this.scroll).setPositionRound(scroll);
    // The list is first seen at its default position and moves after half a second.
    this.scroll.scheduleOnce(() => this.scrollToLast(), SCROLL.delay);
  }

  /** To the newest stage, or else to the next one. */
  private scrollToLast(): void {
    const { season, scroll, stages } = this;
    // Asks for the fresh stages when it runs and not when the scroll begins, so it goes by the
    // record as it is at that moment.
    const celebrate = () => {
      for (const stage of season.getFreshStages()) stages[stage]?.celebrate();
    };
    // A scroll that is already under way is not interrupted; the rows celebrate at once, wherever
    // the list is.
    if (scroll.scrollActionRunning) {
      celebrate();
      return;
    }
    // With 4 stages opened, this is row 3 if there is news and row 4, the next goal, if there is
    // none. When every stage has been reached and shown, the index lies past the end and there is
    // no target.
    const target = stages[season.hasFresh() ? season.opened - 1 : season.opened];
    scroll.scrollTo(target, SCROLL.duration, { easing: backInOut, callback: celebrate });
  }

  private addTop(): void {
    const { top } = getSeasonStyles();
    const { width, height, icon, button, description } = top;
    const plate = createScale9Sprite(frame('season_window', 'top_bg'), Scale9Rect.TwoPixelXY);
    plate.setContentSize(width, height);
    this.content.addChild(plate).setPositionRound(top);
    plate.addChild(new Sprite(frame('season_window', 'season_icon'))).setPositionRound(icon);
    const text = generateOnlyText('SeasonWindow.description.season', styles.FONTS.SEASON_DESCRIPTION_TEXT);
    text.setWrapWidth(description.width);
    text.fitTo(description.width, description.height);
    plate.addChild(text).setPositionRound(description);
    // Asked once, while the window is built: the button stays as it is even if the offers change
    // while the window is open.
    const shops = mirvane.unitsShop.getAvailableShops();
    const toShop = Button.create({
      disabled: !shops.some(({ tab }) => tab === shopTabs.UNITS_DISCOUNT),
      type: styles.UI.Button.Images.small_button_green,
      text: 'SeasonWindow.taskHeader.button.season',
      width: button.width,
      height: button.height,
      onClicked: () => {
        // The last chest in the list is the one the shop is asked to put first. It is looked up at
        // the click, and is undefined when the season is not running by then.
        const best = this.season.getSeasonChests().at(-1);
        mirvane.meta.openAnytime('SeasonShop', () =>
          mirvane.unitsShop.openWindow({ tab: shopTabs.UNITS_DISCOUNT, priorityUnit: best }),
        );
      },
    });
    plate.addChild(toShop).setPositionRound(button);
  }
}
