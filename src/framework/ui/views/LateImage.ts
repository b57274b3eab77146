import type { LatePicture } from '../../../boot/resources/LateBundles.ts';
import { fadeTo } from '../../../engine/actions/index.ts';
import type { Size } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { mirvane } from '../../../mirvane.ts';
import { Spine } from './Spine.ts';

const FADE = 0.3;

/**
 * Stands for a picture whose bundle need not be there: as large as the picture, which is fetched when the player would
 * see it, and fades in.
 */
export class LateImage extends Sprite implements LatePicture {
  shown: Node | undefined;
  /** The picture has come. */
  onShown: () => void = () => {};
  private timeScale: number | undefined;
  private idle: string | undefined;
  private readonly company: { node: Node; opacity: number }[] = [];

  constructor(
    size: Size,
    private readonly bundle: string,
    private readonly makePicture: () => Node | undefined,
  ) {
    super();
    this.initContentSize(size.width, size.height);
    this.cascadeOpacity = true;
    this.cascadeColor = true;
  }

  override build(): void {
    mirvane.lateBundles.want(this.bundle, this);
  }

  onArrived(): void {
    if (this.isRunning) this.show(FADE);
  }

  /** It may have come while the node was off stage. */
  override onEnter(): void {
    super.onEnter();
    if (mirvane.bundleLoader.isLoaded(this.bundle)) this.show(0);
  }

  private show(seconds: number): void {
    if (this.shown) return;
    const picture = this.makePicture();
    if (!picture) return;
    this.shown = picture;
    picture.setPosition(this.width / 2, this.height / 2);
    picture.setGray(this.gray);
    if (this.timeScale !== undefined && picture instanceof Spine) picture.setTimeScale(this.timeScale);
    if (this.idle && picture instanceof Spine) picture.setIdle(this.idle);
    this.addChild(picture);
    for (const { node, opacity } of [{ node: picture, opacity: 255 }, ...this.company.splice(0)]) {
      node.opacity = seconds === 0 ? opacity : 0;
      if (seconds > 0) node.runAction(fadeTo(seconds, opacity));
    }
    this.onShown();
  }

  /** What belongs to the picture is not seen before it. */
  bring(node: Node): void {
    if (this.shown) return;
    this.company.push({ node, opacity: node.opacity });
    node.opacity = 0;
  }

  setTimeScale(factor: number): void {
    this.timeScale = factor;
    if (this.shown instanceof Spine) this.shown.setTimeScale(factor);
  }

  /** What the picture does all the time. */
  setIdle(animation: string): void {
    this.idle = animation;
    if (this.shown instanceof Spine) this.shown.setIdle(animation);
  }

  override setGray(on: boolean): void {
    super.setGray(on);
    this.shown?.setGray(on);
  }
}
