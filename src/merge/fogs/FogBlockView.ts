/*
 * Draws the signs on a closed fog block and swaps them as its state changes: locks while it is
 * NOTREADY, a wand bar while it is CANTOPEN, a button or a shop while it is CANOPEN. The block
 * drives the view through the callbacks set in build, and clicks go back to the block, which opens
 * itself or shows a window. A sign's field is emptied as soon as the sign starts to leave, so a
 * filled field means that nothing new has to be built. Balloons are the exception in place: they
 * stand in a layer of the board, not under this view. Opening ends it all: the signs leave, then
 * the view removes itself.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json, url } from '../../boot/resources/links.ts';
import { composed, textKey } from '../../boot/resources/names.ts';
import {
  call,
  delay,
  easeIn,
  easeInOut,
  hide,
  jumpBy,
  moveBy,
  parallel,
  removeSelf,
  repeatForever,
  rotateBy,
  scaleTo,
  sequence,
} from '../../engine/actions/index.ts';
import { applyHover, onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Button } from '../../framework/ui/Button.ts';
import { FingerView } from '../../framework/ui/dialogues/FingerView.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { ScaledProgressBar } from '../../framework/ui/ScaledProgressBar.ts';
import { CellScrollAction } from '../../framework/ui/scroll/CellScrollAction.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { AdviceTarget } from '../advice/findAdviceTarget.ts';
import { OPENFOG } from '../game/events.ts';
import { flyHome } from '../pocket/flyHome.ts';
import { UnitBubble } from '../pocket/PocketBubbleView.ts';
import { makeBalloons } from './balloons.ts';
import { CANOPEN, CANTOPEN, type FogBlock, NOTREADY, type UnfinishedCondition } from './FogBlock.ts';
import { LandLight } from './LandLight.ts';

/**
 * Heroes are not made unique: one that two blocks ask for is yielded twice. Records without
 * conditions, or without a hero among them, are passed over.
 */
function* listHeroes(): Iterable<string> {
  for (const { board } of mirvane.travelBook.pages)
    for (const { conditions } of Object.values(board.fog)) if (conditions?.hero) yield conditions.hero;
}
const heroIcon = composed(listHeroes, (hero) => frame('unit_icons', `small_icon_${hero}`));

/**
 * Must stay longer than LEAVING: handleOpen removes the view this long after the window begins to
 * shrink, and the window is a child of the view.
 */
const APPEARING = 0.3;
const LEAVING = 0.2;
/** One way of the button's cloud up or down. */
const BOBBING = 1.334;
/** The units of a sold island leave one after the other. */
const BUBBLES = { first: 0.52, next: 0.02 };
/**
 * Only letters beyond LETTERS widen the button. "++50" has four and keeps the factor 1; "++1250"
 * has six, two too many, so the factor is 1 + 0.2 * 2 = 1.4.
 */
const WIDER_PER_LETTER = 0.2;
const LETTERS = 4;

/** On the button of a block that can be opened. */
const FINGER = { scale: 0.8, delay: 1 };

/** What stands on a closed block: what it waits for, and how to open it. */
export class FogBlockView extends Node {
  private blocker: Layout | undefined;
  private opener: ScaledProgressBar | undefined;
  /**
   * The count last written on the bar, already capped at the price. Undefined makes the next
   * showWands write whatever the count is.
   */
  private shownWands: number | undefined;
  /**
   * Also tells a late import in makeOtherOpener whether its window is still the current one.
   */
  private openerWindow: Node | undefined;
  private button: Button | undefined;
  /**
   * Kept after the shop is built, because collectBubbles sends these same nodes off when the block
   * opens.
   */
  private bubbles: UnitBubble[] = [];
  private balloons: { node: Node; animation: Spine } | undefined;
  /**
   * Remembers the last wish of the block even while no balloons exist; addBalloons obeys it later.
   * Until showBalloons is called, new balloons are added invisible.
   */
  private areBalloonsHidden = true;
  /**
   * Set once and not reset. It holds back delayed controls, takes the wand bar out of the targets
   * and lets the balloons outlive the view.
   */
  private isOpened = false;

  constructor(
    private readonly block: FogBlock,
    private readonly board: Map2dView,
  ) {
    super();
  }

