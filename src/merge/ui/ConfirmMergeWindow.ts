/*
 * Asks a yes or no question before a merge and reports the answer through a callback. The text is
 * a message in which two markers are replaced by pictures of the unit spent and the unit received.
 * Both buttons merely close the window; the answer is kept in a field and handed over on closing.
 */
import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { Node } from '../../engine/Node.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { TextWithIcon } from '../../framework/ui/TextWithIcon.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

/** Stand for the pictures of what is spent and what comes of it. */
const USED = '[[';
/**
 * The two markers must differ from each other, since they are the keys by which the pictures are
 * found.
 */
const RECEIVED = ']]';

/** Asks whether a precious unit shall be spent on a merge. */
export class ConfirmMergeWindow extends Window {
  /**
   * Stays false unless the player says yes, so closing the window in another way counts as a no.
   */
  private isConfirmed = false;

  constructor(
    private readonly unit: UnitReference,
    private readonly result: UnitReference,
    private readonly amount: number,
    private readonly callback: (isConfirmed: boolean) => void,
  ) {
    super();
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'ConfirmMergeWindow',
      title: {
        text: 'ConfirmMergeWindow.title',
        toReplace: { unit: mirvane.unitsLibrary.getUnitName(this.unit) },
      },
      content: this.createContent(),
    });
  }

  private createContent(): Node {
    const { margin, padding } = styles.ConfirmMergeWindow;
    // The message gets the markers as if they were ordinary values, and TextWithIcon then puts a
    // picture where each one stands.
    const text = Messages.get('ConfirmMergeWindow.text', {
      amount: this.amount,
      used: USED,
      received: RECEIVED,
    });
    const picture = (unit: UnitReference) => makeUnitImage(unit, { preferStatic: true });
    const line = TextWithIcon.create(text, {
      font: styles.FONTS.WINDOW_TEXT,
      icons: { [USED]: picture(this.unit), [RECEIVED]: picture(this.result) },
      iconMinHeight: 1,
      iconMaxHeight: 3,
    });
    return Layout.create([line, this.createButtons()], { direction: VERTICAL, margin, padding, x: 0 });
  }

  private createButtons(): Node {
    const { width, height, margin } = styles.ConfirmMergeWindow.buttons;
    const { button_red: stop, button_green: go } = styles.UI.Button.Images;
    const no = Button.create({
      ...{ type: stop, text: textKey('No'), width, height },
      onClicked: () => this.close(),
    });
    const yes = Button.create({
      ...{ type: go, text: textKey('Yes'), width, height },
      onClicked: () => {
        // Set before closing, because onClose reads it to give the answer.
        this.isConfirmed = true;
        this.close();
      },
    });
    return Layout.create([no, yes], { direction: HORIZONTAL, margin });
  }

  override onClose(): void {
    this.callback(this.isConfirmed);
  }
}
