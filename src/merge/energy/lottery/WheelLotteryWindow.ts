/*
 * Shows the lottery as a wheel on a stage, with curtains that hang beside the window in the scene.
 * A button calls lottery.play(), which draws the value, gives the reward and triggers 'play'; the
 * wheel then turns to the sector of that value, lights it up and lets the reward fly. At the end
 * of the spin onAnimationFinished() unlocks the lottery, whose events bring the buttons up to
 * date. The reward is kept here until it has been shown, so that closing the window early can
 * still show it.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { frame, json, url } from '../../../boot/resources/links.ts';
import { backOut, call, cubicOut, delay, rotateTo, sequence } from '../../../engine/actions/index.ts';
import type { Point } from '../../../engine/geometry.ts';
import { host } from '../../../engine/host.ts';
import { Node } from '../../../engine/Node.ts';
import type { Place } from '../../../engine/position.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import type { RewardsList } from '../../../framework/rewards/RewardsList.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { BandButton } from '../../../framework/ui/buttons/BandButton.ts';
import { UseGoldButton } from '../../../framework/ui/buttons/UseGoldButton.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { PersonsLibrary } from '../../../framework/ui/persons/PersonsLibrary.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { listPersonBundles } from '../../../framework/ui/windows/WindowPersons.ts';
import { WINDOWS_ZORDER } from '../../../framework/ui/windows/zOrders.ts';
import { mirvane } from '../../../mirvane.ts';
import { createPrizeImage } from './createPrizeImage.ts';
import type { EnergyLottery, LotteryPrize } from './EnergyLottery.ts';

const GOLD = 'MenuBarGoldItem';
/** Degrees that each spin makes beside the way to its sector. */
const WHOLE_TURNS = 4 * 360;

/** A wheel of fortune on a stage. The energy on its sectors is for whoever turns it. */
export class WheelLotteryWindow extends Window {
  private static readonly SPIN_PRICE = 100;
  private readonly content = new Node();
  private table!: Spine;
  private wheel!: Sprite;
  private arrow!: Spine;
  private highlight: Spine | undefined;
  /** Where the energy comes out. */
  private readonly rewardNode = new Node();
  private playButton!: Button;
  private buyButton!: Button;
  /** The player has it, but has not seen it yet. */
  private reward: RewardsList | undefined;
  /** The player's gold is shown only because of this window. */
  private bringsGold = false;
  /** The sector under the pointer. */
  private lastIndex: number | undefined;

  /** The counters of the scene stand before the curtains, and the window before both. */
  private readonly curtains = new Node();

