/*
 * Shows three boxes that change places and gives a reward fixed beforehand, whichever box is
 * tapped. onWindowLoaded builds the boxes in a field with a text below, then shuffle starts all
 * their movements at once; nothing waits for them, as the timings alone keep boxes and text in
 * step. A tap on any box leads to take, which opens the chest of the game, shows the reward and
 * closes this window.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { json, url } from '../../boot/resources/links.ts';
import { call, delay, fadeIn, moveTo, sequence } from '../../engine/actions/index.ts';
import { applyHover, onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import type { RewardMap } from '../../framework/rewards/RewardsList.ts';
import { RewardWindow } from '../../framework/rewards/RewardWindow.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { MiniGame } from './MiniGame.ts';

/**
 * A box is known by its index here, which also picks its column in MOVES and its place in the
 * styles. A fourth skin would need both extended.
 */
const SKINS = ['green', 'blue', 'pink'];
/** Where each box goes, one move after the other, before all come home. */
const MOVES = [
  [2, 0, 1],
  [0, 2, 1],
  [1, 0, 2],
];
/**
 * Seconds, as are the two below.
 */
const MOVE = 0.3;
const PAUSE = 0.1;
const START = 0.5;

/** Which box the player takes changes nothing: what he gets is known. */
export class MiniGameWindow extends Window {
  constructor(
    private readonly game: MiniGame,
    private readonly reward: RewardMap,
  ) {
    super();
  }

  override listBundles(): readonly string[] {
    return ['minigame'];
  }

  override isUnderWay(): boolean {
    return true;
  }

  protected override onWindowLoaded(): void {
    const { margin, text: textStyle, width, height } = styles.MiniGameWindow;
    const field = new Node();
    field.setContentSize(width, height);
    // Box 0 is at place 0 first, then goes to 2, 0 and 1 and home again. Each row of MOVES names
    // every place once, so no two boxes end a move on the same spot.
    const boxes = SKINS.map((skin, index) => this.createBox(field, skin, index));
    const text = generateOnlyText('MiniGameWindow.Text', styles.FONTS.WINDOW_TEXT);
    text.fitTo(textStyle.width);
    super.onWindowLoaded({
      name: 'minigamewindow',
      title: 'MiniGameWindow.Title',
      content: Layout.create([field, text], { direction: VERTICAL, margin, x: 0 }),
      closeButton: false,
    });
    this.shuffle(boxes, text);
  }

  private placeOf(index: number) {
    const { width, height, boxes } = styles.MiniGameWindow;
    const { x, y } = boxes[index]!;
    // The styles give places from the middle of the field: with a width of 600, an x of -180 lands
    // at 120.
    return { x: width / 2 + x, y: height / 2 + y };
  }

  private createBox(field: Node, skin: string, index: number): Node {
    const box = field.addChild(new Spine(json('minigame', 'minigame_json')));
    box.setSkin(skin);
    box.setAnimation(0, 'animation', true);
    box.setPosition(this.placeOf(index));
    onClick(box, () => this.take());
    applyHover(box);
    return box;
  }

  private shuffle(boxes: readonly Node[], text: Node): void {
    const sound = () => mirvane.audio.playSound(url('minigame', 'daily_game_mix_effect'));
    const goTo = (index: number) => {
      const { x, y } = this.placeOf(index);
      return moveTo(MOVE, x, y);
    };
    for (const [index, box] of boxes.entries()) {
      const moves = MOVES.flatMap((places) => [
        goTo(places[index]!),
        call(() => index === 0 && sound()),
        delay(PAUSE),
      ]);
      box.runAction(sequence(delay(START), ...moves, goTo(index)));
    }
    // 0.5 + 3 * 0.4 + 2 * 0.3 = 2.3 seconds. The boxes are home after 2.0, so the text begins to
    // appear 0.3 later.
    const seconds = START + MOVES.length * (MOVE + PAUSE) + 2 * MOVE;
    // Hidden by opacity, so the text already has its room in the layout and nothing jumps when it
    // appears.
    text.opacity = 0;
    text.runAction(sequence(delay(seconds), fadeIn(START)));
  }

  private take(): void {
    const { game, reward } = this;
    // A locked game gives nothing, so a tap that comes after the lock brings no second reward.
    if (game.locked) return;
    game.open();
    logEvent(EVENTS.DAILY_BONUS);
    RewardWindow.createMiniGameWindow(reward).open();
    this.close();
  }
}
