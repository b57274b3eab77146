/*
 * Asks the player, once a bomb has been hit, whether to pay gold and play on or to give up. A
 * panel lists what has been found so far, and below it stand two buttons with a caption each. Both
 * buttons close the window, and paying first calls the function handed in. Whoever opens the
 * window learns the answer from whether that call came before the closing.
 */
import { EVENTS } from '../boot/base/events.ts';
import { styles } from '../boot/base/styles.ts';
import { frame } from '../boot/resources/links.ts';
import { textKey } from '../boot/resources/names.ts';
import type { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import { Button } from '../framework/ui/Button.ts';
import { UseGoldButton } from '../framework/ui/buttons/UseGoldButton.ts';
import { GridLayout } from '../framework/ui/GridLayout.ts';
import { HORIZONTAL, VERTICAL } from '../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../framework/ui/kit/sprites.ts';
import { generateOnlyText } from '../framework/ui/kit/texts.ts';
import { Layout } from '../framework/ui/Layout.ts';
import { createMessage } from '../framework/ui/windows/message.ts';
import { Window } from '../framework/ui/windows/Window.ts';
import { type MineReward, MineSweeper, PRIZE_KINDS } from './MineSweeper.ts';

const ICONS = {
  gold: frame('reward_icons', 'reward_gold_png'),
  coins: frame('reward_icons', 'reward_coin_png'),
  energy: frame('reward_icons', 'reward_energy_png'),
};
const ICON_SCALE = 0.6;

/** After a bomb the player may pay to go on. */
export class MineContinueWindow extends Window {
  constructor(
    private readonly reward: MineReward = {},
    private readonly goOn: () => void = () => {},
  ) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['person_miner'];
  }

  protected override onWindowLoaded(): void {
    const { margin } = styles.MineContinueWindow;
    super.onWindowLoaded({
      name: 'minecontinuewindow',
      title: 'MineContinueWindow.title',
      // Closing it costs what was found.
      notCloseByTouchInShadow: true,
      person: { role: 'miner', emotion: 'sad', orientation: 'right' },
      content: Layout.create([this.createPanel(), this.createAnswers()], {
        direction: VERTICAL,
        margin,
        x: 0,
      }),
    });
  }

  /** What he would lose most of. */
  private createPanel(): Node {
    const { margin, text, columns, font } = styles.MineContinueWindow;
    // Goes by the list of kinds, not by the reward, so the columns stay the same: { coins: 5 }
    // gives x0, x5, x0.
    const amounts = PRIZE_KINDS.map((kind) => {
      const icon = new Sprite(ICONS[kind]);
      icon.setScale(ICON_SCALE);
      const amount = generateOnlyText(`x${this.reward[kind] ?? 0}`, font);
      return Layout.create([icon, amount], { direction: VERTICAL, x: 0 });
    });
    const content = Layout.create(
      [
        createMessage('MineContinueWindow.description', text.width),
        Layout.create(amounts, { direction: HORIZONTAL, margin: columns.margin, y: 0 }),
      ],
      { direction: VERTICAL, margin, padding: { x: margin, y: margin }, x: 0 },
    );
    const panel = createScale9Sprite(frame('windows', 'windows_group_bg_png'), Scale9Rect.TwoPixelXY);
    // The background is stretched to the finished content, padding included, so the content has to
    // be laid out first.
    panel.setContentSize(content.getContentSize());
    panel.addChild(content).setPosition(panel.width / 2, panel.height / 2);
    return panel;
  }

  private createAnswers(): Node {
    const { margin, button, font } = styles.MineContinueWindow;
    const pay = UseGoldButton.create({
      ...button,
      price: MineSweeper.REPLAY_PRICE,
      eventName: EVENTS.SPENT.MINESWEEPER,
      onClicked: () => {
        // Must come before close(): MineGameScene reads the flag that this sets as soon as the
        // window is done.
        this.goOn();
        this.close();
      },
    });
    const leave = Button.create({
      ...button,
      text: textKey('GiveUp'),
      type: styles.UI.Button.Images.button_red,
      // Closing without goOn() is the answer "no", so nothing else has to be told.
      onClicked: () => this.close(),
    });
    const captions = ['MineContinueWindow.continue.caption', 'MineContinueWindow.giveup.caption'];
    const labels = captions.map((key) => {
      const label = generateOnlyText(key, font);
      // Keeps a long translation within the column of its button.
      label.fitTo(button.width);
      return label;
    });
    // The grid fills row by row: captions above, buttons below. The order of the captions has to
    // match that of pay and leave.
    return GridLayout.create([...labels, pay, leave], { columns: 2, margin: { x: margin * 2, y: margin } });
  }
}
