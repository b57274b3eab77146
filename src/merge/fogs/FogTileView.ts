/*
 * Draws one cell of a fogged block and takes it from closed to cleared. On building, the view
 * hangs its handlers on the tile, then shows the block's present state without animation; from
 * there on the tile's calls drive it. While the block is closed the cell wears a cloud, border
 * pieces and perhaps a sight; at CANTOPEN or CANOPEN these give way, once, to mist on the ground
 * and a tinted picture of the unit beneath. Borders, mist and some sights hang on layers of the
 * board, so they must be removed and hidden separately.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json, url } from '../../boot/resources/links.ts';
import type { Action } from '../../engine/actions/Action.ts';
import {
  backOut,
  call,
  delay,
  easeIn,
  easeInOut,
  easeOut,
  fadeIn,
  fadeOut,
  fadeTo,
  moveBy,
  parallel,
  removeSelf,
  repeat,
  repeatForever,
  scaleTo,
  sequence,
  tintTo,
} from '../../engine/actions/index.ts';
import { Color } from '../../engine/Color.ts';
import { host } from '../../engine/host.ts';
import type { Touch } from '../../engine/input/Touch.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import type { FogSide, FogSkin } from '../../expeditions/SkinSlots.ts';
import { Random } from '../../framework/core/Random.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import type { FogTile } from '../../map2d/FogTile.ts';
import { Iso } from '../../map2d/iso.ts';
import { GetShape, getShapeCenter } from '../../map2d/shapes.ts';
import { playTapSound } from '../../map2d/unit/clicks.ts';
import { GetKey } from '../../map2d/unitKeys.ts';
import { playEffect } from '../../map2d/view/effects.ts';
import type { Map2dView } from '../../map2d/view/Map2dView.ts';
import { getUnitStyles, makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { Shape } from '../../units/families/StageRecord.ts';
import { getGroundImage } from '../ui/componentViews/GroundedView.ts';
import { CANOPEN, CANTOPEN, type FogBlock, NOTREADY } from './FogBlock.ts';
import { FogBlockView } from './FogBlockView.ts';
import type { LevelUnit } from './levelUnits.ts';
import type { FogTints } from './styles.ts';

const CLOUDS = ['fog1_png', 'fog2_png', 'fog3_png'];
/** Shreds that drift in the mist, over one in so many cells. */
const SHREDS = ['shred1', 'shred2'];
const SHREDS_APART = 3;
const DRIFT = { x: 26, seconds: 7 };
/** Clouds before the foot of a single cell's unit, compared with those before a large one. */
const SMALL_BANK = 0.55;
/** On which side of the cell, in shares of it, each neighbour lies. */
const BORDERS = {
  down_left: { towards: Iso.DOWN_LEFT, x: 0.25, y: 0.25 },
  down_right: { towards: Iso.DOWN_RIGHT, x: 0.75, y: 0.25 },
  up_left: { towards: Iso.UP_LEFT, x: 0.25, y: 0.75 },
  up_right: { towards: Iso.UP_RIGHT, x: 0.75, y: 0.75 },
} as const;
/** Higher than any number of rows: sights under the fog lie below everything else, and in rows among themselves. */
const ROWS = 80;
/**
 * Taken off a sight's row order, it puts a sight at y 2, x 3 at 160 - 3 - 1,000,000 = -999,843;
 * the borders, a further million down, are drawn before the sights.
 */
const BELOW = 1_000_000;
const BORDERS_ZORDER = -2 * BELOW;
/** The patch from which a source grows. */
const HIDDEN_GROUND = 130;
/** How far the mist behind a hidden unit reaches beyond it. */
const VEIL = 1.3;
const ISLAND_MIST = new Color(255, 226, 244);
const WIND_SPEED = 1.5;
/** What a tapped cell does. */
const SQUEEZE = 1;
const FLASH = 2;
/** Milliseconds from a tap to its sound. */
const TAP_SOUND_DELAY = 500;
/** Clouds at the border of what can be cleared next. */
const SUNLIT = new Color(255, 246, 218);
const ISLAND_GROUND = new Color(255, 150, 255);

