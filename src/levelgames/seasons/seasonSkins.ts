/*
 * Turns the description of each season into a skin, whose slots answer what to show, play or say
 * in place of the usual. makeSkin builds the common slots from the season's tables, and slots that
 * a season brings itself replace those of the same name. Project, styles and bundles are looked up
 * when a slot is called, so one skin serves all projects, and undefined leaves the usual look as
 * it is. Xmas is layered from a skin of makeSkin, the christmas skin and slots of its own.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame, json, parseLink, url } from '../../boot/resources/links.ts';
import { hasFrame, hasJson, hasSound } from '../../boot/resources/resolve.ts';
import { Color } from '../../engine/Color.ts';
import { host } from '../../engine/host.ts';
import { christmas } from '../../expeditions/christmas.ts';
import type { Skin, SkinAnswers } from '../../expeditions/SkinSlots.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { type MissionType, missionTypes } from '../../framework/core/missionTypes.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import type { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { easter, halloween, isOneOf, memorial, type OrnamentRule, valentines, xmas } from './ornaments.ts';
import { seasonTexts } from './texts.ts';

const { TYPE_COLLECT_MARK, TYPE_COMBO, TYPE_BURN_NEARBY, TYPE_LETTER } = missionTypes;

type Decors = Record<string, boolean>;
/** An animation by its name, and what is played instead: of the season's bundle, or of another one. */
type Substitute = readonly [projects: readonly string[], json: string, instead: string, bundle?: string];

/**
 * The tables are read in two ways. Of the ornaments every rule that applies is carried out, so the
 * last one wins; of substitutes, icons and stars the first entry that fits is taken, so a narrower
 * entry would have to stand higher.
 */
interface Season {
  /** Its pictures and animations; without ornaments of its own a window keeps those that it has. */
  bundle: string;
  /** With which the keys of its texts begin. */
  texts: keyof typeof seasonTexts;
  ornaments: readonly OrnamentRule[];
  /**
   * Forgets the ornaments that the window came with before the rules run, so that the answer holds
   * only names set by the rules.
   */
  replacesOrnaments?: true;
  /**
   * An entry without a bundle means the season's own. In kepsile, valentines plays
   * valentine_letter_json from sidebar instead of mission_letter_icon_json.
   */
  substitutes: readonly Substitute[];
  /** What is collected for a tournament there. */
  icons: readonly (readonly [projects: readonly string[], mission: MissionType, icon: string])[];
  /** Projects in which it tells the letter tournament's rules in its own pictures. */
  rules: readonly string[];
  /** What levels bring for a mission, as it is seen there: projects, and how the name begins. */
  stars?: readonly (readonly [projects: readonly string[], name: string])[];
  /**
   * Spread last into the skin, so an answer here replaces the one that makeSkin builds from the
   * tables.
   */
  slots?: SkinAnswers;
}

/** Projects, or types of games. */
const isIn = (projects: readonly string[]) =>
  [mirvane.config.name, mirvane.config.type].some((each) => projects.includes(each));
/**
 * Makes a slot that answers only in the given projects and is undefined elsewhere. The answer is a
 * function so that styles and links are looked up at the call, not while this module loads.
 */
const answerIn =
  <Answer>(projects: readonly string[], answer: () => Answer) =>
  () =>
    isIn(projects) ? answer() : undefined;

/**
 * All conditions must hold, and one that is left out does not restrict. Without a window, a rule
 * with windows never applies, while an except shuts nothing out.
 */
function applies({ projects, windows, except, isWide }: OrnamentRule, window?: Window): boolean {
  return (
    (!projects || isIn(projects)) &&
    (!windows || isOneOf(windows, window)) &&
    !(except && isOneOf(except, window)) &&
    (!isWide || mirvane.wideMode.mode !== WideMode.VERTICAL)
  );
}