  override build(): void {
    const { block } = this;
    const { width, height } = styles.Map2dView.cell;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    block.onGetView = () => this;
    block.onOpen = this.createListener(() => this.handleOpen());
    // The state passed in may differ from the one the block has. Only when both agree are the
    // signs redrawn; otherwise they are cleared.
    block.onUpdateState = this.createListener((state: number, silent?: boolean, wait?: number) => {
      if (state === block.state) this.updateState(silent, wait);
      else this.clearSigns();
    });
    block.onUpdateConditions = this.createListener(() => this.showBlocker(true));
    block.onWandsChanged = this.createListener(() => this.showWands());
    block.scrollToFogBlock = this.createListener(() => this.scrollHere());
    block.showBalloons = this.createListener(() => this.showBalloons());
    block.hideBalloons = this.createListener(() => this.hideBalloons());
    // The first drawing is silent, so signs that already apply stand there at once instead of
    // growing in.
    this.updateState(true);
    if (mirvane.config.debugMode)
      void import('./checkMoneyBlock.ts').then(({ checkMoneyBlock }) => checkMoneyBlock(block));
  }

  private updateState(silent = false, wait?: number): void {
    this.showBlocker(silent);
    // The wait is in milliseconds, the scheduler takes seconds: 500 becomes 0.5. The locks do not
    // wait, and the controls follow the state found when the timer fires, not the one at the call.
    if (wait) this.scheduleOnce(() => this.showControls(silent), wait / 1000);
    else this.showControls(silent);
  }

  /** Of the state that the block has by now. A free block opens by itself when the player has just been led to it. */
  private showControls(silent: boolean): void {
    const { block } = this;
    // The block may have been opened during the wait; a view on its way out must not get new
    // signs.
    if (this.isOpened) return;
    if (!block.isFree()) this.updateOpener(silent);
    // A silent drawing goes on past this point, so a free block that is already there when the
    // view is built does get its button.
    if (!silent && block.isFree()) return;
    // A window that already stands is kept, so repeated updates neither rebuild it nor restart its
    // animation.
    if (block.state !== CANOPEN) this.hideOpenerWindow();
    else if (!this.openerWindow) this.addOpenerWindow(silent);
    this.addBalloons(silent);
  }

  /** The player leaves: nothing is offered any more, whatever the state of the block. */
  private clearSigns(): void {
    // The locks are left alone here, and the balloons are only hidden: they keep their field and
    // can be shown again.
    this.leave(this.opener);
    this.opener = undefined;
    this.hideOpenerWindow();
    this.hideBalloons();
  }

  private scrollHere(): void {
    const { head } = this.block;
    // Does nothing for a block without a head or a board without a scroll.
    if (head) this.board.scroll?.runAction(new CellScrollAction(head).easing(easeInOut(2)));
  }

  private appear(node: Node, silent: boolean): void {
    node.baseScale = 1;
    // A silent node keeps its full scale; any other grows from 0 to 1.
    if (silent) return;
    node.setScale(0);
    node.runAction(scaleTo(APPEARING, 1));
  }

  // ---- what it waits for

  private showBlocker(silent: boolean): void {
    if (mirvane.gameModes.fogBlockerDisabled) return;
    const { block } = this;
    if (block.state !== NOTREADY) {
      this.hideBlocker();
      return;
    }
    // The row is rebuilt whole at each call, since the list of unfinished conditions may have
    // become shorter. The old row goes without animation.
    this.blocker?.removeFromParent();
    const { margin, y } = styles.FogBlockView.blocker;
    const locks = block.listNotFinishedConditions().map((condition) => this.makeLock(condition));
    this.blocker = this.addChild(Layout.create(locks, { direction: HORIZONTAL, margin }));
    this.blocker.setAnchorPoint(0.5, 0);
    this.blocker.setPosition(this.width / 2, this.height / 2 + y);
    this.appear(this.blocker, silent);
  }

  private makeLock(condition: UnfinishedCondition): Node {
    const { size, content } = styles.FogBlockView.blocker;
    const item = new Node();
    item.setContentSize(size, size);
    item.setAnchorPoint(0.5, 0.5);
    const lock = new Spine(json('fog', 'fog_blocker_json'));
    lock.setAnimation(0, 'idle', true);
    const sign = this.makeSign(condition);
    const room = condition.level === undefined ? content.picture : content.size;
    fitToBox(sign, { width: room, height: room });
    for (const node of [lock, sign]) item.addChild(node).setPosition(size / 2, size / 2);
    // The shift comes after the loop has centred both nodes; before it, setPosition would
    // overwrite it.
    sign.y += content.y;
    onClick(item, () => this.block.displayCondition(condition), { ignoreOnTouchMoved: true });
    return item;
  }

