/*
 * Shows one closed box for each value of the lottery and lets the player throw an axe at one of
 * them. A click goes to lottery.play(), which draws the value, gives the reward and answers with
 * the 'play' event; the window then only shows what has already happened. When the axe has hit,
 * the window reports back through onAnimationFinished(), and the lottery either asks for the next
 * throw with 'prepareNext' or leaves the boxes as 'finish' made them.
 */
import type { FontStyle } from '../../../boot/base/fonts.ts';
import { styles } from '../../../boot/base/styles.ts';
import { json, url } from '../../../boot/resources/links.ts';
import { call, delay, moveTo, sequence } from '../../../engine/actions/index.ts';
import type { Size } from '../../../engine/geometry.ts';
import { inputDispatcher } from '../../../engine/input/dispatcher.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import type { Place } from '../../../engine/position.ts';
import { GridLayout } from '../../../framework/ui/GridLayout.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { createPrizeImage } from './createPrizeImage.ts';
import type { EnergyLottery, LotteryPrize, LotteryValue } from './EnergyLottery.ts';

/**
 * Seconds, like the rest of the axe's actions.
 */
const FLIGHT = 0.5667;
const PAUSE = 0.3;

/** A closed box, and what it looks like. */
export class Box extends Node {
  isOpened = false;
  readonly look = new Spine(json('energylottery', 'energy_lottery_icon_json'));
}

/** Nine closed boxes, and an axe: the way in which games without a wheel give energy. */
export class EnergyLotteryWindow extends Window {
  private boxes: readonly Box[] = [];
  private axe!: Spine;

  constructor(private readonly lottery: EnergyLottery) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['energylottery'];
  }

  /**
   * One opened box is enough, and it counts until the window is gone, since isOpened is never set
   * back.
   */
  override isUnderWay(): boolean {
    return this.boxes.some(({ isOpened }) => isOpened);
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'EnergyLotteryWindow',
      content: this.createContent(),
      noBackground: true,
      notCloseByTouchInShadow: true,
      person: 'worker',
    });
    this.prepareAxe();
  }

  protected override onOpened(): void {
    const { lottery } = this;
    // The prize carries an icon only if play() was given one. The boxes do give it, so while this
    // window listens, a draw started without a box would fail here.
    lottery.on('play', (prize) => this.play(prize.icon!, prize), this);
    lottery.on('finish', () => this.finish(), this);
    lottery.on('prepareNext', () => this.prepareAxe(), this);
    // Gives the window its free draw and clears isAnimating, which would otherwise make play()
    // ignore the clicks if an earlier throw had not been played to its end.
    lottery.start();
  }

  private createContent(): Node {
    const { animation, field, title, description, axe, narrow, ...wide } = styles.EnergyLotteryWindow;
    const { width, height } = mirvane.wideMode.mode === WideMode.VERTICAL ? narrow : wide;
    const { ENERGY_LOTTERY_TITLE_TEXT, ENERGY_LOTTERY_DESCRIPTION_TEXT } = styles.FONTS;
    const content = new Node();
    content.setContentSize(width, height);
    content.setAnchorPoint(0.5, 0.5);
    const background = new Spine(json('energylottery', 'energy_lottery_json'));
    background.setAnimation(0, 'animation', true);
    content.addChild(background).setPositionRound(animation);
    const write = (text: string, font: FontStyle, place: Place & Size) => {
      const label = generateOnlyText(text, font);
      label.fitTo(place.width, place.height);
      content.addChild(label).setPositionRound(place);
    };
    write('EnergyLotteryWindow.title', ENERGY_LOTTERY_TITLE_TEXT, title);
    write('EnergyLotteryWindow.description', ENERGY_LOTTERY_DESCRIPTION_TEXT, description);
    // The values serve only to count the boxes. No box has a value of its own: what it holds is
    // drawn when it is clicked.
    this.boxes = this.lottery.values.map(() => this.createLotIcon());
    content.addChild(GridLayout.create(this.boxes, field), 1).setPositionRound(field);
    this.axe = new Spine(json('energylottery', 'energy_lottery_axe_json'));
    content.addChild(this.axe, 10).setPositionRound(axe);
    return content;
  }

  private createLotIcon(): Box {
    const box = new Box();
    box.setContentSize(styles.EnergyLotteryWindow.box);
    box.setAnchorPoint(0.5, 0.5);
    box.look.setAnimation(0, 'idle', true);
    box.addChild(box.look).setPosition(box.width / 2, box.height / 2);
    applyHover(box);
    onClick(box, () => this.lottery.play({ icon: box }));
    return box;
  }

  /** It comes back to its place, ready for another throw. */
  private prepareAxe(): void {
    const { axe } = this;
    axe.visible = false;
    // The last throw left the axe at the box it hit, so its place has to be set again.
    axe.setPositionRound(styles.EnergyLotteryWindow.axe);
    axe.runAction(
      sequence(
        delay(PAUSE),
        call(() => axe.setAnimationAndIdleAfter('axe_emergence', 'axe_idle')),
      ),
    );
  }

  private play(icon: Box, { value, reward }: LotteryPrize): void {
    const { axe, lottery } = this;
    // An opened box takes no more clicks, even if further draws can be had.
    inputDispatcher.removeNode(icon);
    icon.isOpened = true;
    mirvane.audio.playSound(url('energylottery', 'open_lot_effect'));
    // A quick click can come while prepareAxe() is still waiting. Its pending call would replace
    // the swing with the axe's entrance.
    axe.stopAllActions();
    axe.setAnimation(0, 'axe_crash1');
    const swing = axe.getTimeLeft();
    // The reward waits in milliseconds for what the axe does in seconds: after a swing of 0.5 it
    // comes out at 1000 * (0.5 + 0.5667) = 1066.7, just as the box breaks.
    reward.collectRewardsAnimation(icon, { delay: 1000 * (swing + FLIGHT), beginScale: 0.8 });
    // Box and axe have different parents, so the box's position goes through world space into that
    // of the axe's parent.
    const target = axe.parent!.convertToNodeSpace(icon.parent!.convertToWorldSpace(icon.getPosition()));
    axe.runAction(
      sequence(
        delay(swing),
        call(() => axe.setAnimation(0, 'axe_crash2')),
        moveTo(FLIGHT, target.x, target.y),
        call(() => {
          axe.visible = false;
          this.breakOpen(icon, value);
          // This has to come last: it unlocks the lottery and may call prepareAxe() at once, which
          // puts the axe back.
          lottery.onAnimationFinished();
        }),
      ),
    );
  }

  private breakOpen(box: Box, value: LotteryValue): void {
    box.look.setAnimationAndIdleAfter('crash', 'idle_crashed');
    box.zOrder = 1;
    box.addChild(createPrizeImage(value), 1).setPositionRound(styles.EnergyLotteryWindow.box.amount);
  }

  /** No box can be opened any more. */
  private finish(): void {
    for (const box of this.boxes) {
      inputDispatcher.removeNode(box);
      // The lottery triggers 'finish' right after 'play', with the axe still on its way. The box
      // just chosen is already marked as opened and is left for breakOpen().
      if (!box.isOpened) box.look.setAnimationAndIdleAfter('close', 'idle_closed');
    }
  }
}
