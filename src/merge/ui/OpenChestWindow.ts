/*
 * Asks the player before a chest opens, and may offer a wand in return for an advert. The
 * constructor settles once whether there is an offer, and that picks the question and either a
 * plain button or an advert button with a refusal under it. Both the plain button and the refusal
 * set isWanted and close the window, and the chest is unpacked in beforeCloseAnimation, so closing
 * it otherwise leaves the chest shut. After an advert the prize is stored on the chest and a new
 * window opens, which draws the prize beside the chest and offers nothing more.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import { call, delay, fadeIn, sequence } from '../../engine/actions/index.ts';
import { applyHover, onClick } from '../../engine/listeners.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { drawUnderline } from '../../framework/ui/kit/drawUnderline.ts';
import { generateOnlyText, generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { UnitOnCell } from '../../map2d/view/UnitOnCell.ts';
import { getUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { Chest } from '../components/Chest.ts';
import { gameOf } from '../components/gameOf.ts';
import { SPAWN } from '../game/events.ts';
import { openChestOdds } from './openChestOdds.ts';

/** Milliseconds until the next flow may begin: the player sees what comes out. In lessons he takes his time. */
const LOOK = { lesson: 1000, usual: 300 };

/** By the stage of the chest: that of the wand that an advert brings. */
const PRIZES = [undefined, undefined, 0];
/**
 * With the videoAdsMainMonetization flag a chest of stage 1 brings a wand of stage 0 and one of
 * stage 2 a wand of stage 1; in the table above only stage 2 brings anything.
 */
const PRIZES_VIDEO_ADS_MAIN_MONETIZATION = [undefined, 0, 1];

/**
 * Read at each call and not once at load, so the styles go through wideMode at the moment they are
 * used.
 */
const table = () => mirvane.wideMode.read(styles.OpenChestWindow);

/** A chest asks before it opens, and tells what may be in it. */
export class OpenChestWindow extends Window {
  /**
   * Set by openChest alone, and read in beforeCloseAnimation to tell a wish to open from a mere
   * closing.
   */
  private isWanted = false;
  /** What an advert adds to it now. */
  private readonly offer: UnitReference | undefined;

  constructor(private readonly chest: Chest) {
    super();
    // A chest that already has its extra prize gets no second offer; this ends the round of advert
    // and new window.
    const isOffered = !mirvane.travelBook.isExpedition() && !chest.hasExtraPrizes();
    this.offer =
      isOffered && mirvane.adsLimits.state('OPEN_CHEST') === 'ready' ? this.findPrize() : undefined;
  }

  private findPrize(): UnitReference | undefined {
    const stages = mirvane.flags.videoAdsMainMonetization ? PRIZES_VIDEO_ADS_MAIN_MONETIZATION : PRIZES;
    const stage = stages[this.chest.unit.stage];
    // Stage 0 is a real prize, so the test is against undefined and not for a falsy value. A chest
    // stage past the end of the table also reads undefined and brings nothing.
    return stage === undefined ? undefined : { code: 'wands', stage };
  }

  protected override onWindowLoaded(): void {
    const { unit } = this.chest;
    super.onWindowLoaded({
      name: 'OpenChestWindow',
      title: mirvane.unitsLibrary.getUnitName(unit),
      content: this.createContent(),
      minWidth: table().minWidth,
      help: () => openChestOdds(unit),
    });
  }

  private createContent(): Node {
    const { margin } = table();
    const actions = this.offer ? this.createOffer(this.offer) : this.createButton();
    return Layout.create([this.createPlace(), this.createQuestion(), actions], {
      direction: VERTICAL,
      margin,
      x: 0,
    });
  }

  private createPlace(): Node {
    const place = new Sprite(mirvane.skins.getSlot('chestPlace') ?? frame('windows', 'place_clearing'));
    const { x, y } = styles.OpenChestWindow.place;
    place.addChild(this.createChest()).setPosition(place.width / 2 + x, place.height / 2 + y);
    return place;
  }

  private createChest(): Node {
    const { unit } = this.chest;
    const { extra, scale } = table();
    const picture = UnitOnCell.create(unit, { shining: true, energy: this.chest.isEnergyAvailable() });
    picture.setScale(scale);
    picture.pulsate();
    // The chest is asked only whether it has an extra prize; which one to draw is worked out again
    // from its stage and the flag. If either answer is empty, the chest is drawn alone.
    const prize = this.chest.hasExtraPrizes() && this.findPrize();
    if (!prize) return picture;
    const added = getUnitImage(prize, { still: true });
    added.setScale(extra.scale);
    const plus = generateTTFText('+', styles.FONTS.LEVELUPWINDOW_TITLE_TEXT);
    return Layout.create([picture, plus, added], { direction: HORIZONTAL, margin: extra.margin, y: 0 });
  }