/**
 * Works on a copy, so the caller's decors stay as they were. What is switched off remains in the
 * result as false instead of being removed: GuideWindow in halloween gets web_top true from the
 * first rule and false from the forest rule, and false is what is returned.
 */
function decorate(rules: readonly OrnamentRule[], decors: Decors, window?: Window): Decors {
  const result = { ...decors };
  for (const { on = [], off = [], ...rule } of rules) {
    if (!applies(rule, window)) continue;
    for (const ornament of on) result[ornament] = true;
    for (const ornament of off) result[ornament] = false;
  }
  return result;
}

/** Not every picture of a season is there in every game. */
const drawn = (bundle: string, name: string) => (hasFrame(bundle, name) ? frame(bundle, name) : undefined);
const drawnUrl = (bundle: string, name: string) => (hasSound(bundle, name) ? url(bundle, name) : undefined);
const drawnJson = (bundle: string, name: string) => (hasJson(bundle, name) ? json(bundle, name) : undefined);

/**
 * Prepares the slots without asking for a project yet. Whatever depends on the project or on
 * loaded bundles has to stay inside the slot functions, as the skins are made once, when this
 * module loads.
 */
function makeSkin(season: Season): Skin {
  const {
    bundle,
    texts,
    ornaments,
    replacesOrnaments,
    substitutes,
    icons,
    rules,
    stars = [],
    slots,
  } = season;
  return {
    bundle,
    slots: {
      windowDecors: ({ decors = {}, window }) => decorate(ornaments, replacesOrnaments ? {} : decors, window),
      localization() {
        // Undefined for a project that has no texts in this season, and then the whole answer is
        // undefined.
        const keys = seasonTexts[texts]?.[mirvane.config.name];
        // A plain string serves as both the usual key and the season's; a pair names them
        // separately. For easter, the pair of AddMovesWindow.mission.TulpanTournament and
        // AddMovesWindow.mission.RoseTournament leads the first to
        // Easter.AddMovesWindow.mission.RoseTournament.
        const pairs = keys?.map((key) => (typeof key === 'string' ? [key, key] : key));
        // What is not written for the season is said as ever.
        return (
          pairs &&
          Object.fromEntries(
            pairs.map(([key, other]) => [key, `${texts}.${other}`]).filter(([, own]) => Messages.has(own!)),
          )
        );
      },
      spine({ json: given }) {
        // Only the id counts, not the bundle of the link. Animations of different bundles that
        // share an id, such as json, therefore get the same substitute.
        const { id } = parseLink(given);
        const found = substitutes.find(([projects, name]) => name === id && isIn(projects));
        const [, , instead = '', owner = bundle] = found ?? [];
        // Not all are drawn: there the usual one stays.
        return drawnJson(owner, instead);
      },
      // The type comes as a string, while the table holds the values of missionTypes, so these are
      // converted before comparing.
      missionIcon: ({ type }) =>
        icons.find(([projects, mission]) => String(mission) === type && isIn(projects))?.[2],
      // Only the letter tournament has rules of its own; for other types the usual ones stay.
      missionRulesWindow: ({ type }) =>
        type === String(TYPE_LETTER) && isIn(rules) ? json(bundle, 'letter_rules_json') : undefined,
      missionStar({ type }) {
        // The # in a name stands for the mission's type: with type 7, mission_star#_png becomes
        // mission_star7_png. A name without it, such as mission_letter_png, is the same for all
        // types.
        const name = stars.find(([projects]) => isIn(projects))?.[1];
        return name && drawn(bundle, name.replace('#', type));
      },
      ...slots,
    },
  };
}

/** Ornaments of the bars come with the themes of those games. */
const decor = (name: string) => styles.SceneDecors[name];
/**
 * Shared by the tables and slots of several seasons, so a project added here changes all of them
 * at once. Xmas and halloween have lists of their own for the letter tournament.
 */
const tulipGames = ['quendal', 'brastow'];
const letterGames = ['dustane', 'plenwick', 'kepsile'];
/**
 * Mission types that are taken out in the tulip games, as strings. Elsewhere it answers undefined,
 * so nothing is taken out.
 */
