/*
 * Plays a comic as a scene of its own: one skeleton animates in the middle while a dialogue runs
 * over it. Loading builds the background and the skeleton, fits them to the window and hands the
 * skeleton to a ComicsPlayer. The dialogue then sets the pace, since each change of its stage
 * tells the player, and its closing calls the callback that lets the waiting flow go on.
 */
import { Environment } from '../../boot/Environment.ts';
import { frame } from '../../boot/resources/links.ts';
import { hasFrame } from '../../boot/resources/resolve.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Dialogue, type DialogueStage } from '../../framework/ui/dialogues/Dialogue.ts';
import { DialogueView } from '../../framework/ui/dialogues/DialogueView.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { FixedWidthScene } from '../../framework/ui/windows/FixedWidthScene.ts';
import { mirvane } from '../../mirvane.ts';
import { ComicsPlayer, type ComicsStage } from './ComicsPlayer.ts';

/** A story told between two parts of the game. */
export interface ComicsRecord {
  /** The skeleton of all its pictures. */
  json: string;
  stages: readonly ComicsStage[];
  dialogue: readonly DialogueStage[];
  bundles?: readonly string[];
}

const AUTO_SCROLL = 3;

export class ComicsScene extends FixedWidthScene {
  private bg: Sprite | undefined;
  private animationNode: Node | undefined;

  constructor(
    private readonly data: ComicsRecord,
    private readonly callback: () => void = () => {},
  ) {
    super();
  }

  /** Only the comics can be touched while the flow that shows it goes on. */
  static showComics(done: () => void, data: ComicsRecord): void {
    const scene = new ComicsScene(data, done);
    // The event nodes are set in the callback of the replacement, when the new scene has taken
    // over.
    mirvane.scenes.replaceScene(scene, () => mirvane.meta.setEventNodes([scene]));
  }

  override listBundles(): readonly string[] {
    return ['dialogues', 'comicses', ...(this.data.bundles ?? [])];
  }

  override getBackgroundStyles(): undefined {}

  override onSceneLoaded(): void {
    super.onSceneLoaded();
    mirvane.environment.scene = Environment.SCENE_COMICS;
    const { data, scene } = this;
    const { width, height } = scene;
    // The background is optional, so keepSize has to manage without it.
    if (hasFrame('comicses', 'bg')) {
      this.bg = scene.addChild(new Sprite(frame('comicses', 'bg')), -10);
    }
    const animation = new Spine(data.json);
    const node = scene.addChild(new Node());
    node.setContentSize(width, height);
    node.setAnchorPoint(0.5, 0.5);
    node.addChild(animation).setPosition(width / 2, height / 2);
    this.animationNode = node;
    // Both nodes must be in their fields by now, as keepSize skips what is undefined.
    this.keepSize();
    this.tell(new ComicsPlayer(data.stages, animation));
  }

  private tell(player: ComicsPlayer): void {
    const dialogue = new Dialogue(this.data.dialogue, { autoClose: true, autoScroll: AUTO_SCROLL });
    // Both listeners are attached before run, so the first phrase already moves the pictures.
    dialogue.on('afterClose', () => this.callback(), this);
    dialogue.on('changedStage', () => player.onChangeStage(), this);
    this.scheduleOnce(() => {
      new DialogueView(dialogue, { window: { shadow: false } }).open();
      dialogue.run();
    }, 0);
  }

  /** However the scene is scaled, the background covers the window, and the story is as large as before. */
  private keepSize(): void {
    const { animationNode, bg } = this;
    const { resizeScale } = this.scene;
    // The larger ratio covers both directions, and the division cancels the scene's own scale. For
    // a window of 800 by 600, a picture of 400 by 400 and a resizeScale of 2, this is max(2, 1.5)
    // / 2 = 1.
    if (bg) bg.setScale(Math.max(this.width / bg.width, this.height / bg.height) / resizeScale);
    animationNode?.setScale(1 / resizeScale);
    for (const node of [bg, animationNode]) node?.setPosition(this.getMiddle());
  }

  override onChangeSize(isOtherOrientation?: boolean): void {
    super.onChangeSize(isOtherOrientation);
    this.keepSize();
  }
}
