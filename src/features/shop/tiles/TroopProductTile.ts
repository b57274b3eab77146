/*
 * Replaces two slots of the base tile: stars stand where other tiles show a limit, and a table of
 * probabilities stands in the description. Both come from the product in the model, and the table
 * has one row per probability, with the rarity's name on the left and the percentage on the right.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { composed, textKey } from '../../../boot/resources/names.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import {
  __generateNotLocalizedText,
  generateOnlyText,
  generateTTFText,
} from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { formatPercent } from '../../../framework/ui/text/formatPercent.ts';
import { BaseProductTile } from './BaseProductTile.ts';

const rarityName = composed<number>([0, 1, 2], (rarity) => `Rarity.${rarity}`);

/** Warriors: their rank in stars, and how likely rare ones are among them. */
export class TroopProductTile extends BaseProductTile {
  protected readonly look = styles.TroopProductTile;

  protected override createLimit(): Node {
    const { stage = 0 } = this.tileModel.product;
    // Stages count from 0, so there is at least one star: a missing stage gives 1, stage 2 gives
    // 3.
    const stars = Array.from({ length: stage + 1 }, () => new Sprite(frame('level_shops', 'level_star_png')));
    return Layout.create(stars, { direction: HORIZONTAL, margin: this.look.starsMargin });
  }

  protected override createDescription(): Node {
    const { probabilities = [] } = this.tileModel.product;
    // The place in the list is the rarity, so the order of the probabilities matters; an empty
    // list leaves just the header.
    const rows = probabilities.map((probability, rarity) => this.createRow(rarity, probability));
    const header = generateOnlyText(textKey('Probability'), styles.FONTS.TROOP_CARD_TEXT);
    return Layout.create([header, ...rows], { direction: VERTICAL, margin: 5, x: 0 });
  }

  private createRow(rarity: number, probability: number): Node {
    const { rarityColors, description } = this.look;
    const name = `${Messages.get(rarityName(rarity))}:`;
    const font = { ...styles.FONTS.TROOP_CARD_TEXT, color: rarityColors[rarity] };
    const label = __generateNotLocalizedText(name, font);
    // Probabilities are fractions of 1, and each is rounded by itself: 0.125 becomes 12.5 and is
    // shown as 13.
    const percent = generateTTFText(
      formatPercent(Math.round(100 * probability)),
      styles.FONTS.TROOP_CARD_PROB,
    );
    const row = new Node();
    // Each row has the full width of the description, so that names line up on the left and
    // percentages on the right, however long the names are.
    row.setContentSize(description.width, label.height);
    row.setAnchorPoint(0.5, 0.5);
    row.addChild(label).setPositionRound({ x: { align: 'left' }, y: { align: 'center' } });
    row.addChild(percent).setPositionRound({ x: { align: 'right' }, y: { align: 'center' } });
    return row;
  }
}