const withoutMarks = answerIn(tulipGames, () => [TYPE_COLLECT_MARK, TYPE_COMBO].map(String));
const letterWindow = 'mission_window_json';
const letterIcon = 'mission_letter_icon_json';
const star = 'mission_star#_png';
/**
 * A gives A_hero_spine_json, the same form of name that the hero slot of xmas asks for.
 */
const heroes = ['A', 'B', 'C', 'D', 'E', 'W'].map((color) => `${color}_hero_spine_json`);
/** Only the button of the menu is dressed. */
const onMenuButton =
  (name: string) =>
  ({ target }: { target: { name: string } }) =>
    target.name === 'menu' ? decor(name) : undefined;

/**
 * Makes the slot for the given bundle. It answers only in sornel, and only for marks of the type
 * mission.
 */
const cardMarks =
  (bundle: string, marks: string): SkinAnswers['cardMarkSpine'] =>
  ({ type }) =>
    isIn(['sornel']) && type === 'mission' ? drawnJson(bundle, marks) : undefined;
/**
 * Where the picture is missing the whole answer is undefined, not an object with an empty pattern,
 * so that the usual background stays.
 */
const xmasPattern = () => {
  const pattern = drawnUrl('xmas', 'pattern_bg_main_png');
  return pattern === undefined ? undefined : { pattern };
};
/**
 * Used for substitutes, icon and rules alike, so that the letter tournament changes its look as a
 * whole in these projects.
 */
const xmasLetters = ['plenwick', 'sornel', 'kepsile'];
/**
 * Has a name of its own because windowDecors below still calls this skin's slot after the spread
 * has been covered by another. Its icons and rules are empty, as xmas answers these two slots
 * itself.
 */
const xmasLook = makeSkin({
  bundle: 'xmas',
  texts: 'Xmas',
  ornaments: xmas,
  substitutes: [
    ...heroes.map((hero): Substitute => [tulipGames, hero, hero]),
    [['sornel'], letterWindow, 'xmas_mission_window_json'],
    [['kepsile'], letterWindow, letterWindow],
    [xmasLetters, letterIcon, 'xmas_letter_json', 'sidebar'],
    [xmasLetters, 'wardrobe_icon_json', 'wardrobe_sidebar_icon_json'],
  ],
  icons: [],
  rules: [],
  stars: [
    [['plenwick', 'kepsile'], star],
    [['sornel'], 'mission_letter_png'],
  ],
});