  private makeSign({ level, hero, familyLastUnit }: UnfinishedCondition): Node {
    // The order decides which sign wins: level, then hero, then family. Comparing with undefined
    // lets even a level of 0 count as a level. A condition with neither level nor hero must carry
    // familyLastUnit, or the next step throws.
    if (level !== undefined) return generateOnlyText(String(level), styles.FONTS.FOG_BLOCKER_TEXT);
    if (hero) return new Sprite(heroIcon(hero));
    const { code } = familyLastUnit!;
    // A family without an icon shows its best unit.
    const icon = mirvane.skins.getSlot('unitIcon', code);
    return icon ? new Sprite(icon) : makeUnitImage(familyLastUnit!, { preferStatic: true });
  }

  /** The locks spring open, and their signs roll away. */
  private hideBlocker(): void {
    const { blocker } = this;
    if (!blocker) return;
    // Emptied first, so that later updates in other states return above and do not play the sound
    // again.
    this.blocker = undefined;
    mirvane.audio.playSound(url('fog', 'opening_lock_effect'));
    for (const item of blocker.children) {
      const lock = item.children.find((child) => child instanceof Spine);
      if (!lock) continue;
      // The lock moves from the row to this view, because the row is removed after LEAVING and
      // would take the opening animation with it.
      lock.replaceParentSamePlace(this);
      lock.zOrder = -1;
      lock.setAnimation(0, 'open');
      lock.setCompleteListener(() => lock.removeFromParent());
    }
    blocker.runAction(
      sequence(
        parallel(jumpBy(LEAVING, 30, 0, 20, 1), rotateBy(LEAVING, 80).easing(easeIn(2))),
        removeSelf(),
      ),
    );
  }

  // ---- the wands that it takes

  private updateOpener(silent: boolean): void {
    if (this.block.state !== CANTOPEN) {
      this.leave(this.opener);
      this.opener = undefined;
      return;
    }
    // A bar that already stands is not rebuilt; changes in the wands reach it through showWands.
    if (this.opener) return;
    this.opener = this.addChild(this.makeOpener());
    // A new bar has no text yet. Without this reset, a count equal to that of the previous bar
    // would be taken as already shown.
    this.shownWands = undefined;
    this.showWands(true);
    this.appear(this.opener, silent);
  }

  private makeOpener(): ScaledProgressBar {
    const { block } = this;
    const { length, y, wand } = styles.FogBlockView.opener;
    const price = block.getOpenPrice();
    const opener = ScaledProgressBar.create({
      background: frame('fog', 'bg_fog'),
      progress: frame('fog', 'bar_fog_blue'),
      progressFrames: { 0: frame('fog', 'bar_fog_blue'), 100: frame('fog', 'bar_fog_green') },
      barText: { font: styles.FONTS.WAND_PROGRESS_TEXT },
    });
    opener.setLength(length);
    opener.setPosition(this.width / 2, this.height + y);
    const sign = opener.addChild(new Sprite(frame('menubar', 'merge_wand_png')), 2);
    sign.setScale(wand.scale);
    sign.setPosition(0, opener.height / 2);
    // The cheaper block gets the larger priority: a price of 10 gives 0.1, a price of 50 gives
    // 0.02. Special blocks are not registered, so wands have no target here.
    if (!block.isSpecial())
      mirvane.aims.registerTarget('wands', opener, {
        priority: 1 / price,
        withoutDelta: true,
        // After the opening the bar still exists while it shrinks, but must no longer count as a
        // target.
        filter: () => !this.isOpened,
        scrollsToTarget: () => block.canOpen(),
      });
    return opener;
  }

  private showWands(silent = false): void {
    const { opener, block } = this;
    if (!opener) return;
    const price = block.getOpenPrice();
    // With 70 wands and a price of 50 the bar reads 50/50, and further wands change nothing, so
    // the text does not pulse again.
    const wands = Math.min(block.game.wands, price);
    if (wands === this.shownWands) return;
    this.shownWands = wands;
    opener.updateBarText(`${wands}/${price}`);
    const text = opener.barTextBlock!;
    fitToBox(text, { width: styles.FogBlockView.opener.textWidth, height: opener.height });
    // In percent: 20 wands of 50 give 40.
    const share = (100 * wands) / price;
    if (silent) {
      opener.setPercentage(share);
      return;
    }
    // Read after the fitting, so the pulse starts from and returns to the fitted size: 0.8 swells
    // to 1.12 and comes back to 0.8.
    const scale = text.getScale();
    text.stopAllActions();
    text.runAction(sequence(scaleTo(0.15, 1.4 * scale), scaleTo(0.15, scale)));
    opener.animatedChange(share);
  }

