/*
 * Holds, season by season, the rules for which ornaments a window wears, and the test that tells
 * whether a window is one of given kinds. A season's rules form an ordered list: what one rule
 * sets, a rule further down can set again, so an exception has to stand below the rule that it
 * narrows. A name that no applying rule mentions is not touched by the rules. Windows are given as
 * classes or, where no class is imported here, as strings.
 */
import { RestartWindow } from '../../features/hud/windows/RestartWindow.ts';
import { SettingsWindow } from '../../features/hud/windows/SettingsWindow.ts';
import { DailyTasksWindow } from '../../features/missions/dailyTasks/DailyTasksWindow.ts';
import { SubscriptionWindow } from '../../features/shop/subscription/SubscriptionWindow.ts';
import type { Window } from '../../framework/ui/windows/Window.ts';
import { GuideWindow } from '../../merge/ui/guides/GuideWindow.ts';
import { DailyCupLeadersWindow } from '../cups/DailyCupLeadersWindow.ts';
import { LeadersWindow } from '../leagues/LeadersWindow.ts';
import { TellWindow } from '../minigames/TellWindow.ts';
import { TreasureSearchWindow } from '../minigames/TreasureSearchWindow.ts';
import { PiggyBankWindow } from '../offers/PiggyBankWindow.ts';
import { LoseWindow } from '../result/LoseWindow.ts';
import { VictoryWindow } from '../result/VictoryWindow.ts';
import { LevelStartWindow } from '../start/LevelStartWindow.ts';
import { MissionWindow } from '../tournaments/MissionWindow.ts';
import { WardrobeReceiveWindow } from '../wardrobe/WardrobeReceiveWindow.ts';
import { WardrobeRulesWindow } from '../wardrobe/WardrobeRulesWindow.ts';
import { WardrobeWindow } from '../wardrobe/WardrobeWindow.ts';
import { MiniGameWindow } from '../way/MiniGameWindow.ts';

/** A window that only some game has is known by its name. */
type WindowKind = string | (abstract new (...options: never[]) => Window);

/** Switches ornaments on and off, for some projects and windows. Later rules win. */
export interface OrnamentRule {
  /** Projects, or types of games. */
  projects?: readonly string[];
  /**
   * Left out, the rule holds for windows of every kind, and also when no window is given.
   */
  windows?: readonly WindowKind[];
  /**
   * Checked in addition to windows: a window that fits both lists is left out.
   */
  except?: readonly WindowKind[];
  /** Only while the screen is wide. */
  isWide?: true;
  /**
   * Within one rule these are set before those of off, so a name in both lists ends up switched
   * off.
   */
  on?: readonly string[];
  off?: readonly string[];
}

/**
 * Strings are compared with the window's name regardless of case, classes with instanceof, so
 * subclasses fit too. An undefined window fits nothing, and neither does an empty list.
 */
export const isOneOf = (kinds: readonly WindowKind[], window: Window | undefined): boolean =>
  kinds.some((kind) =>
    typeof kind === 'string' ? window?.name?.toLowerCase() === kind.toLowerCase() : window instanceof kind,
  );

/**
 * Counts from 1: numbered('valentines_decor_top_', 3) gives valentines_decor_top_1,
 * valentines_decor_top_2 and valentines_decor_top_3.
 */
const numbered = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => `${name}${index + 1}`);

/**
 * Used by both valentines and memorial, so a project added here gets the ornaments of both
 * seasons.
 */
const matchThree = ['plenwick', 'dustane', 'quendal', 'brastow'];

const corners = ['right_top', 'right_bottom', 'left_bottom', 'left_top'].map(
  (place) => `xmas_window_${place}`,
);
/**
 * The two corners that the pass windows below exchange for variants ending in _bgonly. The lower
 * two are not touched there.
 */
const upper = ['xmas_window_right_top', 'xmas_window_left_top'];

/** Besides the garlands that every game has. */
export const xmas: readonly OrnamentRule[] = [
  { on: ['xmas_window_top'] },
  { projects: ['drovane'], windows: ['OrdersWindow'], off: corners },
  {
    projects: ['drovane'],
    windows: ['BuildPassWindow', 'SalePassWindow'],
    on: upper.map((name) => `${name}_bgonly`),
    off: upper,
  },
  { projects: ['fennick'], windows: ['UnitsLibraryWindow'], off: ['xmas_window_left_bottom'] },
];

/**
 * LeadersWindow in the matchThree projects gets the left, top and heart ornaments of the first
 * rule, but not the right ones, because of the except in the second. For kepsile both ornaments
 * are switched on first, and the rules after that take one of them off again for single windows.
 */
export const valentines: readonly OrnamentRule[] = [
  {
    projects: matchThree,
    on: [
      ...['valentines_decor_left', 'valentines_decor_left2', 'valentines_decor_hearts'],
      ...numbered('valentines_decor_top_', 3),
      ...numbered('valentines_decor_heart_top_', 4),
    ],
    off: ['gears', 'star', 'present'],
  },
  {
    projects: matchThree,
    except: [LeadersWindow],
    on: ['valentines_decor_right', 'valentines_decor_right2'],
  },
  { projects: ['kepsile'], on: ['valentines_decor_bottom', 'valentines_decor_top'] },
  { projects: ['kepsile'], windows: [LeadersWindow], off: ['valentines_decor_bottom'] },
  {
    projects: ['kepsile'],
    windows: [MissionWindow, 'ExtraWindow', VictoryWindow],
    off: ['valentines_decor_top'],
  },
];

