/*
 * Offers a fogged island for money and shows its land, its valuables and the price one after the
 * other. Loading fills a single box with these parts, and place draws their horizontal offsets
 * together when the screen is narrow. The window may load again, and then isShownUp picks the
 * final look instead of the animation. The price button lets the block take the payment and open,
 * after which the balloons pass to the board and the window closes. Meanwhile the block's own
 * balloons are hidden, until closing shows them again.
 */
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { backOut, delay, fadeIn, moveBy, scaleTo, sequence, show } from '../../engine/actions/index.ts';
import { director } from '../../engine/Director.ts';
import { Node } from '../../engine/Node.ts';
import { throttle } from '../../engine/util/callbacks.ts';
import { Button } from '../../framework/ui/Button.ts';
import { fitToBox, wrapWithPadding } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { fitLines } from '../../framework/ui/text/fitLines.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { TileBadge } from '../../framework/ui/views/TileBadge.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import { chooseSeller } from '../ui/chooseSeller.ts';
import { makeBalloons } from './balloons.ts';
import type { FogBlock } from './FogBlock.ts';
import { IslandForSale, makeGround, makeShine } from './IslandForSale.ts';
import { listValuables, type Valuable } from './valuables.ts';

/**
 * Yields the ids of the fog blocks sold for money, as these can become a title here: moneyFog1
 * asks for the text moneyFog1.name.
 */
function* listIslands(): Iterable<string> {
  for (const { board } of mirvane.travelBook.pages)
    for (const [key, { money }] of Object.entries(board.fog)) if (money) yield key;
}
const islandName = composed(listIslands, (key) => `${key}.name`);

/**
 * Seconds that a part takes to reach its full size.
 */
const GROWING = 0.5;
/** Between one thing that the island holds and the next. */
const NEXT_VALUABLE = 0.8;
/**
 * How far a valuable ends above its place in the row. The animation and the skipped one both have
 * to arrive there.
 */
const RISE = 20;

/** An island under fog is for sale. */
export class BuyFogWindow extends Window {
  private readonly box = new Node();
  /**
   * Filled by the add methods during loading, so nothing may read these fields earlier.
   */
  private island!: IslandForSale;
  private badge!: TileBadge;
  /**
   * Stays undefined for a block without a cell for balloons.
   */
  private balloons: Spine | undefined;
  private goodsTitle!: Node;
  private valuables: Node[] = [];
  private price!: Button;
  private isShownUp = false;

