/*
 * Shows a pass as a window: a header with scenery, time or title, and progress, and below it the
 * tickets beside the ladder of levels. The constructor settles which bundle and person belong to
 * the mission, the list methods name what has to be loaded or may be opened next, and
 * onWindowLoaded then builds the content from top to bottom. The pass logic is shared by the
 * header, the tickets and the ladder, and is told of each show through onShow. A matching offer
 * adds a pack to the header, which closes this window and opens the offer instead.
 */
import { styles } from '../../../boot/base/styles.ts';
import { bundles } from '../../../boot/resources/bundles.ts';
import { frame, json } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import type { Opener } from '../../../framework/core/Metha.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { getSafeArea } from '../../../framework/ui/kit/scene.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import { fitLines } from '../../../framework/ui/text/fitLines.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { Timer } from '../../../framework/ui/views/Timer.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { listPersonBundles } from '../../../framework/ui/windows/WindowPersons.ts';
import { openGuide } from '../../../merge/ui/guides/openGuide.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { OFFER_ICONS, offerAnimation } from '../icons/OfferIcon.ts';
import type { Mission } from '../Mission.ts';
import type { Offer } from '../offers/Offer.ts';
import { openOffer } from '../offers/openOffer.ts';
import { openTicket } from './offerTicket.ts';
import { PassMissionLogic } from './PassMissionLogic.ts';
import { PassProgress } from './PassProgress.ts';
import { PassProgressAmount } from './PassProgressAmount.ts';
import { PassTickets } from './PassTickets.ts';

/** Each board has a bundle with a picture of its own; so had the passes of the main one. */
const EXPEDITION = 'expeditionpass_';
/**
 * Passes of the main board by mission name, with their bundles. A name missing here is taken for a
 * pass of an expedition, both for its bundle and for the place of its scenery.
 */
const MAIN: Partial<Record<string, string>> = { BuildPass: 'pass', SalePass: 'salepass' };
/**
 * A function and not a list, so that the bundles are read when it is called and not when this
 * module loads.
 */
const listOwn = () =>
  Object.keys(bundles).filter((name) => name.startsWith(EXPEDITION) || Object.values(MAIN).includes(name));
const picture = composed(listOwn, (bundle) => json(bundle, 'top_bg'));

const PASSES = ['BuildPass', 'SalePass', 'ExpeditionPass'];
/**
 * Turns a mission name into the key of its title: SalePass gives SalePassWindow.title.
 */
const titleOf = composed(PASSES, (name) => `${name}Window.title`);
const BADGE_TURN = -8;
/**
 * Shown when the window has loaded and hidden when it closes; both calls must name the same
 * controls.
 */
const CONTROLS = ['MenuBarGoldItem', 'MenuBarLivesItem'];

/** A ladder of levels: what the player has earned is shown, and waits for him. */
export class PassWindow extends Window {
  private readonly logic: PassMissionLogic;
  protected bundle: string;
  private readonly person: string | undefined;
  /** The offer has come in its place, and shows what of this the player needs there. */
  private isReplaced = false;

  constructor(protected readonly mission: Mission) {
    super();
    // Everything below relies on the members of this one logic class, so another kind of mission
    // fails here at once and not halfway through the layout.
    if (!(mission.logic instanceof PassMissionLogic)) throw new Error(`No pass: ${mission.name}`);
    this.logic = mission.logic;
    const { parentType = '', person } = mission.record;
    // A pass named in MAIN has its bundle there. For the others the parent decides: one with the
    // id dragonia leads to expeditionpass_dragonia.
    this.bundle = MAIN[mission.name] ?? `${EXPEDITION}${mirvane.missions.get(parentType)?.id}`;
    this.person = person;
  }

  override listBundles(): readonly string[] {
    return [
      this.bundle,
      ...(this.person ? listPersonBundles(this.person) : []),
      ...(this.findOffer() ? [OFFER_ICONS] : []),
    ];
  }

  override listLatePictures(): readonly UnitReference[] {
    // Both rows count, whether or not the ticket is owned, since the ladder has a place for either
    // reward.
    const rewards = this.logic.levels.flatMap(({ reward, premiumReward }) => [reward, premiumReward]);
    // A reward need not hold a unit. For such a one the empty list is flattened away, so no gap
    // stays in the result.
    return rewards.flatMap(({ unit }) => (unit as UnitReference | undefined) ?? []);
  }

