/**
 * Texts, pictures, sounds and data are checked when the content is built: whatever the code names must be there.
 * The build reads these names by itself:
 *
 *     'ReloadWindow.Title'   '$$ UseGoldButton.free'   '%% SignIn'        keys with a dot or an icon's mark
 *     frame('buttons', 'button_png')   json('timer', 'timer_json')                pictures, skeletons and sounds
 *
 * It cannot tell a key that is a single word, nor a name that is put together while the game runs. Those are written
 * with the two functions of this file. What is missing all the same is an error on the console as soon as it is
 * drawn, and the browser tests fail over it: where it may be missing, `hasFrame`, `hasSound` or `Messages.has` is
 * asked first.
 */

/** A text's key that looks like any other word: `text: textKey('Claim')`. */
export const textKey = <Key extends string>(key: Key): Key => key;

export interface ComposedNames {
  name(part: never): string;
  listParts(): Iterable<unknown>;
}

/** Read by the content build, which loads every module that has some. */
export const composedNames: ComposedNames[] = [];

/**
 * Names that differ in a part: a key of a text, or a link. The list says for which parts there must be one.
 *
 *     const heroIcon = composed(['bear', 'elf'], (hero) => frame('unit_icons', `small_icon_${hero}`));
 *     const taskText = composed(SUITS, (suit) => `DailyTask.26.${suit}`);
 *     const unitName = composed(() => mirvane.families.codes, (code) => `Units.${code}.name`);
 *
 *     new Sprite(heroIcon('bear'))
 *
 * It stands at the top of its module. A part may be a record, where a name has several. Lists that come from a
 * service are functions; the build has the configuration and the families.
 */
export function composed<const Part>(
  parts: readonly Part[] | (() => Iterable<Part>),
  name: (part: Part) => string,
): (part: Part) => string {
  composedNames.push({ name, listParts: typeof parts === 'function' ? parts : () => parts });
  return name;
}

const reported = new Set<string>();

/** Says once what is missing although something would show it. */
export function reportMissing(complaint: string): void {
  if (reported.has(complaint)) return;
  reported.add(complaint);
  console.error(complaint);
}
