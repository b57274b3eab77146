/**
 * Lists what each feature of a project brings along: script modules, dictionaries, languages,
 * leagues and picture fonts. The table is plain data, and its paths are templates in which the
 * language and skin are still open. Several features may fill the same dictionary key or font
 * name, so which one counts is settled when a project's features are merged. Text sets that more
 * than one feature needs are constants above the table.
 */
export interface DictionaryEntry {
  /**
   * Still holds the literal placeholders for language and skin, to be filled in later.
   */
  path: string;
  /** Dictionaries with a higher priority win. Without one a later feature wins over an earlier one. */
  priority: number;
}

/**
 * A folder of letter pictures that serves several sizes, which is why the descent is a share and
 * not a number of pixels: 0.1 at size 72 is 7.2, which becomes 8.
 */
export interface FontFolder {
  folder: string;
  /** Part of the font's size that the letters' pictures reach below the baseline. */
  descent: number;
}

/** What a feature adds to a project that has it. */
export interface Feature {
  /**
   * A feature may need several: type_klondike brings solitaire as well as klondike.
   */
  jsModules?: string[];
  /**
   * The keys end in "_json". A bare string is a path without a priority.
   */
  dictionaries?: Record<string, string | DictionaryEntry>;
  /**
   * A narrower list takes the place of a wider one: a board game gets the 8 languages of its type,
   * not the 15 of common, and a project's own list goes before both.
   */
  languages?: string[];
  leagues?: (number | false)[];
  /**
   * By the name under which the game asks for the font. ui_quendal uses three names of common
   * again with folders of its own, but has no "formal".
   */
  imgFonts?: Record<string, FontFolder>;
}

/**
 * The backslash keeps the language placeholder as text; only `path` is filled in here. So
 * texts('common') ends in "common_${lang}.json".
 */
const texts = (path: string) => `mirvane/res/localizations/${path}_\${lang}.json`;
/**
 * Unlike `texts` it puts no underscore before the language, so callers end the path with one where
 * the file name has it: 'quests/quests_' does, while '' gives a file named by the language alone.
 */
const projectTexts = (path: string) => `mirvane/res/\${skin}/localization/${path}\${lang}.json`;

/**
 * Klondike reads the same texts as solitaire, under the key that the other game types use for
 * theirs.
 */
const solitaireTexts = { type_json: `mirvane/res/localizations/solitaire/\${lang}.json` };
const xmasTexts = {
  xmas_json: texts('expeditions/xmas/xmas'),
  xmas_quests_json: texts('expeditions/xmas/quests/quests'),
  xmas_unitStories_json: texts('expeditions/xmas/unitstories/unitstories'),
};
/**
 * One object for both dragonia expeditions, so a project with both still gets a single dictionary.
 * The same holds for undersea and rapunzel below.
 */
const dragoniaTexts = { dragonia_json: texts('expeditions/dragonia/dragonia') };
const underseaTexts = { undersea_json: texts('expeditions/undersea/undersea') };
const rapunzelTexts = {
  rapunzel_json: texts('expeditions/rapunzel/rapunzel'),
  rapunzel_quests_json: texts('expeditions/rapunzel/quests/quests'),
  rapunzel_unitStories_json: texts('expeditions/rapunzel/unitstories/unitstories'),
};

/**
 * A project that names a feature without an entry here fails with an error, so features that add
 * nothing, such as `terrains`, need their empty object. The record accepts any string as a key, so
 * the compiler does not notice a misspelt name. `project_json` is the one dictionary with a
 * priority, which lets a project's own texts win over those of its features.
 */
