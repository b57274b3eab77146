/**
 * Lists which text keys a season replaces in which project. The keys are gathered in a few shared
 * lists first, and the table spreads them in, so a key added to a shared list reaches each season
 * and project that uses it. An empty list means that the project has an entry for the season but
 * no key to replace.
 */
const letters = [
  'Missions.LetterTournament.Title',
  'MissionRulesWindow.LetterTournament.text2',
  'MissionRulesWindow.LetterTournament.text3',
];
const lettersWithRules = [...letters, 'Missions.LetterTournament.Rules1'];
const lettersGoOn = [
  'AddMovesWindow.missionGiveUp.LetterTournament',
  'AddMovesWindow.mission.LetterTournament',
];
/**
 * Stages count from 0, so the first key is WardrobeDialogue.stage0.text0 and the last stage is 11.
 * With the three keys after them the list holds 15.
 */
const wardrobe = [
  ...Array.from({ length: 12 }, (_, stage) => `WardrobeDialogue.stage${stage}.text0`),
  ...['WardrobeDescText', 'WardrobeRulesText', 'WardrobePrizeRewardTitle'],
];
/**
 * The name lands in the middle of each key: 'Rose' gives 'Missions.RoseTournament.Title' and five
 * more. Its companion flowersGoOn makes the keys under AddMovesWindow.
 */
const flowers = (name: string) =>
  [
    'Title',
    'Rules1',
    'AnimationMainTextWin',
    'AnimationMainTextLose',
    'AnimationMainTextInfo0',
    'AnimationMainTextInfo1',
  ].map((part) => `Missions.${name}Tournament.${part}`);
const flowersGoOn = (name: string) => [
  `AddMovesWindow.mission.${name}Tournament`,
  `AddMovesWindow.missionGiveUp.${name}Tournament`,
];
const tulips = flowers('Tulpan');
const tulipsGoOn = flowersGoOn('Tulpan');

/** A key of a text, with the one that takes its place when that is another. */
type Key = string | readonly [string, string];

/** What is said differently in a season, by project. The replacing keys begin with the season's name. */
export const seasonTexts: Readonly<Record<string, Readonly<Record<string, readonly Key[]>>>> = {
  Xmas: {
    sornel: [...letters, ...lettersGoOn, 'CloversTooltip'],
    plenwick: [...lettersWithRules, ...wardrobe],
    kepsile: letters,
  },
  Valentine: {
    quendal: tulips,
    brastow: [...tulips, ...tulipsGoOn],
    kepsile: letters,
    plenwick: lettersWithRules,
    dustane: lettersWithRules,
  },
  Easter: {
    quendal: [...tulips, ...tulipsGoOn],
    brastow: [
      ...flowers('Rose'),
      ...flowersGoOn('Rose'),
      ['AddMovesWindow.mission.TulpanTournament', 'AddMovesWindow.mission.RoseTournament'],
    ],
    plenwick: lettersWithRules,
    dustane: lettersWithRules,
    kepsile: letters,
  },
  Memorial: {
    quendal: [...tulips, ...tulipsGoOn],
    brastow: [...tulips, ...tulipsGoOn],
    plenwick: lettersWithRules,
    dustane: [...lettersWithRules, ...wardrobe],
    kepsile: letters,
  },
  Halloween: {
    kepsile: lettersWithRules,
    sornel: [...letters, ...lettersGoOn, 'CloversTooltip'],
    quendal: [],
    plenwick: [],
    lumiset: [],
    brastow: [],
  },
};
