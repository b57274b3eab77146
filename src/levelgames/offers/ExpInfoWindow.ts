/*
 * Builds a window with two messages and, below them, two offers of experience side by side. Each
 * offer is made from a product, which gives both the amount shown and the price on the button. A
 * completed purchase of either one closes the window.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Product } from '../../features/shop/Product.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { TextWithIcon } from '../../framework/ui/TextWithIcon.ts';
import { Lottery } from '../../framework/ui/views/Lottery.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { Window } from '../../framework/ui/windows/Window.ts';

/** Says what experience is for, and sells some. */
export class ExpInfoWindow extends Window {
  /**
   * The lottery's bundles are needed too, as its icon is put on each button and its text on the
   * window.
   */
  override listBundles(): readonly string[] {
    return ['exp_window', ...Lottery.listBundles()];
  }

  protected override onWindowLoaded(): void {
    const { margin, buttonsMargin, text } = styles.ExpInfoWindow;
    const offers = [
      this.createOffer('buyExp10', frame('exp_window', 'small_exp_box')),
      this.createOffer('buyExp150', frame('exp_window', 'exp_box')),
    ];
    const content = Layout.create(
      [
        createMessage('ExpInfoWindow.Message', text.width),
        createMessage('ExpInfoWindow.BuyMessage', text.width),
        Layout.create(offers, { direction: HORIZONTAL, margin: buttonsMargin, y: 0 }),
      ],
      { direction: VERTICAL, margin, x: 0 },
    );
    super.onWindowLoaded({ name: 'expinfowindow', title: 'ExpInfoWindow.Title', content });
    Lottery.addText(this);
  }

  /**
   * Makes one column of picture, amount and buy button. The key must name a known product whose
   * reward holds exp, since neither is checked here.
   */
  private createOffer(key: string, picture: string): Node {
    const { itemsMargin, width, height } = styles.ExpInfoWindow.button;
    const product = Product.Create(key)!;
    const { exp } = product.reward as { exp: number };
    // A purchase that fails or is called off leaves the window open, so the player can try again
    // or take the other offer. The window may also have been closed while the payment was going
    // on.
    const close = this.createListener((isBought: boolean) => {
      if (isBought && !this.closed) this.close();
    });
    const button = Button.create({
      ...{ width, height, text: product.getCurrentPrice() },
      onClicked: () => product.buy(close),
    });
    Lottery.addIcon(button);
    // The %% marks the place of the icon: a reward of 10 gives "10 %%", drawn as the number
    // followed by the experience picture.
    const amount = TextWithIcon.create(`${exp} %%`, {
      font: styles.FONTS.WINDOW_TEXT,
      icons: { '%%': frame('reward_icons', 'reward_exp_small_png') },
    });
    return Layout.create([new Sprite(picture), amount, button], {
      direction: VERTICAL,
      margin: itemsMargin,
      x: 0,
    });
  }
}
