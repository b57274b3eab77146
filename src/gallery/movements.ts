/*
 * Plays a table of motions one at a time in the middle of the stage, each under its own name. A
 * motion is a function that gets the shared ground, puts its nodes there and sets them moving. The
 * section turns the table into the steps of a tutorial, and each touch moves that tutorial on.
 * After the last step it starts over from the first. All steps share the same three nodes, which
 * are emptied before each one.
 */
import { FONTS } from '../boot/base/fonts.ts';
import { ExecutorPool } from '../boot/platform/ExecutorPool.ts';
import { frame, json } from '../boot/resources/links.ts';
import { delay, moveBy, removeSelf, sequence } from '../engine/actions/index.ts';
import { director } from '../engine/Director.ts';
import { afterFirstClick } from '../engine/input/afterFirstClick.ts';
import { listenTouch } from '../engine/input/dispatcher.ts';
import { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import { Tutorial } from '../framework/core/Tutorial.ts';
import { animateCard, type CardView } from '../framework/ui/animations/animateCard.ts';
import { MoveInCircle } from '../framework/ui/animations/MoveInCircle.ts';
import { Scale9SpriteResizeTo } from '../framework/ui/animations/Scale9SpriteResizeTo.ts';
import { SpineAction } from '../framework/ui/animations/SpineAction.ts';
import { shake } from '../framework/ui/animations/shake.ts';
import { createScale9Sprite, Scale9Rect } from '../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText } from '../framework/ui/kit/texts.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import { animateAppear } from '../levelgames/effects/animateAppear.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

const COIN = frame('big_buttons', 'big_coin_icon_png');
const WORKER = json('mineable', 'worker_json');
const COINS = 6;

/** Where things stand in the middle of the stage, and where they go. */
interface Ground {
  middle: Node;
  aim: Node;
}

const createCoin = ({ middle }: Ground) => middle.addChild(new Sprite(COIN));

function createPanel({ middle }: Ground): Node {
  const panel = middle.addChild(
    createScale9Sprite(frame('windows', 'windows_group_bg_png'), Scale9Rect.TwoPixelXY),
  );
  panel.setContentSize(200, 100);
  return panel;
}

/** A card of the games with cards: its skeleton moves while it flies. */
function createCard(ground: Ground): CardView {
  const animation = new Spine(WORKER);
  // The fields of the card are assigned onto the panel node itself, so the one object returned is
  // both the node that moves and the view that animateCard takes.
  const card = Object.assign(createPanel(ground), {
    ...{ card: { scale: 1 }, animation, realParent: ground.aim },
    setIdleAnimation: () => animation.setIdle('chop'),
  });
  // The skeleton stands at x 100, y 0 of the panel: half of the width of 200 that createPanel
  // sets.
  card.addChild(animation).setPosition(card.width / 2, 0);
  return card;
}

/** What moves things in games of other types, by name. */
const movements: Record<string, (ground: Ground) => void> = {
  MoveInCircle(ground) {
    const options = { targetPosition: { x: 0, y: 60 }, rotations: 2 };
    const coin = createCoin(ground);
    coin.setPosition(220, 0);
    coin.runAction(new MoveInCircle(3, { x: 0, y: 0 }, options));
  },
  Scale9SpriteResizeTo(ground) {
    // The second action ends at 200 by 100, the size that createPanel gave, so the panel closes as
    // it began.
    createPanel(ground).runAction(
      sequence(new Scale9SpriteResizeTo(1, 500, 300), new Scale9SpriteResizeTo(1, 200, 100)),
    );
  },
  SpineAction({ middle }) {
    const worker = middle.addChild(new Spine(WORKER));
    worker.runAction(new SpineAction(worker, 'jump', 3, () => worker.setIdle('chop')));
  },
  animateCard(ground) {
    const position = { parent: ground.aim, point: { x: 0, y: 0 } };
    const cardView = createCard(ground);
    cardView.runAction(animateCard({ cardView, position, animation: 'jump' }));
  },
  /** No browser lets a phone vibrate before it was touched. */
  shake: (ground) => afterFirstClick(shake)(createPanel(ground)),
  animateAppear(ground) {
    const { aim: target } = ground;
    animateAppear(createCoin(ground), { target, scale: 1, keep: true }, () => {});
  },
  /** No more than two start in a second. */
  ExecutorPool(ground) {
    const pool = new ExecutorPool({ amount: 2 });
    // All six tasks are handed over in one go. A coin is created inside its task, so it is not on
    // the stage while the task waits. Once started, it lives for 1.2 seconds: one of moving and
    // 0.2 of rest.
    for (let number = 0; number < COINS; number++)
      pool.execute(() => createCoin(ground).runAction(sequence(moveBy(1, 0, 300), delay(0.2), removeSelf())));
  },
};

/** Each touch shows the next one. */
export const section: GallerySection = {
  name: 'movements',
  async build(stage) {
    // Both the nodes and the lookup of the running scene wait for the bundles.
    await loadBundles(['game', 'particle', 'level_game']);
    const layer = new Node();
    Object.assign(director.runningScene!, { movingNode: layer });
    const title = stage.addChild(__generateNotLocalizedText('', FONTS.WHITE_TEXT));
    title.setPosition(stage.width / 2, stage.height - 200);
    const middle = stage.addChild(new Node());
    middle.setPosition(stage.width / 2, stage.height / 2);
    const aim = stage.addChild(new Node());
    aim.setPosition(stage.width / 2 + 200, stage.height / 2 - 250);
    stage.addChild(layer, 1);

    const tour = new Tutorial<Ground>({
      setGame() {},
      listSteps: () =>
        Object.entries(movements).map(([name, show]) => (ground) => {
          // What the step before left goes first. The title is a child of the stage itself, so it
          // stays and only changes its text.
          for (const node of [middle, aim, layer]) node.removeAllChildren();
          title.setPlainString(name);
          show(ground);
        }),
    });
    tour.onFinishedListener = () => tour.start();
    // The steps receive this ground as their argument, so it is handed over before the start.
    tour.setGame({ middle, aim });
    tour.start();
    listenTouch(stage, {
      onBegan() {
        tour.nextStep();
        return false;
      },
    });
  },
};