export const features: Record<string, Feature> = {
  tilegame: { jsModules: ['tilegame'] },
  type_tile3: {
    jsModules: ['tile3'],
    dictionaries: { type_json: `mirvane/res/localizations/tile3/\${lang}.json` },
  },
  common: {
    jsModules: ['boot', 'mirvane', 'levels'],
    languages: ['en', 'fr', 'ru', 'de', 'es', 'pt', 'it', 'nl', 'ar', 'ja', 'ko', 'tr', 'zh', 'pl', 'lv'],
    leagues: [30, 60, 100, 200, 500, 1000, false],
    dictionaries: {
      common_json: texts('common'),
      project_json: { path: projectTexts(''), priority: 100 },
    },
    imgFonts: {
      default: { folder: 'marvin-round', descent: 0.1 },
      nostroke: { folder: 'marvin-round-nostroke', descent: 0.1 },
      formal: { folder: 'formal', descent: 0 },
      custom_digits: { folder: 'custom/custom_digits', descent: 0.015 },
    },
  },
  lives: { jsModules: ['lives'] },
  match3_rpg: { jsModules: ['match3_rpg'] },
  map2d: { jsModules: ['map2d'] },
  type_merge: {
    jsModules: ['merge'],
    dictionaries: {
      quests_json: projectTexts('quests/quests_'),
      unitStories_json: projectTexts('unitstories/unitstories_'),
    },
  },
  type_match3: {
    jsModules: ['match3', 'match3_heroes'],
    dictionaries: {
      type_json: texts('match3/match3'),
      skin_json: `match3/res/localization/skins/\${skin}/\${skin}_\${lang}.json`,
    },
  },
  match3_hose: { jsModules: ['match3_hose'] },
  cryptex: { jsModules: ['cryptex'] },
  type_board: {
    jsModules: ['boardgame'],
    languages: ['en', 'fr', 'ru', 'de', 'es', 'it', 'ja', 'nl'],
    dictionaries: { type_json: texts('boardgame/boardgame') },
  },
  type_battlefield: {
    jsModules: ['battlefield'],
    dictionaries: { type_json: texts('battlefield/battlefield') },
  },
  type_solitaire: { jsModules: ['solitaire'], dictionaries: solitaireTexts },
  type_klondike: { jsModules: ['solitaire', 'klondike'], dictionaries: solitaireTexts },
  type_differences: { jsModules: ['differences'] },
  type_coinmaster: { jsModules: ['coins'] },
  brastowgamefeatures: {},
  quendalgamefeatures: { jsModules: ['quendalgamefeatures'] },
  expeditions: { jsModules: ['expeditions'] },
  terrains: {},
  expedition_halloween: {
    dictionaries: {
      halloween_json: texts('expeditions/halloween/halloween'),
      halloween_unitStories_json: texts('expeditions/halloween/unitstories/unitstories'),
    },
  },
  expedition_xmas: { dictionaries: xmasTexts },
  expedition_dragonia: { dictionaries: dragoniaTexts },
  expedition_dragonia2: { dictionaries: dragoniaTexts },
  expedition_undersea: { dictionaries: underseaTexts },
  expedition_rapunzel: { dictionaries: rapunzelTexts },
  expedition_rapunzel2: { dictionaries: rapunzelTexts },
  expedition_undersea2: { dictionaries: underseaTexts },
  expedition_farm: { dictionaries: { expedition_farm_json: texts('expeditions/farm/farm') } },
  ui_wooden: { jsModules: ['woodenui'] },
  ui_brastow: { jsModules: ['brastowui'] },
  ui_palvane: { jsModules: ['palvaneui'] },
  ui_quendal: {
    jsModules: ['quendalui'],
    imgFonts: {
      default: { folder: 'bryndanwrite', descent: 0.015 },
      nostroke: { folder: 'bryndanwrite-nostroke', descent: 0.015 },
      custom_digits: { folder: 'custom/quendal_custom_digits', descent: 0 },
    },
  },
  meta_simple: { jsModules: ['simplemain'] },
  meta_shortmeta: { jsModules: ['shortmeta'] },
  meta_homefix: { jsModules: ['homefix'], dictionaries: { metha_json: texts('homefix/homefix') } },
  meta_farm: { jsModules: ['metha_farm'], dictionaries: { metha_json: projectTexts('farm/farm_') } },
  meta_rorodov: { jsModules: ['rorodov'] },
  weeklycup: { jsModules: ['weeklycup'] },
  meta_hose: { jsModules: ['metha_hose'] },
  regime_knockout: { jsModules: ['knockout'] },
  skin_xmas: {},
  slotmachine: { jsModules: ['slotmachine'] },
  minesweeper: { jsModules: ['minesweeper'] },
};
