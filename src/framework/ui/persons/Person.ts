import { styles } from '../../../boot/base/styles.ts';
import { backOut, moveTo, scaleTo } from '../../../engine/actions/index.ts';
import { Spine } from '../views/Spine.ts';
import { PersonsLibrary } from './PersonsLibrary.ts';

export type Orientation = 'left' | 'right';

export interface PersonOptions {
  role: string;
  /** The name of an animation; "idle" when not given. */
  emotion?: string;
  /** On which side of the screen the person stands; "left" when not given. */
  orientation?: Orientation;
  skin?: string;
  active?: boolean;
}

/** A character who looks at the player from a window or a dialogue. */
export class Person extends Spine {
  readonly role: string;
  readonly emotion: string;
  orientation: Orientation;
  isSpeaking = false;
  isActive = true;

  static ParseOptions(
    options: string | PersonOptions,
  ): Required<Pick<PersonOptions, 'emotion' | 'orientation'>> & PersonOptions {
    return {
      emotion: 'idle',
      orientation: 'left',
      ...(typeof options === 'string' ? { role: options } : options),
    };
  }

  constructor(readonly options: string | PersonOptions) {
    const { role, emotion, orientation } = Person.ParseOptions(options);
    const entry = PersonsLibrary.getPerson(role);
    if (!entry) throw new Error(`Person is undefined - ${role}`);
    super(entry.json);
    this.role = role;
    this.emotion = emotion;
    this.orientation = orientation;
  }

  override build(): void {
    const { skin } = Person.ParseOptions(this.options);
    this.setOrientation(this.orientation);
    if (skin && this.hasSkin(skin)) this.setSkin(skin);
    else if (this.hasSkin('regular')) this.setSkin('regular');
    this.setAnimation(0, this.emotion, true);
  }

  getRole(): string {
    return this.role;
  }

  getOrientation(): Orientation {
    return this.orientation;
  }

  /** Whoever stands on the right looks to the left. */
  setOrientation(orientation: Orientation): void {
    this.orientation = orientation;
    this.setScale(this.mirror, 1);
  }

  private get mirror(): number {
    return this.orientation === 'right' ? -1 : 1;
  }

  setSpeaking(speaking: boolean, instant = false): void {
    if (speaking === this.isSpeaking || !this.hasAnimation('talk')) return;
    this.isSpeaking = speaking;
    if (speaking) {
      this.setCompleteListener(() => this.speakOn());
      this.setAnimation(0, 'talk');
    } else if (instant) {
      this.setCompleteListener();
      this.setAnimation(0, this.emotion, true);
    }
  }

  /** The mouth closes only at the end of a word. */
  private speakOn(): void {
    if (this.isSpeaking) this.setAnimation(0, 'talk');
    else {
      this.setCompleteListener();
      this.setAnimation(0, this.emotion, true);
    }
  }

  /** Of two persons in a talk, the one who listens stands back. */
  setActive(active: boolean, instant = false): void {
    if (active === this.isActive) return;
    this.isActive = active;
    const { inactive } = styles.Person;
    const scale = active ? 1 : inactive.scale;
    this.color = active ? styles.COLORS.WHITE : inactive.color;
    this.zOrder = active ? -1 : -2;
    if (instant) this.setScale(scale * this.mirror, scale);
    else this.runAction(scaleTo(0.1, scale * this.mirror, scale));
  }

  /** Comes in from the side of the screen where the person stands. */
  show(onDone = () => {}): void {
    const place = this.originalPosition!;
    this.stopAllActions();
    this.setPositionRound(styles.Person.hidden[this.orientation], place.y);
    this.runAction(moveTo(0.3, place.x, place.y).easing(backOut)).whenOver(onDone);
  }

  hide(): void {
    this.removeFromParent();
  }
}