  // ---- the button, or the shop

  private addOpenerWindow(silent: boolean): void {
    const hasClouds = mirvane.config.name === 'zelvora';
    // A function, so that a money block builds only its shop and does not start the import in
    // makeOtherOpener.
    const makeButton = () => (hasClouds ? this.makeButtonCloud() : this.makeOtherOpener());
    const window = this.block.isMoney() ? this.makeShop() : makeButton();
    this.openerWindow = this.addChild(window);
    this.appear(window, silent);
  }

  /** A cloud with the button on it hovers over the ground. */
  private makeButtonCloud(): Node {
    const { block } = this;
    const { y, bob, shadow, button } = styles.FogBlockView.openerWindow;
    const window = new Node();
    window.setPosition(this.width / 2, this.height + y);
    const text = block.isFree() ? textKey('OPEN') : `++${block.getOpenPrice()}`;
    // The word on a free block is not counted, so its button keeps the normal width.
    const letters = block.isFree() ? 0 : Math.max(0, text.length - LETTERS);
    const wider = 1 + WIDER_PER_LETTER * letters;

    const ground = window.addChild(new Sprite(frame('fog', 'fog_opener_window_shadow')));
    ground.setPosition(0, shadow.y);
    ground.setScale(0.95);
    const breath = (scale: number) => scaleTo(BOBBING, scale).easing(easeInOut(1.7));
    // Runs in step with the cloud, as both use BOBBING: the shadow grows while the cloud sinks and
    // shrinks while it rises.
    ground.runAction(repeatForever(sequence(breath(1), breath(0.95))));

    const cloud = window.addChild(new Node());
    const back = cloud.addChild(new Sprite(frame('fog', 'fog_opener_window_bg')));
    back.setScale(wider, 1);
    const move = (dy: number) => moveBy(BOBBING, 0, dy).easing(easeInOut(1.7));
    // The two moves are relative and cancel out, so the cloud does not drift however long it
    // hovers.
    cloud.runAction(repeatForever(sequence(move(-bob), move(bob))));
    this.button = Button.create({
      text,
      width: button.width * wider,
      height: button.height,
      type: styles.UI.Button.Images.small_button_blue,
      ignoreOnTouchMoved: true,
      onClicked: () => void block.open(),
    });
    cloud.addChild(this.button).setPosition(0, button.y);
    this.pointAtButton(this.button);
    return window;
  }

  private makeOtherOpener(): Node {
    const window = new Node();
    window.setPosition(this.width / 2, this.height + styles.FogBlockView.opener.y);
    void import('./fullOpener.ts').then(({ fillOpenerWindow }) => {
      // The window is returned empty and filled once the import arrives. If it has been hidden or
      // replaced by then, filling it would put a dead button into the field.
      if (this.openerWindow !== window) return;
      this.button = fillOpenerWindow(window, this.block);
      this.pointAtButton(this.button);
    });
    return window;
  }

  /** Once, when no other one is nearer to the player and nobody else explains anything. */
  private pointAtButton(button: Button): void {
    // Set before the check below, so the button is marked for advice even when it gets no finger.
    Object.assign(button, { adviceTarget: OPENFOG } satisfies Partial<AdviceTarget>);
    const { game } = this.block;
    if (game.tutorial.isActive() || game.fogs.findFogReadyToOpen() !== this.block) return;
    const finger = FingerView.create({ scaleX: FINGER.scale, scaleY: FINGER.scale });
    button.addChild(finger).setPosition(button.width / 2, button.height / 2);
    finger.standardLoop({ delay: FINGER.delay, delayOnBegin: true, runOnce: true });
  }

  private makeShop(): Node {
    const { block } = this;
    const { y, bubbles } = styles.FogBlockView.shop;
    // The seller and each bubble open the same buying window.
    const buy = (node: Node) => {
      applyHover(node);
      onClick(node, () => block.showBuyWindow(), { ignoreOnTouchMoved: true });
    };
    const shop = new Node();
    shop.setPosition(this.width / 2, this.height + y);
    buy(shop.addChild(new Sprite(frame('merge', 'seller_icon'))));
    this.bubbles = (block.options.bubbles ?? []).map((unit) => UnitBubble.create(unit));
    if (this.bubbles.length === 0) return shop;
    for (const bubble of this.bubbles) buy(bubble);
    shop
      .addChild(Layout.create(this.bubbles, { direction: HORIZONTAL, margin: bubbles.margin }))
      .setPosition(0, bubbles.y);
    return shop;
  }

