/*
 * Turns a UnitInfo into the column of nodes that the info panel shows. createInfoParts tests the
 * fields in turn and hands those present to small builders, leaving a falsy entry where a field is
 * missing, so the order of the array is the order on screen. The builders keep no state and read
 * sizes and fonts from the shared styles as they run, so the styles must be installed first.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import type { TextParameters } from '../../../engine/text/PlainText.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { generateOnlyText } from '../../../framework/ui/kit/texts.ts';
import { type Items, Layout } from '../../../framework/ui/Layout.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import { fitLines } from '../../../framework/ui/text/fitLines.ts';

import type { CountDown } from '../../../framework/ui/time/CountDown.ts';
import { CountDownView, standingAt, type TimeSource } from '../../../framework/ui/views/CountDownView.ts';
import { boardViews } from '../../../map2d/view/boardViews.ts';
import { makeUnitImage } from '../../../map2d/view/unitPictures.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitInfo } from '../../components/UnitInfo.ts';

type Part<K extends keyof UnitInfo> = NonNullable<UnitInfo[K]>;

/** The picture of a title, in parts of the panel's width. */
const ICON_WIDTH = 0.4;

/** What stands above the buttons, from top to bottom. */
export function createInfoParts(info: UnitInfo, countdown: CountDown | undefined): Items {
  // Title and description are compared with undefined, so an empty string still makes a part,
  // while a duration of 0 makes none.
  const { title, progress, description, generator, duration, remains, ingredients } = info;
  return [
    title !== undefined && createTitle(title),
    progress && createProgressBar(progress),
    description !== undefined && createText(description, styles.InfoView.description.height),
    generator && createText('InfoView.generator', undefined, generator as TextParameters),
    // What is done at once needs none.
    !!duration && createClock(standingAt(duration), true),
    countdown && createClock(countdown),
    remains && createRemainsBar(remains),
    ingredients && createIngredientsList(ingredients),
  ];
}

function createTitle(title: Part<'title'>): Node {
  const { width, title: box } = styles.InfoView;
  const icon = createIcon(title);
  if (icon) fitToBox(icon, { width: ICON_WIDTH * width, height: box.height });
  // Measured after fitToBox, because the scale of the icon counts: a picture that ends up 74 wide
  // (0.4 of 185) leaves 111 for the words, and a title without one has all 185.
  const room = { width: width - (icon ? icon.width * icon.scaleX : 0), height: box.height };
  const text = createName(getText(title), room);
  return icon ? Layout.create([icon, text], { direction: HORIZONTAL, y: 0 }) : text;
}

/**
 * A string passes as it is, an object with its own title gives that, and the rest are looked up by
 * name in the units library.
 */
function getText(title: Part<'title'>): string {
  if (typeof title === 'string') return title;
  return 'title' in title ? title.title : mirvane.unitsLibrary.getUnitName(title);
}

/**
 * An image is tried before an icon, so an object with both shows the image; one with neither
 * leaves the whole width to the text.
 */
function createIcon(title: Part<'title'>): Node | undefined {
  if (typeof title === 'string') return undefined;
  if ('image' in title) return new Sprite(title.image);
  return 'icon' in title ? makeUnitImage(title, { preferStatic: true }) : undefined;
}

function createName(text: string, room: { width: number; height: number }): Node {
  const { INFO_TEXT, INFO_BIG_TEXT } = styles.FONTS;
  if (TextWithIcon.IsApplicable(text)) return TextWithIcon.create(text, { font: INFO_BIG_TEXT, ...room });
  const label = generateOnlyText(text, INFO_TEXT);
  fitLines(label, room);
  return label;
}

function createText(key: string, height?: number, parameters?: TextParameters): Node {
  const { width } = styles.InfoView;
  const text = generateOnlyText(key, styles.FONTS.INFO_TEXT, parameters);
  text.setHorizontalAlignment('center');
  // Without a height, as for the generator line, the wrap width is 0 and only the width is given
  // to fit to.
  text.setWrapWidth(height ? width : 0);
  text.fitTo(width, height);
  return text;
}

/** What is left of the unit. */
function createProgressBar({ value, total }: Part<'progress'>): Node {
  const { width, text } = styles.InfoView.bar;
  // The value counts what is used up, so words and bar both show the rest: value 3 of total 10
  // gives 7/10 and 70 percent.
  const left = total - value;
  const bar = ScaledProgressBar.Types.blue_with_frames.create({
    barText: { text: `${left}/${total}`, font: styles.FONTS.INFO_BAR_TEXT, dy: text.y },
  });
  bar.setLength(width);
  bar.setPercentage((100 * left) / total);
  return bar;
}

function createRemainsBar({ value, total }: Part<'remains'>): Node {
  const bar = ScaledProgressBar.Types.red.create();
  bar.setLength(styles.InfoView.bar.width);
  // Here the value is already the rest: 3 of 10 fills 30 percent, not 70.
  bar.setPercentage((100 * value) / total);
  return bar;
}

function createClock(time: TimeSource, stopped = false): Node {
  const icon = { json: json('merge', 'timer_icon_json'), stopped };
  return CountDownView.create(time, { font: styles.FONTS.INFO_TIMER_TEXT, icon });
}

function createIngredientsList(ingredients: Part<'ingredients'>): Node {
  const { margin } = styles.InfoView.ingredients;
  // makeIngredient is optional; as long as nothing has set it, the list holds only undefined
  // entries.
  const list = ingredients.map((ingredient) => boardViews.info.makeIngredient?.(ingredient));
  return Layout.create(list, { direction: HORIZONTAL, margin, y: 0 });
}