/** A board may have clouds of its own. */
const getSkin = (): FogSkin => mirvane.skins.getSlot('fog') ?? {};
const getFogBundle = () => getSkin().bundle ?? 'fog';
const isFogStill = () => getSkin().isStill === true;
/**
 * The merge is shallow: a skin that names pointsOfInterest replaces that whole object, so it has
 * to give all of its fields, not just the one that differs.
 */
const getLook = () => ({ ...styles.FogTileView, ...getSkin().styles });

/** One fogged cell: clouds while its block is closed; once it can open, a light mist with what waits there. */
export class FogTileView extends Node {
  private readonly clouds = new Node();
  /**
   * Goes from false to true once and never back, so a second uncover changes nothing.
   */
  private isLifted = false;
  private cloud: Sprite | undefined;
  /**
   * Kept by side, so that addBorders can be called again and add just the missing pieces. The
   * sprites themselves hang on the board's animations layer.
   */
  private borders = new Map<FogSide, Sprite>();
  /** A sight that rises out of the clouds. */
  fogUnit: Node | undefined;
  private mist: Sprite | undefined;
  private hidden: Node | undefined;
  private blockView: FogBlockView | undefined;

  constructor(private readonly tile: FogTile) {
    super();
  }

  private get block(): FogBlock {
    return this.tile.fogBlock as FogBlock;
  }

  /** The wind takes clouds and borders along; elsewhere borders sink first, and clouds rise. */
  private get isWindy(): boolean {
    return this.block.game.page.board.isWindy;
  }

  private get board(): Map2dView {
    return this.tile.game.map.getView()!;
  }

  /**
   * The handlers go on first and the block's state is shown last, silently: a view built for a
   * block that can already be opened goes straight to mist, without clouds, sound or wind.
   */
  override build(): void {
    const { tile } = this;
    const { width, height } = styles.Map2dView.cell;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    this.cascadeOpacity = true;
    this.clouds.setContentSize(width, height);
    this.clouds.cascadeOpacity = true;
    this.clouds.cascadeColor = true;
    this.clouds.setPosition(width / 2, height / 2);
    this.addChild(this.clouds);
    tile.onOpen = this.createListener(() => this.handleOpen());
    tile.onUpdateState = this.createListener((state: number, silent?: boolean) =>
      this.showState(state, silent),
    );
    tile.onClick = this.createListener(() => this.handleClick());
    tile.checkTouchInside = (touch, shape) => this.isSightHit(touch, shape);
    tile.pointOfInterestsSqueeze = this.createListener(() => this.squeezeSight());
    tile.onDestructFog = this.createListener(() => this.destruct());
    tile.onGetView = () => this;
    if (tile.isHead && !this.block.options.headless) this.addBlockView();
    this.showState(this.block.state, true);
  }

  private addBlockView(): void {
    const view = FogBlockView.create(this.block, this.board);
    const place = this.board.alignInIsometricGrid(this.tile.x, this.tile.y);
    view.setPosition(place);
    this.board.animations.addChild(view, -place.y - styles.Map2dView.cell.height);
    this.blockView = view;
  }

  /**
   * Ready states lift the fog; a closed state draws the cloud if there is none. A cell that has
   * its cloud already gets its missing borders at NOTREADY, since isBorderFog may answer otherwise
   * by then than it did in cover.
   */
  private showState(state: number, silent = false): void {
    if (state === CANTOPEN || state === CANOPEN) this.lift(silent);
    else if (!this.cloud) this.cover();
    else if (state === NOTREADY) this.addBorders();
  }

  /** The unit of the level whose own cell this is. */
  private getHiddenUnit(): LevelUnit | undefined {
    // A unit on several cells is found from the others too, but what they answer carries a head;
    // leaving those out draws the unit once.
    const unit = this.tile.getFakeUnit();
    return unit && !unit.head ? (unit as LevelUnit) : undefined;
  }

  // ---- closed

