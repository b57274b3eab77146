import { Window, type WindowOptions } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import type { MakesOrder } from '../components/MakesOrder.ts';
import type { Merge } from '../game/Merge.ts';

/** Seconds that the player has for the pay, before the next flow may begin. */
const LOOK = 1;

/** Closes when the player claims an order, and leads him to the hero who pays. */
export abstract class BaseOrdersWindow extends Window {
  private claimed: MakesOrder | undefined;

  constructor(
    protected readonly game: Merge,
    /** Whose order is selected; the one that wants the player first when not given. */
    protected maker: MakesOrder | undefined = game.orders.findNext(),
  ) {
    super();
  }

  protected abstract createOptions(): WindowOptions;

  /** What the heroes ask for, and what they give for it. */
  override listLatePictures(): readonly (UnitReference | string)[] {
    const { harvested, orders } = this.game;
    const stage = harvested.restoreIngredientStage();
    return orders
      .listAvailableMakers()
      .flatMap((maker) => [
        ...Object.keys(maker.recipe?.ingredients ?? {}).map((code) => ({ code, stage })),
        ...maker.createPrizeUnits(),
      ]);
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'OrdersWindow',
      title: 'OrdersWindow.title',
      noPadding: true,
      ...this.createOptions(),
    });
  }

  protected override onOpened(): void {
    const claim = (maker: MakesOrder) => {
      if (this.closed) return;
      this.claimed = maker;
      this.close();
    };
    const { orders } = this.game;
    orders.on('orderClaimed', claim, this);
    const select = (maker: MakesOrder) => {
      this.maker = maker;
    };
    orders.on('makerSelected', select, this);
  }

  override beforeCloseAnimation(done: () => void): void {
    const { claimed, game } = this;
    if (!claimed) {
      done();
      return;
    }
    this.visible = false;
    mirvane.windows.onHideShadow();
    game.scrollToUnit(claimed.unit);
    this.scheduleOnce(() => {
      claimed.unit.handleClick();
      this.scheduleOnce(done, LOOK);
    }, game.getScrollTotalTime() / 1000);
  }
}
