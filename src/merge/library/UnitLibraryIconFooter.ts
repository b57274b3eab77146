/*
 * Fills the space below a stage with its level or, while a reward waits, with a button to collect
 * it. The level text is made once in build and afterwards only hidden or shown, while the button
 * is created when needed and removed again. A press is handed to the callback from the
 * constructor; the button goes when the owner reports the new status.
 */
import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import { Node } from '../../engine/Node.ts';
import { splitHalfByWord } from '../../engine/util/splitHalfByWord.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { Button } from '../../framework/ui/Button.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { TextWithIcon } from '../../framework/ui/TextWithIcon.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { getIconStyles } from './styles.ts';

/** Currencies tell what a stage is worth. */
const VALUED = ['wands', 'coins', 'rubies', 'energy'];
/** Letters that stand in one line. */
const LINE = 10;

/** Below a stage: its level, or the button that collects its reward. */
export class UnitLibraryIconFooter extends Node {
  private level: Node | undefined;
  private collectButton: Button | undefined;

  constructor(
    private readonly unit: UnitReference,
    private readonly collectReward: () => void,
  ) {
    super();
  }

  override build(): void {
    const { width, height } = getIconStyles().footer;
    this.setContentSize(width, height);
    this.setAnchorPoint(0.5, 0.5);
    const { code, stage } = this.unit;
    const { type, units } = mirvane.families.get(code)!;
    // Landmarks and withered stages get no level text. The field then stays undefined, which
    // updateStatus allows for, and the collect button can still appear.
    if (type === 'landmark' || units[stage]!.withered) return;
    const font = styles.FONTS.LIBRARY_LEVEL_TEXT;
    const level = __generateNotLocalizedText(describeLevel(this.unit), font);
    level.setHorizontalAlignment('center');
    const value = describeValue(this.unit);
    if (value) {
      this.level = Layout.create([level, TextWithIcon.create(value, { font })], {
        direction: VERTICAL,
        x: 0,
      });
      // Level and value are fitted as one block. The limit of 1 lets it shrink to the footer but
      // not grow beyond its natural size.
      fitToBox(this.level, { width, height, maxScale: 1 });
    } else {
      level.fitTo(width, height);
      this.level = level;
    }
    this.addMiddle(this.level);
  }

  private addMiddle(node: Node): void {
    this.addChild(node).setPosition(this.width / 2, this.height / 2);
  }

  updateStatus(isFresh: boolean): void {
    if (this.level) this.level.visible = !isFresh;
    // A button that is already there stays, so repeated calls do not pile up buttons.
    if (isFresh) this.collectButton ??= this.createCollectButton();
    else {
      this.collectButton?.removeFromParent();
      this.collectButton = undefined;
    }
  }

  private createCollectButton(): Button {
    const { width, height } = getIconStyles().footer.button;
    const button = Button.create({
      ...{ width, height },
      text: textKey('Collect'),
      ignoreOnTouchMoved: true,
      onClicked: this.collectReward,
    });
    this.addMiddle(button);
    return button;
  }
}

/** Stages that the collection leaves out do not count. */
function describeLevel({ code, stage }: UnitReference): string {
  const { units } = mirvane.families.get(code)!;
  // Levels are counted from 1 and skip what was left out before this stage. With stage 1 deleted,
  // stage 3 becomes 3 + 1 - 1 = level 3.
  const level =
    stage + 1 - units.slice(0, stage).filter(({ deleted, temporary }) => deleted || temporary).length;
  // The index of the highest stage that is not withered: eight stages with one withered give 7 - 1
  // = 6, so stage 6 gets the text for the maximum. This relies on withered stages standing at the
  // end. Deleted ones stay in the count because stage is an index into the full list too.
  const best = units.filter(({ withered }) => !withered).length - 1;
  const key = stage === best ? 'UnitLibraryIcon.level.max' : 'UnitLibraryIcon.level';
  const text = Messages.get(key, { level });
  // Ten characters still stand in one line; from eleven on the text is split between words.
  return (text.length > LINE ? splitHalfByWord(text) : [text]).join('\n');
}

/** How much of its currency the stage gives. */
function describeValue({ code, stage }: UnitReference): string | undefined {
  // For these families the code is also the name of the currency, and so it picks the icon as
  // well. Another family, a missing value or a value of 0 gives no text.
  const value = VALUED.includes(code) && mirvane.families.getStage(code, stage)?.value;
  return value ? `(${TextWithIcon.ICONS_BY_NAME[code]}${value})` : undefined;
}
