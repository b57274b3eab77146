/*
 * Tells the player that the game cannot go on as it is, and offers a button that reloads the page.
 * The reason given to the constructor chooses the texts and whether the window may be closed
 * without reloading. `open` holds back where the window would be a duplicate or has no scene to
 * stand in, and if the window itself fails, a notice outside it takes over with the same reason.
 */
import { styles } from '../../../boot/base/styles.ts';
import { reloadPage } from '../../../boot/pageNotice.ts';
import { director } from '../../../engine/Director.ts';
import { Node } from '../../../engine/Node.ts';
import { __generateNotLocalizedText } from '../../../framework/ui/kit/texts.ts';
import { limitWidth } from '../../../framework/ui/windows/message.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { type RestartOptions, restartTexts, showRestartNotice } from './restartTexts.ts';

const ABOVE_EVERYTHING = 1001;

/** Something is missing; its button loads the page again. */
export class RestartWindow extends Window {
  protected override parentScene = true;

  constructor(readonly reason: RestartOptions = {}) {
    super();
    this.zOrder = ABOVE_EVERYTHING;
  }

  override open(): this {
    // Several failures may each ask for a restart; the first window stands for all of them.
    const isShown = mirvane.windows.list.some((window) => window instanceof RestartWindow);
    // The caller gets the window back in either case, so a returned window is no proof that it is
    // open.
    if (isShown || mirvane.environment.isSceneWithPreview() || !director.runningScene) return this;
    return super.open();
  }

  protected override onWindowLoaded(): void {
    const { title, message, button } = restartTexts(this.reason);
    // A reason that does not set `canGoOn` leaves out the close button, and reloading is then the
    // way offered.
    super.onWindowLoaded({
      name: 'RestartWindow',
      title,
      content: this.createContent(message),
      closeButton: this.reason.canGoOn ?? false,
      button: { text: button, onPressed: reloadPage },
    });
  }

  /** Not even this window can be built. */
  override deleteSelf(): void {
    super.deleteSelf();
    showRestartNotice(this.reason);
  }

  private createContent(message: string): Node {
    const { height } = styles.RestartWindow;
    const width = limitWidth(styles.RestartWindow.width);
    const label = __generateNotLocalizedText(message, styles.FONTS.WINDOW_TEXT);
    label.setHorizontalAlignment('center');
    label.setWrapWidth(width);
    // The box keeps its height whatever the message, so a long one has to be fitted into it.
    label.fitTo(width, height);
    const box = new Node();
    box.setContentSize(width, height);
    box.setAnchorPoint(0.5, 0.5);
    // Puts the label in the middle: in a box of 400 by 120 it stands at 200, 60.
    box.addChild(label).setPosition(width / 2, height / 2);
    return box;
  }
}
