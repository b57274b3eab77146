import { styles } from '../../boot/base/styles.ts';
import type { LatePicture } from '../../boot/resources/LateBundles.ts';
import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { animate, repeatForever } from '../../engine/actions/index.ts';
import type { Picture } from '../../engine/FramedNode.ts';
import type { SpriteFrame } from '../../engine/frames.ts';
import { loader } from '../../engine/Loader.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { hashCode32 } from '../../engine/util/numbers.ts';
import { mirvane } from '../../mirvane.ts';
import { AVATARS_BUNDLE, addressOfFace, findOwnAvatar, readAvatar } from './avatars.ts';

/** The bundles with frames for pictures; boards under the sea have frames of their own. */
const FRAMES = ['avatar', 'undersea'];
const frameOf = composed<string>(FRAMES, (bundle) => frame(bundle, 'avatar_frame'));
const playerFrameOf = composed<string>(FRAMES, (bundle) => frame(bundle, 'avatar_frame2'));
/** What social networks give for people without a picture. */
const EMPTY = ['stub_128x128.gif', 'camera_200.png'];

/** Seconds. */
const FRAME_SECONDS = 0.075;

export interface AvatarSource {
  id?: string | number;
  avatar?: string;
  /** Another one than everybody's. */
  frame?: Picture;
}

/** Somebody's picture in its frame. Until it has come there is a drawn one; others without any have a face by their id. */
export class Avatar extends Node implements LatePicture {
  private readonly image: Sprite;
  /** One of the game's own, which come late. */
  private face: string | undefined;
  /** One that moves, and is on its way or shown. */
  private moving: string | undefined;

  constructor(
    private readonly source: AvatarSource | undefined,
    private readonly isPlayer = false,
    /** Room between the frame's edge and the picture. */
    private readonly look = styles.UI.Avatar,
  ) {
    super();
    const bundle = mirvane.skins.getSlot('avatarFramesBundle') ?? 'avatar';
    const border = new Sprite(source?.frame ?? (isPlayer ? playerFrameOf(bundle) : frameOf(bundle)));
    this.setContentSize(border.width, border.height);
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(border, 1).setPosition(this.width / 2, this.height / 2);
    this.image = new Sprite(isPlayer ? frame('avatar', 'user_avatar') : frame('avatar', 'default_avatar'));
  }

  override build(): void {
    const { top, bottom } = this.look;
    this.addChild(this.image).setPosition(this.width / 2, this.height / 2 + (bottom - top) / 2);
    this.adjustSize();
  }

  override onEnter(): void {
    super.onEnter();
    const { id, avatar } = this.source ?? {};
    if (avatar && !EMPTY.some((name) => avatar.includes(name))) this.setImage(avatar);
    else if (id !== undefined && !this.isPlayer) this.setImage(addressOfFace(Math.abs(hashCode32(id))));
  }

  /** A picture of the game's bundles, or one on the web. */
  setImage(source: string): void {
    const own = findOwnAvatar(source);
    if (own) {
      this.face = own;
      if (mirvane.bundleLoader.isLoaded(AVATARS_BUNDLE)) this.onArrived();
      else mirvane.lateBundles.want(AVATARS_BUNDLE, this);
      return;
    }
    if (source.includes('.gif')) {
      this.play(source);
      return;
    }
    const show = this.createListener(() => this.show(source));
    if (source.startsWith('#') || source.startsWith('@') || loader.has(source)) show();
    else
      loader.load([source], {
        kind: 'png',
        onDone: (errors) => (errors ? this.askNetwork(source) : show()),
      });
  }

  /** Some pictures move. */
  private play(source: string): void {
    if (this.moving === source) return;
    this.moving = source;
    const show = this.createListener((frames: SpriteFrame[]) => {
      if (this.moving !== source || frames.length === 0) return;
      this.show(frames[0]!);
      if (frames.length > 1) this.image.runAction(repeatForever(animate(frames, FRAME_SECONDS)));
    });
    import('./animatedPicture.ts')
      .then(({ loadAnimation }) => loadAnimation(source))
      .then(show, () => {
        this.moving = undefined;
        this.askNetwork(source);
      });
  }

  /** Has pictures on the web ready before anybody sees them. */
  static preload(sources: readonly (string | { avatar: string })[], done: () => void = () => {}): void {
    const addresses = sources.map((source) => (typeof source === 'string' ? source : source.avatar));
    const files = addresses.filter((address) => !address.startsWith('#') && !address.includes('.gif'));
    loader.load(files, { kind: 'png', onDone: done, late: true });
  }

  /** People change their pictures, and the old ones go. */
  private askNetwork(lost: string): void {
    const { id, avatar } = this.source ?? {};
    if (id === undefined || avatar !== lost) return;
    const show = this.createListener((address: string) => this.setImage(address));
    mirvane.social.aboutUser(String(id), ({ picture }) => {
      const address = readAvatar(picture?.data.url);
      if (!address || address === lost) return;
      show(address);
      // The server shows it to other players as well.
      if (String(id) === mirvane.user.id) mirvane.info.setKeyValue('avatar', address);
    });
  }

  /** The game's own pictures have come. */
  onArrived(): void {
    if (this.isRunning && this.face) this.show(this.face);
  }

  private show(picture: Picture): void {
    this.image.setSpriteFrame(picture);
    this.adjustSize();
  }

  /** Fills the inside of the frame. */
  private adjustSize(): void {
    const { x, top, bottom } = this.look;
    const { image, width, height } = this;
    image.setScale((width - 2 * x) / image.width, (height - top - bottom) / image.height);
  }
}
