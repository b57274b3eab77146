import { styles } from '../../../boot/base/styles.ts';
import { json } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { delay, sequence, show } from '../../../engine/actions/index.ts';
import { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';
import { generateOnlyText } from '../kit/texts.ts';
import { Spine } from '../views/Spine.ts';

/** The word "Loading" below a spinner. */
export function createLoadingIndicator(): Node {
  const indicator = new Node();
  if (!mirvane.bundleLoader.isLoaded('main')) return indicator;
  const spinner = new Spine(json('main', 'wait_json'));
  spinner.setAnimation(0, 'idle', true);
  indicator.addChild(spinner);
  const { text } = styles.WaitWindow;
  if (text) {
    const label = generateOnlyText(textKey('Loading'), styles.FONTS.WAIT_WINDOW_TEXT);
    indicator.addChild(label, 1);
    label.setPositionRound(text);
    // The word stays readable below it.
    spinner.y = (spinner.height + label.height) / 2;
  }
  return indicator;
}

/** Puts a spinner in the middle of a node. A short wait is over before it is seen. */
export function showLoading(node: Node): Node {
  const indicator = createLoadingIndicator();
  indicator.setPosition(node.width / 2, node.height / 2);
  indicator.visible = false;
  node.addChild(indicator);
  indicator.runAction(sequence(delay(styles.WaitWindow.delay), show()));
  return indicator;
}
