/*
 * Shows a message as rows of separate labels that pop up from the middle outwards. The translated
 * text is split into lines, each line into blocks, and createRow gives every block its own size
 * and timing. The rows are then stacked, scaled and faded as one node. The font passed to shout is
 * not used here.
 */
import { FONTS } from '../../boot/base/fonts.ts';
import { getRunningScene } from '../../boot/base/runningScene.ts';
import {
  delay,
  fadeIn,
  fadeOut,
  hide,
  parallel,
  removeSelf,
  scaleTo,
  sequence,
} from '../../engine/actions/index.ts';
import type { Node } from '../../engine/Node.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import type { ExclamationType } from './Exclamation.ts';
import { ExclamationViewBase } from './ExclamationViewBase.ts';
import { splitLineToBlocks, splitTextToLines } from './splitShout.ts';

const GROWN = 1.36;
/** What shrinks from the middle to the ends, and what comes later there. */
const SPREAD = { scale: 0.2, start: 0.2, seconds: 0.6 };
const LINE_GAP = 0.1;

/** Letters jump out of the middle, one after another. */
export class ExclamationViewWords extends ExclamationViewBase {
  override showMessage(message: string, _type: ExclamationType): void {
    this.shout(message, { animation: 'animation' });
  }

  protected override showText(message: string): void {
    const rows = splitTextToLines(Messages.get(message)).map(createRow);
    // An empty text gives no rows, and rows[0] below would not exist.
    if (rows.length === 0) return;
    const block = Layout.create(rows, { direction: VERTICAL, margin: LINE_GAP * rows[0]!.height, x: 0 });
    block.setPosition(this.width / 2, this.height / 2);
    // Without this the opacity of the block would not reach the letters, and they could not fade
    // with it.
    block.setCascadeOpacityEnabledRecursively(true);
    block.opacity = 0;
    block.setScale(0);
    this.addChild(block);
    const { width } = getRunningScene()?.scene ?? block;
    // A block wider than the scene comes to rest at 1 / 1.2 of its width: 1200 in a scene of 1000
    // gets 0.69 and ends near 833.
    const scale = block.width > width ? width / (1.2 * block.width) : 1;
    // Drops the hiding left from the message before, which would cut this one short. The new one
    // comes at 1.4 seconds, when the block has faded out.
    this.stopAllActions();
    this.runAction(sequence(delay(1.4), hide()));
    block.runAction(
      parallel(
        fadeIn(0.25),
        sequence(scaleTo(0.2, 1.4 * scale), scaleTo(0.2, 0.8 * scale), scaleTo(1, scale)),
        sequence(delay(1.2), fadeOut(0.2), removeSelf()),
      ),
    );
  }
}

function createRow(line: string): Node {
  const blocks = splitLineToBlocks(line);
  const count = blocks.length;
  const labels = blocks.map((text, index) => {
    const label = __generateNotLocalizedText(text, FONTS.CONGRATE_TEXT);
    // Texts that may wrap lose the blanks at their ends.
    label.setFormat({ wrapWidth: 0 });
    // Zero in the middle and 0.5 at the start. Of four blocks the first has 0.5, so it grows for
    // 0.5 seconds and rests at 0.9; the third has 0, grows for 0.2 seconds and rests at 1.
    const distance = Math.abs(index - count / 2) / count;
    const rest = 1 - SPREAD.scale * distance;
    // The row leaves it the room that it has in the end.
    label.baseScale = rest;
    label.setScale(0);
    label.runAction(sequence(scaleTo(SPREAD.start + SPREAD.seconds * distance, GROWN), scaleTo(0.13, rest)));
    return label;
  });
  return Layout.create(labels, { direction: HORIZONTAL, y: 0 });
}