  private cover(): void {
    const { anchorX, anchorY, pointsOfInterest } = getLook();
    const { x, y } = this.tile;
    this.clouds.setAnchorPoint(anchorX, anchorY);
    const images = getSkin().images ?? CLOUDS.map((name) => frame(getFogBundle(), name));
    const image = images[Random.random(0, images.length - 1, 1000 * x + y)]!;
    this.cloud = this.clouds.addChild(new Sprite(image));
    this.cloud.setPosition(this.clouds.width / 2, this.clouds.height / 2);
    this.cloud.setScale(Random.random(0, 1, x + 1000 * y) ? 1 : -1, 1);
    this.cloud.color = shadeAt(x, y);
    const hidden = this.tile.isPointOfInterest() && this.tile.getFakeUnit();
    // It is only bare ground under an ornament.
    if (hidden && (hidden.head ?? hidden).code !== 'decorator') {
      this.cloud.visible = pointsOfInterest.center;
      this.showSight();
    }
    this.addBorders();
  }

  private addBorders(): void {
    const { anchorY, pointsOfInterest } = getLook();
    if (isFogStill() || (!pointsOfInterest.borders && this.tile.isPointOfInterest())) return;
    for (const side of Object.keys(BORDERS) as FogSide[]) {
      const { towards, x, y } = BORDERS[side];
      if (this.borders.has(side) || !this.tile.isBorderFog(towards)) continue;
      const border = new Sprite(getSkin().borders?.[side] ?? frame(getFogBundle(), `fog_${side}_png`));
      const middle = this.board.alignInIsometricGrid(this.tile.x, this.tile.y);
      const { width, height } = this.clouds;
      // Both parts are offsets from the cell's middle: with x 0.25 the piece moves a quarter of
      // the width to the left, with 0.75 as far to the right. For y the anchor of the clouds
      // stands in place of 0.5, as the clouds are shifted by it too.
      border.setPosition(middle.x + width * (x - 0.5), middle.y + height * (y - anchorY));
      // Over the clouds of the next rows, or every other piece would be hidden.
      this.board.animations.addChild(border, BORDERS_ZORDER);
      this.addCleaner(() => border.removeFromParent());
      this.borders.set(side, border);
    }
    if (this.cloud && this.borders.size > 0) this.cloud.color = SUNLIT;
  }

  private showSight(): void {
    const unit = this.getHiddenUnit();
    if (!unit) return;
    const { anchorX: cellX, anchorY: cellY, pointsOfInterest } = getLook();
    const picture = makeUnitImage(unit, { defaultAnimation: pointsOfInterest.animation });
    if (pointsOfInterest.likeGroundState) this.tint(picture, unit);
    const { anchorX, anchorY } = getUnitStyles(unit);
    const sight = new Node();
    sight.setContentSize(picture.width, picture.height);
    sight.setAnchorPoint(anchorX, anchorY);
    picture.setPosition(sight.width / 2, sight.height / 2);
    sight.addChild(picture);
    sight.cascadeColor = true;
    this.fogUnit = sight;
    const center = getShapeCenter(GetShape(unit));
    if (!pointsOfInterest.center) {
      // The clouds before it hide its foot.
      const { width, height } = this.clouds;
      this.clouds.addChild(sight).setPosition(width * cellX + center.x, height * cellY + center.y);
      return;
    }
    const bank = sight.addChild(new Sprite(frame(getFogBundle(), 'fog_bank')));
    bank.setPosition(sight.width * anchorX, sight.height * anchorY);
    if (GetShape(unit).length === 1) bank.setScale(SMALL_BANK);
    const place = this.board.alignInIsometricGrid(unit.x, unit.y);
    sight.setPosition(place.x + center.x, place.y + center.y);
    // Within a row a smaller x is drawn later. A row weighs 80 and a column 1, so the row decides
    // as long as two units are fewer than 80 columns apart.
    this.board.animations.addChild(sight, unit.y * ROWS - unit.x - BELOW);
    this.addCleaner(() => sight.removeFromParent());
  }

  private isSightHit(touch: Touch, shape?: Shape): boolean {
    const { fogUnit: sight } = this;
    if (!sight?.isDisplayed()) return false;
    const { width, height } = styles.Map2dView.cell;
    const cells = shape && shape.length > 1 ? 2 : 1;
    const point = sight.convertToNodeSpace(touch.location);
    // Half the sight's size, but at least half a cell, or a whole cell for a shape of several: if
    // a cell were 100 wide and the sight 60, a touch would count up to 50 from the middle, or 100.
    const reach = (size: number, cell: number) => Math.max(size, cell * cells) / 2;
    return (
      Math.abs(point.x - sight.width / 2) <= reach(sight.width, width) &&
      Math.abs(point.y - sight.height / 2) <= reach(sight.height, height)
    );
  }

