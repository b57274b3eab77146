/*
 * Shows the state of the current game's energy lottery as a tile and opens its window. The lottery
 * is looked up anew at each use, because there may be no game or no lottery in it; the tile is
 * then disabled and the other answers fall back to plain values.
 */
import { textKey } from '../../../boot/resources/names.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { Game } from '../../../levels/Game.ts';
import { mirvane } from '../../../mirvane.ts';
import { CLAIMED, ProductTileModel, type TileDescription } from './ProductTileModel.ts';

/** The wheel that gives energy now and then, in games that have one. */
export class EnergyLotteryTileModel extends ProductTileModel {
  private get lottery() {
    return Game.currentGame?.energyLottery;
  }

  protected override listen(): void {
    const { lottery } = this;
    // With no lottery there is nothing to listen to.
    if (!lottery) return;
    this.watch(
      lottery,
      'changeReady',
      () => this.isAvailable(),
      () => this.updateModelState(),
    );
  }

  override isEnabled(): boolean {
    return this.lottery !== undefined;
  }

  override isAvailable(): boolean {
    return this.lottery?.isReady() ?? false;
  }

  override isPointedOut(): boolean {
    return this.isAvailable() && !!this.lottery?.isHintActive();
  }

  override getTitle(): string {
    return this.fillTitle({ restoreAmount: this.lottery?.maxValue ?? 0 });
  }

  override getCurrentPrice(): string {
    return textKey('Claim');
  }

  override getDisabledPrice(): string {
    const { lottery } = this;
    // The lottery's isAvailable() is not the one of this tile, which asks isReady(). A lottery
    // that is available but not ready shows CLAIMED, and one that is not available names the level
    // it needs.
    return !lottery || lottery.isAvailable()
      ? CLAIMED
      : Messages.get('TileShop.tile.level', { level: lottery.getLevel() });
  }

  override getProductDescription(): TileDescription {
    return { text: 'EnergyLotteryProduct.description', countdown: this.lottery?.getTimeLeft() };
  }

  /** The shop stays open below the wheel. */
  override buy(): void {
    // Without a lottery isAvailable() is false, so the window is asked for only when there is one.
    if (this.isAvailable()) mirvane.meta.openAnytime('EnergyLottery', () => this.lottery!.openWindow());
  }
}