  constructor(private readonly lottery: EnergyLottery) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['energylottery', ...listPersonBundles(this.getPerson())];
  }

  /**
   * Unlike the window with boxes, which waits for the first opened one, this one counts as under
   * way from the start.
   */
  override isUnderWay(): boolean {
    return true;
  }

  protected override onWindowLoaded(): void {
    const { lottery } = this;
    // Must come before createContent(), because updateButton() already reads the tries and
    // isAnimating there. With tries still at 0 from an earlier window, the free spin would not be
    // offered.
    lottery.start();
    super.onWindowLoaded({
      name: 'WheelLotteryWindow',
      title: 'EnergyLotteryWindow.title',
      content: this.createContent(),
      noBackground: true,
      notCloseByTouchInShadow: true,
      person: this.getPerson(),
      openSound: url('energylottery', 'lottery_start_effect'),
    });
    // Where the screen is narrow, the king stands before his stage.
    const king = this.persons?.leftPerson;
    // Not every layout or person gives a left figure, so there may be nothing to lift.
    if (king) king.zOrder = 2;
    lottery.on('play', (prize) => this.play(prize), this);
    // 'finish' comes at the start of the last spin and 'prepareNext' after a spin that can be
    // followed by another.
    for (const event of ['finish', 'prepareNext'] as const)
      lottery.on(event, () => this.updateButton(), this);
    const { meta } = mirvane;
    // Has to be asked before the next line shows the gold, or the answer would no longer tell
    // whether onClose() should hide it again.
    this.bringsGold = !meta.isControlEnabled(GOLD);
    meta.showControlsWhileFocused(GOLD);
    // From here on update() follows the turning wheel.
    this.scheduleUpdate();
  }

  /** On journeys the king has come along; games without him send the bear. */
  private getPerson(): { role: string; emotion: string; skin?: string } {
    const { config, travelBook } = mirvane;
    const isAway = travelBook.isExpedition();
    const king = isAway ? 'king' : 'lotteryking';
    // The fallback is chosen by the role alone, so the bear also appears on a journey if there is
    // no 'king'.
    const role = PersonsLibrary.hasRole(king) ? king : 'bear';
    // The skin is named after the current page of the journey. For the two games listed here, and
    // at home, the key is left out altogether.
    const isDressed = isAway && !['zelvora', 'fennick'].includes(config.name);
    return { role, emotion: 'happy', ...(isDressed && { skin: travelBook.getCurrentPage().id }) };
  }

  protected override customize(): void {
    const { curtains } = this;
    const { leftCurtain, rightCurtain } = styles.WheelLotteryWindow;
    // The curtains are children of the window's parent, not of the window. They therefore need
    // their own cleaner, and hangCurtains(), onShow() and onHide() to follow the window's place
    // and visibility.
    this.parent!.addChild(curtains, WINDOWS_ZORDER - 1.5);
    this.addCleaner(() => curtains.removeFromParent());
    // The node gets its size first, as the places of both curtains refer to it.
    this.hangCurtains();
    this.raise(curtains, json('energylottery', 'lottery_curtain_left_json'), leftCurtain);
    this.raise(curtains, json('energylottery', 'lottery_curtain_right_json'), rightCurtain);
  }

  /** They take the same place as the window. */
  private hangCurtains(): void {
    const { curtains } = this;
    curtains.setContentSize(this.getContentSize());
    curtains.setScale(this.getScale());
    curtains.setPosition(this.getPosition());
    // Comes after the new size, from which the curtains' places are worked out.
    curtains.alignChildren();
  }

  override onShow(): void {
    super.onShow();
    this.curtains.visible = true;
  }

  override onHide(): void {
    super.onHide();
    this.curtains.visible = false;
  }

  // ---- the stage

  /** What opens behind everything else. */
  private raise(parent: Node, source: string, place: Place): void {
    const part = new Spine(source);
    part.setAnimationAndIdleAfter('open', 'idle');
    part.setPositionRound(place);
    parent.addChild(part, -1);
  }

  private createContent(): Node {
    const { content, rewardNode } = this;
    const { balloons, table, axis, arrow, reward } = styles.WheelLotteryWindow;
    content.setAnchorPoint(0.5, 0.5);
    // Gives the content its size before parts are placed on it. The table does not exist yet at
    // this first call, which is why arrange() asks for it with care.
    this.arrange();
    this.raise(content, json('energylottery', 'lottery_balloons_json'), balloons);
    this.table = new Spine(json('energylottery', 'lottery_table_json'));
    this.table.setAnimation(0, 'idle', true);
    this.table.setPositionRound(table);
    content.addChild(this.table);
    this.wheel = this.createWheel();
    this.arrow = new Spine(json('energylottery', 'lottery_arrow_json'));
    this.arrow.setAnimation(0, 'idle', true);
    this.put(this.createNote(), styles.WheelLotteryWindow.note);
    this.put(this.wheel, styles.WheelLotteryWindow.wheel);
    this.put(new Sprite(frame('energylottery', 'lottery_axis')), axis);
    this.put(this.arrow, arrow);
    this.put(rewardNode, reward);
    this.createButtons();
    return content;
  }

  private put(part: Node, place: Place): void {
    part.setPositionRound(place);
    // Everything put here hangs on the table, so arrange() has to align the table's children as
    // well as those of the content.
    this.table.addChild(part);
  }

  private arrange(): void {
    const { WheelLotteryWindow: look } = styles;
    const { width, height } = mirvane.wideMode.mode === WideMode.VERTICAL ? look.narrow : look;
    this.content.setContentSize(width, height);
    this.content.alignChildren();
    this.table?.alignChildren();
  }

  protected override onChangeSceneSize(): void {
    // The order matters: the content takes its new size, the window fits itself to it, and the
    // curtains copy the window's size, scale and position last.
    this.arrange();
    this.fitToContent();
    super.onChangeSceneSize();
    this.hangCurtains();
  }

  private createNote(): Node {
    const { width, height, rotation } = styles.WheelLotteryWindow.note;
    const note = new Sprite(frame('energylottery', 'lottery_note'));
    const text = generateOnlyText('EnergyLotteryWindow.description', styles.FONTS.ENERGY_LOTTERY_NOTE_TEXT);
    text.setHorizontalAlignment('center');
    // The text is wrapped first, so that fitTo() measures the broken lines and not one long one.
    text.setWrapWidth(width);
    text.fitTo(width, height);
    note.addChild(text).setPosition(note.width / 2, note.height / 2);
    note.rotation = rotation;
    return note;
  }

  /** The first amount stands at the top, the others follow against the clock. */
  private createWheel(): Sprite {
    const { values } = this.lottery;
    const { valueRadius } = styles.WheelLotteryWindow.wheel;
    const wheel = new Sprite(frame('energylottery', 'lottery_wheel'));
    for (const [index, value] of values.entries()) {
      // With nine values, index 1 stands 1/9 of a turn to the left of the top and is tilted by -40
      // degrees. Turning the wheel to 40 brings it upright under the pointer.
      const turn = index / values.length;
      const image = createPrizeImage(value);
      const { x, y } = onCircle(turn, valueRadius);
      image.setPosition(wheel.width / 2 + x, wheel.height / 2 + y);
      image.rotation = -360 * turn;
      wheel.addChild(image, 1);
    }
    return wheel;
  }

  // ---- the buttons

  private createButtons(): void {
    const { lottery } = this;
    const { button } = styles.WheelLotteryWindow;
    const { width, height } = button;
    this.playButton = Button.create({
      width,
      height,
      text: 'EnergyLotteryWindow.play',
      // No icon is passed, since the wheel finds its sector by the value. Both buttons call the
      // same method, and the lottery tells a free spin from a paid one by its tries.
      onClicked: () => lottery.play(),
    });
    this.buyButton = UseGoldButton.create({
      width,
      height,
      type: styles.UI.Button.Images.button_blue,
      price: WheelLotteryWindow.SPIN_PRICE,
      eventName: EVENTS.SPENT.ENERGY_LOTTERY,
      onClicked: () => lottery.play(),
    });
    // Both buttons share one place; updateButton() keeps exactly one of them visible.
    this.put(this.playButton, button);
    this.put(this.buyButton, button);
    this.updateButton();
  }

  /** The first spin is free. */
  private updateButton(): void {
    const { lottery, playButton, buyButton } = this;
    const canPlay = lottery.canPlay() && !lottery.isAnimating;
    for (const button of [playButton, buyButton]) {
      if (canPlay) button.enable();
      else button.disable();
    }
    // During a spin the buttons are disabled but not exchanged. Without this return canPlay would
    // be false here, and a paid spin would bring the free button back while the wheel turns.
    if (lottery.isAnimating) return;
    buyButton.visible = canPlay && lottery.tries === 0;
    // If nothing more can be played, the free button stays in view, disabled.
    playButton.visible = !buyButton.visible;
  }

  // ---- a spin

  private play({ value, reward }: LotteryPrize): void {
    const { lottery, wheel, closeButton } = this;
    const { values } = lottery;
    const sector = 360 / values.length;
    // The value was taken from this same list, so it is found, units included, as they are the
    // same objects. Where an amount occurs more than once, the first sector wins: in 30, 10, 15,
    // 5, 25, 5 a 5 leads to index 3.
    const index = values.indexOf(value);
    // The wheel turns with the clock while the values run against it, so the angle grows with the
    // index: index 3 of nine gives 40 * 3 = 120.
    const target = Math.floor(sector * index);
    // It stops somewhere in the sector, and rolls back into its middle.
    const rest = sector * (0.4 - 0.9 * host.random() ** 2);
    this.reward = reward;
    if (closeButton instanceof BandButton) closeButton.hide();
    // The old highlight hangs on the wheel and would turn along with it.
    this.highlight?.removeFromParent();
    this.highlight = undefined;
    // The lottery is already animating at this point, so this disables both buttons.
    this.updateButton();
    wheel.runAction(
      sequence(
        rotateTo(6, Math.floor(WHOLE_TURNS + target + rest)).easing(cubicOut),
        call(() => this.showSector(index)),
        delay(0.11),
        call(() => this.celebrate()),
        delay(0.2),
        rotateTo(0.8, target).easing(backOut),
        delay(0.1),
        call(() => {
          // Comes back before the reward flies, so the player can leave without waiting for the
          // end of the sequence.
          closeButton?.show();
          this.showReward(this.rewardNode);
        }),
        delay(0.7),
        call(() => lottery.onAnimationFinished()),
      ),
    );
  }

  private showSector(index: number): void {
    const { wheel, lottery } = this;
    this.highlight = new Spine(json('energylottery', 'lottery_wheel_highlight_json'));
    // Takes back the wheel's turn to this sector: index 3 of nine gives -120, which stands upright
    // once the wheel rests at 120.
    this.highlight.rotation = (-360 * index) / lottery.values.length;
    this.highlight.setAnimationAndIdleAfter('win', 'idle');
    wheel.addChild(this.highlight).setPosition(wheel.width / 2, wheel.height / 2);
  }

  private celebrate(): void {
    this.table.setAnimationAndIdleAfter('win', 'idle');
    mirvane.audio.playSound(url('energylottery', 'lottery_prize_effect'));
  }

  private showReward(source?: Node): void {
    this.reward?.collectRewardsAnimation(source, { beginScale: 0.8 });
    // Forgotten once shown, so that onClose() does not let the same reward fly a second time.
    this.reward = undefined;
  }

  /** Every sector that passes is heard, and knocks at the pointer. */
  override update(): void {
    const { length } = this.lottery.values;
    // Half a sector is taken off so that the number changes at the borders and not in the middles:
    // with nine sectors at 20, 60, 100 degrees and so on. The added 360 keeps the value positive
    // for small rotations.
    const turn = (this.wheel.rotation + 360 - 180 / length) % 360;
    // This is one less than the index in the values: rotation 40 gives 0, and rotation 0 gives 8.
    // That does no harm, as it is only compared with the one before.
    const index = Math.floor((turn / 360) * length);
    if (index === this.lastIndex) return;
    // The first call has nothing to compare with and only remembers the sector, so the window
    // opens without a knock.
    if (this.lastIndex !== undefined) {
      this.arrow.setAnimationAndIdleAfter('knock', 'idle');
      mirvane.audio.playSound(url('energylottery', 'lottery_spin_effect'), { throttle: 0 });
    }
    this.lastIndex = index;
  }

  override onClose(): void {
    super.onClose();
    if (this.bringsGold) mirvane.meta.hideControlsWhileFocused(GOLD);
    // If the window closes before the spin has shown its reward, it is shown now, without a node
    // to start from. The player has owned it since the draw.
    this.showReward();
  }
}

/** From the top against the clock, in turns. */
function onCircle(turn: number, radius: number): Point {
  // Half of pi puts turn 0 at the top, and growing angles go against the clock: a turn of 0.25
  // gives the angle pi, the leftmost point at x = -radius.
  const angle = Math.PI * (0.5 + 2 * turn);
  return { x: radius * Math.cos(angle), y: radius * Math.sin(angle) };
}
