/*
 * Asks the season skins for answers by calling their slots directly, with no scene or window
 * around them. The skins read the project's name, the styles and the bundles at each call, so a
 * test can change these after the skins were made and then ask. Expected values come from the
 * ornament rules, the tables of the seasons and, for xmas, also from the christmas skin.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { useServices } from '../../../test/services.ts';
import { styles } from '../../boot/base/styles.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { frame, json } from '../../boot/resources/links.ts';
import { controlButtons } from '../../features/hud/controlButtons/controlButtons.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { missionTypes } from '../../framework/core/missionTypes.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import type { Window } from '../../framework/ui/windows/Window.ts';
import { GuideWindow } from '../../merge/ui/guides/GuideWindow.ts';
import { mirvane } from '../../mirvane.ts';
import { TellWindow } from '../minigames/TellWindow.ts';
import { VictoryWindow } from '../result/VictoryWindow.ts';
import { MissionWindow } from '../tournaments/MissionWindow.ts';
import { seasonSkins } from './seasonSkins.ts';

/**
 * The rules have the same name in both bundles that are expected to answer with them below.
 */
const RULES = 'letter_rules_json';

// VERTICAL keeps the isWide rules from applying. The cast is enough because only the mode is read
// from wideMode.
beforeEach(() => {
  useServices('ravave', { wideMode: { mode: WideMode.VERTICAL } as WideMode });
});

/** Of its class alone; nothing is opened. */
const like = (kind: { prototype: Window }): Window => Object.create(kind.prototype);

// Only the telling ornaments are listed, as toMatchObject ignores the others. For GuideWindow the
// first rule of halloween switches web_top on and the forest rule switches it off again. No
// memorial rule names sornel, so the gears that were passed in stay. In the xmas row
// xmas_window_right_top can only come from the christmas skin, as no xmas rule adds it for sornel.
it.each([
  [
    ...(['halloween', 'sornel', GuideWindow] as const),
    { web_top: false, web_bottom: true, roots_top_left: true, pumpkin_animation: false },
  ],
  ['halloween', 'plenwick', VictoryWindow, { web_top: false, web_bottom: true, pumpkin_animation: false }],
  ['easter', 'kepsile', TellWindow, { gears: true, easter_decor_top: true, easter_decor_bottom: false }],
  ['valentines', 'kepsile', MissionWindow, { valentines_decor_bottom: true, valentines_decor_top: false }],
  ['memorial', 'sornel', MissionWindow, { gears: true }],
  ['xmas', 'sornel', MissionWindow, { gears: true, xmas_window_top: true, xmas_window_right_top: true }],
])('dresses windows for %s in %s', (season, project, kind, expected) => {
  mirvane.config.name = project;
  const options = { decors: { gears: true }, window: like(kind) };
  expect(seasonSkins[season]!.slots.windowDecors!(options)).toMatchObject(expected);
});

it('a season dresses one of the buttons above a level', () => {
  // The decor is looked up when the slot is called, so it is enough to set it here, long after the
  // skins were made.
  styles.SceneDecors = { sceneControlButtonEaster: { image: 'egg' } };
  const { sceneControlButton } = seasonSkins.easter!.slots;
  const dressed = controlButtons.filter((target) => sceneControlButton!({ target }));
  expect(dressed.map(({ name }) => name)).toEqual(['menu']);
});

it('replaces what belongs to the season, and nothing else', () => {
  mirvane.config.name = 'brastow';
  const text = 'Easter.AddMovesWindow.mission.RoseTournament';
  // Only this one text exists for the season, so other pairs of the project drop out of the answer
  // below.
  vi.spyOn(Messages, 'has').mockImplementation((key) => (key === text ? 'Carry on!' : undefined));
  // The bundle has a single animation, the one that brastow plays in place of json.
  Object.assign(bundles, {
    easter: { frames: {}, urls: {}, jsons: { rose_tournament_json: 'easter.json' } },
  });
  const { spine, localization } = seasonSkins.easter!.slots;
  const tournament = json('rose_tournament', 'json');
  // The link's bundle is rose_tournament and its id json, and the substitute is found by the id
  // alone. The clock in the next line has no substitute, so the usual one stays.
  expect(spine!({ json: tournament })).toBe(json('easter', 'rose_tournament_json'));
  expect(spine!({ json: json('main', 'clock_json') })).toBeUndefined();
  // Both tournaments are led to the same text: a usual key may be paired with a season's key of
  // another name.
  expect(localization!()).toEqual({
    'AddMovesWindow.mission.TulpanTournament': text,
    'AddMovesWindow.mission.RoseTournament': text,
  });
});

it.each([
  ['valentines', 'quendal', 'TYPE_BURN_NEARBY', frame('valentines', 'mission_icon_png'), undefined],
  ['easter', 'brastow', 'TYPE_COLLECT_MARK', frame('easter', 'rose_png'), undefined],
  ['easter', 'brastow', 'TYPE_LETTER', undefined, undefined],
  ['memorial', 'kepsile', 'TYPE_LETTER', frame('memorial', 'mission_icon_png'), json('memorial', RULES)],
  ['halloween', 'sornel', 'TYPE_LETTER', frame('halloween', 'mission_letter_png'), json('halloween', RULES)],
] as const)(
  'has icons and rules for some tournaments: %s in %s, %s',
  (season, project, type, icon, rules) => {
    // Set before the slots are called, since they look at the project each time. In brastow the
    // easter icon belongs to TYPE_COLLECT_MARK; the project is not among the letter games, so
    // TYPE_LETTER gets neither icon nor rules.
    mirvane.config.name = project;
    const { missionIcon, missionRulesWindow } = seasonSkins[season]!.slots;
    const options = { bundle: '', type: String(missionTypes[type]) };
    expect([missionIcon!(options), missionRulesWindow!(options)]).toEqual([icon, rules]);
  },
);
