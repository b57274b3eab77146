/*
 * Declares what a project consists of and holds the table of projects, which has one entry. A
 * project joins its basic choices with a section for each network. From the basic choices
 * projectDefaults builds feature keys, and from those the lists that the project does not name
 * itself. Title, addresses and most network data are copied from operator once, when this module
 * loads.
 */
import { type AdjustSettings, type FirebaseSettings, operator } from './operator.ts';

/**
 * The value is put after "type_" to find a feature: 'merge' needs type_merge, and projectDefaults
 * throws if there is none.
 */
export type GameType =
  | 'merge'
  | 'match3'
  | 'board'
  | 'solitaire'
  | 'klondike'
  | 'tile3'
  | 'differences'
  | 'battlefield'
  | 'coinmaster';

/**
 * Only 'none' asks for no feature; 'farm', for instance, asks for meta_farm.
 */
export type MetaType = 'none' | 'simple' | 'shortmeta' | 'homefix' | 'farm' | 'rorodov' | 'hose';

/** A font drawn from pictures of its letters. */
export interface ImageFontEntry {
  name: string;
  bundle: string;
  /**
   * For the basic fonts, descent is this size times the share given with the folder, rounded up.
   */
  size: number;
  /** The size before scaling, as it stands in the names of the letters' pictures. */
  originalSize?: string;
  /**
   * For the basic fonts it is looked up by name in the features' imgFonts, where the theme's entry
   * wins over the common one.
   */
  folder: string;
  /** How far the letters' pictures reach below the baseline. */
  descent: number;
  /** Width of the digit 0, measured when digits of one width are first asked for. */
  zeroLetterWidth?: number;
}

/** A project's own choices. They reach the game through the host page. */
export interface ProjectSettings {
  type: GameType;
  meta: MetaType;
  orientation?: 'horizontal';
  /**
   * Also selects the feature "ui_" plus this name, which must exist.
   */
  ui: string;
  lives?: boolean;
  title: string;
  staticUrl?: string;
  deployment?: string;
  stand?: { staticUrl: string; deployment: string; xsollaProjectId?: string; xsollaLoginProject?: string };
  fakeRestApiURL?: string;
  restPort?: number;
  xsollaProjectId?: string;
  xsollaLoginProject?: string;
  webFirebase?: FirebaseSettings;
  fbPixelId?: string;
  adjust?: AdjustSettings;
  /**
   * Roles may share a value, as hero, narrator and worker do.
   */
  persons: Record<string, string>;
  personsMinimal: Record<string, string>;
  /**
   * Replaces the list of the type's feature and the common one as a whole. An empty list counts as
   * a choice, too.
   */
  languages?: string[];
  /**
   * Without it the common list applies; the type's feature is not asked, unlike for languages.
   */
  leagues?: (number | false)[];
  /**
   * Added after the basic fonts and used as given, so folder and descent must already be right
   * here.
   */
  fonts?: ImageFontEntry[];
  /**
   * Adds the feature "regime_" plus this value; an empty text adds none.
   */
  regime?: string;
  rpg?: boolean;
  subtype?: string;
}

/** A network, portal or store on which a project is published. */
export interface NetworkSection {
  appId?: string;
  shortname?: string;
  groupId?: string;
  rewarded?: string;
  interstitial?: string;
  package?: string;
  id?: string;
  gcId?: string;
  title?: string;
  unityGameId?: string;
  myTarget?: { rewarded: number };
  adjust?: Partial<AdjustSettings>;
  /** The staging application; an empty id means that there is none. */
  stand?: { appId?: string };
}

export interface Project {
  /**
   * The features come last in the order, so their plain dictionary paths win over plain ones that
   * the other choices bring under the same key.
   */
  basic: ProjectSettings & { features: string[] };
  /**
   * Sections by network name. No field of a section is required, so one may hold just myTarget, as
   * rustore does.
   */
  networks: Record<string, NetworkSection>;
}

export const projects: Record<string, Project> = {
  zelvora: {
    basic: {
      type: 'merge',
      meta: 'none',
      orientation: 'horizontal',
      ui: 'palvane',
      lives: true,
      title: operator.title,
      staticUrl: operator.staticUrl,
      deployment: operator.deployment,
      stand: operator.stand,
      fakeRestApiURL: operator.fakeRestApiURL,
      restPort: 3012,
      xsollaProjectId: operator.xsollaProjectId,
      xsollaLoginProject: operator.xsollaLoginProject,
      webFirebase: operator.webFirebase,
      fbPixelId: operator.fbPixelId,
      adjust: operator.adjust,
      persons: {
        hero: 'zelvora_worker_roger',
        narrator: 'zelvora_worker_roger',
        worker: 'zelvora_worker_roger',
        dwarf: 'zelvora_dwarf_lisa',
        king: 'zelvora_king_axel',
        lotteryking: 'zelvora_king_lottery',
        bear: 'zelvora_bear_marina',
        elf: 'zelvora_elf_gloria',
        warlock: 'zelvora_warlock_santa',
        troll: 'zelvora_troll_elena',
        knight: 'zelvora_knight_bruce',
        hunter: 'zelvora_hunter_marcel',
        shark: 'zelvora_shark_vet',
        keeper: 'zelvora_keeper_dragon',
        centaur: 'zelvora_centaur_jenny',
        gnomes: 'zelvora_gnomes_leader',
        camel: 'zelvora_camel_horse',
        capitannemo: 'undersea2_capitan_nemo',
        aviator: 'xmas_aviator',
        rapunzel: 'rapunzel_rapunzel',
        rpcentaur: 'drovane_centaur_alvin',
        rpgnomes: 'drovane_gnomes_bigbob',
      },
      personsMinimal: {
        hero: 'zelvora_dwarf_lisa_minimal',
        worker: 'zelvora_worker_roger_minimal',
        dwarf: 'zelvora_dwarf_lisa_minimal',
      },
      features: [
        'map2d',
        'expeditions',
        'expedition_halloween',
        'expedition_xmas',
        'expedition_dragonia',
        'expedition_dragonia2',
        'expedition_rapunzel',
        'expedition_rapunzel2',
        'expedition_undersea',
        'expedition_undersea2',
        'terrains',
        'minesweeper',
      ],
    },
    networks: {
      instant: operator.instant,
      facebook: operator.facebook,
      vk: operator.vk,
      mm: operator.mm,
      ok: operator.ok,
      android: operator.android,
      amazon: operator.amazon,
      ios: operator.ios,
      gdcom: operator.gdcom,
      mbga: operator.mbga,
      draugiem: operator.draugiem,
      fotostrana: operator.fotostrana,
      yandex: operator.yandex,
      rustore: { myTarget: operator.android.myTarget },
    },
  },
};
