import { styles } from '../../boot/base/styles.ts';
import { Random } from '../../framework/core/Random.ts';
import { Button } from '../../framework/ui/Button.ts';
import { GridLayout } from '../../framework/ui/GridLayout.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { onPlate } from '../../framework/ui/kit/plates.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { LevelScene } from '../../levelgames/game/LevelScene.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import { PracticeGame } from './PracticeGame.ts';
import { practiceTypes } from './practiceTypes.ts';

/** A button for each thing that can happen in a level. */
export class PracticeScene extends LevelScene<PracticeGame> {
  protected override openGame(level: Level, options: object): PracticeGame {
    return new PracticeGame(level, options).begin();
  }

  override onSceneLoaded(): void {
    super.onSceneLoaded();
    const { game, scene } = this;
    const { type, subtype } = mirvane.config;
    const { title } = practiceTypes.find((each) => each.type === type && each.subtype === subtype)!;
    const said = generateOnlyText('', styles.FONTS.WHITE_TEXT);
    game.onTell = (what) => said.setString(what);
    const column = Layout.create(
      [generateOnlyText(`Practice: stands in for "${title}"`, styles.FONTS.WHITE_TEXT), this.createButtons()],
      { direction: VERTICAL, margin: 30, x: 0 },
    );
    scene.addChild(onPlate(column, { width: 30, height: 24 })).setPosition(scene.width / 2, scene.height / 2);
    scene.addChild(said).setPosition(scene.width / 2, scene.height * 0.2);
  }

  private createButtons() {
    const { game } = this;
    const { button_green: go, button_blue: choose, button_red: stop } = styles.UI.Button.Images;
    const create = (text: string, onClicked: () => void, type = choose) =>
      Button.create({ text, type, width: 250, height: 90, onClicked });
    const cheer = () =>
      mirvane.exclamation!.show(Random.mathChoose(mirvane.exclamation!.getCongratulations())!, 'congrats');
    return GridLayout.create(
      [
        create('Move', () => game.move()),
        create('Great move', () => {
          game.move();
          cheer();
        }),
        create('Gold +5', () => game.addGoldReward(5)),
        create('Win', () => game.win(), go),
        create('Lose', () => game.lose(), stop),
        create('Leave', () => this.closeAction(), stop),
      ],
      { columns: 3, margin: { x: 16, y: 14 } },
    );
  }
}
