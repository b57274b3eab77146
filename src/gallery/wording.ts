/*
 * Builds gallery sections on which the game's wording can be read: spoken lines, unit names, the
 * names that shrink most, and hints with pictures. The English tables serve to choose the keys,
 * group them into paragraphs and split these into pages, all while the module loads, so the number
 * of sections does not depend on the language shown. The texts themselves come from `Messages`
 * only when a section is built. Pages of sayings and names are both laid out by `write`, while the
 * two remaining sections place their own views.
 */
import { texts as expeditions } from '../../content/texts/en/expeditions.ts';
import { texts as farmLessons } from '../../content/texts/en/farmLessons.ts';
import { texts as lessons } from '../../content/texts/en/lessons.ts';
import { texts as library } from '../../content/texts/en/library.ts';
import { texts as quests } from '../../content/texts/en/quests.ts';
import { texts as snow } from '../../content/texts/en/snow.ts';
import { texts as stories } from '../../content/texts/en/stories.ts';
import { texts as undersea } from '../../content/texts/en/undersea.ts';
import { texts as boardNames } from '../../content/texts/en/units-boards.ts';
import { texts as mainNames } from '../../content/texts/en/units-main.ts';
import { texts as villages } from '../../content/texts/en/villages.ts';
import type { FontStyle } from '../boot/base/fonts.ts';
import { styles } from '../boot/base/styles.ts';
import { Color } from '../engine/Color.ts';
import { ColorLayer } from '../engine/ColorLayer.ts';
import type { Node } from '../engine/Node.ts';
import { isRightToLeft } from '../engine/text/direction.ts';
import { Messages } from '../framework/core/Messages.ts';
import { generateOnlyText } from '../framework/ui/kit/texts.ts';
import { fitLines } from '../framework/ui/text/fitLines.ts';
import type { HintItem } from '../map2d/BoardGame.ts';
import type { CenterHint } from '../merge/hints/CenterHint.ts';
import { CenterHintView } from '../merge/hints/CenterHintView.ts';
import { readUnitStories } from '../merge/stories/UnitStoriesData.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

/** Texts that are read together, by their keys. */
type Paragraph = readonly string[];

const font: FontStyle = { size: 25, color: new Color(60, 45, 25) };
const MARGIN = 16;
const GAP = 9;
/** So many letters in English leave room for languages with longer words. */
const PAGE = 1700;
/**
 * With three columns in `longest`, thirty labels make ten rows.
 */
const LONGEST = 30;

/**
 * A key found in both tables takes its text from the later one, `boardNames`; the same holds for
 * the spreads below.
 */
const names: Record<string, string> = { ...mainNames, ...boardNames };
const said: Record<string, string | string[]> = {
  ...{ ...stories, ...lessons, ...library, ...quests, ...expeditions, ...villages, ...snow },
  ...{ ...undersea, ...farmLessons },
};
/**
 * The first group needs a dot after the word, while the other endings match under any prefix. A
 * quest line counts only with a single last digit: "Quest.mill.3" matches, "Quest.mill.12" does
 * not.
 */
const SPOKEN =
  /^(Story|Tutorial|Dialogue|Forces|TravelBookForce|CustomersWindow\.Text)\.|[fF]orce$|\.describe$|^Quest\.\w+\.\d$/;

/** "Story.king_3.2" belongs to "Story.king_3", a stage to its family, and everything else to itself. */
const topicOf = (key: string) => /^(?:Story|Units|Dialogue)\.\w+/.exec(key)?.[0] ?? key;

/**
 * Gathers keys of one topic even if others stand between them. A `Map` keeps the order of
 * insertion, so paragraphs follow the first key of each topic, and keys keep their order inside.
 */
function listParagraphs(keys: readonly string[]): Paragraph[] {
  const topics = new Map<string, string[]>();
  for (const key of keys) topics.set(topicOf(key), [...(topics.get(topicOf(key)) ?? []), key]);
  return [...topics.values()];
}