  private createQuestion(): Node {
    const isSack = this.chest.unit.getResource() === 'sacks';
    // The offer decides the wording here just as it decides the buttons in createContent, so the
    // question and the choices below it agree.
    const question = this.offer ? 'OpenChestWindow.questionWithAd' : 'OpenChestWindow.question';
    const text = generateOnlyText(question, styles.FONTS.WINDOW_TEXT, {
      name: Messages.get(isSack ? textKey('sack') : textKey('chest')),
    });
    text.setHorizontalAlignment('center');
    text.setWrapWidth(table().question.width);
    return text;
  }

  private createButton(): Node {
    const { width, height } = table().button;
    const button = Button.create({
      ...{ width, height },
      text: 'OpenChestWindow.button',
      onClicked: () => this.openChest(),
    });
    // The refusal text carries the same target, so the way to open the chest can be found by SPAWN
    // in both layouts.
    return Object.assign(button, { adviceTarget: SPAWN });
  }

  private openChest(): void {
    this.isWanted = true;
    this.close();
  }

  // ---- one more gift, for an advert

  private createOffer(prize: UnitReference): Node {
    const { actions, watchButton } = table();
    const { width, height } = watchButton;
    // The marks in the text are the keys of icons: %% is replaced by the advert sign and ## by the
    // picture of the prize.
    const button = Button.create({
      ...{ width, height },
      type: styles.UI.Button.Images.button_blue,
      text: '%%OpenChestWindow.freeGift##',
      icons: { '%%': frame('buttons', 'ad_icon_png'), '##': getUnitImage(prize, { still: true }) },
      onClicked: () => this.watch(prize),
    });
    return Layout.create([button, this.createRefusal()], {
      direction: VERTICAL,
      margin: actions.margin,
      x: 0,
    });
  }

  /** Whoever is in a hurry finds it, too, and sees it a little later. */
  private createRefusal(): Node {
    const text = generateOnlyText('OpenChestWindow.rejectAd', styles.FONTS.WINDOW_SMALL_TEXT);
    const { height } = table().underline;
    // The tap is bound before the fade starts, so the text answers while its opacity is still 0.
    onClick(text, () => this.openChest());
    applyHover(text);
    text.opacity = 0;
    // Half a second of waiting, one of fading and another half pass first, so the underline is
    // drawn after 2 seconds. It is made last because it is measured from the finished text.
    text.runAction(
      sequence(
        delay(0.5),
        fadeIn(1),
        delay(0.5),
        call(() => text.addChild(drawUnderline(text, { x: text.width / 2, y: 0, height }))),
      ),
    );
    return Object.assign(text, { adviceTarget: SPAWN });
  }

  private watch(prize: UnitReference): void {
    const { adsLimits, rewardedAdsManager } = mirvane;
    const openAgain = this.createListener(() => {
      // The new window is opened before this one is closed. Its constructor reads the chest and
      // the limits afresh, so both must be up to date by then.
      new OpenChestWindow(this.chest).open();
      this.close();
    });
    rewardedAdsManager.loadAndPlay(EVENTS.ADS.CHEST, () => {
      // The prize and the watched advert are recorded outside openAgain and ahead of it: the
      // window that follows must already see hasExtraPrizes() as true.
      this.chest.setExtraPrizes(prize);
      adsLimits.watch('OPEN_CHEST');
      openAgain();
    });
  }

  /** Without a network nobody can ask first: the tap opens it. */
  protected override onMissed(): void {
    if (mirvane.bundleLoader.isCutOff) this.chest.unpack();
    else super.onMissed();
  }

  /** It bursts before the player's eyes. */
  override beforeCloseAnimation(done: () => void): void {
    // Closed without a choice, the window goes at once and the chest stays as it was.
    if (!this.isWanted) {
      done();
      return;
    }
    const { counter, tutorial } = gameOf(this.chest.unit);
    // The window and the shadow are taken away before the unpacking, or they would cover what
    // comes out. The closing itself is then held back: done is called after 1000 ms in a lesson
    // and 300 ms otherwise.
    this.visible = false;
    mirvane.windows.onHideShadow();
    this.chest.unpack();
    counter.setTimeout(done, tutorial.isActive() ? LOOK.lesson : LOOK.usual);
  }
}