  private squeezeSight(): void {
    run(this.fogUnit, SQUEEZE, sequence(scaleTo(0.1, 1.1, 0.95), scaleTo(0.1, 1)));
  }

  // ---- ready to open

  private lift(silent: boolean): void {
    if (silent) {
      this.uncover(true);
      return;
    }
    // Milliseconds come in, seconds go to the actions. The borders sink after this wait alone; the
    // cloud adds the open delay of its own tile, which lets the cells of a block clear one after
    // another.
    const wait = this.block.getDelayBeforeOpening() / 1000;
    for (const border of this.isWindy ? [] : this.borders.values())
      border.runAction(sequence(delay(wait), parallel(moveBy(0.2, 0, -15), fadeOut(0.2))));
    // A change from CANTOPEN to CANOPEN during the wait comes here again; the pending uncover is
    // dropped and the delay begins anew.
    this.stopAllActions();
    this.runAction(
      sequence(
        delay(wait + this.tile.getOpenDelay() / 1000),
        call(() => this.uncover(false)),
      ),
    );
  }

  private uncover(silent: boolean): void {
    if (this.isLifted) return;
    this.isLifted = true;
    // Must come before the cloud and the borders are taken away, since blowAway copies the one
    // and, in wind, sends the others off.
    if (!silent) this.blowAway();
    this.cloud?.removeFromParent();
    this.cloud = undefined;
    this.removeBorders();
    // Done under the old anchor and opacity, so that a sight inside the clouds is moved out at its
    // old place before they are shifted and faded.
    this.removeSight(silent);
    this.clouds.setAnchorPoint(0.5, 0.5);
    // The mist comes before the hidden unit, which may lay its ground picture upon it.
    this.addMist();
    this.addHiddenUnit();
    if (silent) return;
    this.clouds.opacity = 0;
    this.clouds.runAction(sequence(delay(0.2), fadeIn(0.3)));
  }

  private removeBorders(): void {
    for (const border of this.borders.values()) border.removeFromParent();
    this.borders.clear();
  }

  /** It pales until only its tinted picture is left. */
  private removeSight(silent: boolean): void {
    const { fogUnit } = this;
    // Forgotten at once, so that taps and changes of visibility no longer reach a sight that takes
    // 0.6 seconds to fade.
    this.fogUnit = undefined;
    if (silent) fogUnit?.removeFromParent();
    else if (fogUnit?.parent === this.clouds) fogUnit.replaceParentSamePlace(this);
    fogUnit?.setCascadeOpacityEnabledRecursively(true);
    fogUnit?.runAction(sequence(delay(0.1), fadeOut(0.5).easing(easeIn(1.5)), removeSelf()));
  }

  private blowAway(): void {
    const { cloud, isWindy } = this;
    if (cloud) {
      // A copy, as uncover removes the cloud itself. Its place goes through world coordinates
      // because the clouds and this view have different origins.
      const old = new Sprite(cloud.getSpriteFrame()!);
      const { x, y } = this.convertToNodeSpace(cloud.convertToWorldSpace(cloud.getCenterPos()));
      old.setPosition(x, y);
      old.color = cloud.color;
      old.setScale(cloud.scaleX, 1);
      this.addChild(old, 1);
      // Up for 0.3 and down for 0.2 seconds, as long as the fade of 0.5. Multiplying by scaleX
      // keeps a mirrored cloud mirrored: -1 grows to -1.2 instead of flipping over.
      const rise = sequence(
        parallel(moveBy(0.3, 0, 15), scaleTo(0.3, 1.2 * old.scaleX, 1.2).easing(backOut)),
        moveBy(0.2, 0, -15),
      );
      if (isWindy) disperse(old);
      else old.runAction(sequence(delay(0.1), parallel(rise, fadeOut(0.5)), removeSelf()));
    }
    if (isWindy) {
      for (const border of this.borders.values()) disperse(border);
      // Emptied so that removeBorders finds nothing and the pieces can finish dispersing; they
      // remove themselves at the end.
      this.borders.clear();
    }
    if (!isFogStill()) this.addWind();
    mirvane.audio.playSound(url('fog', 'open_effect'));
  }

