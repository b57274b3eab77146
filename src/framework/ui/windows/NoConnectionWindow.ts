/*
 * Shows a looping animation above a wrapped message, with one button below. The content is made
 * first and handed to the parent's `onWindowLoaded`, which builds plate, title and button around
 * it.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json } from '../../../boot/resources/links.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { Node } from '../../../engine/Node.ts';
import { VERTICAL } from '../kit/constants.ts';
import { generateOnlyText } from '../kit/texts.ts';
import { Layout } from '../Layout.ts';
import { Spine } from '../views/Spine.ts';
import { Window } from './Window.ts';

/** A request to the server has failed. */
export class NoConnectionWindow extends Window {
  override listBundles(): readonly string[] {
    // `getContent` takes its skeleton from the bundle of this name, so the two change together.
    return ['noconnection_window'];
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      title: 'NoConnectionWindow.title',
      name: 'noconnectionwindow',
      content: this.getContent(),
      button: { ...styles.NoConnectionWindow.button, text: textKey('OK') },
    });
  }

  /**
   * Makes new nodes at each call, since turning the device empties the window and runs
   * `onWindowLoaded` again.
   */
  private getContent(): Node {
    const { margin, animation, text } = styles.NoConnectionWindow;
    const box = new Node();
    box.setContentSize(animation);
    box.setAnchorPoint(0.5, 0.5);
    const picture = new Spine(json('noconnection_window', 'no_connection_json'));
    picture.setAnimation(0, 'animation', true);
    // Needs the size set above: in a box of 300 by 200 the skeleton's origin lands at (150, 100).
    picture.setPosition(box.width / 2, box.height / 2);
    box.addChild(picture);
    const label = generateOnlyText('NoConnectionWindow.message', styles.FONTS.WINDOW_SMALL_TEXT);
    label.setWrapWidth(text.width);
    label.setHorizontalAlignment('center');
    return Layout.create([box, label], { direction: VERTICAL, margin, x: 0 });
  }
}