  constructor(private readonly block: FogBlock) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['buyfogwindow'];
  }

  protected override onWindowLoaded(): void {
    const { block, box } = this;
    const { width, height } = styles.BuyFogWindow;
    // Comes before the parts are added, because place and narrowness are worked out from the size
    // of the box.
    box.setContentSize(Math.min(width, director.size.width), height);
    box.setAnchorPoint(0.5, 0.5);
    this.addIsland();
    this.addGoods();
    this.addPrice();
    super.onWindowLoaded({
      name: 'BuyFogWindow',
      title: islandName(block.id),
      content: box,
      noBackground: true,
      notCloseByTouchInShadow: true,
      closeButtonDelay: true,
      person: chooseSeller(),
    });
    block.hideBalloons();
    mirvane.meta.showControlsWhileFocused(block.isSoftMoney() ? 'MenuBarCoinsItem' : 'MenuBarGoldItem');
    // Both ways work on the parts added above and have to leave them in the same final look.
    if (this.isShownUp) this.skipShowUp();
    else this.runShowUp();
    this.isShownUp = true;
  }

  /** On a narrow screen things move together instead of becoming small. */
  private place(node: Node, { x, y }: { x: number; y: number }): void {
    const { box } = this;
    box.addChild(node).setPosition(box.width / 2 + x * this.narrowness, box.height / 2 + y);
  }

  /**
   * 1 where the full width fits, less on a narrow screen. With a style width of 1000 and a screen
   * of 660 it is 0.66, and an offset of 200 shrinks to 132.
   */
  private get narrowness(): number {
    return this.box.width / styles.BuyFogWindow.width;
  }

  private addIsland(): void {
    const { island, badge, balloons, margin } = styles.BuyFogWindow;
    this.island = IslandForSale.create(this.block);
    fitToBox(this.island, {
      width: Math.min(island.width, director.size.width - margin),
      height: island.height,
    });
    this.place(this.island, island);
    this.badge = TileBadge.create({ type: 'value', value: '200%' });
    this.place(this.badge, badge);
    if (!this.block.getBalloonsCell()) return;
    this.balloons = makeBalloons(this.block);
    // At a narrowness of 0.75 they get three quarters of their scale and float higher by a quarter
    // of the rise.
    this.balloons.setScale(balloons.scale * this.narrowness);
    // Where the island reaches to both edges they float above it.
    this.place(this.balloons, { x: balloons.x, y: balloons.y + (1 - this.narrowness) * balloons.rise });
  }

  private addGoods(): void {
    const { goods } = styles.BuyFogWindow;
    this.goodsTitle = this.makeGoodsTitle();
    // Kept in a field because the show-up moves each one separately.
    this.valuables = listValuables(this.block).map((valuable) => this.makeValuable(valuable));
    const row = Layout.create(this.valuables, { direction: HORIZONTAL, margin: goods.itemMargin });
    this.place(
      Layout.create([this.goodsTitle, row], { direction: VERTICAL, margin: goods.margin, x: 0 }),
      goods,
    );
  }

  /** The main board sells land: there the title counts the cells. Elsewhere it speaks of what lies on them. */
  private makeGoodsTitle(): Node {
    const { WHITE_TEXT: font } = styles.FONTS;
    const { margin, goods } = styles.BuyFogWindow;
    const { game, tiles } = this.block;
    const room = { width: this.box.width - margin, height: goods.titleHeight };
    if (!game.page.isMain()) {
      const text = generateOnlyText('BuyFogWindow.valuables', font);
      fitLines(text, room);
      return wrapWithPadding(text, { bottom: goods.titleAir });
    }
    const tile = new Node();
    const { width, height } = styles.Map2dView.cell;
    tile.setContentSize(width, height);
    tile.setAnchorPoint(0.5, 0.5);
    // Ground comes first so that the shine lies over it; either may be absent.
    for (const part of [makeGround(tiles[0]!), makeShine(this.block)])
      if (part) tile.addChild(part).setPosition(width / 2, height / 2);
    fitToBox(tile, goods.tile);
    const text = generateOnlyText('BuyFogWindow.tiles', font, { tiles: tiles.length });
    // The tile and the margin share the line with the text, so their widths are taken off before
    // the text is fitted.
    fitLines(text, { ...room, width: room.width - goods.tile.width - goods.margin });
    return Layout.create([tile, text], { direction: HORIZONTAL, margin: goods.margin });
  }

  private makeValuable(valuable: Valuable): Node {
    const { size, maxScale, shine } = styles.BuyFogWindow.valuable;
    const item = new Node();
    item.setContentSize(size, size);
    item.setAnchorPoint(0.5, 0.5);
    const light = new Spine(json('main', 'reward_shine_json'), shine.scale);
    light.setAnimationAndIdleAfter('open', 'idle');
    const picture = makeUnitImage(valuable, { preferStatic: true });
    fitToBox(picture, { width: size, height: size, maxScale });
    // The light is added first and thus shines behind the picture.
    for (const node of [light, picture]) item.addChild(node).setPosition(size / 2, size / 2);
    return Layout.create([item, generateOnlyText(`x${valuable.amount}`, styles.FONTS.WHITE_TEXT)], {
      direction: HORIZONTAL,
    });
  }

  private addPrice(): void {
    const { block } = this;
    const { button } = styles.BuyFogWindow;
    this.price = Button.create({
      text: `${block.isSoftMoney() ? '@@' : '$$'} ${block.getOpenPrice()}`,
      width: button.width,
      height: button.height,
      onClicked: () => this.buy(),
    });
    // Sets the button on the lower edge of the box: with a box 800 high and a button of 100 its
    // centre is 350 below the middle, which is 50 above the edge.
    this.place(this.price, { x: 0, y: (button.height - this.box.height) / 2 });
  }

  /** First the land, row by row, then what it holds, and then what it costs. */
  private runShowUp(): void {
    // Many cells can land almost together; the throttle keeps their sounds at least 50
    // milliseconds apart.
    const playPiece = throttle(50, () => void mirvane.audio.playSound(url('buyfogwindow', 'showup_effect')));
    // Shrinks the node to nothing right away and returns the action that restores the scale it
    // had. The caller has to run that action on the same node, or it stays invisible.
    const grow = (node: Node, wait: number) => {
      const scale = node.getScale();
      node.setScale(0);
      return sequence(delay(wait), scaleTo(GROWING, scale).easing(backOut));
    };
    // The running start time in seconds: the island reports how long its land takes, and the rest
    // is counted from there.
    let wait = this.island.showUp(playPiece) + GROWING;
    this.badge.runAction(grow(this.badge, wait + 0.3));
    const { balloons, goodsTitle } = this;
    if (balloons) {
      balloons.visible = false;
      balloons.runAction(sequence(delay(wait + 0.3), show()));
      // Timed to the moment they become visible, so that the opening movement is not played
      // unseen.
      this.scheduleOnce(() => balloons.setAnimationAndIdleAfter('open', 'idle'), wait + 0.3);
    }
    // Starting at 2, three valuables appear at 2, 2.8 and 3.6, and the price follows at 4.4.
    for (const item of this.valuables) {
      item.runAction(sequence(grow(item, wait), moveBy(0.1, 0, RISE)));
      wait += NEXT_VALUABLE;
    }
    this.price.runAction(grow(this.price, wait));
    // The title may be a layout of several nodes; without the cascade its opacity would not reach
    // them.
    goodsTitle.setCascadeOpacityEnabledRecursively(true);
    goodsTitle.opacity = 0;
    goodsTitle.runAction(sequence(delay(wait + GROWING), fadeIn(0.2)));
  }

  /** Whoever turns the device has seen it. */
  private skipShowUp(): void {
    this.balloons?.setAnimation(0, 'idle', true);
    // Makes up for the moveBy that is not played, so the valuables stand as high as after the
    // animation.
    for (const item of this.valuables) item.setPosition(item.x, item.y + RISE);
  }

  private buy(): void {
    // A second tap after closing must not pay again. If the block cannot be paid for or opened,
    // the window stays as it is.
    if (this.closed || !this.block.buy()) return;
    // Has to come before closing, while the balloons still have their place on the screen to carry
    // over.
    this.letBalloonsGo();
    this.close();
  }

  /** They stay behind on the board, and fly away there. */
  private letBalloonsGo(): void {
    const { balloons } = this;
    const layer = this.block.game.map.getView()?.animations;
    // Without balloons or a visible board there is nothing to hand over.
    if (!balloons || !layer) return;
    balloons.replaceParentSamePlace(layer, { keepScale: true });
    balloons.setAnimation(0, 'close');
    // They remove themselves after the closing animation, since the window no longer owns them.
    balloons.setCompleteListener(() => balloons.removeFromParent());
  }

  /**
   * Takes back the hiding done at loading, whether or not anything was bought.
   */
  override onClose(): void {
    this.block.showBalloons();
  }
}
