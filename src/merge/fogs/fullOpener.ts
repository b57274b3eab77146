/*
 * Fills the window over a block that can be opened: a full, blinking price bar unless the block is
 * free, and the button that opens it. The button is handed back to the caller.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { delay, repeatForever, sequence, tintTo } from '../../engine/actions/index.ts';
import { host } from '../../engine/host.ts';
import type { Node } from '../../engine/Node.ts';
import { Button } from '../../framework/ui/Button.ts';
import { ScaledProgressBar } from '../../framework/ui/ScaledProgressBar.ts';
import type { FogBlock } from './FogBlock.ts';

const BLINK = 0.2;

/** Most games of the family have no clouds under their buttons, but the bar that is full by now. */
export function fillOpenerWindow(window: Node, block: FogBlock): Button {
  const { opener, openerWindow } = styles.FogBlockView;
  const { width, height, y } = openerWindow.button;
  if (!block.isFree()) {
    const price = block.getOpenPrice();
    // The bar does not ask how much was paid: a price of 5 reads "5/5" at 100 percent.
    const bar = ScaledProgressBar.create({
      background: frame('fog', 'bg_fog'),
      progress: frame('fog', 'bar_fog_green'),
      barText: { text: `${price}/${price}`, font: styles.FONTS.WAND_PROGRESS_TEXT },
    });
    bar.setLength(opener.length);
    bar.setPercentage(100);
    bar.cascadeColor = true;
    const blink = sequence(tintTo(BLINK, 255, 255, 160), tintTo(BLINK, 255, 255, 255));
    // The random part is drawn once per bar, so each keeps its own pause and several bars do not
    // blink in step.
    bar.runAction(repeatForever(sequence(blink, delay(0.5 + host.random() / 2))));
    window.addChild(bar);
  }
  const button = Button.create({
    text: 'FogBlock.attack',
    ...{ width, height, type: styles.UI.Button.Images.small_button_blue, ignoreOnTouchMoved: true },
    onClicked: () => void block.open(),
  });
  // With y -10 and height 70 the button sits at -10 when free, and at -80 to leave room for the
  // bar.
  window.addChild(button).setPosition(0, block.isFree() ? y : y - height);
  return button;
}
