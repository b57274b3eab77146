/*
 * Draws the harvested stock as a centred grid of icons. The grid is never patched: build makes it
 * once, and each onChangeItems event replaces it with one made from a fresh listIngredients.
 */
import { styles } from '../../../boot/base/styles.ts';
import type { Size } from '../../../engine/geometry.ts';
import { Node } from '../../../engine/Node.ts';
import { GridLayout } from '../../../framework/ui/GridLayout.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Harvested } from '../../save/Harvested.ts';
import { IngredientOrderIcon } from '../IngredientOrderIcon.ts';

/** Everything in stock. */
export class IngredientsTab extends Node {
  private grid: Node | undefined;

  constructor(
    private readonly harvested: Harvested,
    private readonly size: Size,
  ) {
    super();
  }

  override build(): void {
    this.setContentSize(this.size.width, this.size.height);
    this.setAnchorPoint(0.5, 0.5);
    this.updateGrid();
    this.harvested.on('onChangeItems', () => this.updateGrid(), this);
  }

  private updateGrid(): void {
    // The old grid must go before the field is overwritten, or both would stay on the page. On the
    // first call there is none.
    this.grid?.removeFromParent();
    const icons = this.harvested.listIngredients().map((each) => IngredientOrderIcon.create(each));
    this.grid = GridLayout.create(icons, mirvane.wideMode.read(styles.IngredientsTab));
    this.addChild(this.grid).setPosition(this.width / 2, this.height / 2);
  }
}
