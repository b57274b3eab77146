/*
 * Lays out one icon for each ingredient of an order's recipe and moves the whole row in and out.
 * The icons are made once in the constructor, and `updateAmounts` merely passes stock changes on
 * to them. A row serves a single order: for another one, a new row slides in while the old one
 * turns into bare pictures and removes itself.
 */
import { styles } from '../../boot/base/styles.ts';
import {
  delay,
  easeIn,
  easeOut,
  fadeIn,
  fadeOut,
  moveBy,
  parallel,
  removeSelf,
  scaleTo,
  sequence,
} from '../../engine/actions/index.ts';
import { HORIZONTAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { gameOf } from '../components/gameOf.ts';
import type { MakesOrder } from '../components/MakesOrder.ts';
import { IngredientOrderIcon } from './IngredientOrderIcon.ts';

/**
 * In seconds. An arriving row waits 0.2 and then moves for 0.3, so it stands still after 0.5.
 */
const SLIDE = { fadeOut: 0.4, shrink: 0.3, wait: 0.2, fadeIn: 0.1, grow: 0.3 };

/** What an order takes, in a row on the hero's table. */
export class IngredientsList extends Layout {
  readonly icons: readonly IngredientOrderIcon[];

  /** With `find` the player is led to where missing ones come from. */
  constructor(maker: MakesOrder, find: (unit: UnitReference) => void) {
    const stage = gameOf(maker.unit).harvested.restoreIngredientStage();
    // An order without a recipe gives an empty row.
    const codes = Object.keys(maker.recipe?.ingredients ?? {});
    const icons = codes.map((code) =>
      IngredientOrderIcon.create({ code, stage, maker, find: () => find({ code, stage }) }),
    );
    super(icons, { direction: HORIZONTAL, margin: styles.IngredientsList.margin, y: 0 });
    this.icons = icons;
  }

  override build(): void {
    super.build();
    this.setAnchorPoint(0.5, 0.5);
    this.setPositionRound(styles.IngredientsList);
    // The animations fade the row itself; this flag carries its opacity on to the icons.
    this.cascadeOpacity = true;
  }

  /** What is left, also when the order has just taken its part. */
  updateAmounts(): void {
    for (const icon of this.icons) icon.updateAmount();
  }

  /** Leaves to the right. */
  removeAnimated(): void {
    for (const icon of this.icons) icon.beforeRemoveAnimated();
    // An arrival that is still running would otherwise pull position and scale against the
    // departure.
    this.stopAllActions();
    this.runAction(
      parallel(
        moveBy(SLIDE.fadeOut, styles.IngredientsList.delta.x, 0).easing(easeOut(2)),
        fadeOut(SLIDE.fadeOut),
        sequence(scaleTo(SLIDE.shrink, 0.5).easing(easeIn(2)), removeSelf()),
      ),
    );
  }

  /** Comes from the left. */
  showAnimated(): void {
    const { x } = styles.IngredientsList.delta;
    // Shifted back from its final place by the same distance that `moveBy` adds again: from 200
    // with a delta of 40 it starts at 160 and ends at 200.
    this.x -= x;
    this.setScale(0.8);
    this.opacity = 0;
    this.runAction(
      sequence(
        delay(SLIDE.wait),
        parallel(fadeIn(SLIDE.fadeIn), moveBy(SLIDE.grow, x, 0).easing(easeIn(2)), scaleTo(SLIDE.grow, 1)),
      ),
    );
  }
}
