/*
 * Shows the player's two currencies, level and experience, with six buttons that change them. Each
 * click runs its change on the shared user and then writes both lines of text anew. The user in
 * mirvane is the one source of the numbers; the section keeps no copy.
 */
import { styles } from '../boot/base/styles.ts';
import { frame } from '../boot/resources/links.ts';
import { NineSlice } from '../engine/NineSlice.ts';
import { Button } from '../framework/ui/Button.ts';
import { GridLayout } from '../framework/ui/GridLayout.ts';
import { VERTICAL } from '../framework/ui/kit/constants.ts';
import { Layout } from '../framework/ui/Layout.ts';
import { TextWithIcon } from '../framework/ui/TextWithIcon.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';

/** What the player owns, earns and spends; it is still there when the page is loaded again. */
export const section: GallerySection = {
  name: 'purse',
  build(stage) {
    const { user } = mirvane;
    const font = styles.FONTS.WINDOW_TEXT;
    const balance = TextWithIcon.create('', { font });
    const experience = TextWithIcon.create('', { font });
    // Nothing here listens to the user, so the texts are right only after show has run. A change
    // made elsewhere stays unseen until the next click.
    const show = () => {
      balance.setString(`$$ ${user.gold}   @@ ${user.soft}`);
      experience.setString(`Level ${user.getFloatLevel()}, experience ${user.exp}`);
    };
    const { button_green: earn, button_blue: spend } = styles.UI.Button.Images;
    const create = (text: string, type: typeof earn, change: () => void) => {
      // The change has to come before show, or the texts would lag one click behind. What the
      // change returns is ignored: if spending is refused, the texts simply show what the user
      // still holds.
      const onClicked = () => {
        change();
        show();
      };
      return Button.create({ text, type, width: 260, height: 100, onClicked });
    };
    // With two columns each row is a pair for one value, earning on the left and spending on the
    // right, so the order of the list matters.
    const buttons = GridLayout.create(
      [
        create('$$ +10', earn, () => user.earnHard('chest', 10)),
        create('$$ -25', spend, () => user.spendHard('worker', 25)),
        create('@@ +50', earn, () => user.setSoft(user.soft + 50)),
        create('@@ -120', spend, () => user.spendSoft('unit', 120)),
        create('Exp +5', earn, () => user.setExp(user.exp + 5)),
        create('Exp -5', spend, () => user.takeExp(5)),
      ],
      { columns: 2, margin: { x: 20, y: 20 } },
    );
    // Fills the texts, empty until now, before the column is laid out around them.
    show();
    const paper = new NineSlice(frame('tooltip', 'tooltip_bg_png'));
    paper.setContentSize(640, 640);
    const column = Layout.create([balance, experience, buttons], { direction: VERTICAL, margin: 30 });
    // The paper is added first and so lies under the column; both share the same centre.
    for (const node of [paper, column]) {
      node.setPosition(stage.width / 2, stage.height / 2 - 40);
      stage.addChild(node);
    }
  },
};