  private addWind(): void {
    const { whirlwind = styles.FogTileView.whirlwind } = getSkin();
    const { x, y, animation, timeScale = WIND_SPEED } = whirlwind as NonNullable<FogSkin['whirlwind']>;
    const wind = new Spine(animation ?? json(getFogBundle(), 'whirlwind'));
    wind.setTimeScale(timeScale);
    wind.setAnimation(0, 'animation');
    wind.setCompleteListener(() => wind.removeFromParent());
    this.addChild(wind, 2).setPosition(this.width / 2 + x, this.height / 2 + y);
  }

  private addMist(): void {
    const { x, y } = this.tile;
    const mist = new Sprite(frame('fog', 'ground_fog_png'));
    mist.setPosition(this.board.alignInIsometricGrid(x, y));
    this.board.decorations.addChild(mist);
    this.addCleaner(() => mist.removeFromParent());
    this.mist = mist;
    // Shred, sparkle and ground picture then fade with the mist when the block opens.
    mist.cascadeOpacity = true;
    this.addShred(mist);
    if (!this.block.isMoney()) return;
    mist.color = ISLAND_GROUND;
    const sparkle = new Spine(json('fog', 'buy_fog_tile_json'));
    sparkle.setAnimation(0, 'animation', true);
    sparkle.setTimeScale(0.5 + host.random());
    sparkle.setPosition(mist.width / 2, mist.height / 2);
    mist.addChild(sparkle);
  }

  private addShred(mist: Node): void {
    const { x, y } = this.tile;
    // The shred's look and pace follow from this number, so they stay the same at each start. Cell
    // 1, 1 gives 12, divisible by 3: it has shred1, 9 below the middle (156 % 30 - 15),
    // unmirrored, 7 seconds each way. Cell 2, 1 gives 17, remainder 2: no shred.
    const number = Math.abs(x * 5 + y * 7);
    if (number % SHREDS_APART) return;
    const shred = mist.addChild(new Sprite(frame('fog', SHREDS[number % SHREDS.length]!)));
    shred.setPosition(mist.width / 2 - DRIFT.x / 2, mist.height / 2 + ((number * 13) % 30) - 15);
    shred.setScale(number % 4 < 2 ? 1 : -1, 1);
    const move = (dx: number) => moveBy(DRIFT.seconds + (number % 4), dx, 0).easing(easeInOut(2));
    shred.runAction(repeatForever(sequence(move(DRIFT.x), move(-DRIFT.x))));
  }

  /** What has an entrance of its own is not seen before it. */
  private addHiddenUnit(): void {
    const unit = this.getHiddenUnit();
    const stage = unit && mirvane.families.getStage(unit.code, unit.stage);
    if (!unit || !stage || (stage.hasShowUp && !stage.pointOfInterest)) return;
    const isSight = stage.hasShowUp && stage.pointOfInterest;
    const picture = makeUnitImage(unit, isSight ? { defaultAnimation: 'idle_fog' } : { preferStatic: true });
    const { anchorX, anchorY } = getUnitStyles(unit);
    picture.setAnchorPoint(anchorX, anchorY);
    this.tint(picture, unit);
    const center = getShapeCenter(GetShape(unit));
    picture.setPosition(this.clouds.width / 2 + center.x, this.clouds.height / 2 + center.y);
    // Called after the picture has its place, which the veil copies, and before the picture is
    // added, so that the veil lies behind.
    this.addVeil(picture);
    this.hidden = this.clouds.addChild(picture);
    const { mist } = this;
    if (!mist || !unit.grounded) return;
    const ground = getGroundImage(this.tile.game.map, unit.x, unit.y, picture, HIDDEN_GROUND);
    mist.addChild(ground).setPosition(mist.width / 2, mist.height / 2);
  }

