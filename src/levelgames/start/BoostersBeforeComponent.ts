/*
 * Lays out a title with a row of booster tiles below it, one for each choice in the selection. The
 * tiles appear one by one, and if a choice is a gift of the lantern, the lantern comes to hand it
 * over. The choices themselves live in the selection; nothing about them is kept here.
 */
import { FONTS } from '../../boot/base/fonts.ts';
import { styles } from '../../boot/base/styles.ts';
import { call, delay, sequence } from '../../engine/actions/index.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Lantern } from '../lantern/Lantern.ts';
import { LanternView } from '../lantern/LanternView.ts';
import { BoosterBeforeView } from './BoosterBeforeView.ts';
import type { WindowBoostersBefore } from './WindowBoostersBefore.ts';

/** Seconds: the tiles come one after another, and the lantern looks in. */
const STEP = 0.2;
/**
 * The lantern leaves at 0.3 + 0.8 = 1.1 seconds, just when the gift badge pops up after its own
 * delay of 1.1. Change the two together.
 */
const LANTERN = { start: 0.3, stay: 0.8 };

/** Boosters to choose from. */
export class BoostersBeforeComponent extends Layout {
  constructor(private readonly selection: WindowBoostersBefore) {
    super([], { direction: VERTICAL, margin: styles.BoostersBeforeComponent.contentMargin, x: 0 });
  }

  override build(): void {
    const { list } = this.selection;
    const tiles = list.map((choice) => BoosterBeforeView.create(choice));
    // The first tile comes after 0.2 seconds, the second after 0.4, the fourth after 0.8.
    for (const [index, tile] of tiles.entries()) tile.showUp(STEP + STEP * index);
    this.setItems([
      generateOnlyText('BoostersBeforeComponent.Title', FONTS.WINDOW_TEXT),
      Layout.create(tiles, { direction: HORIZONTAL, margin: styles.BoostersBeforeComponent.margin, y: 0 }),
    ]);
    const lantern = Lantern.Get();
    if (lantern && list.some(({ state }) => state === 'lantern')) this.showLantern(lantern);
  }

  private showLantern(lantern: Lantern): void {
    const view = LanternView.create(lantern, this);
    this.runAction(
      sequence(
        delay(LANTERN.start),
        call(() => view.show()),
        delay(LANTERN.stay),
        call(() => view.hide()),
      ),
    );
  }
}
