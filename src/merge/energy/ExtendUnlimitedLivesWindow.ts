/*
 * Asks the player whether he wants to buy more unlimited energy, with a sad hero and an animation
 * above the question. The product supplies the price and carries out the purchase; its answer
 * comes back through a listener and closes the window only when something was bought.
 */
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Lottery } from '../../framework/ui/views/Lottery.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { Window } from '../../framework/ui/windows/Window.ts';

/** What is sold there. */
export interface UnlimitedLivesProduct {
  /**
   * Read once while the window loads, so a later change of the price does not reach the button.
   */
  getCurrentPrice(): string;
  /**
   * On false the window stays open, and the player can try again or close it himself.
   */
  buy(onResult: (isBought: boolean) => void): void;
}

/** Energy has become scarce again: more of the other kind can be bought. */
export class ExtendUnlimitedLivesWindow extends Window {
  constructor(private readonly product: UnlimitedLivesProduct) {
    super();
  }

  /**
   * The lottery's bundles are needed too, for the icon that is put on the button in the end.
   */
  override listBundles(): readonly string[] {
    return ['extend_unlimited_lives_window', ...Lottery.listBundles()];
  }

  protected override onWindowLoaded(): void {
    const { margin, padding, text, button } = styles.ExtendUnlimitedLivesWindow;
    const { product } = this;
    // Made by the window's own helper instead of being passed bare, since the answer to a purchase
    // may come late.
    const onResult = this.createListener((isBought: boolean) => {
      if (isBought) this.close();
    });
    const energy = new Spine(json('extend_unlimited_lives_window', 'lives_json'));
    energy.setIdle('no_life');
    const question = generateOnlyText(
      'ExtendUnlimitedLivesWindow.unlimitedLivesText',
      styles.FONTS.WINDOW_TEXT,
    );
    question.setHorizontalAlignment('center');
    question.setWrapWidth(text.width);
    question.fitTo(text.width, text.height);
    super.onWindowLoaded({
      name: 'extendunlimitedliveswindow',
      title: 'ExtendUnlimitedLivesWindow.title',
      content: Layout.create([energy, question], { direction: VERTICAL, margin, padding, x: 0 }),
      button: { ...button, text: product.getCurrentPrice(), onPressed: () => product.buy(onResult) },
      person: { role: 'hero', emotion: 'sad' },
      openSound: url('extend_unlimited_lives_window', 'lives_effect'),
    });
    // The button is there only after the base class has built the window, so the icon cannot be
    // added earlier.
    if (this.button) Lottery.addIcon(this.button);
  }
}
