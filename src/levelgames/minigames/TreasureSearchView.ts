/*
 * Draws the digging game and plays what follows each dig. A click goes to the game and not to the
 * picture; the game decides, and its 'open' event comes back to change the cell, the number of
 * shovels and the top row. So a refused dig changes nothing here. The garden has four glasses that
 * are filled by flying flowers, and a prize that opens at the finish; the other look has one chest
 * that fills step by step. Cells dug earlier are drawn as opened while building.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json, url } from '../../boot/resources/links.ts';
import { composed, textKey } from '../../boot/resources/names.ts';
import {
  backOut,
  call,
  delay,
  easeInOut,
  hide,
  moveTo,
  parallel,
  removeSelf,
  scaleTo,
  sequence,
} from '../../engine/actions/index.ts';
import { applyHover, onClick, removeHover } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import type { LabelTTF } from '../../framework/ui/text/LabelTTF.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import { TreasureSearch } from './TreasureSearch.ts';

/**
 * One number per cell, counted row by row, so each cover in the garden has a picture of its own.
 */
const CELLS = Array.from({ length: TreasureSearch.WIDTH * TreasureSearch.HEIGHT }, (_, index) => index);
const cover = composed(CELLS, (cell) => frame('treasuresearch', `cover_${cell}`));
const HOLDER = json('treasuresearch', 'holder');
const TREASURE = json('treasuresearch', 'treasure_json');

/** Seconds. */
const COVER_GONE = 0.05;
/**
 * Tuned to FLOWER: the last flower lands 3 seconds after the dig, while the prize sets out at 2.7
 * and opens at 3.3.
 */
const PRIZE = { wait: 2.7, flight: 0.6, scale: 1.6 };
/** Until the last find is celebrated. */
const FULL = 1.5;
const FLOWER = { delay: 0.5, rest: 1.5, flight: 0.7 };

/** The garden with its twenty beds, and above it the glasses, or the chest, for what was found there. */
export class TreasureSearchView extends Node {
  /**
   * In the order of building, row by row; open finds a cover by row * width + col.
   */
  private readonly covers: Sprite[] = [];
  /**
   * Stays empty when there is a chest.
   */
  private readonly holders: Spine[] = [];
  private readonly field = new Node();
  private shovels!: LabelTTF;
  private readonly isGarden: boolean;
  /** Waits beside the glasses, or fills up. */
  private readonly prize: Spine;

  constructor(private readonly game: TreasureSearch) {
    super();
    this.isGarden = game.type === TreasureSearch.TYPE_GARDEN;
    this.prize = new Spine(this.isGarden ? json('treasuresearch', 'prize') : TREASURE);
    this.setAnchorPoint(0.5, 0.5);
  }

  override build(): void {
    const { cell, top } = styles.TreasureSearchView;
    const { width, height } = this.game;
    this.setContentSize(width * cell.width, height * cell.height + top.height);
    this.addChild(this.field).setContentSize(width * cell.width, height * cell.height);
    // Rows must be the outer loop, or the covers would stand in the list in another order than
    // open expects.
    for (let row = 0; row < height; row++) for (let col = 0; col < width; col++) this.createCell(col, row);
    this.createTop();
    this.game.on('open', ({ col, row }: { col: number; row: number }) => this.open(col, row), this);
    // The chest needs no such listener: fillChest looks for itself whether the game is finished.
    if (this.isGarden) this.game.on('finish', () => this.bringPrize(), this);
  }

  /**
   * The middle of a cell in the field: with cells of 100 by 80, column 2 and row 1 give 250 and
   * 120.
   */
  private placeOf(col: number, row: number) {
    const { cell } = styles.TreasureSearchView;
    return { x: (col + 0.5) * cell.width, y: (row + 0.5) * cell.height };
  }

  private createCell(col: number, row: number): void {
    // Layers of the field from below: bed 0, cover 1, click area 2, cross 3, clouds 4.
    const { game, field } = this;
    const { cell } = styles.TreasureSearchView;
    const bed = field.addChild(new Sprite(frame('treasuresearch', 'cell_bg')));
    bed.setPosition(this.placeOf(col, row));
    const sprite = new Sprite(
      this.isGarden ? cover(row * game.width + col) : frame('treasuresearch', 'mound'),
    );
    field.addChild(sprite, 1).setPosition(this.placeOf(col, row));
    this.covers.push(sprite);
    if (game.isOpened(col, row)) {
      // An opened cell keeps its hidden cover in the list, so that the places of the others stay
      // right. It returns before it gets a click area.
      sprite.visible = false;
      this.addRemains(col, row, true);
      return;
    }
    // Takes the clicks for the whole cell, whatever the size of its cover. It stays after the dig,
    // and the game ignores further clicks there.
    const area = field.addChild(new Node(), 2);
    area.setAnchorPoint(0.5, 0.5);
    area.setContentSize(cell.width, cell.height);
    area.setPosition(this.placeOf(col, row));
    onClick(area, () => game.open(col, row));
    applyHover(sprite);
  }

