import { host } from '../../../engine/host.ts';
import type { Node } from '../../../engine/Node.ts';
import type { Opener } from '../../../framework/core/Metha.ts';
import { type ForceConfig, findForce } from '../forces/forcesTable.ts';

export const PRIORITY_REDUNDANT = 0;
export const PRIORITY_NORMAL = 1;

export interface SideBarIconOptions {
  name: string;
  /** A skeleton that now and then plays its "animation". */
  animation?: string;
  /** Fetched when the icon is seen, for skeletons that few players ever see. */
  bundle?: string;
  skin?: string;
  /** The title of what it leads to, which a locked one tells. */
  heading?: string;
  /** The kinds of reward that fly here; then it has a control, too. */
  targets?: string | readonly string[];
  /** By this name a flow keeps the icon on the screen. */
  control?: string;
  /** The force that points at it once, by its number. */
  force?: number;
  /** Bears a ticket while there is a lottery. */
  lottery?: true;
  /** Temporary icons stand behind all of a higher one. */
  priority?: number;
}

/** What an icon shows, as its model sets it. */
interface Looks {
  animation: string | undefined;
  /** Makes a picture in place of the animation. */
  picture: (() => Node | undefined) | undefined;
  /** The feature is not open to the player yet. */
  locked: boolean;
  disabled: boolean;
  attention: boolean;
  /** Points at it. */
  finger: boolean;
  /** A message key or a text. */
  title: string | undefined;
  /** Milliseconds that are counted down. */
  leftTime: number;
}

type ShowForce = (force: ForceConfig | undefined, done: () => void) => void;
const goOn: ShowForce = (_force, done) => done();

/** A feature at the side of the screen. What is shown at all is known to the side bar. */
export class SideBarIcon {
  /** The icon wants to be shown. */
  available = false;
  readonly looks: Looks;
  private clockStart = 0;
  /** A view follows the icon. */
  onChange: (part: keyof Looks) => void = () => {};
  /** Goes on when the player has seen the force. */
  onShowForce: ShowForce = goOn;

  constructor(readonly options: SideBarIconOptions) {
    this.looks = {
      animation: options.animation,
      picture: undefined,
      locked: false,
      disabled: false,
      attention: false,
      finger: false,
      title: undefined,
      leftTime: 0,
    };
  }

  clearListeners(): void {
    this.onChange = () => {};
    this.onShowForce = goOn;
  }

  private set<Part extends keyof Looks>(part: Part, value: Looks[Part]): void {
    if (value === this.looks[part]) return;
    this.looks[part] = value;
    this.onChange(part);
  }

  setAnimation(animation: string | undefined): void {
    this.set('animation', animation);
  }

  setPicture(picture: Looks['picture']): void {
    this.set('picture', picture);
  }

  setLocked(locked: boolean): void {
    this.set('locked', locked);
  }

  setDisabled(disabled: boolean): void {
    this.set('disabled', disabled);
  }

  setAttention(attention: boolean): void {
    this.set('attention', attention);
  }

  setFinger(finger: boolean): void {
    this.set('finger', finger);
  }

  setTitle(title: string | undefined): void {
    this.set('title', title);
  }

  /** The clock begins anew each time. */
  setLeftTime(milliseconds: number): void {
    this.looks.leftTime = milliseconds;
    this.clockStart = host.now();
    this.onChange('leftTime');
  }

  /** An icon may have waited long for its place. Whoever shows its clock notices the end. */
  getLeftTime(): number {
    const { leftTime } = this.looks;
    const passed = Math.max(0, host.now() - this.clockStart);
    return leftTime > 0 ? Math.max(1, leftTime - passed) : 0;
  }

  // ---- what each kind of icon has of its own

  /** Finds out whether the icon is shown, and how it looks. */
  resetState(): void {}

  /** The level that opens the feature. */
  getLockedLevel(): number | undefined {
    return undefined;
  }

  onPressed(): void {}

  /** Open what the icon leads to, now or in the end. */
  listOpeners(): readonly (Opener | undefined)[] {
    return [];
  }

  /** Points the icon out, once. */
  getForce(): ForceConfig | undefined {
    return findForce(this.options.force);
  }
}