function fillPages(
  paragraphs: readonly Paragraph[],
  texts: Record<string, string | string[]>,
): Paragraph[][] {
  // Fills pages greedily and never splits a paragraph. With costs of 900, 700 and 200, the first
  // two leave 1700 - 900 - 700 = 100, so the third opens a new page.
  const pages: Paragraph[][] = [];
  // Starting at zero makes the first paragraph open a page, since each costs at least 20;
  // `pages.at(-1)` therefore exists below.
  let left = 0;
  for (const paragraph of paragraphs) {
    // Each key costs its text's length plus 3, and each paragraph 20 more.
    const length = paragraph.reduce((sum, key) => sum + texts[key]!.length + 3, 20);
    if (length > left) {
      pages.push([]);
      left = PAGE;
    }
    pages.at(-1)!.push(paragraph);
    // A paragraph above `PAGE` gets a page to itself: `left` drops below zero, and the next one
    // starts afresh.
    left -= length;
  }
  return pages;
}

/** Who says which line of a story. */
function listSpeakers(): Map<string, string> {
  // Maps the key of a line to the translated name of its speaker. A dialogue may be one entry or a
  // list, which `flat` evens out, and a missing story counts as an empty one. Entries without a
  // text or a person are passed over.
  const speakers = new Map<string, string>();
  for (const { default: story } of Object.values(readUnitStories()))
    for (const { person, text } of [story?.dialogue ?? []].flat() as {
      person?: { role: string };
      text?: string;
    }[])
      if (text && person) speakers.set(text, Messages.get(`Dialogue.person.${person.role}`));
  return speakers;
}

/**
 * Stacks the paragraphs from the top edge down and shrinks them all by one factor when they are
 * too tall for the stage.
 */
function write(stage: Node, paragraphs: readonly string[]): void {
  stage.addChild(new ColorLayer(new Color(250, 238, 210), 255, stage.width, stage.height));
  const labels = paragraphs.map((text) => {
    const label = generateOnlyText(text, font);
    label.setWrapWidth(stage.width - 2 * MARGIN);
    label.setHorizontalAlignment('left');
    return label;
  });
  const height = labels.reduce((sum, label) => sum + label.height + GAP, 2 * MARGIN);
  // Never enlarges: labels needing 1200 on a stage of 800 get a scale of 2/3, while a short page
  // stays at 1.
  const scale = Math.min(1, stage.height / height);
  // Judged for the joined page and not for each paragraph, so that all labels keep to the same
  // side.
  const isTurned = isRightToLeft(paragraphs.join(' '));
  let y = stage.height - MARGIN * scale;
  for (const label of labels) {
    label.setScale(scale);
    // The anchor sits at the top corner on the reading side, so `y` is the label's upper edge and
    // the loop can simply step down.
    label.setAnchorPoint(isTurned ? 1 : 0, 1);
    stage.addChild(label).setPosition(isTurned ? stage.width - MARGIN : MARGIN, y);
    y -= (label.height + GAP) * scale;
  }
}

const sayingSections = fillPages(
  listParagraphs(Object.keys(said).filter((key) => SPOKEN.test(key))),
  said,
).map(
  (page, index): GallerySection => ({
    name: `sayings-${index + 1}`,
    async build(stage) {
      await loadBundles(['game']);
      // Speakers are looked up after the bundles have loaded and anew on each build, because their
      // names go through `Messages`.
      const speakers = listSpeakers();
      const say = (key: string) => {
        const speaker = speakers.get(key);
        return `${speaker ? `${speaker}: ` : ''}${Messages.get(key)}`;
      };
      write(
        stage,
        page.map((keys) => keys.map(say).join('\n')),
      );
    },
  }),
);

const nameSections = fillPages(listParagraphs(Object.keys(names)), names).map(
  (page, index): GallerySection => ({
    name: `names-${index + 1}`,
    build: (stage) =>
      write(
        stage,
        page.map(([family, ...stages]) => {
          // The first key of a family is its heading; of the others, stages that share a
          // translated name are written once.
          const written = [...new Set(stages.map((key) => Messages.get(key)))];
          return `${Messages.get(family!)}: ${written.join(' · ')}`;
        }),
      ),
  }),
);

