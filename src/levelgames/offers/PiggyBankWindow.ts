/*
 * Builds the window that offers the piggy bank for sale, with its price, its gold, an animated pig
 * and the time left. Title, text and animation each have a variant for a full bank. All of this is
 * read from the bank once, when the content is built, so gold added later does not show in an open
 * window. The timer and a completed purchase end in the same close listener.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json, url } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { Node } from '../../engine/Node.ts';
import { formatAmount } from '../../engine/util/formatAmount.ts';
import { Product } from '../../features/shop/Product.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createSprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { TextWithIcon } from '../../framework/ui/TextWithIcon.ts';
import { Lottery } from '../../framework/ui/views/Lottery.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { Timer } from '../../framework/ui/views/Timer.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { GuideWindow } from '../../merge/ui/guides/GuideWindow.ts';
import type { PiggyBank } from './PiggyBank.ts';

const GUIDE = 'PiggyBankRulesWindow';

/** Shows how much gold is in the bank, and sells it. */
export class PiggyBankWindow extends Window {
  constructor(private readonly bank: PiggyBank) {
    super();
  }

  /**
   * A bank whose time is up is not shown. The window is returned either way, so the return value
   * does not tell whether it opened.
   */
  override open(): this {
    return this.bank.getLeftTime() > 0 ? super.open() : this;
  }

  override listBundles(): readonly string[] {
    return ['piggy_bank_window', 'big_timer', ...Lottery.listBundles()];
  }

  protected override onWindowLoaded(): void {
    const { bank } = this;
    // Shared by the timer and the purchase. Either may come after the window has been closed, so
    // that is checked first.
    const close = this.createListener(() => {
      if (!this.closed) this.close();
    });
    super.onWindowLoaded({
      name: 'piggybankwindow',
      title: bank.isFull() ? 'PiggyBankWindow.Title.Full' : 'PiggyBankWindow.Title',
      content: this.createContent(close),
      button: { ...styles.PiggyBankWindow.button, text: textKey('GetIt'), onPressed: () => bank.buy(close) },
      showSound: url('main', 'shop_buy_effect'),
      help: () => void new GuideWindow({ name: GUIDE, title: 'Shop.PiggyBank1.Title' }).open(),
    });
    if (this.button) Lottery.addIcon(this.button);
    Lottery.addText(this);
  }

  /**
   * Stacks the text, the gold, the pig and the timer from top to bottom. The close listener is
   * passed in because the timer needs it.
   */
  private createContent(close: () => void): Node {
    const { bank } = this;
    const { margin, text } = styles.PiggyBankWindow;
    // The price may hold icon codes, which have to be replaced before it goes into the message.
    const price = Product.ReplaceIconCodes(bank.getProduct().getCurrentPrice());
    const key = bank.isFull() ? 'PiggyBankWindow.text1.Full' : 'PiggyBankWindow.text1';
    const top = generateOnlyText(Messages.get(key, { price }), styles.FONTS.WINDOW_TEXT);
    top.setHorizontalAlignment('center');
    top.setWrapWidth(text.width);
    // Fitted after the wrap width is set, so that it is the wrapped text that has to go into the
    // box.
    top.fitTo(text.width, text.height);
    const pig = new Spine(json('piggy_bank_window', 'piggy_bank_json'));
    pig.setAnimation(0, bank.isFull() ? 'piggy_full' : 'piggy_bank', true);
    // Starts from the time left at this moment and closes the window when it runs out, so that an
    // ended bank is not left on offer.
    const timer = Timer.create(bank.getLeftTime(), close);
    return Layout.create(
      [
        top,
        this.createRow(textKey('Balance'), this.createBalance()),
        pig,
        this.createRow('PiggyBankWindow.text2', timer),
      ],
      { direction: VERTICAL, margin, x: 0 },
    );
  }

  /**
   * Lays the formatted amount in the middle of a plate. The plate is a stretched picture, so its
   * size comes from the styles.
   */
  private createBalance(): Node {
    const { width, height } = styles.PiggyBankWindow.balance;
    const image = frame('big_timer', 'big_timer_bg_png');
    const plate = createSprite({ image, scale9: Scale9Rect.TwoPixelXY, width, height });
    const gold = TextWithIcon.create(`$$ ${formatAmount(this.bank.amount)}`, {
      font: styles.FONTS.TIMER_TEXT,
    });
    plate.addChild(gold).setPositionRound({ x: { align: 'center' }, y: { align: 'center' } });
    return plate;
  }

  /**
   * Puts a label beside a ready node. Only the label is fitted to a width; the value keeps its own
   * size, so a long translation does not squeeze the gold or the timer.
   */
  private createRow(key: string, value: Node): Node {
    const { rowMargin, label } = styles.PiggyBankWindow;
    const text = generateOnlyText(key, styles.FONTS.WINDOW_TEXT);
    text.fitTo(label.width);
    return Layout.create([text, value], { direction: HORIZONTAL, margin: rowMargin });
  }
}
