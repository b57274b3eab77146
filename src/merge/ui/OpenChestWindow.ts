import { styles } from '../../boot/base/styles.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { Node } from '../../engine/Node.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { Button } from '../../framework/ui/Button.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { UnitOnCell } from '../../map2d/view/UnitOnCell.ts';
import { mirvane } from '../../mirvane.ts';
import { ListPrizeProb } from '../../units/prizes/chests/chestPrizes.ts';
import type { Chest } from '../components/Chest.ts';
import { gameOf } from '../components/gameOf.ts';
import { SPAWN } from '../game/events.ts';
import { ChestPrizeProbWindow } from './ChestPrizeProbWindow.ts';

/** Milliseconds until the next flow may begin: the player sees what comes out. In lessons he takes his time. */
const LOOK = { lesson: 1000, usual: 300 };

/** A chest asks before it opens, and tells what may be in it. */
export class OpenChestWindow extends Window {
  private isWanted = false;

  constructor(private readonly chest: Chest) {
    super();
  }

  protected override onWindowLoaded(): void {
    const { unit } = this.chest;
    super.onWindowLoaded({
      name: 'OpenChestWindow',
      title: mirvane.unitsLibrary.getUnitName(unit),
      content: this.createContent(),
      help: () => new ChestPrizeProbWindow(unit, ListPrizeProb(unit)).open(),
    });
  }

  private createContent(): Node {
    const { margin } = styles.OpenChestWindow;
    return Layout.create([this.createChest(), this.createQuestion(), this.createButton()], {
      direction: VERTICAL,
      margin,
      x: 0,
    });
  }

  private createChest(): Node {
    const { unit } = this.chest;
    const picture = UnitOnCell.create(unit, { shining: true, energy: this.chest.isEnergyAvailable() });
    picture.setScale(styles.OpenChestWindow.scale);
    picture.pulsate();
    return picture;
  }

  private createQuestion(): Node {
    const isSack = this.chest.unit.getResource() === 'sacks';
    const text = generateOnlyText('OpenChestWindow.question', styles.FONTS.WINDOW_TEXT, {
      name: Messages.get(isSack ? textKey('sack') : textKey('chest')),
    });
    text.setHorizontalAlignment('center');
    text.setWrapWidth(styles.OpenChestWindow.question.width);
    return text;
  }

  private createButton(): Node {
    const { width, height } = styles.OpenChestWindow.button;
    const button = Button.create({
      ...{ width, height },
      text: 'OpenChestWindow.button',
      onClicked: () => {
        this.isWanted = true;
        this.close();
      },
    });
    return Object.assign(button, { adviceTarget: SPAWN });
  }

  /** It bursts before the player's eyes. */
  override beforeCloseAnimation(done: () => void): void {
    if (!this.isWanted) {
      done();
      return;
    }
    const { counter, tutorial } = gameOf(this.chest.unit);
    this.visible = false;
    mirvane.windows.onHideShadow();
    this.chest.unpack();
    counter.setTimeout(done, tutorial.isActive() ? LOOK.lesson : LOOK.usual);
  }
}