/** Those that become the smallest on the panel over a unit. */
const longest: GallerySection = {
  name: 'names-longest',
  build(stage) {
    const { title, width } = styles.InfoView;
    const columns = 3;
    const labels = [...new Set(Object.keys(names).map((key) => Messages.get(key)))].map((text) => {
      const label = generateOnlyText(text, styles.FONTS.INFO_TEXT);
      // Fitting has to come before sorting, as it is what makes long names small.
      fitLines(label, { width, height: title.height });
      return label;
    });
    // The size as seen: a font of 20 at a scale of 0.8 counts as 16.
    const sizeOf = (label: (typeof labels)[number]) => label.getFontSize() * label.scaleY;
    labels.sort((a, b) => sizeOf(a) - sizeOf(b));
    stage.addChild(new ColorLayer(new Color(250, 238, 210), 255, stage.width, stage.height));
    // Cells are filled row by row. Index 4 lands in column 1 of row 1, its centre at 1.5 thirds of
    // the width, which is the middle.
    for (const [index, label] of labels.slice(0, LONGEST).entries())
      stage
        .addChild(label)
        .setPosition(
          ((index % columns) + 0.5) * (stage.width / columns),
          stage.height - (Math.floor(index / columns) + 0.5) * (title.height + GAP) - MARGIN,
        );
  },
};

const unit = (code: string, stage: number): HintItem => ({ unit: { code, stage } });
const say = (text: string, amount?: string): HintItem => ({
  text,
  parameters: amount ? { amount } : undefined,
});
/**
 * Each inner list is one hint, its words and units in reading order. The spread arrays leave no
 * trace in the result.
 */
const HINTS: readonly HintItem[][] = [
  [
    ...[say('CenterHint.merge.begins', ' x5'), unit('wheat', 0)],
    ...[say('CenterHint.merge.ends', ' x2'), unit('wheat', 1)],
  ],
  [
    ...[say('CenterHint.merge.beginsExtra'), unit('coins', 2)],
    ...[say('CenterHint.merge.endsExtra'), unit('coins', 3)],
  ],
  [
    ...[say('CenterHint.merge.beginsProduced'), unit('woodsource', 1)],
    ...[say('CenterHint.merge.endsProduced'), unit('wood', 0)],
  ],
  [
    ...[say('Tutorial.merge5.step1.1'), unit('wood', 0)],
    ...[say('Tutorial.merge5.step1.2'), unit('wood', 1)],
  ],
  [
    ...[say('Tutorial.crystal.step1.1'), unit('crystal', 2)],
    ...[say('Tutorial.crystal.step1.2'), unit('crystal', 3)],
  ],
  [
    ...[say('Tutorial.crystal.step2.1'), unit('crystal', 3), say('Tutorial.crystal.step2.2')],
    ...[unit('woodchest', 1), say('Tutorial.crystal.step2.3'), unit('woodchest', 2)],
  ],
];

/** What is said with pictures between the words. */
const hints: GallerySection = {
  name: 'hints',
  async build(stage) {
    await loadBundles(['game', 'merge', 'centerhint', 'dialogues_minimal']);
    const height = stage.height / HINTS.length;
    for (const [index, messages] of HINTS.entries()) {
      // The view gets a bare object with three callbacks in place of a whole `CenterHint`.
      // `onShowHint` is called on that same object only after `create` has received it, as the
      // function written here does nothing.
      const hint = { onShowHint() {}, onHideHint() {}, onCompleteAnimation() {} } as unknown as CenterHint;
      const view = CenterHintView.create(hint);
      view.setContentSize(stage.width, height);
      // Six hints share the height evenly: on a stage of 600 each has 100, with `y` going from 500
      // down to 0.
      stage.addChild(view).setPosition(stage.width / 2, stage.height - (index + 1) * height);
      hint.onShowHint(messages, 'bottom');
    }
  },
};

/** All names and all that is said, to be read in one go. */
export const wordingSections: GallerySection[] = [hints, ...sayingSections, ...nameSections, longest];
