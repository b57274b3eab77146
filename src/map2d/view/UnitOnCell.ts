/*
 * Builds a small picture of a unit for use away from a board. The ground, an optional shine, the
 * unit itself, an energy star and a points badge are laid out from one style table, which the
 * current expedition selects. `build` does all of this and creates the picture of the unit, so
 * `pulsate`, which animates that picture, may only be called afterwards.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json } from '../../boot/resources/links.ts';
import { hasFrame } from '../../boot/resources/resolve.ts';
import { delay, easeIn, easeOut, repeatForever, scaleTo, sequence } from '../../engine/actions/index.ts';
import { onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { fitToBox, wrap } from '../../framework/ui/kit/arrange.ts';
import type { Spine } from '../../framework/ui/views/Spine.ts';
import { mirvane } from '../../mirvane.ts';
import { boardViews } from './boardViews.ts';
import { makeSpine } from './effects.ts';
import { getUnitImage, getUnitStyles, type PicturedUnit, type UnitImageOptions } from './unitPictures.ts';
import { makePointsBadge } from './unitPoints.ts';

export interface UnitOnCellOptions {
  /** A shine behind the unit. */
  shining?: boolean;
  /** Amounts that it gives. */
  energy?: number;
  points?: number;
  unitImgOptions?: UnitImageOptions;
  /** Keeps the size of its table instead of that of its content. */
  noWrap?: boolean;
}

/** A unit outside the board, on a patch of ground. */
export class UnitOnCell extends Node {
  /**
   * Set in `build`; before that it is undefined, whatever the `!` says.
   */
  icon!: Sprite | Spine;

  constructor(
    private readonly unit: PicturedUnit,
    private readonly options: UnitOnCellOptions = {},
  ) {
    super();
  }

  override build(): void {
    const { unit, options } = this;
    const page = mirvane.travelBook.getCurrentExpedition()?.id ?? 'main';
    // An expedition without a table of its own uses the common one, and so does 'main' if it has
    // none.
    const table = styles.UnitOnCell.pages[page] ?? styles.UnitOnCell;
    const { width, height } = table;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    // Offsets in the table count from the middle of its box: at a width of 100, an x of -10 lands
    // at 40.
    const place = (node: Node, { x, y }: { x: number; y: number }) => {
      node.setPosition(width / 2 + x, height / 2 + y);
      this.addChild(node);
    };

    const tiles = `tiles_${page}`;
    const bundle = hasFrame(tiles, 'stand_ground') ? tiles : 'merge';
    place(new Sprite(frame(bundle, 'stand_ground')), table.ground);
    const shine = options.shining && makeSpine(json('merge', 'prize_shining_json'));
    if (shine) {
      shine.setScale(table.shine.scale);
      shine.setAnimation(0, 'idle', true);
      place(shine, table.shine);
    }
    this.icon = getUnitImage(unit, options.unitImgOptions);
    const { anchorX, anchorY } = getUnitStyles(unit);
    this.icon.setAnchorPoint(anchorX, anchorY);
    // The scale that results from this is the one `pulsate` later starts from and returns to.
    fitToBox(this.icon, { width, height });
    place(this.icon, table.icon);
    // An amount of 0 counts as none, here and for the points.
    if (options.energy) this.addEnergy(options.energy, table.energyIcon);
    const badge = options.points ? makePointsBadge(options.points) : undefined;
    if (badge) {
      this.addChild(badge);
      badge.setPositionRound(table.pointsIcon);
    }
    // Comes last because it takes the size from the content, so every part must have been added.
    if (!options.noWrap) wrap(this);
  }

  /**
   * The star is a child of the icon, not of this node, so it swells along when the icon pulsates.
   */
  private addEnergy(amount: number, place: typeof styles.UnitOnCell.energyIcon): void {
    // The limits belong to the smaller star: 5 gives size 1, 6 and 15 give size 2, 16 gives size
    // 3.
    const size = amount > 15 ? 3 : amount > 5 ? 2 : 1;
    const star = this.icon.addChild(new Sprite(frame('merge', `energy_star_${size}`)));
    star.setPositionRound(place);
    // Looked up once, while building; if there is no such window, the star does not react to
    // clicks.
    const openWindow = boardViews.findChestTimeWindow();
    if (openWindow) onClick(star, () => mirvane.meta.openAnytime('ChestTimeMissionWindow', openWindow));
  }

  /** The unit draws attention, for ever. */
  pulsate(): void {
    // Read once as the base of every beat. From 0.8 the icon grows to 0.84, back, to 0.88 and
    // back, in 1.8 seconds a round.
    const { icon } = this;
    const scale = icon.getScale();
    icon.runAction(
      repeatForever(
        sequence(
          delay(0.2),
          scaleTo(0.3, 1.05 * scale).easing(easeIn(2)),
          scaleTo(0.3, scale).easing(easeOut(2)),
          scaleTo(0.5, 1.1 * scale).easing(easeIn(2)),
          scaleTo(0.5, scale).easing(easeOut(2)),
        ),
      ),
    );
  }
}
