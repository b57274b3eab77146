import { bundles } from '../../../boot/resources/bundles.ts';
import { EventEmitter } from '../../../engine/EventEmitter.ts';
import { toArray, unique } from '../../../engine/util/collections.ts';
import { mirvane } from '../../../mirvane.ts';
import { type Orientation, Person, type PersonOptions } from '../persons/Person.ts';
import { CountDown } from '../time/CountDown.ts';

/** What somebody says at once. */
export interface DialogueStage {
  /** Who says it; the hero when nobody is named. */
  person?: string | PersonOptions;
  /** Who listens, on the other side. */
  person2?: string | PersonOptions;
  text: string;
  noButton?: boolean;
}

export type DialogueData = Readonly<DialogueStage> | readonly Readonly<DialogueStage>[];

export interface DialogueOptions {
  /** Closes by itself after the last stage. */
  autoClose?: boolean;
  /** Seconds between a text that is read and the next one; with false or 0 the player decides. */
  autoScroll?: number | false;
  /** Slides in, and out at its end. */
  showUp?: boolean;
  /** Stands over the scene itself, whose inner part is zoomed meanwhile. */
  parentScene?: boolean;
  /** Needed besides the dialogue's own. */
  bundles?: readonly string[];
}

export type ActivePerson = ReturnType<typeof Person.ParseOptions>;
type Slots = readonly [left: ActivePerson | undefined, right: ActivePerson | undefined];

const AUTO_SCROLL = 3;

const isSamePerson = (a: ActivePerson | undefined, b: ActivePerson | undefined) =>
  a?.role === b?.role && a?.orientation === b?.orientation;

interface DialogueEvents {
  showUp: [];
  showPerson: [person: ActivePerson];
  hidePerson: [side: Orientation];
  updateActive: [side: Orientation];
  updateButton: [isVisible: boolean, isLast: boolean];
  changeText: [text: string, person: ActivePerson];
  updatePersonTitle: [person: ActivePerson];
  /** The next stage is shown. */
  changedStage: [];
  screenClicked: [];
  buttonClicked: [];
  /** Instantly when the player did not wait for it. */
  finishTyping: [instant: boolean];
  close: [];
  /** It has slid out, and is about to go. */
  beforeClose: [];
  afterClose: [];
}

/**
 * A conversation, stage by stage. It decides who comes and leaves, what is typed and when it goes on; its view is told
 * by events and says when the player taps and when a text is typed to its end.
 */
export class Dialogue extends EventEmitter<DialogueEvents> {
  /** Places of the small bubble that do not depend on what it speaks of. */
  static readonly POSITIONS = {
    TOP: 'top',
    TOP_LOWER: 'top_lower',
    BOTTOM: 'bottom',
    CENTER: 'center',
  } as const;

  readonly data: readonly Readonly<DialogueStage>[];
  /** -1 before the first. */
  stage = -1;
  readonly autoScroll: number | false;
  readonly parentScene: boolean;
  readonly bundlesToLoad: readonly string[];
  /** The text is still being typed. */
  typing = false;
  closing = false;
  private personSlots: Slots = [undefined, undefined];
  private nextTimeout: CountDown | undefined;
  private waitingForBundles = false;
  private closeCallback: (() => void) | undefined;

  constructor(
    data: DialogueData,
    readonly options: DialogueOptions = {},
  ) {
    super();
    this.data = toArray(data);
    this.autoScroll = options.autoScroll ?? AUTO_SCROLL;
    this.parentScene = options.parentScene ?? false;
    const roles = this.data.flatMap(({ person = 'hero', person2 }) => [person, person2 ?? []].flat());
    const persons = roles.map((person) => `person_${Person.ParseOptions(person).role}`);
    const names = ['dialogues', ...persons, ...(options.bundles ?? [])];
    this.bundlesToLoad = unique(names).filter((name) => bundles[name]);
  }

  get stageData(): Readonly<DialogueStage> | undefined {
    return this.data[Math.max(0, this.stage)];
  }

  isLastStage(): boolean {
    return this.stage === this.data.length - 1;
  }

  // ---- what its owner asks

  /** Its view must be there by then. */
  run(): void {
    const { meta, bundleLoader } = mirvane;
    if (!meta.isFocused()) {
      console.log('Dialogue:', this.data);
      meta.debugMessage('Trying to show dialogue without user focus!');
    }
    if (bundleLoader.isLoaded(this.bundlesToLoad)) this.next();
    else this.waitingForBundles = true;
  }

  close(callback?: () => void): void {
    if (this.closing) return;
    this.closing = true;
    this.nextTimeout?.remove();
    this.closeCallback = callback;
    this.trigger('close');
  }

  // ---- what its view tells

  onBundlesLoaded(): void {
    if (!this.waitingForBundles) return;
    this.waitingForBundles = false;
    this.next();
  }

  screenClicked(): void {
    this.trigger('screenClicked');
    this.next();
  }

  buttonClicked(): void {
    this.next();
    this.trigger('buttonClicked');
  }

  /** The whole text can be read; instantly when the player did not wait for it. */
  finishTyping(instant = false): void {
    if (!this.typing) return;
    this.typing = false;
    this.trigger('finishTyping', instant);
    if (this.autoScroll) this.next(this.autoScroll);
  }

  finishClose(): void {
    const { closeCallback } = this;
    this.closeCallback = undefined;
    closeCallback?.();
    this.trigger('afterClose');
  }

  // ---- from stage to stage

  next(delay = 0): void {
    this.nextTimeout?.remove();
    this.nextTimeout = undefined;
    if (mirvane.meta.isLocked() || this.closing) return;
    if (delay > 0) this.nextTimeout = new CountDown(delay * 1000, { onFinish: () => this.next() });
    else if (this.typing) this.finishTyping(true);
    else if (!this.isLastStage()) this.incStage();
    else if (this.options.autoClose) this.close();
  }

  private incStage(): void {
    this.stage++;
    this.showStage(this.stageData!);
    if (this.stage === 0 && this.options.showUp) this.trigger('showUp');
  }

  private showStage({ person, person2, text, noButton }: Readonly<DialogueStage>): void {
    this.typing = true;
    const main = { ...Person.ParseOptions(person ?? 'hero'), active: true };
    const second = person2 && { ...Person.ParseOptions(person2), active: false };
    const slots: Slots =
      main.orientation === 'left' ? [main, second || undefined] : [second || undefined, main];
    for (const [side, next] of slots.entries()) {
      const before = this.personSlots[side];
      if (isSamePerson(before, next)) continue;
      if (before) this.trigger('hidePerson', before.orientation satisfies Orientation);
      if (next) this.trigger('showPerson', next);
    }
    // The text goes around the button, and the name's arrow lies on the background of the text.
    this.trigger('updateActive', main.orientation);
    this.trigger('updateButton', !noButton, this.isLastStage());
    this.trigger('changeText', text, main);
    this.trigger('updatePersonTitle', main);
    this.trigger('changedStage');
    this.personSlots = slots;
  }
}