  /** Some units have a colour of their own there. */
  private tint(picture: Node, unit: LevelUnit): void {
    const { fogUnits, moneyFogUnits } = getLook();
    const tints: FogTints = this.block.isMoney() ? moneyFogUnits : fogUnits;
    // A unit's own entry replaces the common colour and opacity as a whole: if it names just a
    // colour, the picture's opacity stays as it was.
    Object.assign(picture, tints.units?.[GetKey(unit)] ?? { color: tints.color, opacity: tints.opacity });
  }

  /** Mist behind it hides whoever stands farther back: where many are hidden, one would shine through another. */
  private addVeil(picture: Node): void {
    const veil = this.clouds.addChild(new Sprite(frame(getFogBundle(), 'veil')));
    veil.setPosition(picture.getCenterPos());
    veil.setScale((VEIL * picture.width) / veil.width, (VEIL * picture.height) / veil.height);
    if (this.block.isMoney()) veil.color = ISLAND_MIST;
  }

  // ---- touches, and the end

  private handleClick(): void {
    const { block } = this;
    if (block.isMoney() && block.state === CANOPEN) {
      block.showBuyWindow();
      return;
    }
    const level = block.state >= CANTOPEN ? 210 : 230;
    // A function, because each node needs an action of its own. Five rounds of 0.6 seconds make a
    // flash of 3 seconds.
    const flash = () => repeat(sequence(tintTo(0.3, level, level, level), tintTo(0.3, 255, 255, 255)), 5);
    for (const node of [this.mist ?? this.clouds, this.fogUnit]) run(node, FLASH, flash());
    // One cell sounds for the block, however many of them flash.
    if (this.tile === block.tiles[0]) playTapSound('fog', TAP_SOUND_DELAY);
  }

  private handleOpen(): void {
    this.tile.clear();
    // Drops an uncover that is still waiting, which could otherwise add mist to a cell that is
    // just being opened.
    this.stopAllActions();
    this.removeBorders();
    this.fogUnit?.removeFromParent();
    this.hidden?.removeFromParent();
    this.mist?.stopAllActions();
    this.mist?.runAction(sequence(fadeOut(0.2), removeSelf()));
    this.clouds.runAction(fadeTo(0.2, 0));
    // Longer than the fades of 0.2 seconds, so that they end before the node goes.
    this.runAction(sequence(delay(0.3), removeSelf()));
  }

  private destruct(): void {
    playEffect(json('merge', 'destruction_json'), this, this.getCenterPos());
    mirvane.audio.playSound(url('merge', 'unit_desturction_effect'));
    this.runAction(
      sequence(scaleTo(0.2, 1.3).easing(easeIn(2)), scaleTo(0.2, 0.5).easing(easeOut(2)), removeSelf()),
    );
  }

  /** Off the screen nothing of it is drawn. */
  onCellSetVisible(visible: boolean): void {
    if (this.fogUnit) this.fogUnit.visible = visible;
    if (this.mist) this.mist.visible = visible;
    for (const border of this.borders.values()) border.visible = visible;
    if (this.blockView) this.blockView.visible = visible;
  }
}

/** In place of the last one of its kind: a tapped sight flashes and is squeezed at the same time. */
function run(node: Node | undefined, tag: number, action: Action): void {
  // Two flashes on one node would pull its colour in different directions. The tag stops just the
  // older flash and leaves a squeeze alone.
  node?.stopActionByTag(tag);
  node?.runAction(Object.assign(action, { tag }));
}

/** Grows thin, and is gone. */
function disperse(node: Node): void {
  const grow = scaleTo(0.5, 1.3 * node.scaleX, 1.3 * node.scaleY);
  node.runAction(sequence(delay(0.1), parallel(grow, fadeOut(0.5)), removeSelf()));
}

/** Light and shade wander over the clouds in areas larger than a cell. */
function shadeAt(x: number, y: number): Color {
  // The two sines add up to between -2 and 2, so light lies between 0 and 1, red between 190 and
  // 255, green between 212 and 255. At 0, 0 it is (2 + 0 + 0.84) / 4 = 0.71, which makes red about
  // 236 and green just over 242.
  const light = (2 + Math.sin(0.62 * x + 0.21 * y) + Math.sin(0.47 * y - 0.33 * x + 1)) / 4;
  return new Color(190 + 65 * light, 212 + 43 * light, 255);
}