/** Seasons of games with levels. Each runs with the event of the calendar that bears its name. */
export const seasonSkins: Readonly<Record<string, Skin>> = {
  xmas: {
    ...xmasLook,
    slots: {
      ...xmasLook.slots,
      ...christmas.slots,
      // Both skins have this slot, and a spread alone would keep just one. Here the christmas skin
      // answers first and its result goes through the rules of xmas, which have the last word:
      // OrdersWindow in drovane loses its corners even if the christmas skin has put them there.
      windowDecors: (options) =>
        xmasLook.slots.windowDecors!({ ...options, decors: christmas.slots.windowDecors(options) }),
      // Finds the animation by the color itself, in any project whose xmas bundle has it. The
      // substitutes above do it by the link's id, in the tulip games only.
      hero: ({ color }) => drawnJson('xmas', `${color}_hero_spine_json`),
      // Needs no list of projects: where the styles have no such entry, the lookup gives
      // undefined.
      progressViewDecor: () => decor('progressViewDecor'),
      gameAudio: answerIn(['plenwick'], () => drawnUrl('xmas', 'background_music_game')),
      sceneBg: answerIn(['plenwick'], xmasPattern),
      gameSceneBg: answerIn(['plenwick'], xmasPattern),
      // Covers the slot that makeSkin built, which would find nothing in its empty table.
      missionIcon: ({ type }) =>
        type === String(TYPE_LETTER) && isIn(xmasLetters) ? drawn('xmas', 'mission_letter_png') : undefined,
      // Answers only where the bundle has the json, so that other projects keep the usual rules.
      missionRulesWindow: ({ type }) =>
        type === String(TYPE_LETTER) && isIn(xmasLetters)
          ? drawnJson('xmas', 'letter_rules_json')
          : undefined,
      wardrobeWindowBanner: () => drawn('xmas', 'window_banner'),
      // One icon decides for the whole wardrobe: if it is in the bundle, the wardrobe takes its
      // pictures from xmas.
      wardrobeBundle: () => (hasFrame('xmas', 'stage1_icon') ? 'xmas' : undefined),
      cardMarkSpine: cardMarks('xmas', 'xmas_marks_json'),
    },
  },
  valentines: makeSkin({
    bundle: 'valentines',
    texts: 'Valentine',
    ornaments: valentines,
    substitutes: [
      [tulipGames, 'json', 'json'],
      [tulipGames, 'tournament_tulpan_icon_json', 'icon_json'],
      [['kepsile'], letterWindow, letterWindow],
      [letterGames, letterIcon, 'valentine_letter_json', 'sidebar'],
      [['dustane', 'plenwick'], 'wardrobe_icon_json', 'wardrobe_valentine_icon_json', 'sidebar'],
    ],
    icons: [
      [letterGames, TYPE_LETTER, frame('valentines', 'mission_icon_png')],
      [tulipGames, TYPE_BURN_NEARBY, frame('valentines', 'mission_icon_png')],
    ],
    rules: letterGames,
    stars: [[letterGames, star]],
    slots: {
      removeMissions: withoutMarks,
      progressViewDecor: answerIn(['kepsile'], () => decor('progressViewDecorValentines')),
      missionWindowHero: answerIn(['kepsile'], () => drawnJson('valentines', 'hero_title_json')),
      menuBarItem: answerIn([...letterGames, ...tulipGames], () => decor('menuBarItemValentines')),
      sceneControlButton: answerIn([...letterGames, 'brastow'], () => decor('sceneControlButtonValentines')),
      sidebarIcon: answerIn(['dustane', ...tulipGames], () => ({
        image: frame('valentines', 'valentines_icon_bg_png'),
      })),
      toolbarDecors: answerIn(['dustane', 'plenwick', ...tulipGames], () => decor('toolbarViewValentines')),
      windowTitle: answerIn(['quendal'], () => frame('valentines', 'valentines_window_title_bg_png')),
      // Not bound to any project. The object is made at each call, so the color is read from the
      // styles as they are by then.
      missionWindowTitleFont: () => ({
        size: 80,
        color: styles.COLORS.WHITE,
        shadow: { direction: { width: 0, height: -5 }, blur: 1, color: new Color(106, 2, 88) },
      }),
      gameSceneBg: answerIn(['plenwick'], () => ({
        pattern: url('valentines', 'valentines_pattern_bg_png'),
      })),
      wardrobeWindowBanner: () => frame('valentines', 'wardrobe_window_banner'),
      wardrobeBundle: () => 'valentines',
    },
  }),
  easter: makeSkin({
    bundle: 'easter',
    texts: 'Easter',
    ornaments: easter,
    substitutes: [
      [['brastow'], 'json', 'rose_tournament_json'],
      [['brastow'], 'tournament_rose_icon_json', 'tournament_rose_icon_json'],
      [['quendal'], 'json', 'tulpan_tournament_json'],
      [['quendal'], 'tournament_tulpan_icon_json', 'tournament_tulpan_icon_json'],
      [['kepsile'], letterWindow, letterWindow],
      [['board'], letterIcon, 'easter_letter_json', 'sidebar'],
    ],
    icons: [
      [letterGames, TYPE_LETTER, frame('easter', 'letter_mission_icon')],
      [['quendal'], TYPE_BURN_NEARBY, frame('easter', 'tulpan_png')],
      [['brastow'], TYPE_COLLECT_MARK, frame('easter', 'rose_png')],
    ],
    rules: letterGames,
    stars: [[letterGames, star]],
    slots: {
      progressViewDecor: () => decor('progressViewDecorEaster'),
      tulpanScale: answerIn(['quendal'], () => 0.9),
      // What is taken out has to fit the icons above. In brastow the rose is collected through
      // TYPE_COLLECT_MARK, so that type stays and TYPE_BURN_NEARBY goes. In quendal the tulip
      // belongs to TYPE_BURN_NEARBY, and withoutMarks takes out TYPE_COLLECT_MARK instead. Both
      // lose TYPE_COMBO, and other projects get undefined.
      removeMissions() {
        if (mirvane.config.name === 'brastow') return [TYPE_COMBO, TYPE_BURN_NEARBY].map(String);
        return withoutMarks();
      },
      menuBarItem: () => decor('menuBarItemEaster'),
      toolbarDecors: () => decor('toolbarViewEaster'),
      sceneControlButton: onMenuButton('sceneControlButtonEaster'),
      missionWindowDecors: () => decor('missionWindowEaster'),
      // Drawn by lot at each call, with even chances, so two marks side by side may differ. A
      // caller that needs the same picture again has to keep the answer.
      missionMarkIcon: () => (host.random() < 0.5 ? frame('easter', 'rose_1') : frame('easter', 'rose_2')),
      gameSceneBg: answerIn(['plenwick'], () => ({ pattern: url('easter', 'pattern_bg') })),
    },
  }),
  memorial: makeSkin({
    bundle: 'memorial',
    texts: 'Memorial',
    ornaments: memorial,
    substitutes: [
      [tulipGames, 'json', 'json'],
      [tulipGames, 'tournament_tulpan_icon_json', 'icon_json'],
      [['dustane', 'kepsile'], 'hero_json', 'hero_json'],
      [letterGames, letterIcon, 'memorial_letter_json', 'sidebar'],
      [['kepsile'], letterWindow, letterWindow],
    ],
    icons: [
      [tulipGames, TYPE_BURN_NEARBY, frame('memorial', 'mission_icon_png')],
      [letterGames, TYPE_LETTER, frame('memorial', 'mission_icon_png')],
    ],
    rules: letterGames,
    stars: [[letterGames, star]],
    slots: {
      removeMissions: withoutMarks,
      progressViewDecor: () => decor('progressViewMemorial'),
      // Dresses a single item of the bar; the others get undefined and look as usual.
      menuBarItem: ({ name }) => (name === 'GoldItem' ? decor('menuBarItemMemorial') : undefined),
      toolbarDecors: answerIn(['dustane', 'plenwick', ...tulipGames], () => decor('toolbarViewMemorial')),
      sceneControlButton: onMenuButton('sceneControlButtonMemorial'),
      missionWindowDecors: () => decor('missionWindowMemorial'),
      wardrobeWindowBanner: () => frame('memorial', 'wardrobe_window_banner'),
      wardrobeBundle: () => 'memorial',
    },
  }),
  halloween: makeSkin({
    bundle: 'halloween',
    texts: 'Halloween',
    ornaments: halloween,
    replacesOrnaments: true,
    substitutes: [
      [['kepsile', 'sornel'], letterWindow, 'halloween_mission_window_json'],
      [['kepsile', 'sornel'], letterIcon, 'halloween_letter_json', 'sidebar'],
    ],
    icons: [[['kepsile', 'sornel'], TYPE_LETTER, frame('halloween', 'mission_letter_png')]],
    rules: ['kepsile', 'sornel'],
    stars: [
      [['kepsile'], 'mission_star_#_png'],
      [['sornel'], 'mission_letter_png'],
    ],
    slots: { cardMarkSpine: cardMarks('halloween', 'halloween_marks_json') },
  }),
};