  private createTop(): void {
    const { top } = styles.TreasureSearchView;
    const { game } = this;
    // Without a garden the loop ends before its first round.
    for (let index = 0; this.isGarden && index < TreasureSearch.GEMS; index++) {
      const holder = new Spine(HOLDER);
      // Glasses fill from the first one: with a result of 2, numbers 0 and 1 are full.
      holder.setAnimation(0, index < game.getResult() ? 'glass_idle' : 'glass_empty', true);
      this.holders.push(holder);
    }
    this.shovels = generateOnlyText(game.getCurrency(), styles.FONTS.WINDOW_TEXT);
    const tools = Layout.create([new Sprite(frame('treasuresearch', 'shovel')), this.shovels], {
      direction: HORIZONTAL,
      y: 0,
    });
    this.prize.setAnimation(0, this.isGarden ? 'red_idle_closed' : `idle_${game.getResult()}`, true);
    const items = [this.prize, ...this.holders, tools];
    const line = Layout.create(items, { direction: HORIZONTAL, margin: top.margin, y: 0 });
    this.addChild(line, 1).setPosition(this.width / 2, this.height - top.height / 2);
    // After the place is set; the line is fitted to the width of the field.
    fitToBox(line, { width: this.width });
    this.explainTop(tools);
  }

  private explainTop(tools: Node): void {
    const { LOCATION, SIZE } = styles.UI.Tooltip;
    const { tooltipManager } = mirvane;
    tooltipManager.create(this.prize, {
      text: 'TreasureSearch.prizeTooltip',
      rewards: this.game.getReward(),
      position: LOCATION.below,
    });
    applyHover(this.prize);
    tooltipManager.create(tools, {
      text: textKey('ShovelsTooltip'),
      position: LOCATION.below,
      size: SIZE.long,
    });
  }

  /** The chest comes to the middle of the garden and opens. */
  private bringPrize(): void {
    const { field, prize } = this;
    // From here on the prize is moved and scaled by its actions, so the hover and the tooltip made
    // for its place in the top row are taken off.
    removeHover(prize);
    mirvane.tooltipManager.remove(prize);
    // The prize is a child of the line, which may have been scaled, so the middle of the field is
    // carried over through world space into the line's own.
    const middle = field.convertToWorldSpace({ x: field.width / 2, y: field.height / 2 });
    const { x, y } = prize.parent!.convertToNodeSpace(middle);
    prize.zOrder = 1;
    prize.runAction(
      sequence(
        delay(PRIZE.wait),
        parallel(moveTo(PRIZE.flight, x, y).easing(easeInOut(2)), scaleTo(PRIZE.flight, PRIZE.scale)),
        call(() => prize.setAnimation(0, 'red_open')),
      ),
    );
  }

  private open(col: number, row: number): void {
    const { game, field } = this;
    const place = this.placeOf(col, row);
    mirvane.audio.playSound(url('treasuresearch', 'treasure_search_open_effect'));
    const clouds = field.addChild(new Spine(json('treasuresearch', 'clouds')), 4);
    clouds.setPosition(place);
    clouds.setAnimation(0, 'animation');
    clouds.setCompleteListenerOnce(() => clouds.removeFromParent());
    this.covers[row * game.width + col]!.runAction(sequence(delay(COVER_GONE), hide()));
    this.addRemains(col, row, false);
    // The game has paid already when this event comes, so this is the number that is left.
    this.shovels.setString(game.getCurrency());
    if (!game.isFound(col, row)) return;
    // The result already counts this find: the first one makes it 1 and goes to glass 0.
    if (this.isGarden) this.showFlower(place, game.getResult() - 1);
    else this.fillChest();
  }

  private addRemains(col: number, row: number, isOld: boolean): void {
    if (!this.game.isFound(col, row)) return;
    const mark = this.field.addChild(new Sprite(frame('treasuresearch', 'cross')), 3);
    mark.setPosition(this.placeOf(col, row));
    // A cross from an earlier visit stands at once; a new one waits a second and then pops up.
    if (isOld) return;
    mark.setScale(0);
    mark.runAction(sequence(delay(1), scaleTo(0.4, 1).easing(backOut)));
  }

  private fillChest(): void {
    const { game, prize } = this;
    mirvane.audio.playSound(url('treasuresearch', 'treasure_search_part_effect'));
    prize.setAnimationAndIdleAfter(`animation_${game.getResult()}`, `idle_${game.getResult()}`);
    // Asked after the wait, so that the last filling can be seen before the prize is heard.
    this.scheduleOnce(() => {
      if (game.isFinished()) mirvane.audio.playSound(url('treasuresearch', 'treasure_search_prize_effect'));
    }, FULL);
  }

  /** A flower comes out of the ground and flies into its glass. */
  private showFlower({ x, y }: { x: number; y: number }, index: number): void {
    const target = this.holders[index];
    // A result beyond the number of glasses has no place to fly to, so no flower is made.
    if (!target) return;
    mirvane.audio.playSound(url('treasuresearch', 'treasure_search_found_effect'));
    const flower = this.addChild(new Spine(HOLDER), 5);
    // The place is counted in the field, but the flower is a child of the view. Both agree as long
    // as the field stays at the view's origin.
    flower.setPosition(x, y + 30);
    flower.setScale(0);
    flower.setAnimation(0, 'glass_idle', true);
    // The glass lies inside the line of the top row, so its place has to be turned into the view's
    // space before the flower can fly there.
    const place = this.convertToNodeSpace(target.parent!.convertToWorldSpace(target.getPosition()));
    flower.runAction(
      sequence(
        delay(FLOWER.delay),
        scaleTo(0.3, 1).easing(backOut),
        delay(FLOWER.rest),
        moveTo(FLOWER.flight, place.x, place.y).easing(easeInOut(2)),
        removeSelf(),
      ),
    );
    // Fills the glass when the flower arrives: 0.5 + 0.3 + 1.5 + 0.7 = 3 seconds. The 0.3 is the
    // time of scaleTo above and has to change with it.
    this.scheduleOnce(
      () => target.setAnimation(0, 'glass_idle', true),
      FLOWER.delay + 0.3 + FLOWER.rest + FLOWER.flight,
    );
  }
}