  private hideOpenerWindow(wait = 0): void {
    // Disabled at once, since the window stays visible through the wait and the shrinking and
    // could be pressed again. A shop has no button here.
    this.button?.disable();
    this.button = undefined;
    this.leave(this.openerWindow, wait);
    this.openerWindow = undefined;
  }

  private leave(node: Node | undefined, wait = 0): void {
    if (!node) return;
    // Stops a growth that is still running, which would otherwise work against the shrinking.
    // Emptying the field is left to the caller.
    node.stopAllActions();
    node.runAction(sequence(delay(wait), scaleTo(LEAVING, 0), removeSelf()));
  }

  // ---- the balloons of an island for sale

  private addBalloons(silent: boolean): void {
    const { block, board } = this;
    if (block.state !== CANOPEN || this.balloons) return;
    const cell = block.getBalloonsCell();
    if (!cell) return;
    const { width, height, foot } = styles.FogBlockView.balloons;
    const node = new Node();
    node.setContentSize(width, height);
    node.setAnchorPoint(0.5, 0);
    const { x, y } = board.alignInIsometricGrid(cell.x, cell.y);
    node.setPosition(x, y - foot);
    const animation = node.addChild(makeBalloons(block));
    animation.setPosition(width / 2, height / 2);
    applyHover(node);
    onClick(node, () => block.showBuyWindow(), { ignoreOnTouchMoved: true });
    // The order is the negated height, so balloons lower on the board are drawn over those higher
    // up: y 100 gives -100, above the -300 of y 300.
    board.animations.addChild(node, -y);
    // The node is not a child of this view, so it has to be removed along with it. After an
    // opening it stays, because removeBalloons lets it finish its closing animation first.
    this.addCleaner(() => {
      if (!this.isOpened) node.removeFromParent();
    });
    this.balloons = { node, animation };
    if (this.areBalloonsHidden) node.visible = false;
    else if (silent) animation.setAnimation(0, 'idle', true);
    else this.showBalloons();
  }

  private showBalloons(): void {
    this.areBalloonsHidden = false;
    if (!this.balloons) return;
    const { node, animation } = this.balloons;
    // Breaks off a hiding in progress, which would make the node invisible after all; the scale is
    // then restored, as the shrinking may have stopped halfway.
    node.stopAllActions();
    node.setScale(1);
    node.visible = true;
    animation.setAnimationAndIdleAfter('open', 'idle');
  }

  private hideBalloons(): void {
    this.areBalloonsHidden = true;
    const node = this.balloons?.node;
    // The scale goes back to 1 only once the node is invisible, so the reset is not seen.
    node?.runAction(
      sequence(
        scaleTo(0.15, 0),
        hide(),
        call(() => node.setScale(1)),
      ),
    );
  }

  /** They fly away. */
  private removeBalloons(): void {
    if (!this.balloons) return;
    const { node, animation } = this.balloons;
    this.balloons = undefined;
    animation.setAnimation(0, 'close');
    animation.setCompleteListener(() => node.removeFromParent());
  }

  // ---- the end

  private handleOpen(): void {
    // Comes first, because the target filter, the cleaner of the balloons and any delayed
    // showControls read it.
    this.isOpened = true;
    // Must run before the window is told to leave: the bubbles stand inside it, and it waits until
    // the last one has set off.
    const wait = this.collectBubbles();
    LandLight.run(this.block.tiles, this.board);
    this.block.clear();
    this.hideBlocker();
    this.leave(this.opener);
    this.hideOpenerWindow(wait);
    this.removeBalloons();
    this.stopAllActions();
    // With a wait of 0.56 the window has shrunk away at 0.76 and the view goes at 0.86.
    this.runAction(sequence(delay(APPEARING + wait), removeSelf()));
  }

  /** The units of the island fly to where they wait for the player; answers when the last one sets off. */
  private collectBubbles(): number {
    // Stays 0 without bubbles, so the window shrinks at once. Three bubbles start at 0.52, 0.54
    // and 0.56, and 0.56 is returned.
    let start = 0;
    for (const [index, bubble] of this.bubbles.entries()) {
      start = BUBBLES.first + BUBBLES.next * index;
      bubble.runAction(
        sequence(
          delay(start),
          call(() => flyHome(bubble)),
        ),
      );
    }
    return start;
  }
}