/**
 * The names differ by project: plenwick has numbered corners, brastow one picture for each side,
 * kepsile a top and a bottom. Projects without a rule here, such as quendal, keep the ornaments
 * that their windows came with.
 */
export const easter: readonly OrnamentRule[] = [
  {
    projects: ['plenwick'],
    except: [LeadersWindow],
    on: [...numbered('window_bottom_right_corner_', 2), ...numbered('window_bottom_left_corner_', 2)],
  },
  { projects: ['brastow'], on: ['window_bottom_right', 'window_bottom_left'] },
  { projects: ['kepsile'], on: ['easter_decor_top', 'easter_decor_bottom'] },
  { projects: ['kepsile'], windows: [TellWindow], off: ['easter_decor_bottom'] },
  {
    projects: ['kepsile'],
    windows: [MissionWindow, 'ExtraWindow', VictoryWindow],
    off: ['easter_decor_top'],
  },
];

/**
 * Named by place, so that a rule can take off a single piece, while Object.values gives all three
 * at once.
 */
const wreath = {
  top: 'memorial_decor_top',
  left: 'memorial_decor_bottom_left',
  right: 'memorial_decor_bottom_right',
};
/**
 * The wreath is switched on for these projects alone. The narrower rules of memorial only take
 * parts of it away, so a project that is missing here gets none of it.
 */
const memorialProjects = [...matchThree, 'kepsile'];

/**
 * Several rules can add up for one window. LeadersWindow in kepsile gets all three pieces, loses
 * the right one by the second rule and the left one by a later rule, and keeps the top. In
 * plenwick the same window loses only the right one.
 */
export const memorial: readonly OrnamentRule[] = [
  { projects: memorialProjects, on: Object.values(wreath), off: ['leaves_right', 'gears'] },
  { projects: memorialProjects, windows: [LeadersWindow], off: [wreath.right] },
  {
    projects: ['dustane', 'plenwick'],
    windows: [SubscriptionWindow],
    off: Object.values(wreath),
  },
  {
    projects: memorialProjects,
    windows: [WardrobeWindow, WardrobeRulesWindow, WardrobeReceiveWindow],
    off: [wreath.top],
  },
  {
    projects: ['kepsile'],
    windows: [LeadersWindow, SubscriptionWindow, TreasureSearchWindow, TellWindow],
    off: [wreath.left],
  },
  { projects: ['kepsile'], windows: [VictoryWindow], off: [wreath.top, wreath.left] },
  { projects: ['plenwick'], windows: ['HomeTasksWindow'], off: [wreath.left, wreath.right] },
];

/**
 * A list even for a single name, so that it can be given as on or off directly or spread into a
 * longer list.
 */
const pumpkin = ['pumpkin_animation'];
const forest = ['forest', 'owls_animation'];
/**
 * These windows change the web at the top and the pumpkin for a forest with roots.
 */
const inForest = [PiggyBankWindow, GuideWindow, DailyTasksWindow, LeadersWindow];
/**
 * These windows get candles in place of the web at the top and the animated pumpkin.
 */
const withCandles = [RestartWindow, LevelStartWindow, LoseWindow, SettingsWindow];

/**
 * Rules without projects hold for every project. LevelStartWindow in kepsile shows why the order
 * counts: the first rule switches pumpkin_animation on, the one for candles switches it off, and
 * the last one switches it on again, while web_top stays off. In the same way the isWide rule must
 * follow the one for inForest, or the forest would come back on a wide screen; the roots stay in
 * both cases.
 */
export const halloween: readonly OrnamentRule[] = [
  { on: ['web_top', 'web_bottom', ...pumpkin] },
  { projects: ['plenwick'], windows: [VictoryWindow], off: ['web_top', ...pumpkin] },
  { projects: ['plenwick'], windows: ['ExtraWindow'], off: ['web_top'] },
  { windows: [MiniGameWindow], off: ['web_top', 'web_bottom'] },
  { projects: ['varnoth', 'lumiset'], windows: ['KnockoutWindow'], off: pumpkin },
  {
    windows: inForest,
    on: [...forest, 'roots_top_left', 'roots_top_right'],
    off: [...pumpkin, 'web_top'],
  },
  { windows: [GuideWindow], isWide: true, off: forest },
  { windows: withCandles, on: ['pumpkins', 'candle_animation'], off: [...pumpkin, 'web_top'] },
  { windows: ['QuestWindow', 'RulesWindow'], off: pumpkin },
  { windows: ['BuildingStartWindow'], off: ['web_top'] },
  { projects: ['lumiset'], windows: [MissionWindow], off: pumpkin },
  { projects: ['sornel'], windows: [MissionWindow, VictoryWindow], off: ['web_top'] },
  { projects: ['sornel'], windows: [VictoryWindow], off: pumpkin },
  { projects: ['kepsile'], windows: ['BackgroundsWindow'], off: ['web_bottom'] },
  {
    projects: ['kepsile'],
    windows: [DailyCupLeadersWindow, 'CryptexWindow', 'BackgroundsWindow', VictoryWindow],
    off: pumpkin,
  },
  {
    projects: ['kepsile'],
    windows: [DailyTasksWindow, LevelStartWindow, SettingsWindow],
    on: pumpkin,
  },
];
