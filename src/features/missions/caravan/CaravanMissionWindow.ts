/*
 * Builds the caravan's shop window: a tile for each product, paired with the box that stands at
 * the same index in the 'caravanbox' family. The tiles are made once and then placed by `arrange`,
 * in one row or in two columns depending on the screen mode. Pressing a tile's buy button comes
 * back here through a callback, which hands the product to the mission's logic and closes the
 * window.
 */
import { styles } from '../../../boot/base/styles.ts';
import { Node } from '../../../engine/Node.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { Product } from '../../shop/Product.ts';
import { Caravan } from '../logics/Caravan.ts';
import type { Mission } from '../Mission.ts';
import { CaravanTileView, listBoxUnits } from './CaravanTileView.ts';

/**
 * Units without a cup are dropped, and the order of the rest matters: the box at index 0 goes with
 * the first product. It is a function so that the families are read when a window needs them, not
 * when the module loads.
 */
const listBoxes = () => mirvane.families.get('caravanbox')!.units.flatMap(({ cup }) => cup ?? []);

/** Three boxes of units, with something on top. */
export class CaravanMissionWindow extends Window {
  private readonly content = new Node();
  private tiles: CaravanTileView[] = [];

  constructor(private readonly mission: Mission) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['caravan', 'person_camel'];
  }

  override listLatePictures(): readonly UnitReference[] {
    // Names the units that the tiles draw on their back sides.
    return listBoxes().flatMap(listBoxUnits);
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'CaravanMissionWindow',
      title: 'CaravanMissionWindow.Title',
      content: this.createContent(),
      noBackground: true,
      person: { left: 'camel', right: 'camel' },
      notCloseByTouchInShadow: true,
      closeButtonDelay: true,
    });
    mirvane.meta.showControlsWhileFocused('MenuBarGoldItem');
  }

  private createContent(): Node {
    const { content } = this;
    const boxes = listBoxes();
    // Every product needs a box at its own index, as nothing here handles a missing one.
    this.tiles = Caravan.PRODUCTS.map((key, index) => {
      const product = Product.Create(key)!;
      return CaravanTileView.create(product, boxes[index]!, () => this.buyProduct(product));
    });
    // Seals reach over the neighbour on the right.
    for (const [index, tile] of this.tiles.entries()) content.addChild(tile, -index);
    content.setAnchorPoint(0.5, 0.5);
    this.arrange();
    return content;
  }

  /** Side by side; where the screen is narrow, the largest box stands below the others. */
  private arrange(): void {
    const { content, tiles } = this;
    const { margin } = styles.CaravanMissionWindow;
    const { width, height } = mirvane.wideMode.read(styles.CaravanTileView);
    // With three tiles the vertical mode gives 2 columns and 2 rows, any other mode 3 columns and
    // 1 row.
    const columns = mirvane.wideMode.mode === WideMode.VERTICAL ? 2 : tiles.length;
    const rows = Math.ceil(tiles.length / columns);
    // A margin stands between cells but not after the last: three cells take 3 * size + 2 *
    // margin.
    const measure = (cells: number, size: number) => cells * (size + margin) - margin;
    content.setContentSize(measure(columns, width), measure(rows, height));
    for (const [index, tile] of tiles.entries()) {
      const row = Math.floor(index / columns);
      // The last row may be shorter, and its own count centres it. With three tiles in two
      // columns, index 2 has row 1 and `inRow` 1, so its offset is 0 and it stands in the middle,
      // while indexes 0 and 1 stand half a step to the left and right.
      const inRow = Math.min(columns, tiles.length - row * columns);
      tile.setPosition(
        content.width / 2 + ((index % columns) - (inRow - 1) / 2) * (width + margin),
        content.height - height / 2 - row * (height + margin),
      );
    }
  }

  /** What is bought after the caravan's last hour still comes. */
  private buyProduct(product: Product): void {
    const { logic } = this.mission;
    // The check narrows the type to the one that can sell; with any other logic the window just
    // closes.
    if (logic instanceof Caravan) logic.buyProduct(product);
    this.close();
  }
}