  override listNext(): readonly Opener[] {
    const { guide } = this.mission.record;
    return [() => openTicket(this.logic), () => guide && openGuide(guide)];
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: `${this.mission.name}Window`,
      title: titleOf(this.mission.name),
      content: this.createContent(),
      foreground: frame('windows', 'window_foreground_png'),
      noPadding: true,
      help: this.findHelp(),
      person: this.person,
    });
    mirvane.meta.showControlsWhileFocused(CONTROLS);
  }

  /** Opens the guide behind the question mark. */
  protected findHelp(): (() => void) | undefined {
    // Without a guide the result is undefined, and the window is given no help to open.
    const { guide } = this.mission.record;
    return guide && (() => mirvane.meta.openAnytime(guide, () => openGuide(guide)));
  }

  private createContent(): Node {
    const { minWidth, maxWidth, sides, border, tickets, track } = styles.PassWindow;
    const { logic } = this;
    // The lower bound is applied first, so the upper one wins if they conflict. With sides of 100
    // and bounds of 600 and 800, a safe area of 1000 gives 800, and one of 650 gives 600 and not
    // 550.
    const outer = Math.min(Math.max(getSafeArea().width - sides, minWidth), maxWidth);
    // The column below is padded with the same border, so it is taken off on both sides. The
    // tickets have a fixed width, and the ladder gets what is left.
    const width = outer - 2 * border.x;
    const ladder = PassProgress.create(logic, width - tickets.width);
    const offer = PassTickets.create(logic, { width: tickets.width, height: track.height });
    const row = Layout.create([offer, ladder], { direction: HORIZONTAL, y: 0 });
    const column = [this.createHeader(width), row];
    return Layout.create(column, { direction: VERTICAL, padding: border, x: 0 });
  }

  private createHeader(width: number): Node {
    const { height, text: place, amount } = styles.PassWindow.header;
    const header = createScale9Sprite(frame('passheader', 'details_background'), Scale9Rect.TwoPixelXY);
    header.setContentSize(width, height);
    // The scenery goes in without an order of its own, the texts above it with 1 and the pack with
    // 2, so that the pack covers whatever it overlaps.
    this.addScene(header);
    header.addChild(this.createHeadline(), 1).setPositionRound(place);
    header.addChild(PassProgressAmount.create(this.logic), 1).setPositionRound(amount);
    const pack = this.createPack();
    if (pack) header.addChild(pack, 2).setPositionRound(styles.PassWindow.pack.place);
    return header;
  }

  /** What the header shows behind its texts. */
  protected addScene(header: Node): void {
    const scene = new Spine(picture(this.bundle));
    scene.setAnimation(0, 'animation', true);
    const { journeyScene, mainScene } = styles.PassWindow.header;
    header.addChild(scene).setPositionRound(MAIN[this.mission.name] ? mainScene : journeyScene);
  }

  private findOffer(): Offer | undefined {
    // Asked both when the bundles are listed and when the header is built, so the icons are loaded
    // only if a pack may need them.
    return mirvane.offerManager.findOffer({ mission: this.mission.type });
  }

  /** What is sold beside the pass, with its price on a badge. */
  private createPack(): Node | undefined {
    const offer = this.findOffer();
    if (!offer) return undefined;
    const { size, picture: box, badge: corner, price: place } = styles.PassWindow.pack;
    const pack = new Node();
    pack.setContentSize(size);
    pack.setAnchorPoint(0.5, 0.5);
    const picture = new Spine(offerAnimation(offer.record));
    picture.setAnimation(0, 'animation', true);
    // One box gives both the size to fit into and the place to stand.
    fitToBox(picture, box);
    pack.addChild(picture).setPositionRound(box);
    const badge = new Sprite(frame('passheader', 'badge_png'));
    const price = TextWithIcon.create(offer.getPriceText(), { font: styles.FONTS.PASS_REWARD_TEXT });
    fitToBox(price, place);
    badge.addChild(price).setPositionRound(place);
    badge.rotation = BADGE_TURN;
    pack.addChild(badge, 1).setPositionRound(corner);
    applyHover(pack);
    onClick(pack, () => {
      // Must come before close(): onClose reads it, and would otherwise hide the controls that the
      // offer goes on using.
      this.isReplaced = true;
      this.close();
      mirvane.meta.openAnytime('MissionOffer', () => openOffer(offer));
    });
    return pack;
  }

  /** How long it lasts, or what it is about. */
  private createHeadline(): Node {
    const { mission } = this;
    // Only a pass that ends by the clock has a countdown, and the window closes when that runs
    // out. One that is finished by hand, or is over already, gets a line of text.
    if (!mission.record.manualFinish && !mission.isCompleted()) {
      const timer = Timer.create(mission.getTimeLeft(), () => this.close(), {
        font: styles.FONTS.PASS_TIMER_TEXT,
      });
      const { LOCATION, SIZE } = styles.UI.Tooltip;
      mirvane.tooltipManager.create(timer, {
        text: 'PassWindow.timer',
        position: LOCATION.below,
        size: SIZE.medium,
      });
      return timer;
    }
    const text = generateOnlyText(
      mission.isCompleted() ? 'PassWindow.finished' : 'PassWindow.header',
      styles.FONTS.PASS_TITLE_TEXT,
    );
    const { text: box, plate: edge } = styles.PassWindow.header;
    fitLines(text, box);
    const plate = createScale9Sprite(frame('big_timer', 'big_timer_bg_png'), Scale9Rect.TwoPixelXY);
    // Fitting may have scaled the text, and its width and height do not show that. A text 300 wide
    // at a scale of 0.8, with an edge of 10, needs a plate of 240 + 20 = 260.
    plate.setContentSize(text.width * text.scaleX + 2 * edge.x, text.height * text.scaleY + 2 * edge.y);
    plate.addChild(text).setPosition(plate.width / 2, plate.height / 2);
    return plate;
  }

  override onShow(): void {
    super.onShow();
    // Done at each show and not just after loading, so what was bought or earned behind another
    // window is noticed on the return.
    this.logic.handleShowWindow();
  }

  override onClose(): void {
    if (!this.isReplaced) mirvane.meta.hideControlsWhileFocused(CONTROLS);
  }
}
