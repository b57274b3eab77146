/*
 * Resolves a spec for one or two persons, creates them as children of the owning window and keeps
 * them clear of its contents. The constructor fills the two sides, update() places the persons and
 * shows or hides them by the result, and showUp() starts their appearance. The setters swap one
 * side later on. The visible flag is shared by both persons and is handed to newly created ones.
 */
import { styles } from '../../../boot/base/styles.ts';
import { rectOverlaps } from '../../../engine/geometry.ts';
import type { Place } from '../../../engine/position.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { type Orientation, Person, type PersonOptions } from '../persons/Person.ts';
import { PersonsLibrary } from '../persons/PersonsLibrary.ts';
import type { Window } from './Window.ts';

type PersonSpec = string | PersonOptions;
/** One person stands on the left. */
export type PersonsSpec = PersonSpec | { left?: PersonSpec; right?: PersonSpec };

/** How much of a person may lie beyond the edge of the screen. */
const OUTSIDE = 0.3;

/**
 * A string or an object with a role is a single person and becomes the left side; any other object
 * already names its sides.
 */
function sides(spec: PersonsSpec): { left?: PersonSpec; right?: PersonSpec } {
  return typeof spec === 'string' || 'role' in spec ? { left: spec } : spec;
}

/** What a window loads for whoever stands beside it. */
export function listPersonBundles(spec: PersonsSpec): string[] {
  const { left, right } = sides(spec);
  // A side without a person or with an empty role adds nothing, so { left: 'a' } gives
  // ['person_a'].
  return [left, right].flatMap((person) => {
    const role = typeof person === 'string' ? person : person?.role;
    return role ? [`person_${role}`] : [];
  });
}

/** The characters beside a window, in the lower corners of the screen. They show only where they cover nothing. */
export class WindowPersons {
  visible = true;
  leftPerson: Person | undefined;
  rightPerson: Person | undefined;

  constructor(
    spec: PersonsSpec,
    readonly owner: Window,
  ) {
    const { left, right } = sides(spec);
    if (left) this.leftPerson = this.createPerson(left, 'left');
    if (right) this.rightPerson = this.createPerson(right, 'right');
  }

  private get list(): Person[] {
    return [this.leftPerson, this.rightPerson].filter((person) => person !== undefined);
  }

  /**
   * An unknown role is reported and leaves the side empty.
   */
  private createPerson(spec: PersonSpec, side: Orientation): Person | undefined {
    const options = Person.ParseOptions(spec);
    if (!PersonsLibrary.getPerson(options.role)) {
      throwAsync(`Person is undefined - ${options.role}`);
      return undefined;
    }
    const person = Person.create(side === 'right' ? { ...options, orientation: side } : options);
    // A newcomer takes over the current flag, because toggleVisible() returns early when the flag
    // does not change.
    person.visible = this.visible;
    person.setAnchorPoint(0.5, 0);
    return this.owner.addChild(person);
  }

  update(): void {
    this.toggleVisible(this.positionPersons());
  }

  showUp(): void {
    for (const person of this.list) person.show();
  }

  /** Answers whether there is room for them. */
  positionPersons(): boolean {
    const { left, right } = styles.WindowPersons.position;
    // Moves the persons first and then measures, since the overlap test reads their real bounding
    // boxes. Running actions are stopped so that they can't shift a person afterwards.
    const isFree = (place: (person: Person) => Place) => {
      for (const person of this.list) {
        person.stopAllActions();
        person.setPositionRound(place(person));
        person.originalPosition = person.getPosition();
      }
      return !this.checkOverlap();
    };
    // The second try runs only if the first overlaps: a person 200 wide is then pushed 60 beyond
    // the edge. If that fails too, they stay there and the answer is false.
    return (
      isFree((person) => (person.getOrientation() === 'left' ? left : right)) ||
      isFree((person) => ({
        x:
          person.getOrientation() === 'left'
            ? { align: 'left', dx: -OUTSIDE * person.width }
            : { align: 'right', dx: OUTSIDE * person.width },
        y: { align: 'bottom' },
      }))
    );
  }

  checkOverlap(): boolean {
    const { owner } = this;
    const parts = [owner.window, ...(owner.withBg ? [] : [owner.tapToContinue])];
    return this.list.some((person) =>
      parts.some((part) => part && rectOverlaps(person.getBoundingBox(), part.getBoundingBox())),
    );
  }

  toggleVisible(visible: boolean): void {
    if (visible === this.visible) return;
    this.visible = visible;
    for (const person of this.list) person.visible = visible;
  }

  setLeftPerson(spec: PersonSpec): void {
    this.leftPerson = this.replace(this.leftPerson, spec, 'left');
  }

  setRightPerson(spec: PersonSpec): void {
    this.rightPerson = this.replace(this.rightPerson, spec, 'right');
  }

  private replace(old: Person | undefined, spec: PersonSpec, side: Orientation): Person | undefined {
    // Only the role is compared, so other options of the same role change nothing.
    if (old?.getRole() === Person.ParseOptions(spec).role) return old;
    old?.hide();
    const person = this.createPerson(spec, side);
    if (!person) return undefined;
    // The field is set before positioning because the list is read from it; otherwise the old
    // person would be placed instead.
    if (side === 'left') this.leftPerson = person;
    else this.rightPerson = person;
    this.positionPersons();
    person.show();
    return person;
  }
}
