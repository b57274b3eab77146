/** Switches ornaments on and off, for some projects and windows. Later rules win. */
export interface OrnamentRule {
  projects?: readonly string[];
  /** By the names of windows. */
  windows?: readonly string[];
  except?: readonly string[];
  /** Only while the screen is wide. */
  isWide?: true;
  on?: readonly string[];
  off?: readonly string[];
}

const numbered = (name: string, count: number) =>
  Array.from({ length: count }, (_, index) => `${name}${index + 1}`);

const matchThree = ['plenwick', 'dustane', 'quendal', 'brastow'];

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
    except: ['LeadersWindow'],
    on: ['valentines_decor_right', 'valentines_decor_right2'],
  },
  { projects: ['kepsile'], on: ['valentines_decor_bottom', 'valentines_decor_top'] },
  { projects: ['kepsile'], windows: ['LeadersWindow'], off: ['valentines_decor_bottom'] },
  {
    projects: ['kepsile'],
    windows: ['MissionWindow', 'ExtraWindow', 'VictoryWindow'],
    off: ['valentines_decor_top'],
  },
];

export const easter: readonly OrnamentRule[] = [
  {
    projects: ['plenwick'],
    except: ['LeadersWindow'],
    on: [...numbered('window_bottom_right_corner_', 2), ...numbered('window_bottom_left_corner_', 2)],
  },
  { projects: ['brastow'], on: ['window_bottom_right', 'window_bottom_left'] },
  { projects: ['kepsile'], on: ['easter_decor_top', 'easter_decor_bottom'] },
  { projects: ['kepsile'], windows: ['TellWindow'], off: ['easter_decor_bottom'] },
  {
    projects: ['kepsile'],
    windows: ['MissionWindow', 'ExtraWindow', 'VictoryWindow'],
    off: ['easter_decor_top'],
  },
];

const wreath = {
  top: 'memorial_decor_top',
  left: 'memorial_decor_bottom_left',
  right: 'memorial_decor_bottom_right',
};
const memorialProjects = [...matchThree, 'kepsile'];

export const memorial: readonly OrnamentRule[] = [
  { projects: memorialProjects, on: Object.values(wreath), off: ['leaves_right', 'gears'] },
  { projects: memorialProjects, windows: ['LeadersWindow'], off: [wreath.right] },
  {
    projects: ['dustane', 'plenwick'],
    windows: ['SubscriptionWindow'],
    off: Object.values(wreath),
  },
  {
    projects: memorialProjects,
    windows: ['WardrobeWindow', 'WardrobeRulesWindow', 'WardrobeReceiveWindow'],
    off: [wreath.top],
  },
  {
    projects: ['kepsile'],
    windows: ['LeadersWindow', 'SubscriptionWindow', 'TreasureSearchWindow', 'TellWindow'],
    off: [wreath.left],
  },
  { projects: ['kepsile'], windows: ['VictoryWindow'], off: [wreath.top, wreath.left] },
  { projects: ['plenwick'], windows: ['HomeTasksWindow'], off: [wreath.left, wreath.right] },
];

const pumpkin = ['pumpkin_animation'];
const forest = ['forest', 'owls_animation'];
const inForest = ['PiggyBankWindow', 'GuideWindow', 'DailyTasksWindow', 'LeadersWindow'];
const withCandles = ['RestartWindow', 'LevelStartWindow', 'LoseWindow', 'SettingsWindow'];

export const halloween: readonly OrnamentRule[] = [
  { on: ['web_top', 'web_bottom', ...pumpkin] },
  { projects: ['plenwick'], windows: ['VictoryWindow'], off: ['web_top', ...pumpkin] },
  { projects: ['plenwick'], windows: ['ExtraWindow'], off: ['web_top'] },
  { windows: ['MiniGameWindow'], off: ['web_top', 'web_bottom'] },
  { projects: ['varnoth', 'lumiset'], windows: ['KnockoutWindow'], off: pumpkin },
  {
    windows: inForest,
    on: [...forest, 'roots_top_left', 'roots_top_right'],
    off: [...pumpkin, 'web_top'],
  },
  { windows: ['GuideWindow'], isWide: true, off: forest },
  { windows: withCandles, on: ['pumpkins', 'candle_animation'], off: [...pumpkin, 'web_top'] },
  { windows: ['QuestWindow', 'RulesWindow'], off: pumpkin },
  { windows: ['BuildingStartWindow'], off: ['web_top'] },
  { projects: ['lumiset'], windows: ['MissionWindow'], off: pumpkin },
  { projects: ['sornel'], windows: ['MissionWindow', 'VictoryWindow'], off: ['web_top'] },
  { projects: ['sornel'], windows: ['VictoryWindow'], off: pumpkin },
  { projects: ['kepsile'], windows: ['BackgroundsWindow'], off: ['web_bottom'] },
  {
    projects: ['kepsile'],
    windows: ['DailyCupLeadersWindow', 'CryptexWindow', 'BackgroundsWindow', 'VictoryWindow'],
    off: pumpkin,
  },
  {
    projects: ['kepsile'],
    windows: ['DailyTasksWindow', 'LevelStartWindow', 'SettingsWindow'],
    on: pumpkin,
  },
];
